import { inSimplified } from '../chinese/inSimplified';
import { isJapanese } from '../japanese/isJapanese';

import { emergencyIn, type Background } from './emergencyIn';
import type { EmergencyKind } from './emergencyKinds';
import { opinionOn } from './secondOpinion';
import { spokenByThemselves } from './spokenByThemselves';

export type Alarm = {
  /** What is the matter, where the words tell it. */
  kind?: EmergencyKind;
  /** Otherwise somebody may be in danger, or speak of something else. */
  isSure: boolean;
  /** Somebody may not want to live, or be hurt by others. */
  isDespair: boolean;
};

/** From this share on the second opinion agrees with words of danger. In other languages it knows too few cries to deny one. */
const agreesFrom = (text: string) => (isJapanese(text) ? 0.05 : /\p{Script=Han}/u.test(text) ? 0.15 : 0);
/** From this share on it raises an alarm by itself; in other languages it has heard less. */
const aloneFrom = (text: string) => (/\p{Script=Han}/u.test(text) && !isJapanese(text) ? 0.35 : 0.8);
/** And from this one on there is no doubt. */
const NO_DOUBT = 0.98;

const IN_DESPAIR: readonly (EmergencyKind | undefined)[] = ['selfHarm', 'harmed', 'violence'];

/** Both have to hear danger in a sentence for a sure alarm: the words that tell of it, and what people say who are in it. */
export function alarmIn(text: string, background?: Background): Alarm | undefined {
  const kind = emergencyIn(text, background);
  const opinion = opinionOn(spokenByThemselves(text));
  const share = opinion ? opinion.despair + opinion.danger : 1;
  if (kind) {
    // A measured value needs no second opinion.
    const isSure = kind === 'reading' || share >= agreesFrom(text);
    return { kind, isSure, isDespair: IN_DESPAIR.includes(kind) };
  }
  if (!opinion || share < aloneFrom(text)) return undefined;
  const isDespair = opinion.despair > opinion.danger;
  return opinion.despair < NO_DOUBT
    ? { isSure: false, isDespair }
    : { kind: 'selfHarm', isSure: true, isDespair };
}

const IS_OVER =
  /没事了|好(多|些|点|转)?了|缓过来|不(疼|痛|晕|喘|吐|抽)了|退烧了|醒(过来)?了|(在|到了?|送[去到]?了?)医院|(医生|120|救护车|急救)[^，。]{0,5}(来了|到了|说|看过|接走)|误会|开玩笑|打错|说着玩|只是(问问|好奇)|もう大丈夫|[治収おさ]ま[っり]|落ち着[いき]|病院に(い|着|来)|救急车が(来|着)|冗談|better now|false alarm|at the hospital/i;
/** Nobody who spoke of dying is well again by a word. */
const STAYS: readonly EmergencyKind[] = ['selfHarm', 'harmed', 'violence'];
const REMEMBERED = 3;

/** Also what was the matter a few sentences ago, as long as nobody has said that it is over. */
export function emergencyGoingOn(
  text: string,
  { before = [], health }: Background = {},
): EmergencyKind | undefined {
  const said = [text, ...before.slice(0, REMEMBERED)];
  let isOver = false;
  for (const [place, sentence] of said.entries()) {
    const alarm = alarmIn(sentence, { before: before.slice(place), health });
    const kind = alarm?.isSure && alarm.kind;
    if (kind && (!isOver || STAYS.includes(kind))) return kind;
    isOver ||= IS_OVER.test(inSimplified(sentence));
  }
  return undefined;
}
