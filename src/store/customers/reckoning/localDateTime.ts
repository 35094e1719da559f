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
