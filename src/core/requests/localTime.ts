import { fmtHMS } from '@/almanac/clock';
import { fmtDate } from '@/almanac/calendarDays';

const UTC_TIMESTAMP = /^(\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{1,3})\d{0,3}(Z|[+-]\d\d:?\d\d)?$/;

/** A server's UTC timestamp as "YYYY-MM-DD HH:mm:ss" of this device; other texts come back unchanged. */
export function convertToLocalTimeStr(text: string): string {
  const [, time, zone = 'Z'] = UTC_TIMESTAMP.exec(text) ?? [];
  const date = new Date(`${time}${zone}`);
  if (Number.isNaN(date.getTime())) return text;
  return `${fmtDate(date)} ${fmtHMS(date.getHours() * 3600 + date.getMinutes() * 60 + date.getSeconds())}`;
}
