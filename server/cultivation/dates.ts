import { parseDate } from '@/almanac/calendarDays';
import { refuse } from '../core/refuse';

/** The local day of a key such as "2026-03-09". */
export function dayOfKey(key: unknown): Date {
  const date = parseDate(String(key));
  return Number.isNaN(date.getTime()) ? refuse(400, '日期不正确') : date;
}
