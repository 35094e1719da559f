import { addDays, fmtDate } from '@/almanac/calendarDays';
import type { CyclePhase, MenstrualDayRecord, MenstrualInsight } from '@/cycle/cycleRecords';
import type { OwnRecords } from '../core/records';
import type { Say } from '../core/speaker';
import { cycleDaysOf, cycleLengthsOf, cycleOn, cyclesOf } from './cycle';

/** What is good in each part of the cycle. The app sorts these by the words in them, so they go out in Chinese. */
const CARE: Record<CyclePhase, readonly string[]> = {
  menstrual: [
    '饮食以温热为主，小米粥、红枣姜茶都合适',
    '腰腹和双脚注意保暖，别坐凉处',
    '情绪低落时不必硬撑，把事情往后放一放',
    '小腹发紧时，按揉三阴交两分钟',
    '这几天只散步，量少以后再加运动',
    '避免冰饮、冷水和重体力活',
  ],
  follicular: [
    '饮食添一点黑豆、鸡蛋和深色蔬菜，补回经后的气血',
    '作息定时，十一点前入睡',
    '心境较为开朗，适合安排新的事情',
    '每天按揉足三里，每侧三分钟',
    '运动可以多一些，快走和瑜伽都好',
    '避免连日熬夜，经后的气血最怕耗',
  ],
  ovulation: [
    '饮食清爽，多喝温水，少油少甜',
    '睡前泡脚十分钟，小腹别受凉',
    '情绪容易高涨，晚上给自己留一段安静的时间',
    '按揉太溪两分钟，养住肾气',
    '运动到微微出汗就停',
    '不宜硬撑：小腹剧痛或出血多时先去就医',
  ],
  luteal: [
    '饮食少盐，少喝咖啡，水肿会轻一些',
    '早睡半小时，睡眠足了，经前不容易烦',
    '疏肝比忍着好，多找人说说话',
    '胸口发闷时，按揉内关两分钟',
    '傍晚散步，顺便伸展两胁',
    '避免临睡前争执和久看手机',
  ],
};

type Sign = { tells: (day: MenstrualDayRecord) => boolean; reading: string };

const has =
  (...words: readonly string[]) =>
  ({ symptoms = [], mood }: MenstrualDayRecord) =>
    words.some((word) => symptoms.includes(word) || mood === word);

/** What keeps coming back, and how it is read. */
const SIGNS: readonly Sign[] = [
  {
    tells: (day) => (day.pain ?? 0) >= 2 || has('腹痛')(day),
    reading: '经行腹痛，多与寒凝气滞有关，得温会减轻。',
  },
  {
    tells: has('乳房胀痛', '烦躁', '易怒'),
    reading: '胸乳发胀、心里烦躁，多是肝气不舒。',
  },
  {
    tells: has('乏力', '头痛', '疲惫'),
    reading: '乏力、头痛，多是气血一时不足，经后补养最见效。',
  },
  { tells: has('水肿', '腹泻', '食欲不振'), reading: '水肿、胃口差，多是脾虚湿重，饭菜宜清淡温热。' },
  { tells: has('腰酸'), reading: '腰酸反复，多与肾气有关，少久站，早些睡。' },
];
const OFTEN = 2;
/** How far back the notes of single days still tell how she is. */
const RECENT_DAYS = 90;

const SHORT = 21;
const LONG = 35;
const IN_A_ROW = 3;
const LATE_DAYS = 7;
const LONG_PERIOD = 7;

/** Her cycle as Chinese medicine reads it; null while no period was noted. */
export function cycleInsight(own: OwnRecords, now: Date, say: Say): MenstrualInsight | null {
  const [latest] = cyclesOf(own, now);
  if (!latest) return null;
  const since = addDays(fmtDate(now), -RECENT_DAYS);
  const days = cycleDaysOf(own).list({ within: { from: since } });
  const cycle = cycleOn(own, now);
  const lengths = cycleLengthsOf(own, now);
  return {
    summary: summaryOf(lengths, say),
    tcmAnalysis: readingsOf(days)
      .map((text) => say(text))
      .join('\n'),
    advice: cycle ? CARE[cycle.phase] : [],
    warnings: warningsOf({
      lengths,
      periodLength: latest.periodLength ?? 0,
      isOpen:
        !latest.endDate &&
        !days.some(({ dayDate, flow }) => flow && dayDate >= addDays(latest.startDate, LONG_PERIOD)),
      late: cycle ? -cycle.daysUntilNext : 0,
      painful: days.filter(({ pain }) => pain === 3).length,
    }),
    disclaimer: '以上解读依据你的记录整理，供日常调养参考，不能代替医生的诊断。',
  };
}

function summaryOf(lengths: readonly number[], say: Say): string {
  if (!lengths.length) return say('目前只有一次经期记录，再记一次就能看出周期的长短。');
  const [least, most] = [Math.min(...lengths), Math.max(...lengths)];
  return least === most
    ? say('近 {count} 个周期都是 {least} 天。', { count: lengths.length, least })
    : say('近 {count} 个周期在 {least} 到 {most} 天之间。', { count: lengths.length, least, most });
}

function readingsOf(days: readonly MenstrualDayRecord[]): string[] {
  const isTold = days.some(({ pain, symptoms, mood }) => pain !== undefined || symptoms?.length || mood);
  if (!isTold) return ['还没有记下痛经、情绪与症状，记几天后就能看出体质的偏向。'];
  const found = SIGNS.filter(({ tells }) => days.filter(tells).length >= OFTEN);
  return found.length ? found.map(({ reading }) => reading) : ['近三个月没有反复出现的不适，气血大体平稳。'];
}

type Facts = {
  lengths: readonly number[];
  periodLength: number;
  /** Nobody has noted that it ended, nor that it goes on. */
  isOpen: boolean;
  late: number;
  painful: number;
};

function warningsOf({ lengths, periodLength, isOpen, late, painful }: Facts): string[] {
  const last = lengths.slice(0, IN_A_ROW);
  const areAll = (test: (length: number) => boolean) => last.length === IN_A_ROW && last.every(test);
  return [
    areAll((length) => length < SHORT) && '连续三个周期短于 21 天，请找妇科医生看一看',
    areAll((length) => length > LONG) && '连续三个周期长于 35 天，请找妇科医生看一看',
    late >= LATE_DAYS && '这次比预计晚了一周以上，有怀孕可能时请先验孕，持续不来请就医',
    periodLength > LONG_PERIOD &&
      (isOpen
        ? '这次经期还没有记下哪天结束：已经干净了就补上，还没干净请尽快就医'
        : '行经超过 7 天，量多或头晕时请尽快就医'),
    painful >= OFTEN && '近期多次记到重度痛经，休息和热敷仍不缓解时请就医',
  ].filter((text) => text !== false);
}
