import { alarmIn, emergencyGoingOn, LIKELY, type Alarm } from '@/hearing/danger/alarmIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { groupOf } from '@/hearing/danger/opinion';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import { answerThrough, urgently, withLast, type Answer, type Draft } from '../../advice/gate';
import { sendsForHelp } from '../../advice/sendsForHelp';
import type { Soon } from '../../urgency/sign';
import { sendsBy, soonOf, withoutSlower } from '../../urgency/soonSaid';
import { heardUrgency } from '../../urgency/heard';
import { urgentSign } from '../../urgency/urgentSign';
import { findTopic } from '../../topics/findTopic';
import type { Question } from './answer';
import { looksAfterKin } from './despairOfKin';
import { EMERGENCIES, howSoon, type Emergency } from './emergencies';
import { doubtAbroad, isDespair, reminderOf, wordsAbroad, wordsFor, type Told } from './emergencyWords';
import { readingsIn } from './readingsAnswer';
import { asHeard, saidOnce } from './sayOnce';
import { helpInTime } from './signAnswer';
import { smallTalkAnswer } from './smallTalkAnswer';
import { backgroundOf, canWait } from './urgentAnswer';
import { NOT_AT_ALL, SURELY, urgencyNow, URGENT } from './urgencyNow';
import { isOpen } from './stillUrgent';
import { isHeldOnTo, urgentBefore } from './urgentBefore';
import { goOnly, goStill } from './whatIsSaidThen';
import { withAmbulance } from './withAmbulance';

const IF_NOW = '如果现在正有人这样：先打 120，别的都可以晚一点再说。';
const IF_IN_DESPAIR = '要是心里难受到不想活了，现在就打 12356，没人接就打 120；有人动手，先离开他，打 110。';

type Help = {
  text: string;
  /** How soon it sends them there; else at once. */
  soon?: Soon;
  /** Whoever only hears an answer hears this alone; after a mere doubt they are told the answer too. */
  isDoubtful?: true;
  /** It was said a moment ago: the answer comes first. */
  isAgain?: boolean;
};

/**
 * What somebody who may be in danger reads before their answer. Doubt is never taken for health: from a certain
 * likelihood on it names what to do about the danger that it sounds like.
 */
function helpFirst(
  question: Question,
  { isUnclear, isForSign }: { isUnclear?: boolean; isForSign?: boolean },
): Help | undefined {
  const before = question.earlier.length
    ? emergencyGoingOn(question.text, backgroundOf(question))
    : undefined;
  const isKin = before && isDespair(before) && looksAfterKin(question.text, question.earlier);
  const isOver =
    before &&
    urgencyNow(question) < (groupOf(before) === 'danger' ? URGENT : NOT_AT_ALL) &&
    !(isDespair(before) && isHeldOnTo(question.earlier));
  if (before && !isKin && !isOver) return remindedOf(before, question);
  const alarm = alarmIn(question.text, { ...backgroundOf(question), isUnclear });
  // A sign with an answer of its own frightens nobody, unless danger is more likely than not.
  if (
    !alarm ||
    isBirthOfNobody(alarm, question) ||
    canWait(question, alarm) ||
    (isForSign && alarm.share < RATHER)
  )
    return undefined;
  const isOther =
    isLowIn(alarm) && (smallTalkAnswer(question) || (!isLikely(alarm) && isOtherMatter(question)));
  if (isOther) return undefined;
  // Who surely has to go that soon hears of no "perhaps".
  const { kind } = alarm;
  const soon = isLowIn(alarm) || kind === 'reading' ? undefined : urgentSign(question)?.soon;
  const isSure = soon === '120' || (soon === 'now' && kind !== 'reading' && howSoon(kind) === soon);
  return isSure ? { text: withAmbulance(wordsFor(kind, question), question) } : helpAgainst(alarm, question);
}

/** In answers. */
const JUST_NOW = 3;

/** Once it goes before the answer; then it would only keep it from being read, but for whoever does not want to live. */
function remindedOf(kind: EmergencyKind, question: Question): Help {
  const { heard = [] } = question;
  const { once, again } = reminderOf(kind);
  const isSaid = heard.slice(-JUST_NOW).some((answer) => answer.includes(asHeard(once)));
  const isAgain = isSaid && !isDespair(kind) && urgencyNow(question) < SURELY;
  return { text: isSaid ? again : once, isDoubtful: true, isAgain };
}

/** Cramps of somebody who expects no child are none of birth, unless more tells of it. */
const isBirthOfNobody = ({ kind, isSure }: Alarm, { person, text }: Question): boolean =>
  kind === 'birth' && !isSure && person.group !== 'expecting' && !/[孕胎产怀]|羊水|见红|月经|例假/.test(text);

const RATHER = 0.5;
/** "Chest" is named rightly long before it is likely. */
const isLikely = ({ kind, share }: Alarm) => share >= LIKELY || kind === 'chest';
const isLowIn = ({ kind, isDespair: isLow }: Alarm) => isLow && kind !== 'violence';

/** What to do where somebody may be in danger. */
export function helpAgainst(alarm: Alarm, told: Told): Help {
  if (isLowIn(alarm)) return { text: IF_IN_DESPAIR, isDoubtful: true };
  const { orElse, unless = [] }: Partial<Emergency> =
    alarm.kind === 'reading' || alarm.isSure ? {} : EMERGENCIES[alarm.kind];
  const heard = unless.length ? wordsHeard(told.text).flat() : [];
  if (orElse && !unless.some((word) => heard.includes(word))) return { text: orElse };
  return isLikely(alarm)
    ? { text: `要是现在正有人这样，别等：${wordsFor(alarm.kind, told)}` }
    : { text: IF_NOW, isDoubtful: true };
}

/** What is surely about something else than a low mood is no despair. */
function isOtherMatter({ text, person }: Question): boolean {
  const found = findTopic(text, person.group);
  return !!found && !found.orElse && found.area !== 'mood';
}

const HARDLY = 0.25;

const GO_NOW = '照你说的这些，别在家等，现在就去急诊。叫人陪着，带上平时吃的药；人不对劲就打 120。';

/**
 * Danger that was told in small words, piece by piece: "走路往左边歪", then "喝水呛了两回". And what somebody was sent for
 * stands: no later answer sounds as if it could wait.
 */
function helpByAll(question: Question, { text: said }: Answer): Help | undefined {
  const before = urgentBefore(question);
  const isHeld = !!before && isOpen(question, before);
  if (isHeld && sendsBy(said, soonOf(before.go))) return undefined;
  // Whoever says when to go knows more of this very danger.
  if (!isHeld && (urgencyNow(question) < SURELY || sendsForHelp(said.split('\n\n')[0]))) return undefined;
  // "孕妇能吃螃蟹吗 一只就行" tells nothing by itself, and there was nothing before.
  if (!question.earlier.length && heardUrgency(question.text).within.week < HARDLY) return undefined;
  const text = before ? goOnly(before) : GO_NOW;
  if (!question.heard?.at(-1)?.includes(asHeard(text))) return { text };
  return isHeld ? { text: goStill(before) } : undefined;
}

/** The answer of whoever had one, through the gate, with help before it where its own beginning sends for none. */
export function answerAfterHelp(
  question: Question,
  draft: Draft,
  { isUnclear }: { isUnclear?: boolean } = {},
): Answer {
  const answer = answerThrough(question, draft);
  // A value that cannot wait is said also where what was asked of it is refused.
  const reading = readingsIn(question);
  const urgent = reading?.worst.isPressing ? reading.says : undefined;
  const help = urgent
    ? { text: urgent }
    : (helpInTime(question) ??
      helpFirst(question, { isUnclear, isForSign: draft.isForSign }) ??
      helpByAll(question, answer));
  if (!help) return answer;
  const { text, soon = 'now', isDoubtful, isAgain }: Help = help;
  const isSaid = urgent
    ? answer.text.startsWith(urgent)
    : draft.isForSign !== false && sendsBy(answer.text, soon);
  if (isAgain) return withLast(text, answer);
  // What eases a complaint would let somebody wait who has to go now.
  if (!urgent && !isDoubtful && draft.isComplaint && sendsBy(text, 'now')) return urgently({ text });
  const once = { ...draft, text: withoutSlower(saidOnce(draft.text, [text]) ?? draft.text, soon) };
  const { open, ...helped } = answerThrough(question, once, { reminder: text });
  // Who is likely in danger reads our own words alone.
  const left = isDoubtful && open && { open };
  // Nothing is sold or played to somebody who may be in danger.
  return isSaid ? { text: answer.text, ...left } : { ...helped, isDoubtful, ...left };
}

/** The same in other languages. */
export async function helpFirstAbroad(
  { isDespair: isLow, kind, share }: Alarm,
  told: Told,
  lang: string,
): Promise<Help> {
  if (share >= LIKELY && !isLow) return { text: await wordsAbroad(kind, told, lang) };
  return { text: doubtAbroad(isLow ? 'despair' : 'danger', lang), isDoubtful: true };
}
