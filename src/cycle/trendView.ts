/*
 * Turns day notes and periods into the numbers and the single chart of the trend page. Both lists
 * are first cut to the window around the anchor and sorted by day; the averages, the counts and
 * the curve are then taken from these same lists, so they agree with each other. The chart is
 * chosen by range and by what was noted.
 */
import type { ArchiveRange, ChartSeries } from '@/core/chart/chartSeries';
import type { Units } from '@/core/vitals/useReadersUnits';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { trendWindow } from './cycleCalendar';
import { BASAL_TEMP, type MenstrualCycle, type MenstrualDayRecord } from './cycleRecords';

const VIOLET = '#7954FF';
const GOLD = '#E9B44C';

export type MenstrualTrendView = {
  labels: string[];
  series: ChartSeries[];
  chartTitle: string;
  recordCount: number;
  tempCount: number;
  avgTemp?: number;
  painCount: number;
  avgPain?: number;
  windowCycles: MenstrualCycle[];
};

/** A day as "3/8". */
export const shortDate = (day: string): string => day.slice(5, 10).split('-').map(Number).join('/');

/**
 * Unlike the global isFinite it converts nothing, so null and numeric strings are refused while 0
 * passes.
 */
const isNumber = (value: unknown): value is number => Number.isFinite(value);

/**
 * Rounds to two decimals: 36.5, 36.6 and 36.6 give 36.57. An empty list gives undefined rather
 * than a division by zero.
 */
const avg = (values: readonly number[]): number | undefined =>
  values.length
    ? Math.round((values.reduce((sum, value) => sum + value, 0) / values.length) * 100) / 100
    : undefined;

/**
 * Compares the days as text, which is their order in time as long as they are written YYYY-MM-DD.
 */
const byDay =
  <Entry>(dayOf: (entry: Entry) => string) =>
  (a: Entry, b: Entry) =>
    dayOf(a) < dayOf(b) ? -1 : dayOf(a) > dayOf(b) ? 1 : 0;

type TrendReader = Pick<Units, 'figure' | 'unit'> & {
  t: (text: string) => string;
};

/** What was noted in a period, as numbers and as the curve that tells most. Days without notes are no points. */
export function buildTrendView(
  records: readonly MenstrualDayRecord[],
  cycles: readonly MenstrualCycle[],
  anchor: Date,
  range: ArchiveRange,
  { t, figure, unit: unitOf }: TrendReader,
): MenstrualTrendView {
  const { from, to } = trendWindow(anchor, range);
  // Both ends belong to the window. Cutting to ten characters keeps a last day that carries a
  // time, which as longer text would sort after the end.
  const isInside = (day: string) => day.slice(0, 10) >= from && day.slice(0, 10) <= to;
  // The filter makes a new array, so sorting leaves the caller's records in their order.
  const days = records.filter(({ dayDate }) => isInside(dayDate)).sort(byDay(({ dayDate }) => dayDate));
  // Counts a period by its first day alone: one that began before the window is left out even if
  // it reaches into it.
  const windowCycles = cycles
    .filter(({ startDate }) => isInside(startDate))
    .sort(byDay(({ startDate }) => startDate));
  // Goes through figure before averaging, so the average and the points share one unit. Days
  // without a temperature drop out.
  const measured = days.flatMap(({ dayDate, temperature: value }) =>
    isNumber(value) ? { dayDate, value: figure(value, BASAL_TEMP) } : [],
  );
  // A pain of 0 is kept, since it is a number; it lowers the average.
  const felt = days.flatMap(({ dayDate, pain: value }) => (isNumber(value) ? { dayDate, value } : []));
  const temperatures = measured.map(({ value }) => value);
  const pains = felt.map(({ value }) => value);

  const chart = () => {
    const days = tpl(t, '{n} 天', { n: '' });
    // A year without periods in its window falls through to the temperatures or the pain.
    if (range === 'year' && windowCycles.length) {
      return {
        labels: windowCycles.map(({ startDate }) => shortDate(startDate)),
        series: [
          {
            name: t('周期长度'),
            color: VIOLET,
            values: windowCycles.map(({ cycleLength }) => cycleLength),
            unit: days,
          },
          {
            name: t('行经天数'),
            color: GOLD,
            values: windowCycles.map(({ periodLength }) => periodLength),
            unit: days,
          },
        ],
        chartTitle: t('历次周期长度与行经天数（天）'),
      };
    }
    // One measured temperature is enough to prefer that curve over pain, however many days of pain
    // there are.
    const [shown, name, color, unit, title] = measured.length
      ? [measured, zh('基础体温'), VIOLET, unitOf('℃', BASAL_TEMP), zh('基础体温（℃）')]
      : [felt, zh('痛经评分'), GOLD, tpl(t, '{n}分', { n: '' }), zh('痛经评分')];
    // Nothing to draw: empty lists and an empty title instead of a series without points.
    if (!shown.length) return { labels: [], series: [], chartTitle: '' };
    return {
      labels: shown.map(({ dayDate }) => shortDate(dayDate)),
      series: [{ name: t(name), color, values: shown.map(({ value }) => value), unit }],
      chartTitle: unitOf(t(title), BASAL_TEMP),
    };
  };
  // Counts and averages are given whichever chart was chosen, so the year view with its period
  // lengths still carries the temperature and pain figures.
  return {
    ...chart(),
    recordCount: days.length,
    tempCount: measured.length,
    avgTemp: avg(temperatures),
    painCount: felt.length,
    avgPain: avg(pains),
    windowCycles,
  };
}
