import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { ownDayAsked } from '@/hearing/ownDays';
import type { RichBlock } from '@/chat/conversation/chatMessage';
import type { MetricCard } from '@/metric/metricCard';
import { selfOf } from '../../archive/family';
import { readingsOn } from '../../archive/readings';
import type { OwnRecords } from '../../core/records';
import { inChinese, type Say } from '../../core/speaker';
import { changeSince, type Change } from '../../metric/changeSince';
import { metricCardOf } from '../../metric/metricCard';
import type { MetricKey } from '../../metric/metrics';
import type { Span } from '../../metric/spans';
import { WITHHELD } from '../../person/person';
import type { Draft } from '../../advice/gate';
import type { Answerer, Question } from './answer';
import { readingsIn } from './readingsAnswer';

/** What people ask of their own days, by the archive's names. */
const MEASURED: readonly (readonly [words: string, metric: MetricKey | 'sleep', name: string])[] = [
  ['血压', 'bloodPressure', '血压'],
  ['(?:空腹)?血糖', 'bloodSugar', '血糖'],
  ['心率|心跳', 'heartRate', '心率'],
  ['血氧', 'bloodOxygen', '血氧'],
  ['体温', 'temperature', '体温'],
  ['睡眠?|睡觉|睡得', 'sleep', '睡眠'],
];

const LAST_WEEK = '上一?个?(?:周|星期|礼拜)';
const DAYS = `${LAST_WEEK}|这[几两]天|[近这过]?去?[一1]个?(?:周|星期|礼拜|月)|[近这]?[七7]天|[这本](?:一?个?(?:周|星期|礼拜)|个?月)|这(?:阵子?|段时间)|最近|近来|近期|平均`;
const DAY = '今[天早晨晚儿]|昨[天晚夜儿]|前[天晚]|刚才?|现在|上次|早上|晚上|夜里|中午|下午';
const BETWEEN = `(?:${DAYS}|${DAY}|我|自己|那个?|次|的|都|量|测|了|是|有|在|得|数?值|情况|结果|质量|控制|一共|到底|，)*`;
const HOW =
  '多少|多高|几|怎么样|怎样|咋样|如何|多久|多长时间|(?:多少|几)个?(?:小时|钟头)|(?:正常|[高低好稳]|稳定|要紧|严重)(?:吗|么|不)|(?<how>[高低好稳])不\\k<how>|正不正常|好[点些]了?吗?';

/** "我昨天血压多少", but not "血压多少正常" or "血压高吗，能喝酒吗". */
const ASKED = new RegExp(
  `^${BETWEEN}(?<what>${MEASURED.map(([words]) => words).join('|')})${BETWEEN}(?:${HOW})[了啊呀呢吗嘛？?。]*$`,
);
const IS_OWN = new RegExp(`我|${DAYS}|今|昨|前[天晚]|刚|现在|上次`);

/** With what somebody compares how they are now. */
const SINCE: readonly (readonly [RegExp, Exclude<Span, 'week'>])[] = [
  [/上个?(?:周|星期|礼拜)/, 'weekBefore'],
  [/上个?月/, 'month'],
  [/开始|最初|当初|以前|之前|原来|好转|改善|进步|好[些点]|降下来|降了/, 'first'],
];
/** "我的血压比刚开始好了吗" is made of these and of no others. */
const COMPARING = new RegExp(
  [
    ...MEASURED.map(([words]) => words),
    '睡|我|自己|最近|近来|现在|今天|[这本]一?个?(?:周|星期|礼拜|月|几天|阵子?|段时间)|质量|情况|数值|平均|控制',
    '比|跟|和|与|较|相|起来|对|刚|一?开始|最初|当初|上个?(?:周|星期|礼拜|月)|以前|之前|原来|时候?|那会儿?|[量测记]',
    '有|没|是|不|好转|改善|进步|变化?|[更好高低稳多少长短久差降升]|[下上][来去]|一?[些点]|怎么?样|如何|[的得了吗么呢吧啊，。？?]',
  ].join('|'),
  'g',
);
const IS_ASKED = /[吗么呢？?]$|怎么?样|如何|有没有|没有$|是不是/;

/** "把我最近的血压给我看看" asks how it was. */
const SHOW_ME =
  /^(?:请|麻烦|你|帮我|给我|我想|我要|把|让我|查|看|调出?|打开|一下|看)*(.{2,16}?)(?:的?(?:记录|数据|数值|曲线))?(?:[拿调找发翻]?出?来?(?:给|让)我(?:看看?|瞧瞧?|查查?)(?:一下)?|看看|看一下|(?<=记录|数据|数值|曲线))[吧呗呢。！!]*$/;
const asQuestion = (text: string): string => text.replace(SHOW_ME, '$1怎么样');

/** "我今天走了多少步" */
const ASKS_STEPS =
  /^(?:我|今天|昨天|前天|到现在|一共|都|，)*(?:走了?(?:多少|几)步|(?:的?步数)(?:是)?(?:多少|几)?)[了啊呀呢吗？?。]*$/;

function stepsAnswer({ text, person, now }: Question, own: OwnRecords): Draft {
  if (person.isWithheld) return { text: WITHHELD };
  const { day, called } = dayAsked({ text, now }, false);
  // The latest count is the day's.
  const steps = readingsOn(own, 'steps', day).at(-1)?.value;
  return {
    text:
      steps === undefined
        ? `${called}没有步数的记录，我不替你猜。戴着戒指走，它会自己数。`
        : `${called}走了 ${steps} 步。`,
    isCommon: true,
  };
}

const ASKS_FOR_PERIOD =
  /^(?:我|的|那|今天|下个?次|下个?月|这个?月|大概|应该|是)*(?:什么时候|哪天|几号|第几天)?(?:会|该|能|要|再)?来?(?:例假|月经|大姨妈|姨妈|经期)(?:大概|应该|是|会|该|要)*(?:什么时候|哪天|几号|第几天)?(?:会|该|能)?来?[了啊呀呢吗？?。]*$/;

/** What the page of a metric shows of a day. */
const cardOf = (own: OwnRecords, key: string, day: Date, say: Say = inChinese): MetricCard =>
  metricCardOf(selfOf(own), { key, day, say });

const ended = (text: string) => text.replace(/。?$/, '。');

/** What somebody's own archive knows of their days: the same that its pages show. */
export const measuredAnswer: Answerer = (asked) => {
  const question = { ...asked, text: asQuestion(asked.text) };
  const { text, person, own } = question;
  if (!own || person.name) return undefined;
  if (ASKS_STEPS.test(text)) return stepsAnswer(question, own);
  if (/什么时候|哪天|几号|第几天/.test(text) && ASKS_FOR_PERIOD.test(text)) return periodAnswer(question);
  const compared = comparedAnswer(question, own);
  if (compared) return compared;
  const what = IS_OWN.test(text) && ASKED.exec(text)?.groups?.what;
  if (!what) return undefined;
  if (person.isWithheld) return { text: WITHHELD };
  const [, metric, name] = MEASURED.find(([words]) => new RegExp(`^(?:${words})$`).test(what))!;
  const { day, called } = dayAsked(question, metric === 'sleep');
  const today = cardOf(own, metric, day);
  // Before the night has ended, last night is the one before.
  const isBeforeMorning = metric === 'sleep' && today.current === '--' && question.now.getHours() < 5;
  const card = isBeforeMorning ? cardOf(own, metric, parseDate(addDays(fmtDate(day), -1))) : today;
  const draft = {
    ...(new RegExp(DAYS).test(text)
      ? ofDays(card, { name, isLastWeek: new RegExp(LAST_WEEK).test(text) })
      : ofDay(card, { name, called })),
    blocks: [pageOf(card, metric)],
  };
  const told = toldBefore(question, name);
  return told ? { ...draft, text: `${told}档案里是这样：${draft.text}` } : draft;
};

const pageOf = ({ title }: MetricCard, key: string): RichBlock => ({
  type: 'action',
  action: 'open',
  label: title,
  screen: '/life-archive-metric',
  params: { key },
});

const IS: Record<Change['is'], string> = {
  better: '好些了。',
  worse: '还没有好起来。',
  alike: '和那时差不多。',
  more: '比那时多了些，都在正常范围里。',
  less: '比那时少了些，都在正常范围里。',
};

/** Whether it got better, by the days that the metric's page compares. */
function comparedAnswer({ text, person, now }: Question, own: OwnRecords): Draft | undefined {
  const found = MEASURED.find(
    ([words]) => new RegExp(words).test(text) || (words.includes('睡') && /睡/.test(text)),
  );
  const since = SINCE.find(([words]) => words.test(text))?.[1];
  if (!found || !since || !IS_ASKED.test(text) || text.replace(COMPARING, '')) return undefined;
  if (person.isWithheld) return { text: WITHHELD };
  const [, key, name] = found;
  const card = cardOf(own, key, now);
  const change =
    changeSince(own, { key, since, day: now }) ??
    // Whoever began two weeks ago has no other beginning.
    (since === 'first' ? changeSince(own, { key, since: 'weekBefore', day: now }) : undefined);
  const told = change
    ? [IS[change.is], ...change.told.map(inWords), adviceIn(card)]
    : [`${name}的记录还太少，比不出来。连着记两周，我就能告诉你。`];
  return {
    text: told.filter(Boolean).map(ended).join(''),
    blocks: [pageOf(card, key)],
    isForAll: card.toDo?.isUrgent,
    isCommon: true,
  };
}

const adviceIn = ({ toDo, sleepQuality }: MetricCard): string => toDo?.text ?? sleepQuality?.summary ?? '';

/** What they have told in this talk, where the archive may know nothing of it: its calm days don't outweigh it. */
function toldBefore({ earlier }: Question, name: string): string | undefined {
  const readings = earlier
    .map(({ text, person }) => readingsIn({ text, person }))
    .find((one) => one?.worst.name.endsWith(name));
  return readings && readings.worst.is !== '正常' ? `你说的${readings.says}` : undefined;
}

/** A night belongs to the morning on which it ended. */
function dayAsked(
  { text, now }: Pick<Question, 'text' | 'now'>,
  isNight: boolean,
): { day: Date; called: string } {
  const back = /前[天晚]/.test(text) ? 2 : /昨/.test(text) ? 1 : 0;
  const day = parseDate(addDays(fmtDate(now), isNight ? -Math.max(0, back - 1) : -back));
  const called = isNight ? (back === 2 ? '前天夜里' : '昨晚') : ['今天', '昨天', '前天'][back];
  return { day, called };
}

/** Nights are told in hours. */
const inWords = (value: string) => value.replace(/h$/, ' 小时');

const isMeasured = ({ dayFigures, sleepQuality }: MetricCard) => !!(dayFigures ?? sleepQuality);

function ofDay(card: MetricCard, { name, called }: { name: string; called: string }): Draft {
  const { current, range, status, currentAnalysis = [], sleepQuality, toDo } = card;
  const isOfDay = isMeasured(card);
  const missing = `${called}没有${name}的记录，我不替你猜。`;
  if (current === '--') return { text: `${missing}平常的范围是 ${inWords(range)}。`, isCommon: true };
  const told = isOfDay ? `${called}的${name}是 ${inWords(current)}，${status}。` : missing;
  const [first, ...more] = [...currentAnalysis, sleepQuality?.summary ?? []].flat().map(ended);
  // What cannot wait comes before what it is compared with.
  const rest = toDo?.isUrgent ? [ended(toDo.text), ...more.slice(0, -1)] : more;
  return {
    text: [told, isOfDay && name !== '睡眠' ? '' : first, ...rest].join(''),
    isForAll: toDo?.isUrgent,
    isCommon: true,
  };
}

/** By the rows that the page compares: the last seven days, and the seven before them. */
function ofDays(card: MetricCard, { name, isLastWeek }: { name: string; isLastWeek: boolean }): Draft {
  const { trendStats, periodCompare = [], currentAnalysis = [], toDo, current } = card;
  if (current === '--' && !/(?<!\d)\d+ [天晚]/.test(trendStats.replace('近 30 天', ''))) {
    return { text: `最近没有${name}的记录，我不替你猜。`, isCommon: true };
  }
  const advice = adviceIn(card) || (currentAnalysis.at(-1) ?? '');
  return {
    text: [...periodCompare.slice(0, isLastWeek ? 2 : 1).map(inWords), trendStats, advice]
      .filter(Boolean)
      .map(ended)
      .join(''),
    isForAll: toDo?.isUrgent,
    isCommon: true,
  };
}

function periodAnswer({ own, now, person }: Question): Draft | undefined {
  if (person.isWithheld) return { text: WITHHELD };
  const note = cardOf(own!, 'menstrual', now).today?.calendarNote;
  return note ? { text: `照你记下的日子，${note}`, isCommon: true } : undefined;
}

/** The same for those who read no Chinese, in the sentences of the metric's page. */
export function measuredAbroad({ text, person, own, now }: Question, say: Say): string | undefined {
  const asked = person.name || person.isWithheld ? undefined : ownDayAsked(text);
  if (!asked || !own) return undefined;
  const { metric, isYesterday, isOfDays } = asked;
  const isBefore = isYesterday && metric !== 'sleep';
  const card = cardOf(own, metric, isBefore ? parseDate(addDays(fmtDate(now), -1)) : now, say);
  const { current, status, sleepQuality, periodCompare, trendStats, toDo } = card;
  const currentAnalysis = [...(card.currentAnalysis ?? []), sleepQuality?.summary ?? []].flat();
  const [, , name] = MEASURED.find(([, key]) => key === metric)!;
  const label = current === '--' ? say(name) : `${say(name)} ${current}`;
  const told = say('{label}：{value}', { label, value: say(status).toLowerCase() });
  const lines = isOfDays
    ? [...periodCompare.slice(0, 2), trendStats, ...currentAnalysis.slice(-1)]
    : [told, ...(toDo?.isUrgent ? currentAnalysis.toReversed() : currentAnalysis)];
  return lines.map((line) => say(line).replace(/(?<![.!?。！？])$/, say('。').trim())).join('\n\n');
}
