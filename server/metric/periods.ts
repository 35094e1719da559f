import { dayNumberOf } from '@/almanac/calendarDays';
import { fullHour } from '@/almanac/clock';
import { periodOf } from '@/core/chart/archivePeriod';
import type { MetricRange, MetricTrend } from '@/metric/metricCard';
import type { Reading } from '../archive/readings';
import type { Source } from './sources';

type Pick = (reading: Reading) => number | undefined;
type Asked = { decimals: number; pick?: Pick };

const valueOf: Pick = ({ value }) => value;

const mean = (values: readonly number[], decimals: number): number | null => {
  if (!values.length) return null;
  const scale = 10 ** decimals;
  return Math.round((values.reduce((sum, value) => sum + value, 0) / values.length) * scale) / scale;
};

export const daysFrom = (first: Date, last: Date): Date[] =>
  Array.from({ length: Math.max(0, dayNumberOf(last) - dayNumberOf(first) + 1) }, (_, days) =>
    dayAfter(first, days),
  );

export const dayAfter = (day: Date, days = 1) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate() + days, 12);

const valuesOf = (readings: readonly (Reading | undefined)[], pick: Pick): number[] =>
  readings.flatMap((reading) => (reading && pick(reading)) ?? []);

/** The values of the four periods that hold a day or end with it. An hour, a day or a month without any is a gap. */
export function trendsOf(
  source: Source,
  day: Date,
  { decimals, pick = valueOf }: Asked,
): Record<MetricRange, MetricTrend> {
  const ofDays = (range: 'week' | 'month') => {
    const days = daysFrom(...periodOf(day, range));
    return {
      labels: days.map((one) => `${one.getMonth() + 1}/${one.getDate()}`),
      values: days.map((one) => mean(valuesOf([source.whole(one)], pick), decimals)),
    };
  };
  const readings = source.on(day);
  const read = valuesOf(readings, pick).map((value) => mean([value], decimals)!);
  const hours = Array.from({ length: 24 }, (_, hour) => hour);
  return {
    day: {
      labels: hours.map(fullHour),
      // The last of each hour: a mean would be a value that nobody has read.
      values: hours.map((hour) =>
        mean(valuesOf([readings.findLast(({ at }) => new Date(at).getHours() === hour)], pick), decimals),
      ),
      ...(read.length && { extremes: [Math.max(...read), Math.min(...read)] as const }),
    },
    week: ofDays('week'),
    month: ofDays('month'),
    year: yearOf(source, day, { decimals, pick }),
  };
}

/** The twelve months that end with a day's own, wherever a year is drawn. */
export function yearOf(source: Source, day: Date, { decimals, pick = valueOf }: Asked): MetricTrend {
  const months = monthsOf(day);
  return {
    labels: monthLabels(months),
    values: months.map((days) => {
      const told = source.daysToldBy?.(days) ?? days;
      return mean(valuesOf(told.map(source.whole), pick), decimals);
    }),
  };
}

/** Short enough to stand side by side, in every language. */
export const monthLabels = (months: readonly Date[][]) => months.map(([first]) => `${first.getMonth() + 1}`);

/** The days of the twelve months that end with a day's own, as far as they have come. */
export function monthsOf(day: Date): Date[][] {
  return Array.from({ length: 12 }, (_, index) => {
    const first = new Date(day.getFullYear(), day.getMonth() - 11 + index, 1, 12);
    const last = new Date(first.getFullYear(), first.getMonth() + 1, 0, 12);
    return daysFrom(first, index === 11 ? day : last);
  });
}
