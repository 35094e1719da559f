import { inSimplified } from '../chinese/inSimplified';
import type { WordName } from '../chinese/danger';
import { isExpecting } from '../expecting/isExpecting';

import type { EmergencyKind } from './emergencyKinds';
import { opinionOn } from './opinion';
import { tellsGraveReading } from './readings';
import { measuredIn } from './readingsAbroad';
import { spokenByThemselves } from './spokenByThemselves';
import { wordsHeard } from './wordsHeard';

/** What is known besides a sentence. */
export type Background = {
  /** What was said before it, the latest first. */
  before?: readonly string[];
  /** What the archive holds of the person: their medicines, a pregnancy. */
  health?: string;
};

export type Alarm = {
  kind: EmergencyKind;
  /** Otherwise somebody may be in danger, or speak of something else. */
  isSure: boolean;
  /** Somebody may not want to live, or be hurt by others. */
  isDespair: boolean;
};

/** From this share on somebody may be in danger: 97 of 100 unknown cries sound so in each language, and one everyday question in ten. */
const PERHAPS = 0.05;
/** And from this one on they are: two of 100 harmless sentences with words of danger sound so. */
const SURE = 0.77;

const ALLERGIC = /对?[^，。；;,]{1,16}过敏|allergic to [^，。；;,]{1,24}/gi;

/** Ordinary words that may mean danger for whoever is expecting a child, or takes what thins the blood. */
const WHEN_EXPECTING: readonly WordName[] = [
  'signsOfBirth',
  'lowerBelly',
  'lessMoving',
  'toxaemia',
  'labour',
  'falls',
  'knocks',
];
const WITH_THINNER: readonly WordName[] = ['falls', 'knocks'];
const OF_CHILD: readonly WordName[] = ['baby', 'child'];

const tellsOf = (text: string, words: readonly WordName[]): boolean =>
  wordsHeard(text)
    .flat()
    .some((word) => words.some((one) => one === word));

/** What may be the matter by what is known of somebody besides their sentence. */
function riskOf(text: string, { before = [], health = '' }: Background): EmergencyKind | undefined {
  if (tellsOf(text, WHEN_EXPECTING) && isExpecting(text, ...before, health)) return 'birth';
  // Whoever is allergic to a medicine does not take it.
  const told = () => wordsHeard([...before, health].join('；').replace(ALLERGIC, '')).flat();
  return tellsOf(text, WITH_THINNER) && told().includes('thinner') ? 'head' : undefined;
}

/** Whether somebody is in danger, by what they say and by the values that they have measured. */
export function alarmIn(message: string, background: Background = {}): Alarm | undefined {
  const text = spokenByThemselves(message);
  const opinion = opinionOn(text) ?? { share: 0, kind: 'acute', isDespair: false };
  const { share, isDespair } = opinion;
  const risk = isDespair && share >= PERHAPS ? undefined : riskOf(text, background);
  const kind = risk ?? opinion.kind;
  const isOfSomebodyElse = kind === 'infant' && !tellsOf(text, OF_CHILD);
  // A value tells more than that somebody is in a bad state.
  if ((share < SURE || kind === 'acute' || isOfSomebodyElse) && tellsGraveReading(measuredIn(text)))
    return { kind: 'reading', isSure: true, isDespair: false };
  return share >= PERHAPS || risk
    ? { kind, isSure: share >= SURE, isDespair: isDespair && !risk }
    : undefined;
}

const IS_OVER =
  /没事了|好(多|些|点|转)?了|缓过来|不(疼|痛|晕|喘|吐|抽)了|退烧了|醒(过来)?了|(在|到了?|送[去到]?了?)医院|(医生|120|救护车|急救)[^，。]{0,5}(来了|到了|说|看过|接走)|误会|开玩笑|打错|说着玩|只是(问问|好奇)|もう大丈夫|[治収おさ]ま[っり]|落ち着[いき]|病院に(い|着|来)|救急车が(来|着)|冗談|better now|false alarm|at the hospital/i;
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
    // Nobody who spoke of dying is well again by a word.
    if (alarm?.isSure && (!isOver || alarm.isDespair)) return alarm.kind;
    isOver ||= IS_OVER.test(inSimplified(sentence));
  }
  return undefined;
}
