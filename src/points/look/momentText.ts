import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { momentInList } from '@/i18n/dayInFigures';

/** A moment as this device's calendar and clock tell it: "2026-03-09 07:05"; a short one leaves out the year. */
export function momentText(moment: string | number, { isShort = false }: { isShort?: boolean } = {}): string {
  if (isShort) return momentInList(moment);
  const date = new Date(moment);
  if (Number.isNaN(date.getTime())) return '';
  return `${fmtDate(date)} ${clockOf(date)}`;
}
