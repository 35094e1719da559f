import { measureDayKey } from '../metricCard';

/** The day in China of a moment. */
export const cnDayKeyLocal = (ms: number): string => measureDayKey(new Date(ms).toISOString());

/** A time of day such as "06:40" on a day in China; undefined for what is no time. */
export const wakeMoment = (day: string, time: string): string | undefined =>
  /^([01]\d|2[0-3]):[0-5]\d$/.test(time) ? `${day}T${time}:00+08:00` : undefined;
