import { asClock, twoDigits } from './clock';

const DAY_MS = 86_400_000;

export interface CalendarDay {
  year: number;
  month: number;
  day: number;
}

/** The moment of a clock time on a day, here; null when the calendar has no such day. */
export function localDateTime({ year, month, day }: CalendarDay, hour = 0, minute = 0): Date | null {
  const date = new Date(year, month - 1, day, hour, minute);
  const isThatDay = date.getFullYear() === year && date.getMonth() === month - 1 && date.getDate() === day;
  return isThatDay ? date : null;
}

/** Counts calendar days, so that neither zone nor summer time plays a part. */
export const dayNumber = (year: number, month: number, day: number) =>
  Date.UTC(year, month - 1, day) / DAY_MS;

/** The local calendar day of a moment, counted from 1970. */
export const dayNumberOf = (date: Date) => dayNumber(date.getFullYear(), date.getMonth() + 1, date.getDate());

/** The key of a moment's local day, such as "2026-03-09". */
export const fmtDate = (date: Date): string =>
  [String(date.getFullYear()).padStart(4, '0'), ...[date.getMonth() + 1, date.getDate()].map(twoDigits)].join(
    '-',
  );

/** The local midnight that begins a key's day; an invalid date when there is no such day. */
export function parseDate(key: string): Date {
  const [, year, month, day] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(key)?.map(Number) ?? [];
  return localDateTime({ year, month, day }) ?? new Date(NaN);
}

export const todayStr = (): string => fmtDate(new Date());

/** The key of the day `days` later. */
export function addDays(key: string, days: number): string {
  const date = parseDate(key);
  date.setDate(date.getDate() + days);
  return fmtDate(date);
}

/** A moment's local time of day, such as "07:05". */
export const clockOf = (date: Date): string => asClock(date.getHours() * 60 + date.getMinutes());

/** The last day that a date can mean as people write it: "2021年6月", "2021.6.3", "juin 2021"; undefined for "至今". */
export function lastDayTold(text: string): string | undefined {
  const [, year, month, day] = /(\d{4})(?:\D+(\d{1,2}))?(?:\D+(\d{1,2}))?/.exec(text) ?? [];
  if (!year) return undefined;
  return fmtDate(day ? new Date(+year, +month - 1, +day) : new Date(+year, +(month ?? 12), 0));
}
