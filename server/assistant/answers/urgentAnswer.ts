import { entryIn } from '@/almanac/entryIn';
import { alarmIn, emergencyGoingOn, type Alarm, type Background } from '@/hearing/danger/alarmIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { resolveSystemLanguage } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';
import { EMERGENCY_ANSWERS, IF_IN_DANGER } from '../../english/emergencies';
import { textsIn } from '../../languages/ownTexts';
import { listOf } from './adviceText';
import type { Draft } from '../../advice/gate';
import type { Question } from './answer';
import { isDriving } from './drivingAnswer';
import { EMERGENCIES } from './emergencies';
import { CALL_NOW, GET_AWAY, NUMBERS } from './emergencyAbroad';
import { readingsAnswer } from './readingsAnswer';

/** What the rule for emergencies goes by. */
export const backgroundOf = ({ earlier, person }: Question): Background => ({
  before: earlier.map(({ text }) => text),
  health: person.health,
});

/** Nothing else is said to somebody who needs help now: no plans, no points, no products. */
export const urgentAnswer = (question: Question): Draft | undefined => {
  const alarm = alarmIn(question.text, backgroundOf(question));
  const kind = alarm?.isSure && alarm.kind;
  if (kind === 'reading')
    return readingsAnswer({ text: spokenByThemselves(question.text), person: question.person });
  if (kind) {
    const answer = answerTo(kind);
    return isDriving(question.text) ? { text: `先靠边停车，打开双闪。${answer.text}` } : answer;
  }
  const before = emergencyGoingOn(question.text, backgroundOf(question));
  const reply = before && WORRIES.find(([worry]) => worry.test(question.text))?.[isDespair(before) ? 2 : 1];
  return reply ? answerTo(before, reply) : undefined;
};

/** Whom to call, and the first thing to do. */
export const wordsFor = (kind: EmergencyKind): string =>
  kind === 'reading' ? REMINDER : EMERGENCIES[kind].says;

function answerTo(kind: EmergencyKind, reply = ''): Draft {
  if (kind === 'reading') return { text: reply || REMINDER };
  const { says, until } = EMERGENCIES[kind];
  return { text: [reply || says, `等人来的时候：\n${listOf(until)}`].join('\n\n') };
}

const isDespair = (kind: EmergencyKind) => kind === 'selfHarm' || kind === 'harmed';

/** What people say next, with the reply to it; the second is for somebody who does not want to live. */
const WORRIES: readonly (readonly [RegExp, string, string])[] = [
  [
    /打不通|没人接|占线|没信号|打不出/,
    '再拨一次 120；还不通就打 110，他们也能叫来救护车。同时敲邻居的门，请人开车送去最近的急诊，别自己开。',
    '再拨一次 12356；一直占线就打 120 或 110，说“我想伤害自己”，他们会来。先敲开邻居的门，别一个人等。',
  ],
  [
    /不敢|不想(打|去)|不好意思|害怕|怕|没钱|贵|麻烦|丢人|丢脸|太晚|半夜|不用(打|去)|不去|非要|一定要|要不要|能不能(不|等)|明天再|再等|没必要|不至于/,
    '还是要现在打 120。不用想好怎么说：先报地址，再说哪里不舒服，接线员会一句一句问。不敢打，就让身边的人打，或敲开邻居的门。',
    '不敢打 12356，就先发一条消息给信得过的人：“我现在很难受，能陪陪我吗”。怕忍不住伤害自己，就打 120，他们见过很多这样的夜晚，不会责怪你。',
  ],
  [
    /还(是|在|有点?)|更|越来越|加重|又|汗|[疼痛晕喘吐麻冷]|没(醒|反应|好|用)|^(那|那么|现在|我|我们)*(该|要)?怎么办|然后|接下来|等(多久|车)|难受|撑不|活|死|累|一个人|没有?人/,
    '那就更不能等了，现在就打 120，说清地址和现在的样子，电话先别挂。',
    '我在听。这样的时候别一个人扛：现在就拨 12356，或者打 120，让那头的人陪着你，等到有人来。',
  ],
];

const REMINDER = '刚才说的事要是还没过去，先打 120，别的都可以晚一点再说。';
const REMINDER_IN_DESPAIR = '我还惦记着你刚才的话：难受就拨 12356，怕忍不住伤害自己就打 120。';

/** Whoever was in danger a moment ago may ask for something else: it is answered, with this before it and no goods. */
export function reminderFor(question: Question): string | undefined {
  const before = emergencyGoingOn(question.text, backgroundOf(question));
  return before && (isDespair(before) ? REMINDER_IN_DESPAIR : REMINDER);
}

const IF_NOW = '如果现在正有人这样：先打 120，别的都可以晚一点再说。';
const IF_IN_DESPAIR = '要是心里难受到不想活了，现在就打 12356，没人接就打 120；有人动手，先离开他，打 110。';
const CANNOT_WAIT = /120|急诊|马上去/;
const DOCTOR = '\n\n## 什么时候该看医生\n';

/** Where it is not certain that somebody is in danger, the answer begins with when to get help. */
export function helpFirst({ isDespair: isLow }: Alarm, draft: Draft): { draft: Draft; reminder?: string } {
  const [text, doctor] = draft.text.split(DOCTOR);
  if (isLow) return { draft, reminder: IF_IN_DESPAIR };
  // What begins with the number needs it no second time.
  if (!doctor) return { draft, reminder: CANNOT_WAIT.test(text) ? undefined : IF_NOW };
  return { draft: { ...draft, text }, reminder: doctor };
}

export function urgentAnswerAbroad(question: Question, lang: string): Draft | undefined {
  const kind = emergencyGoingOn(question.text, backgroundOf(question));
  return kind && { text: wordsAbroad(kind, lang) };
}

/** What goes before an answer to somebody who may be in danger. */
export function helpFirstAbroad({ isDespair: isLow }: Alarm, lang: string): string {
  const language = resolveSystemLanguage(lang);
  const text = IF_IN_DANGER[isLow ? 'despair' : 'danger'];
  const own = entryIn(textsIn(language), text);
  return tpl(String, own ?? text, (own && entryIn(NUMBERS, language)) || NUMBERS['en-US']);
}

/** In the language of the reader. Where it lacks what to do, at least whom to call stands in it before the English. */
export function wordsAbroad(kind: EmergencyKind, lang: string): string {
  const language = resolveSystemLanguage(lang);
  const numbers = entryIn(NUMBERS, language) ?? NUMBERS['en-US'];
  const answer = EMERGENCY_ANSWERS[kind === 'reading' ? 'acute' : kind];
  const own = entryIn(textsIn(language), answer);
  if (own) return tpl(String, own, numbers);
  const inEnglish = tpl(String, answer, NUMBERS['en-US']);
  const call = callFor(kind, language);
  return call ? `${tpl(String, call, numbers)}\n\n${inEnglish}` : inEnglish;
}

const callFor = (kind: EmergencyKind, lang: string): string | undefined =>
  kind === 'gas' || kind === 'violence'
    ? entryIn(GET_AWAY, lang)?.[kind]
    : entryIn(CALL_NOW, lang)?.[isDespair(kind) ? 1 : 0];
