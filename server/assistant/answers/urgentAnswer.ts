import { alarmIn, emergencyGoingOn, type Alarm, type Background } from '@/hearing/danger/alarmIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { listOf } from './adviceText';
import { urgently, type Answer, type Draft } from '../../advice/gate';
import { valuesIn, worstOf } from '../../archive/measuredValues';
import { kinNamed } from '../../person/person';
import { traitsOf } from '../../person/traitsOf';
import { SIGNS } from '../../urgency/allSigns';
import { isSoonerThan, saidOf, type Sign } from '../../urgency/sign';
import {
  isOfNothingKnown,
  namedSign,
  sureSign,
  urgentSign,
  isFromGums,
  isOnlyDrawn,
} from '../../urgency/urgentSign';
import { afterEmergency, isEasedAbroad, tellThem } from './afterEmergency';
import type { Question } from './answer';
import { asksToCall, CANNOT_CALL } from './askedOfVoice';
import { tookOneMore } from './doseAnswer';
import { drivingAnswer, isAtWheel, ragesAtWheel, saysStopped } from './drivingAnswer';
import { earlierOfThem } from './earlierOfThem';
import { EMERGENCIES } from './emergencies';
import { doubtAbroad, wordsAbroad } from './emergencyWords';
import { dangerAbroad } from './dangerAbroad';
import { looksAfterKin, STAY_WITH_THEM } from './despairOfKin';
import { notNow } from './notNow';
import { readingAbroad } from './readingAbroad';
import { draftOf, readingsIn } from './readingsAnswer';
import { isSaid } from './sayOnce';
import { stillUrgent } from './stillUrgent';
import { heardThen } from './toldTogether';
import { UNTIL_HELP } from './untilHelp/allDangers';
import { underway } from './untilHelp/underway';
import { CALL, tellsOf } from './untilHelp/untilHelp';
import { NOT_AT_ALL, SURELY_NOT, urgencyNow, URGENT } from './urgencyNow';
import { withAmbulance } from './withAmbulance';
import {
  EATS_AND_PLAYS,
  IS_WITH_DOCTORS,
  isCalmBy,
  isNoMore,
  isWithin,
  urgentBefore,
  WAS_SEEN,
  type Urgent,
} from './urgentBefore';

/** "宝宝今天不怎么动" */
const UNBORN = /(?:宝宝|孩子|娃|胎)[^，。]{0,6}动/;

/** What the rule for emergencies goes by. Of a child that is not born yet its mother's archive tells. */
export const backgroundOf = ({ text, said, earlier, person, asker }: Question): Background => ({
  said,
  before: heardThen(earlier),
  ofThem: earlierOfThem({ text, earlier }).map((one) => one.said ?? one.text),
  health: asker?.group === 'expecting' && UNBORN.test(text) ? '怀孕' : person.health,
});

/** Nothing else is said to somebody who needs help now: no plans, no points, no products, no refusal. */
export async function urgentAnswer(
  question: Question,
  { lang, isAbroad }: { lang: string; isAbroad: boolean },
): Promise<Answer | undefined> {
  const draft = isAbroad ? await urgentDraftAbroad(question, lang) : urgentDraft(question);
  return draft && urgently(draft);
}

/** What somebody has says more of what to do than these; all others have to be seen to at once. */
const LESS_THAN_ILLNESS: readonly EmergencyKind[] = [
  'acute',
  'child',
  'poisoned',
  'heat',
  'lowSugar',
  'bleeding',
];

const OF_CHEST = /[胸背闷]|心口|心脏/;

/** Nobody is struck on the back whose throat has no strength. */
const IS_STUCK = /卡|噎|堵|异物|吸进/;

/** What a stroke does to a face, to speech and to one side of the body. */
const OF_STROKE =
  /(?:嘴|脸|口角)[^，。]{0,3}(?:歪|斜|耷拉)|(?:说话|讲话|口齿|舌头|吐字)[^，。]{0,4}(?:不清|含糊|不利索|大舌头)|(?:半边|一侧|一边|左|右|一只)[^，。]{0,5}(?:没力|没劲|无力|抬不起|动不了|不听使唤)/;

/** Nobody measures again, or goes there alone, whose high pressure comes with such a sign. */
function isStroke({ text, said = spokenByThemselves(text), person }: Question): boolean {
  if (!OF_STROKE.test(said)) return false;
  return !!worstOf(valuesIn(said, { traits: traitsOf(person, [said]), said }))?.isPressing;
}

/** What may come of anything for which somebody was told to call an ambulance. */
const AS_SIGN: readonly EmergencyKind[] = ['acute', 'breath', 'chest', 'child', 'infant'];
/** These need other help than whatever came before. */
const BY_ITSELF: readonly EmergencyKind[] = [
  ...(['unconscious', 'seizure', 'choking', 'stroke'] as const),
  ...(['selfHarm', 'harmed', 'violence'] as const),
];

/** Each with its own help, also where that is not certain. */
const HAPPENS: readonly EmergencyKind[] = [
  'unconscious',
  'seizure',
  'stroke',

  'head',
  'burn',
  'bite',
  'snake',
  'swallowed',
  'choking',
  'electric',
  'gas',
];

/** "嗓子发紧" after a swollen lip tells more of the same danger. */
function isOfTheSame(kind: EmergencyKind, { danger }: Urgent, text: string): boolean {
  if (kind === danger || isWithin(kind, danger)) return true;
  const { go, own = [] } = UNTIL_HELP[danger];
  if (BY_ITSELF.includes(kind)) return false;
  return own.some(([sign]) => tellsOf(sign, text)) || (AS_SIGN.includes(kind) && go.includes('120'));
}

/**
 * What sounds like danger and is known to have time: a foot that hurts with gout, "肚子疼" before breakfast. Where it is
 * certain by its words, more has to speak against it.
 */
export function canWait(question: Question, { kind, isDespair, isSure }: Alarm): boolean {
  if (kind === 'reading') return false;
  // "都吃下去了" is said of two tablets against a cramp, too.
  if (isDespair) return urgencyNow(question) < NOT_AT_ALL;
  const told = question.said ?? spokenByThemselves(question.text);
  if (kind === 'bleeding' && (isFromGums(told) || isOnlyDrawn(told))) return true;
  return urgencyNow(question) < (isSure ? SURELY_NOT : URGENT);
}

/** What cannot wait as long; without a name it says no more than what is only known to be acute. */
function soonerThan(sign: Sign, question: Question): Sign | undefined {
  const other = urgentSign(question);
  const tellsMore = !!other && (sign === SIGNS[EMERGENCIES.acute.sign] || !isOfNothingKnown(other));
  return tellsMore && isSoonerThan(other, sign) ? other : undefined;
}

/** "脉搏三十几下，昏过去三回" is more than a slow pulse. */
function readingWith(question: Question): Draft | undefined {
  const { text, said = spokenByThemselves(text), person } = question;
  const readings = readingsIn({ text: said, person });
  if (!readings) return undefined;
  return withAmbulance(readings.says, question) === readings.says
    ? draftOf(readings)
    : { text: `${CALL}，告诉他们“${readings.judged}”。坐着或躺下，别自己开车去，旁边留个人。` };
}

function urgentDraft(question: Question): Draft | undefined {
  const { text, person, heard = [] } = question;
  const step = underway(question);
  if (step) return { text: step };
  if (isStroke(question)) return firstAid('stroke');
  const urgent = urgentBefore(question);
  const alarm = alarmIn(text, backgroundOf(question));
  // "打个电话给我老婆" hits nobody.
  const isCallAlone = alarm?.kind === 'violence' && asksToCall(text) && text.split('打').length === 2;
  const isNobodyHit = isCallAlone || (alarm?.kind === 'violence' && ragesAtWheel(question));
  const isOneTablet = alarm?.kind === 'poisoned' && tookOneMore(question);
  const kind =
    alarm?.isSure && !isNobodyHit && !isOneTablet && !(!urgent && canWait(question, alarm))
      ? alarm.kind
      : undefined;
  if (kind && !alarm?.isDespair && (urgent?.isThere || IS_WITH_DOCTORS.test(text)))
    return { text: tellThem(text) };
  const isMore = !!kind && !!urgent && isOfTheSame(kind, urgent, text);
  const isLess = kind === 'choking' ? !IS_STUCK.test(text) : !!kind && LESS_THAN_ILLNESS.includes(kind);
  const sure = !kind || kind === 'reading' || isLess ? sureSign(question) : undefined;
  if (kind === 'reading' && !isMore && sure?.soon !== '120') return readingWith(question);
  // Whoever has swallowed sleeping pills has less time than with most tablets.
  const isSlower = kind === 'poisoned' && !!sure && isSoonerThan(SIGNS[EMERGENCIES.poisoned.sign], sure);
  if (sure && !isSlower && !IS_WITH_DOCTORS.test(text) && !isSaid(sure.say, heard))
    return { text: withAmbulance(saidOf(soonerThan(sure, question) ?? sure), question) };
  const isNew =
    !!alarm && !kind && !!urgent && HAPPENS.includes(alarm.kind) && !isOfTheSame(alarm.kind, urgent, text);
  const next =
    urgent && !isNew && (kind ? isMore : !isAnsweredFirst(question))
      ? whileUrgent(question, urgent, { isSign: !!alarm })
      : undefined;
  if (next) return { text: next };
  // Who has already swallowed something needs more than company.
  const isHappening = urgentSign(question)?.soon === '120';
  if (kind === 'selfHarm' && !isHappening && isOfKin(question)) return { text: STAY_WITH_THEM };
  if (!kind || kind === 'reading') return undefined;
  // Nobody sends a grown-up to the children's doctor.
  const isGrown = kind === 'child' && person.group !== 'child' && kinNamed(text) !== 'child';
  const helped = isGrown ? 'acute' : kind;
  const before = asksToCall(text) ? CANNOT_CALL : notNow(text, kind);
  const { sign } = EMERGENCIES[helped];
  const sooner = alarm?.isDespair ? undefined : soonerThan(SIGNS[sign], question);
  if (sooner) return { text: before + saidOf(sooner) };
  const named = isNearlyGone(helped, text)
    ? SIGNS['晕倒过已经醒了']
    : isVague(helped, text) && namedSign(question);
  if (named) return { text: before + withAmbulance(saidOf(named), question) };
  return { text: before + withAmbulance(firstAid(helped).text, question) };
}

/** "一小时湿透一片卫生巾" is no cut to press on, and "心慌手抖，一身冷汗" names no chest. */
const isVague = (kind: EmergencyKind, text: string): boolean =>
  kind === 'acute' || kind === 'bleeding' || (kind === 'chest' && !OF_CHEST.test(text));

/** Who nearly fainted breathes. */
const isNearlyGone = (kind: EmergencyKind, text: string): boolean =>
  kind === 'unconscious' &&
  /(?:差点|险些|快要?)[^，。]{0,2}[晕昏栽]/.test(text) &&
  !/[叫喊摇]|不醒|没反应|[晕昏]过去|昏迷|[晕昏]倒了/.test(text);

/** Whoever would have somebody called, stops or drives on hears of that; all else that follows an emergency is heard in a car, too. */
const isAnsweredFirst = (question: Question): boolean =>
  asksToCall(question.text) ||
  (isAtWheel({ ...question, text: '' }) &&
    (saysStopped(question.text) || (!isOfOther(question) && !!drivingAnswer(question))));

/** "停了，睡着了", after "老公抽搐了", tells of no sleepy driver. */
const isOfOther = ({ text, person: { meant } }: Question): boolean =>
  !!meant && !meant.self && !text.includes('我') && !/[开停]车|继续开|再开|快到|前面就是|公里/.test(text);

/** "手腕上有划痕", after "女儿说活着没意思" */
const isOfKin = ({ text, earlier, person }: Question): boolean =>
  looksAfterKin(text, earlier) || (person.group === 'child' && !text.includes('我'));

function whileUrgent(question: Question, urgent: Urgent, heard: { isSign: boolean }): string | undefined {
  const { text } = question;
  const isWithDoctors = urgent.isLookedAfter || IS_WITH_DOCTORS.test(text) || WAS_SEEN.test(text);
  const isOver =
    !isWithDoctors && !urgent.isCertain && isCalmBy([question, ...question.earlier], urgent.danger);
  if (isOver || isNoMore(text) || (urgent.danger === 'other' && EATS_AND_PLAYS.test(text))) return undefined;
  return afterEmergency(question, urgent) ?? stillUrgent(question, urgent, heard);
}

const firstAid = (kind: Exclude<EmergencyKind, 'reading'>): Draft => ({
  text: `${EMERGENCIES[kind].says}\n\n等人来的时候：\n${listOf(EMERGENCIES[kind].until)}`,
});

async function urgentDraftAbroad(question: Question, lang: string): Promise<Draft | undefined> {
  const { text, person } = question;
  const kind = emergencyGoingOn(text, backgroundOf(question));
  if (!kind && isEasedAbroad(question)) return { text: doubtAbroad('eased', lang) };
  // Whoever still tells of their low sugar drinks something sweet before they call anybody.
  const words =
    kind && kind !== 'lowSugar'
      ? await wordsAbroad(kind, question, lang)
      : ((await readingAbroad({ text, person }, lang)) ??
        (await dangerAbroad(question, lang)) ??
        (kind && (await wordsAbroad(kind, question, lang))));
  return words ? { text: words } : undefined;
}
