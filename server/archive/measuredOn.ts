import { fmtDate } from '@/almanac/calendarDays';
import type { Say } from '../core/speaker';

/** The day of a value that is not of today; with its year where that is another one. */
export const measuredOn = (day: Date, say: Say, now = new Date()): string =>
  day.getFullYear() === now.getFullYear()
    ? say('{month}月{day}日测得', { month: day.getMonth() + 1, day: day.getDate() })
    : say('测量于 {when}', { when: fmtDate(day) });
