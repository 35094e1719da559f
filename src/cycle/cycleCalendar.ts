import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { periodOf } from '@/core/chart/archivePeriod';
import type { ArchiveRange } from '@/core/chart/chartSeries';

import type { MenstrualCycle, MenstrualPrediction, MenstrualSettings } from './cycleRecords';

const WEEK = 7;
const LONGEST_PERIOD = 14;
const USUAL_PERIOD = 5;

/** The days of a month (0 to 11) in weeks from Sunday or Monday on; null where another month's days would stand. */
export function monthCells(year: number, month: number, first: 0 | 1 = 0): (string | null)[] {
  const before = (new Date(year, month, 1).getDay() - first + WEEK) % WEEK;
  const length = new Date(year, month + 1, 0).getDate();
  const size = Math.ceil((before + length) / WEEK) * WEEK;
  return Array.from({ length: size }, (_, index) => {
    const day = index - before + 1;
    return day < 1 || day > length ? null : fmtDate(new Date(year, month, day));
  });
}

/** The local midnight that begins a day, whatever follows it in the text; none where the text names no day. */
export function parseYmd(text: string): Date | undefined {
  const day = parseDate(text.slice(0, 10));
  return Number.isNaN(+day) ? undefined : day;
}

/** A day and those after it: one at least, two weeks at most. */
export function expandRange(start: string | null | undefined, days: number): Set<string> {
  const first = parseYmd(start ?? '');
  if (!first) return new Set();
  const length = Math.min(LONGEST_PERIOD, Math.max(1, Math.round(days)));
  return new Set(Array.from({ length }, (_, index) => addDays(fmtDate(first), index)));
}

const union = (sets: readonly Set<string>[]) => new Set(sets.flatMap((set) => [...set]));

/** The days on which she had, or has, her period. */
export const periodDaysOf = (cycles: readonly MenstrualCycle[], prediction?: MenstrualPrediction | null) =>
  union(
    cycles.map(({ startDate, endDate, periodLength }) => {
      const expected = endDate ? 0 : prediction?.averagePeriodLength;
      return expandRange(startDate, periodLength || expected || USUAL_PERIOD);
    }),
  );

/** Those that she had, or has, on one of the days from the first to the last; the oldest first. */
export const periodsWithin = (
  { from, to }: ReturnType<typeof trendWindow>,
  cycles: readonly MenstrualCycle[],
  prediction?: MenstrualPrediction | null,
) =>
  cycles
    .filter((cycle) => [...periodDaysOf([cycle], prediction)].some((day) => day >= from && day <= to))
    .sort((a, b) => (a.startDate < b.startDate ? -1 : 1));

export const predictedDaysOf = (
  prediction: MenstrualPrediction | null | undefined,
  settings: MenstrualSettings | null | undefined,
) =>
  expandRange(
    prediction?.nextStart,
    prediction?.averagePeriodLength ?? settings?.periodLength ?? USUAL_PERIOD,
  );

/** The first and the last day of what the trend shows. */
export function trendWindow(anchor: Date, range: ArchiveRange) {
  const [from, to] = periodOf(anchor, range).map(fmtDate);
  return { from, to };
}
