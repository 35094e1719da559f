import { clockOf, fmtDate } from '@/almanac/calendarDays';

/** Day and minute of a time text, such as "2026-03-08 09:05"; a text that is no time stays as it is. */
export function formatDateTime(text: string): string {
  const time = new Date(text);
  return Number.isNaN(time.getTime()) ? text : `${fmtDate(time)} ${clockOf(time)}`;
}
