import { fmtDate, parseDate } from '@/almanac/calendarDays';
import { cycleDaysOf, cycleOn, cyclesBy, daysBetween, periodsOf } from '../archive/cycle';
import type { Reading } from '../archive/readings';
import { describeVital } from '../archive/vitalItems';
import type { OwnRecords } from '../core/records';
import type { Say } from '../core/speaker';
import type { Judged, Metric } from './metrics';
import type { Source } from './sources';

type Cycle = NonNullable<ReturnType<typeof cycleOn>>;

/** One value a day, for days of which the notes tell something. */
const daily =
  (reader: (own: OwnRecords) => (day: Date) => number | undefined) =>
  (own: OwnRecords): Source => {
    const read = reader(own);
    const whole = (day: Date): Reading | undefined => {
      const value = day <= new Date() ? read(day) : undefined;
      return value === undefined ? undefined : { at: +day, value, source: 'manual' };
    };
    return { on: (day) => [whole(day) ?? []].flat(), whole };
  };

const NOTED: Judged = { level: 'normal', levelText: '按记录推算' };

const LENGTHS: readonly Judged[] = [
  { level: 'warning', levelText: '偏短', advice: '连续三个周期都短于 21 天时，请找妇科医生看一看' },
  { level: 'normal', levelText: '正常' },
  { level: 'warning', levelText: '偏长', advice: '连续三个周期都长于 35 天时，请找妇科医生看一看' },
];

const shared = {
  icon: 'calendar',
  decimals: 0,
  element: '木',
  classics: ['twiceSeven', 'moon'],
  judge: () => NOTED,
} as const;

/** What the cycle calendar tells of each day. */
export const CYCLE_METRICS = {
  menstrual: {
    ...shared,
    title: '月经经期详情',
    icon: 'moon',
    unit: '',
    range: '3-7 天',
    desc: '曲线是周期的第几天：每次来潮，它从一重新数起。',
    source: daily((own) => {
      const cycleAt = cyclesBy(own);
      return (day) => cycleAt(day)?.cycleDay;
    }),
  },
  ovulation: {
    ...shared,
    title: '排卵周期详情',
    icon: 'ellipse',
    unit: '',
    range: '',
    desc: '由来潮日期推算，排卵大约在下次来潮前十四天。它会随睡眠与心情提前或推后，不能用来避孕。',
    source: daily((own) => {
      const cycleAt = cyclesBy(own);
      return (day) => {
        const cycle = cycleAt(day);
        const days = cycle && daysBetween(fmtDate(day), cycle.ovulation);
        return days !== undefined && days >= 0 ? days : undefined;
      };
    }),
  },
  cycleLength: {
    ...shared,
    title: '生理周期详情',
    unit: '天',
    range: '21-35 天',
    desc: '从一次来潮的第一天，到下一次来潮的前一天。',
    source: daily((own) => {
      const starts = periodsOf(own)
        .list()
        .map(({ startDate }) => startDate)
        .sort();
      return (day) => {
        const index = starts.indexOf(fmtDate(day));
        return index > 0 ? daysBetween(starts[index - 1], starts[index]) : undefined;
      };
    }),
    judge: ({ value }) => LENGTHS[value < 21 ? 0 : value > 35 ? 2 : 1],
  },
  nextPeriod: {
    ...shared,
    title: '经期预测详情',
    icon: 'alarm',
    unit: '天',
    range: '',
    desc: '按你近几个周期的长短推算，记录越多越准。',
    source: daily((own) => {
      const cycleAt = cyclesBy(own);
      return (day) => {
        const days = cycleAt(day)?.daysUntilNext;
        return days !== undefined && days >= 0 ? days : undefined;
      };
    }),
  },
  basalTemp: {
    ...shared,
    title: '基础体温详情',
    icon: 'thermometer',
    unit: '°C',
    decimals: 1,
    range: '36.1-37.0 °C',
    desc: '清晨醒来、起身之前量的体温。排卵之后会升高半度左右。',
    source: daily((own) => (day) => cycleDaysOf(own).find(fmtDate(day))?.temperature ?? undefined),
    judge({ value }, traits) {
      const { item, advice } = describeVital('temperature', value, traits);
      const { level, levelText, urgent } = item;
      return { level, levelText, urgent, advice };
    },
  },
} as const satisfies Record<string, Metric>;

export type CycleMetric = keyof typeof CYCLE_METRICS;

export const isCycleMetric = (key: string): key is CycleMetric => Object.hasOwn(CYCLE_METRICS, key);

const PHASES: Record<Cycle['phase'], string> = {
  menstrual: '行经期',
  follicular: '卵泡期',
  ovulation: '排卵期',
  luteal: '黄体期',
};

/** A day of the calendar in words. */
export const dateText = (date: string, say: Say) => {
  const day = parseDate(date);
  return say('{m}月{d}日', { m: day.getMonth() + 1, d: day.getDate() });
};

function valueOf(key: CycleMetric, cycle: Cycle, say: Say): string {
  if (key === 'menstrual') return say('第 {n} 天', { n: cycle.cycleDay });
  if (key === 'ovulation') return dateText(cycle.ovulation, say);
  if (key === 'nextPeriod') return dateText(cycle.nextStart, say);
  return cycle.averageCycleLength ? say('{n} 天', { n: cycle.averageCycleLength }) : '--';
}

const MOST_PERIODS = 4;

/** What the notes tell of the cycle itself, where a mean of days would tell nothing. */
export function cycleFacts(own: OwnRecords, { key, day, say }: { key: string; day: Date; say: Say }) {
  if (!isCycleMetric(key) || key === 'basalTemp') return undefined;
  const noComparison = { dayDelta: '--', weekDelta: '--' };
  const cycle = cycleOn(own, day);
  if (!cycle) {
    return {
      ...noComparison,
      status: '还没有记录',
      trendStats: '记下来潮的日子，这里就会有推算',
      periodCompare: ['还没有可以比较的记录'],
    };
  }
  const { cycleDay, phase, fertileWindow, averageCycleLength, averagePeriodLength, daysUntilNext } = cycle;
  // A day that has gone by without it is not when it comes next.
  const late =
    daysUntilNext < 0 && fmtDate(day) === fmtDate(new Date()) ? cycleNote(own, day, say) : undefined;
  const starts = periodsOf(own)
    .list()
    .filter(({ startDate }) => startDate <= fmtDate(day))
    .sort((a, b) => (a.startDate < b.startDate ? 1 : -1));
  return {
    ...noComparison,
    current: valueOf(key, cycle, say),
    // The usual length of a period says nothing of the days after it.
    ...(key === 'menstrual' && phase !== 'menstrual' && { range: '--' }),
    status: key === 'menstrual' ? PHASES[phase] : '按记录推算',
    trendStats:
      averageCycleLength && averagePeriodLength
        ? say('平均周期 {cycle} 天，经期 {period} 天', {
            cycle: averageCycleLength,
            period: averagePeriodLength,
          })
        : '记录还少，先按你的习惯推算',
    currentAnalysis: [
      late ?? say('这一天是周期第 {n} 天，{phase}。', { n: cycleDay, phase: say(PHASES[phase]) }),
      say('排卵大约在 {day}，易孕期从 {from} 到 {to}。', {
        day: dateText(cycle.ovulation, say),
        from: dateText(fertileWindow.from, say),
        to: dateText(fertileWindow.to, say),
      }),
      ...(late ? [] : [say('下次来潮大约在 {day}。', { day: dateText(cycle.nextStart, say) })]),
    ],
    periodCompare: starts.slice(0, MOST_PERIODS).map(({ startDate }, index) => {
      const before = starts.at(index + 1);
      const from = dateText(startDate, say);
      return before
        ? say('{day}来潮，距上次 {n} 天', { day: from, n: daysBetween(before.startDate, startDate) })
        : say('{day}来潮', { day: from });
    }),
  };
}

/** One line for today's calendar. */
export function cycleNote(own: OwnRecords, day: Date, say: Say): string | undefined {
  const cycle = cycleOn(own, day);
  if (!cycle) return undefined;
  const { phase, cycleDay, daysUntilNext } = cycle;
  const place = say('今天是周期第 {n} 天，{phase}', { n: cycleDay, phase: say(PHASES[phase]) });
  const next =
    daysUntilNext >= 0
      ? say('预计 {n} 天后来潮', { n: daysUntilNext })
      : say('比预计晚了 {n} 天', { n: -daysUntilNext });
  return say('{place}；{next}。', { place, next });
}
