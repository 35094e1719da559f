import { alarmIn, emergencyGoingOn, type Background } from '@/hearing/danger/alarmIn';
import type { EmergencyKind } from '@/hearing/danger/emergencyKinds';
import { groupOf, type HelpGroup } from '@/hearing/danger/opinion';
import { spokenByThemselves } from '@/hearing/danger/spokenByThemselves';
import { isMereDenial } from '@/hearing/danger/wordsHeard';
import { listOf } from './adviceText';
import { urgently, type Answer, type Draft } from '../../advice/gate';
import { valuesIn, worstOf } from '../../archive/measuredValues';
import { traitsOf } from '../../person/traitsOf';
import { afterEmergency, isEasedAbroad, stillToGo } from './afterEmergency';
import type { Question } from './answer';
import { asksToCall, CANNOT_CALL } from './askedOfVoice';
import { tookOneMore } from './doseAnswer';
import { ragesAtWheel } from './drivingAnswer';
import { earlierOfThem } from './earlierOfThem';
import { EMERGENCIES } from './emergencies';
import { doubtAbroad, isDespair, reminderOf, wordsAbroad } from './emergencyWords';
import { dangerAbroad } from './dangerAbroad';
import { isDespairOfKin, looksAfterKin, STAY_WITH_THEM } from './despairOfKin';
import { dangerTogether } from './dangersTogether';
import { notNow } from './notNow';
import { readingAbroad } from './readingAbroad';
import { readingsAnswer } from './readingsAnswer';
import { heardThen } from './toldTogether';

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
const LESS_THAN_ILLNESS: readonly EmergencyKind[] = ['acute', 'child', 'poisoned', 'heat', 'lowSugar'];

/** What a stroke does to a face, to speech and to one side of the body. */
const OF_STROKE =
  /(?:嘴|脸|口角)[^，。]{0,3}(?:歪|斜|耷拉)|(?:说话|讲话|口齿|舌头|吐字)[^，。]{0,4}(?:不清|含糊|不利索|大舌头)|(?:半边|一侧|一边|左|右|一只)[^，。]{0,5}(?:没力|没劲|无力|抬不起|动不了|不听使唤)/;

/** Nobody measures again, or goes there alone, whose high pressure comes with such a sign. */
function isStroke({ text, said = spokenByThemselves(text), person }: Question): boolean {
  if (!OF_STROKE.test(said)) return false;
  return !!worstOf(valuesIn(said, { traits: traitsOf(person, [said]), said }))?.isPressing;
}

function urgentDraft(question: Question): Draft | undefined {
  const { text, person } = question;
  if (isStroke(question)) return firstAid('stroke');
  const alarm = alarmIn(text, backgroundOf(question));
  // "打个电话给我老婆" hits nobody.
  const isCallAlone = alarm?.kind === 'violence' && asksToCall(text) && text.split('打').length === 2;
  const isNobodyHit = isCallAlone || (alarm?.kind === 'violence' && ragesAtWheel(question));
  const isOneTablet = alarm?.kind === 'poisoned' && tookOneMore(question);
  const kind = alarm?.isSure && !isNobodyHit && !isOneTablet ? alarm.kind : undefined;
  if (kind === 'reading') return readingsAnswer({ text: question.said ?? spokenByThemselves(text), person });
  const together = !kind || LESS_THAN_ILLNESS.includes(kind) ? dangerTogether(question) : undefined;
  if (together) return together;
  if (kind === 'selfHarm' && isDespairOfKin(text)) return { text: STAY_WITH_THEM };
  if (kind) {
    const before = asksToCall(text) ? CANNOT_CALL : notNow(text, kind);
    return { text: before + firstAid(kind).text };
  }
  const afterwards = afterEmergency(question);
  if (afterwards) return { text: afterwards };
  const before = emergencyGoingOn(text, backgroundOf(question));
  if (before && isDespair(before) && looksAfterKin(text, question.earlier)) return undefined;
  const reply = before && !isMereDenial(text) && replyToWorry(text, groupOf(before));
  if (reply) return firstAid(before, reply);
  const sent = stillToGo(question);
  return sent ? { text: sent } : undefined;
}

function firstAid(kind: EmergencyKind, reply = ''): Draft {
  if (kind === 'reading') return { text: reply || reminderOf(kind).once };
  const { says, until } = EMERGENCIES[kind];
  return { text: [reply || says, `等人来的时候：\n${listOf(until)}`].join('\n\n') };
}

/** What people say next, with the reply to it. */
const WORRIES: readonly (Partial<Record<HelpGroup, string>> & { worry: RegExp })[] = [
  {
    worry: /去哪|躲|住哪|没地方/,
    violence:
      '先去亲友家或派出所；没有地方去，打 12338 或 110，问离你最近的庇护所，孩子也能一起住。带上证件、手机和钱。',
  },
  {
    worry: /孩子|宝宝|女儿|儿子/,
    violence: '孩子也带走，别留在他身边。来不及，就先把孩子送到邻居家，再打 110。',
  },
  {
    worry: /会改|道歉|认错|下跪|保证|喝了酒才|(?:明天|过后|平时)[^，。]{0,4}好/,
    violence:
      '打过又道歉，多半还有下一次。先把证件、钱和一套衣服放到亲友家；怎么办还没想好，也可以打 12338 问，不用告诉他。',
  },
  {
    worry: /打不通|没人接|占线|没信号|打不出/,
    danger:
      '再拨一次 120；还不通就打 110，他们也能叫来救护车。同时敲邻居的门，请人开车送去最近的急诊，别自己开。',
    despair:
      '再拨一次 12356；一直占线就打 120 或 110，说“我想伤害自己”，他们会来。先敲开邻居的门，别一个人等。',
    violence: '再拨一次 110，或把地址和“有人打我”发短信到 12110。先去有人的地方：邻居家、小店、保安室。',
  },
  {
    worry:
      /不敢|不想(打|去)|不好意思|害怕|怕|没钱|贵|麻烦|丢人|丢脸|太晚|半夜|不用(打|去)|不去|非要|一定要|要不要|能不能(不|等)|明天再|再等|没必要|不至于/,
    danger:
      '还是要现在打 120。不用想好怎么说：先报地址，再说哪里不舒服，接线员会一句一句问。不敢打，就让身边的人打，或敲开邻居的门。',
    despair:
      '不敢打 12356，就先发一条消息给信得过的人：“我现在很难受，能陪陪我吗”。怕忍不住伤害自己，就打 120，他们见过很多这样的夜晚，不会责怪你。',
    violence:
      '怕是应该的，错不在你。今天就把这件事告诉一个信得过的大人或朋友，去他那里待着。有人要动手，打 110，说地址和“有人打我”就行。',
  },
  {
    worry:
      /还(是|在|有点?)|更|越来越|加重|又|汗|(?<!不|不太|不怎么|没有?)[疼痛晕喘吐麻冷]|发[紫青白黑硬僵]|[有变]点?[紫青硬]|凹下|(?:脖子|肚子)[^，。]{0,2}硬|没(醒|反应|好|用)|^(那|那么|现在|我|我们)*(该|要)?怎么办|然后|接下来|等(多久|车)|难受|撑不|活|死|累|一个人|没有?人/,
    danger: '那就更不能等了，现在就打 120，说清地址和现在的样子，电话先别挂。',
    despair: '我在听。这样的时候别一个人扛：现在就拨 12356，或者打 120，让那头的人陪着你，等到有人来。',
    violence: '别劝，也别还手，先去有人的地方，打 110。头疼、想吐或在流血，打 120。',
  },
];

const replyToWorry = (text: string, group: HelpGroup): string | undefined =>
  WORRIES.find((one) => one[group] && one.worry.test(text))?.[group];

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
