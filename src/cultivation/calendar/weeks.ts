import { addDays, dayNumberOf, fmtDate, parseDate } from '@/almanac/calendarDays';
import { twoDigits } from '@/almanac/clock';

import type { CultivationSettings } from '../cultivationSettings';

export type WeekStart = CultivationSettings['weekStart'];

const OFFSETS: Record<WeekStart, number> = { sunday: 0, monday: 1, saturday: 6 };
/** The weekday of the first column, from 0 for Sunday. */
const weekStartOffset = (weekStart: WeekStart): number => OFFSETS[weekStart] ?? 0;

const WEEKDAYS = [...'日一二三四五六'];
const FIRST_SUNDAY = Date.UTC(2023, 0, 1);
const DAY_MS = 86_400_000;

/** What a language that is not Chinese calls the weekday of this character, in few letters. */
export function shortWeekday(character: string, language: string): string {
  const name = new Intl.DateTimeFormat(language, { weekday: 'short', timeZone: 'UTC' }).format(
    FIRST_SUNDAY + WEEKDAYS.indexOf(character) * DAY_MS,
  );
  // Portuguese answers with the whole word, which touches the next one.
  return /^[a-zà-ÿ]{5,}$/.test(name) ? name.slice(0, 3) : name;
}

export const weekdayLabels = (weekStart: WeekStart): string[] =>
  WEEKDAYS.map((_, column) => WEEKDAYS[(column + weekStartOffset(weekStart)) % 7]);

export const weekStartOf = (date: string, weekStart: WeekStart): string =>
  addDays(date, -((parseDate(date).getDay() - weekStartOffset(weekStart) + 7) % 7));

/** Seven days from the one given. */
export const weekDates = (first: string): string[] =>
  Array.from({ length: 7 }, (_, index) => addDays(first, index));

export const weekDatesOf = (date: string, weekStart: WeekStart): string[] =>
  weekDates(weekStartOf(date, weekStart));

export const monthOf = (date: string): string => date.slice(0, 7);

/** The month `by` months after one such as "2026-03". */
export function shiftMonth(month: string, by: number): string {
  const [year, number] = month.split('-').map(Number);
  const count = year * 12 + number - 1 + by;
  return `${Math.floor(count / 12)}-${twoDigits((count % 12) + 1)}`;
}

export type MonthCell = { date: string; day: number; inMonth: boolean };

/** Always six weeks, so that no month is higher than the one before. Months count from 1. */
export function monthMatrix(year: number, month: number, weekStart: WeekStart): MonthCell[][] {
  const begin = fmtDate(new Date(year, month - 1, 1));
  const first = weekStartOf(begin, weekStart);
  return Array.from({ length: 6 }, (_, week) =>
    weekDates(addDays(first, week * 7)).map((date) => ({
      date,
      day: Number(date.slice(8)),
      inMonth: monthOf(date) === monthOf(begin),
    })),
  );
}

/** By ISO 8601 a week belongs to the year of its Thursday. */
export function isoWeekNumber(date: string): number {
  const thursday = parseDate(addDays(weekStartOf(date, 'monday'), 3));
  const newYear = parseDate(`${fmtDate(thursday).slice(0, 4)}-01-01`);
  return Math.floor((dayNumberOf(thursday) - dayNumberOf(newYear)) / 7) + 1;
}
