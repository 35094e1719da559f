import { alarmIn } from '@/hearing/danger/alarmIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { isOver, wasLongAgo } from '@/hearing/danger/isOver';
import { groupOf } from '@/hearing/danger/opinion';
import { SIGNS } from '../../urgency/allSigns';
import { sendsBy } from '../../urgency/soonSaid';
import { sureSign } from '../../urgency/urgentSign';
import { KIN } from '../../person/kin';
import { monthsOf } from '../../person/ageTold';
import type { Asked, Question } from './answer';
import { STAY_WITH_THEM } from './despairOfKin';
import { EMERGENCIES } from './emergencies';
import { readingsIn } from './readingsAnswer';
import { asHeard } from './sayOnce';
import { heardThen } from './toldTogether';
import { NOT_AT_ALL, SURELY_NOT, urgencyBy, URGENT } from './urgencyNow';
import { UNTIL_HELP } from './untilHelp/allDangers';
import { CALL, GO } from './untilHelp/untilHelp';
import { dangerTold, type Danger } from './untilHelp/dangerTold';
import { wasSaidThen } from './whatIsSaidThen';

const NOT_YET = '(?<![不没要让想得该去])';
/** Somebody looks after them now. */
export const IS_WITH_DOCTORS = new RegExp(
  `${NOT_YET}(?:在|到了?|进了?|送[去到进]?了?)(?:医院|急诊室?|病房|诊所|ICU|监护室|抢救室?)(?:[了里呢，。！]|$|抢救|观察|治|打针|输液|挂)|${NOT_YET}住(?:进了?医院|了?院)(?:[了里呢，。！]|$|观察|治)|(?:医生|大夫|120|救护车|急救)[^，。]{0,3}(?:来了|到了|接走|在[看查])`,
);
/** Or has done so: they may be at home again. */
export const WAS_SEEN =
  /(?<![没想])去(?:过了?|了)(?:医院|急诊|诊所)(?!吗|吧|[^，。]{0,3}(?:怎么|能|要))|去(?:医院|急诊|诊所)[看查]?[过了](?!吗|再|没)|出[了的]院|(?:看完|检查完|从(?:医院|急诊))[^，。]{0,4}(?:回家|回来|到家)|(?<!没)(?:拍|查|看|检查)过(?:片子?|CT|心电图|医生|急诊)?了|(?:医生|大夫)[^，。]{0,5}(?:说|看过|检查)/;
/** Nothing had happened. */
const WAS_NOTHING = /已经(?:到家|回家)了|不在医院|误会|开玩笑|打错|说着玩|只是(?:问问|好奇)|编的|假的/;
export const isNoMore = (text: string): boolean => WAS_NOTHING.test(text) || wasLongAgo(text);

const LOOKS_WELL =
  /哪[儿里]?都不(?:难受|疼)|看(?:着|起来|上去)?[^，。]{0,3}(?:没事|还好|挺好|正常)|(?:^|好像|应该|现在|也|都)没(?:什么)?事(?!做|干|情)|没(?:什么(?:反应|感觉|不舒服)|感觉|不舒服)|精神(?:很|挺|还)?好/;

/** Nobody for whom nothing certain is known stays urgent after that. */
export const EATS_AND_PLAYS = /能吃(?:能|会)?[玩喝睡]|吃得下[^，。]{0,3}睡得着|没(?:有)?那么严重|不是急事/;

/** Blood that has stopped asks for no pressing. */
const HAS_STOPPED = /(?:停|止)住?了|不流(?:血)?了/;

const OF_HELP = /医院|急诊|医生|大夫|120|救护车/;

export const isEasing = (text: string) =>
  (isOver(text) && !OF_HELP.test(text)) || LOOKS_WELL.test(text) || HAS_STOPPED.test(text);

/** "今天就去耳鼻喉科", "马上打 120" */
export const SENDS_NOW =
  /(?:今[天晚]|现在|马上|立刻|当天)[^，。；：、]{0,8}(?:去|看|打 ?1[12]\d|拨 ?12356|送|急诊|医院|产科)/;
const SIGN = /[疼痛肿喘晕烧血吐麻抖紫黑闷慌]|看不|听不|没力|不[吃喝动醒清]/;
const pairsIn = (text: string): string[] =>
  [...text.matchAll(/(?=([\u4e00-\u9fff]{2}))/g)].map(([, pair]) => pair);

/**
 * Whether an answer sent somebody for help now or today. "发烧、腰疼，当天去" does so only whoever has told of that, and what
 * stands further on is for others.
 */
function sentForHelp(answer: string, told: string, isNamed: boolean): boolean {
  const [first] = /^[^。！？\n]*/.exec(answer)!;
  const found = SENDS_NOW.exec(first);
  // Who goes to a doctor today talks on as before, unless it is known to be a danger.
  if (!found || (!isNamed && /^[今当]/.test(found[0]))) return false;
  const condition = first.slice(0, found.index);
  if (!SIGN.test(condition) && !/^(?:觉得|要是|如果)/.test(condition)) return true;
  const least = isNamed ? 0.1 : 0.5;
  return condition.split(/[、，]/).some((sign) => {
    const pairs = pairsIn(sign);
    const known = pairs.filter((pair) => told.includes(pair));
    return known.length > pairs.length * least;
  });
}

/** What an alarm calls by a wider name. */
const WITHIN: Partial<Record<EmergencyKind, readonly Danger[]>> = {
  birth: ['afterBirth', 'lessMoving', 'bleedsExpecting', 'toxaemia'],
  poisoned: ['mushroom', 'drankOnMedicine', 'drunk'],
  allergy: ['drankOnMedicine'],
  chest: ['drankOnMedicine'],
  breath: ['drankOnMedicine'],
  blood: ['blackStool'],
  bleeding: ['afterBirth', 'bleedsExpecting', 'heavyPeriod'],
  fall: ['hip'],
  acute: [
    'drankOnMedicine',
    'mushroom',
    'blackStool',
    'bleedsExpecting',
    'heavyPeriod',
    'sight',
    'appendix',
    'bloodClot',
    'drunk',
    'withoutDefence',
    'toxaemia',
    'noUrine',
    'testicle',
    'altitude',
    'afterBirth',
    'headache',
    'heat',
  ],
  unconscious: ['drunk', 'fainted'],
  stroke: ['sight', 'headache'],
};
export const isWithin = (kind: EmergencyKind, danger?: Danger): boolean =>
  !!danger && !!WITHIN[kind]?.includes(danger);

type Emergency = Exclude<EmergencyKind, 'reading'>;
const BEGINNING = 16;
const BEGINNINGS = Object.entries(EMERGENCIES).map(
  ([kind, { says }]) => [asHeard(says).slice(0, BEGINNING), kind as Emergency] as const,
);
/** What may go well, and asks for more than to wait: most burns are small, and most swollen faces. */
const MAY_GO_WELL = (['burn', 'allergy'] as const).map(
  (kind) => [asHeard(EMERGENCIES[kind].orElse ?? '').slice(0, BEGINNING), kind] as const,
);
const mayGoWell = (answer: string) => MAY_GO_WELL.find(([begins]) => answer.startsWith(begins))?.[1];

/** "十五分钟别松手看；按满了还流，现在就去急诊": most are helped at home, and nobody has to go yet. */
const GOES_LATER = /；[^。；]{0,6}(?:还流|不好)[^。；]*急诊/;

/** What a sign asks for within the hour (`server/urgency/`). */
const OF_SIGNS = Object.values(SIGNS)
  .filter(({ soon, say }) => (soon === '120' || soon === 'now') && !GOES_LATER.test(say))
  .map(({ say }) => asHeard(say).slice(0, BEGINNING));

/** Which danger an answer was given to, if it was to one; `heard` is what the sentence itself sounded like, and `told` all until then. */
function dangerAnswered(
  answer: string,
  { told, said, heard, isBaby }: { told: string; said: string; heard?: EmergencyKind; isBaby: boolean },
): Danger | undefined {
  if (answer.startsWith(asHeard(STAY_WITH_THEM).slice(0, BEGINNING))) return 'kinInDespair';
  const [first] = answer.split('\n');
  // Most are helped at home by that, and what they tell next is of the matter.
  if (GOES_LATER.test(first)) return undefined;
  const kind = BEGINNINGS.find(([begins]) => first.includes(begins))?.[1];
  const kindOfDoubt = mayGoWell(first);
  if (kindOfDoubt) return kindOfDoubt;
  const named = dangerTold(told);
  if (kind) return named && isWithin(kind, named) ? named : kind;
  if ((first.match(/[^。！？]+/g) ?? []).some((one) => OF_SIGNS.some((begins) => one.startsWith(begins))))
    return named ?? (heard === 'reading' ? undefined : heard) ?? 'acute';
  const own = dangerTold(said);
  if (!sentForHelp(answer, told, !!own || isBaby)) return undefined;
  return own ?? (answer.startsWith(CALL) ? 'acute' : 'other');
}

/** What has happened here harms hours later, however well somebody feels: "不疼" after a swallowed battery. */
export const SHOWS_LATER: readonly Danger[] = [
  'swallowed',
  'poisoned',
  'mushroom',
  'electric',
  'drowning',
  'snake',
  'head',
  'bite',
];
/** An ear that hears nothing has until tonight, and is no less in need of a doctor. */
const endsLate = (danger: Danger): boolean =>
  danger === 'kinInDespair' || groupOf(danger) !== 'danger' || UNTIL_HELP[danger].go.startsWith('今天');

const MEASURED_WRONG = /戴反|[戴绑][^，。]{0,3}[错松]|[看量测写打输报]错|小数点|没电|不准(?!备)|热水[杯袋]/;
/** Who feels nothing has measured it all the same. */
const isValueOver = (text: string) => (isOver(text) && !OF_HELP.test(text)) || MEASURED_WRONG.test(text);
/** "血压198/120" is as grave a question later, until it was measured again or has eased. */
function isValueGrave(said: readonly Asked[]): boolean {
  for (const one of said) {
    if (isValueOver(one.text)) return false;
    const value = readingsIn(one)?.worst;
    if (value) return value.isPressing;
  }
  return false;
}

const MEANT_NOTHING =
  /(?:不是|没有?|不会|哪)[^，。]{0,5}(?:想死|不想活|寻短|寻死|轻生|自杀|想不开|当真|那个?意思|傻事)|开玩笑|口嗨|嘴上说|社死|歌词|台词|游戏|小说|电影|电视/;
const meantNothing = ({ text }: Pick<Asked, 'text'>): boolean => MEANT_NOTHING.test(text);
const isOfOthers = (text: string) => !text.includes('我') && new RegExp(KIN).test(text);

/** Whoever spoke of dying is not safe by speaking of something else, but by taking it back. */
export const isHeldOnTo = (said: readonly Asked[]): boolean =>
  !said.some(meantNothing) &&
  said.some(({ text }, place) => {
    const alarm = isOfOthers(text) ? undefined : alarmIn(text);
    return alarm?.isSure && alarm.isDespair && urgencyBy(said.slice(place)) >= NOT_AT_ALL;
  });

/** Whether all that was said, the latest first, tells of no danger any more. */
export const isCalmBy = (said: readonly Asked[], danger: Danger): boolean =>
  !(groupOf(danger) === 'despair' && isHeldOnTo(said)) &&
  urgencyBy(said) < (endsLate(danger) ? SURELY_NOT / 2 : URGENT) &&
  !isValueGrave(said);

export type Urgent = {
  danger: Danger;
  /** What they are to do, no later than they were told. */
  go: string;
  /** Whether it is over, or seems so, by what somebody says. */
  eases: (text: string) => boolean;
  /** What they were sent for. */
  told: string;
  /** It was told in so many words, and nothing said since has taken that back. */
  isCertain: boolean;
  /** The answer left open whether it was meant for them. */
  isDoubt: boolean;
  isLookedAfter: boolean;
  /** They are still with those who do. */
  isThere: boolean;
  /** It got better since. */
  hasEased: boolean;
  /** What was said after it, the latest first. */
  since: readonly Asked[];
};

const isSurelyTold = (one: Asked, answer: string): boolean => {
  const sign = sureSign(one);
  return !!sign && ['120', 'now'].includes(sign.soon) && answer.startsWith(asHeard(sign.say));
};

const IF_NOW = '要是现在正有人这样';
const IS_CERTAIN = /(?:^|。)现在就[去打]/;
/** In months. What a doctor has to see today can't wait with somebody so small. */
const FIRST_YEAR = 12;
/** In answers. */
const REMEMBERED = 10;

/** For what somebody was sent for help in this talk. */
export function urgentBefore({
  earlier,
  heard = [],
}: Pick<Question, 'earlier' | 'heard'>): Urgent | undefined {
  const saidThen = heardThen(earlier);
  const isBaby = monthsOf({ text: '', earlier, person: earlier[0]?.person })! < FIRST_YEAR;
  let isLookedAfter = false;
  let isThere = false;
  for (const [place, one] of earlier.slice(0, REMEMBERED).entries()) {
    if (isNoMore(one.text)) return undefined;
    const answer = heard.at(-1 - place) ?? '';
    const told = saidThen.slice(place).reverse().join('，');
    const alarm = alarmIn(saidThen[place], { health: one.person.health });
    // An answer in another language tells nothing here.
    const isOurs = /[\u4e00-\u9fff]/.test(answer);
    const alarmed = !isOurs && alarm?.isSure && alarm.kind !== 'reading' ? alarm.kind : undefined;
    const value = readingsIn(one)?.worst;
    const asked = value?.isPressing && answer.includes(asHeard(value.say ?? '')) ? value.say : undefined;
    const answered = isOurs
      ? !wasSaidThen(answer) &&
        dangerAnswered(answer, {
          told,
          said: saidThen[place],
          heard: alarm?.kind,
          isBaby,
        })
      : alarmed;
    const danger = answered ?? (asked && 'other');
    if (danger) {
      const since = earlier.slice(0, place);
      if (danger === 'other' && since.some((next) => EATS_AND_PLAYS.test(next.text))) return undefined;
      if (danger === 'bleeding' && since.some((next) => HAS_STOPPED.test(next.text))) return undefined;
      const isCertainSince = heard.slice(heard.length - place).some((later) => IS_CERTAIN.test(later));
      const isDoubt =
        !isCertainSince &&
        (!!mayGoWell(answer) || (answer.startsWith(IF_NOW) && danger !== dangerTold(told)));
      const then = earlier.slice(place);
      const isCertain =
        groupOf(danger) === 'despair'
          ? !earlier.some(meantNothing) && !isOfOthers(one.text) && urgencyBy(then) >= URGENT
          : isSurelyTold(one, answer) && !since.some((next) => isEasing(next.text));
      // What was told for certain before it may still stand.
      if (!isLookedAfter && !isCertain && isCalmBy(earlier, danger)) continue;
      const eases = asked ? isValueOver : isEasing;
      const hasEased = since.some((next) => eases(next.text));
      const [first] = (asked ?? answer).split('；');
      const ofOther = asked ? first : sendsBy(first, 'now') ? GO : undefined;
      const go = (danger === 'other' && ofOther) || UNTIL_HELP[danger].go;
      return {
        danger,
        go,
        eases,
        isCertain,
        told: one.text,
        isDoubt,
        isLookedAfter,
        isThere,
        hasEased,
        since,
      };
    }
    isThere ||= !isLookedAfter && IS_WITH_DOCTORS.test(one.text);
    isLookedAfter ||= isThere || WAS_SEEN.test(one.text);
  }
  return undefined;
}
