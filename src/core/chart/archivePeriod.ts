import type { ArchiveRange } from './chartSeries';
import { tpl } from '@/i18n/tpl';

const DAY_MS = 86_400_000;

const later = (date: Date, days: number, months = 0): Date => {
  const moved = new Date(date);
  moved.setMonth(date.getMonth() + months, date.getDate() + days);
  return moved;
};

/** The anchor one unit of the range later, or earlier with −1; the time of day stays. */
export function stepDate(date: Date, range: ArchiveRange, direction: 1 | -1): Date {
  const days = { day: 1, week: 7, month: 30, year: 0 }[range];
  return later(date, direction * days, range === 'year' ? direction * 12 : 0);
}

/** Nobody looks further ahead than a day. */
export const isWithinReach = (date: Date, now: Date): boolean => date.getTime() - now.getTime() <= DAY_MS;

/** The first and the last day of the period that ends with the anchor, or holds it. */
export function periodOf(date: Date, range: ArchiveRange): readonly [first: Date, last: Date] {
  switch (range) {
    case 'day':
      return [date, date];
    case 'week': {
      const monday = later(date, -((date.getDay() + 6) % 7));
      return [monday, later(monday, 6)];
    }
    case 'month':
      return [later(date, -29), date];
    case 'year':
      return [
        new Date(date.getFullYear(), date.getMonth() - 11, 1),
        new Date(date.getFullYear(), date.getMonth() + 1, 0),
      ];
  }
}

/** The period in the reader's language. */
export function rangeText(t: (text: string) => string, date: Date, range: ArchiveRange): string {
  const write = (text: string) => (moment: Date) =>
    tpl(t, text, { y: moment.getFullYear(), m: moment.getMonth() + 1, d: moment.getDate() });
  if (range === 'day') return write('{y}年{m}月{d}日')(date);
  return periodOf(date, range)
    .map(write(range === 'year' ? '{y}年{m}月' : '{m}月{d}日'))
    .join(' - ');
}
