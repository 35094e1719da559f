import { clockOf, fmtDate } from '@/almanac/calendarDays';

/** A moment as this device's calendar and clock tell it: "2026-03-09 07:05"; a short one leaves out the year. */
export function momentText(moment: string | number, { isShort = false }: { isShort?: boolean } = {}): string {
  const date = new Date(moment);
  if (Number.isNaN(date.getTime())) return '';
  return `${fmtDate(date).slice(isShort ? 5 : 0)} ${clockOf(date)}`;
}
