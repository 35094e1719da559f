import { periodOf } from '@/core/chart/archivePeriod';
import type { MetricCard, MetricSeries } from '@/metric/metricCard';
import type { SleepSession } from '@/ring/sync/sleepSession';
import type { Reading } from '../archive/readings';
import { firstNight, hoursAsleep, nightOn, type SleepNight } from '../archive/sleepNights';
import { describeVital, VITALS } from '../archive/vitalItems';
import type { OwnRecords } from '../core/records';
import type { Say } from '../core/speaker';
import { CLASSICS } from './classics';
import { SLEEP_TITLE } from './pageTitles';
import { dayAfter, daysFrom, monthLabels, monthsOf } from './periods';
import { sleepLevel, sleepQualityOf } from './sleepQuality';
import type { Source } from './sources';
import { spansOf, spansTold } from './spans';

type Asked = { day: Date; say: Say };

const round = (value: number, decimals = 1) => Math.round(value * 10 ** decimals) / 10 ** decimals;

/** The lines of the nights, in hours. */
const LINES: readonly { name: string; color: string; read: (night: SleepNight) => number }[] = [
  { name: '实睡', color: '#7954FF', read: hoursAsleep },
  { name: '深睡', color: '#123A96', read: (night) => (Number(night.deepTime) || 0) / 3600 },
];

const meanOf = (values: readonly number[]) =>
  values.length ? round(values.reduce((sum, value) => sum + value, 0) / values.length) : null;

/** How long somebody slept, as a metric like the others. */
export const nightHours = (own: OwnRecords): Source => ({
  on: () => [],
  whole(day) {
    const night = nightOn(own, day);
    return night && { at: night.endAt, value: hoursAsleep(night), source: 'night' };
  },
  begun: () => firstNight(own),
});

export const hoursTold = ({ value }: Pick<Reading, 'value'>) => `${round(value)}h`;

export function sleepCard(own: OwnRecords, { day, say }: Asked): MetricCard {
  const nightOf = (one: Date) => nightOn(own, one);
  const night = nightOf(day);

  const lines = (groups: readonly (readonly Date[])[]): MetricSeries[] =>
    LINES.map(({ name, color, read }) => ({
      name,
      color,
      values: groups.map((days) => meanOf(days.flatMap((one) => [nightOf(one) ?? []].flat().map(read)))),
    }));
  const [week, month] = (['week', 'month'] as const).map((range) =>
    daysFrom(...periodOf(day, range)).map((one) => [one]),
  );
  const months = monthsOf(day);
  const labels = {
    week: week.map(([one]) => `${one.getMonth() + 1}/${one.getDate()}`),
    month: month.map(([one]) => `${one.getMonth() + 1}/${one.getDate()}`),
    year: monthLabels(months),
  };
  const multiSeries = { week: lines(week), month: lines(month), year: lines(months) };
  const trendOf = (range: 'week' | 'month' | 'year') => ({
    labels: labels[range],
    values: multiSeries[range][0].values,
  });

  const change = (days: number) => {
    if (!night) return '--';
    const before = nightOf(dayAfter(day, -days));
    if (!before) return say('暂无对比');
    const hours = round(hoursAsleep(night) - hoursAsleep(before));
    return hours ? `${hours > 0 ? '+' : ''}${hours}h` : say('持平');
  };
  const nights = month.flatMap(([one]) => nightOf(one) ?? []);
  const usual = meanOf(nights.map(hoursAsleep));
  const scores = nights.map(({ sleepScore }) => sleepScore);
  const asleep = night ? hoursAsleep(night) : 0;
  const told = night && describeVital('sleep', asleep);
  return {
    title: SLEEP_TITLE,
    icon: 'moon',
    current: told ? `${told.item.value}h` : '--',
    range: '7-9h',
    status: night ? sleepLevel(night.sleepScore) : '未测得',
    dayDelta: change(1),
    weekDelta: change(7),
    desc: VITALS.sleep.desc,
    trend: { labels: [], values: [] },
    trends: { week: trendOf('week'), month: trendOf('month'), year: trendOf('year') },
    multiSeries,
    trendStats: usual
      ? say('近 30 天记录 {n} 晚，平均 {hours} 小时', { n: nights.length, hours: usual })
      : say('近 30 天没有睡眠记录'),
    currentAnalysis:
      told && usual
        ? [
            say(
              asleep >= usual + 0.3
                ? '这一晚比你近 30 天的平均（{hours} 小时）睡得久。'
                : asleep <= usual - 0.3
                  ? '这一晚比你近 30 天的平均（{hours} 小时）睡得短。'
                  : '这一晚和你近 30 天的平均（{hours} 小时）差不多。',
              { hours: usual },
            ),
          ]
        : undefined,
    periodCompare: scores.length
      ? [
          ...spansTold(
            spansOf(nightHours(own), day, usual ? { at: 0, value: usual, source: '' } : undefined),
            hoursTold,
            say,
          ),
          say('近 30 天平均睡眠评分 {score} 分', { score: Math.round(meanOf(scores)!) }),
          say('其中最好的一晚 {best} 分，最差的一晚 {worst} 分', {
            best: Math.max(...scores),
            worst: Math.min(...scores),
          }),
        ]
      : [say('还没有可以比较的夜晚')],
    tcm: [CLASSICS.sleepAndWaking, CLASSICS.bloodReturns],
    ...(night && {
      sleepQuality: sleepQualityOf(night, say),
      sleepSession: night as unknown as SleepSession,
    }),
  };
}
