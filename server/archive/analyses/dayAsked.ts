import { parseDate } from '@/almanac/calendarDays';
import type { Call } from '../../core/area';
import { refuse } from '../../core/refuse';

/** The day that a page wants to see: today, unless it names another. */
export function dayAsked({ query: { date } }: Pick<Call, 'query'>): Date {
  const day = date ? parseDate(date) : new Date();
  return Number.isNaN(+day) ? refuse(400, '日期有误') : day;
}
