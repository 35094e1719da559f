import { parseDate } from '@/almanac/calendarDays';
import { textOf } from '@/core/requests/replyFields';
import type { Call } from './area';
import { refuse } from './refuse';

/** Further from today than a life is long there is nothing to show or to note. */
const REACH_MS = 100 * 366 * 86_400_000;

/** The day of a key such as "2026-03-09" that somebody sent. */
export function dayOfKey(key: unknown): Date {
  const day = parseDate(textOf(key));
  return Math.abs(+day - Date.now()) <= REACH_MS ? day : refuse(400, '日期有误');
}

/** The first and the last moment of a day, as records write them. */
export function momentsOfDay(day: Date): { from: string; until: string } {
  const [from, next] = [0, 24].map((hour) => new Date(day).setHours(hour, 0, 0, 0));
  return { from: new Date(from).toISOString(), until: new Date(next - 1).toISOString() };
}

/** The day that a page wants to see: today, unless it names another. */
export const dayAsked = ({ query: { date } }: Pick<Call, 'query'>): Date =>
  date ? dayOfKey(date) : new Date();
