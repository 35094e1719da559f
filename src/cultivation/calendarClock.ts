import { BIRTH_TIME_ZONES } from '@/almanac/birthSelection';
import { fmtDate } from '@/almanac/calendarDays';
import { entryIn } from '@/almanac/entryIn';
import { zh } from '@/i18n/zh';

/** The zones that the calendar offers, as the settings name them. */
export const TIME_ZONES = zh(['东八区', '东九区', '东七区', '零时区', '西五区', '西八区']);
const HOURS: Readonly<Record<string, number>> = {
  东八区: 8,
  东九区: 9,
  东七区: 7,
  零时区: 0,
  西五区: -5,
  西八区: -8,
};
const HOUR_MS = 3_600_000;

/** How many hours a device is ahead of Greenwich while it keeps no summer time. */
function ownHours(now: Date): number {
  const offsets = [0, 6].map((month) => new Date(now.getFullYear(), month, 1).getTimezoneOffset());
  return -Math.max(...offsets) / 60;
}

/** The zone of the device, which holds until another one is chosen. */
export function ownZone(now = new Date()): string {
  const hours = ownHours(now);
  if (hours === 0) return '零时区';
  const key = `${hours > 0 ? '东' : '西'}${Math.abs(hours)}`;
  return BIRTH_TIME_ZONES.find((zone) => zone.key === key)?.short ?? `UTC${hours > 0 ? '+' : ''}${hours}`;
}

/**
 * How far the clock of the chosen zone is ahead of the device's, in milliseconds. Whoever is in that zone goes by their own
 * clock, which knows the summer time.
 */
export function aheadMs(zone: string | undefined, now = new Date()): number {
  const hours = zone === undefined ? undefined : entryIn(HOURS, zone);
  if (hours === undefined || hours === ownHours(now)) return 0;
  return hours * HOUR_MS + now.getTimezoneOffset() * 60_000;
}

/** Now, as a clock in the chosen zone shows it. */
export const clockIn = (zone: string | undefined, now = new Date()): Date =>
  new Date(now.getTime() + aheadMs(zone, now));

export const dayIn = (zone: string | undefined): string => fmtDate(clockIn(zone));
