import { addDays, fmtDate } from '@/almanac/calendarDays';
import type { OwnRecords } from '../core/records';

/** One measured value; `at` is milliseconds since 1970. Only blood pressure has a second value. */
export type Reading = { at: number; value: number; value2?: number; source: string };

/** A day's readings lie together: every chart asks for whole days. */
const daysOf = (own: OwnRecords, metric: string) => own.many<{ readings: Reading[] }>(`readings/${metric}`);

/** The readings of a metric on a local day, the earliest first. */
export const readingsOn = (own: OwnRecords, metric: string, day: Date): Reading[] =>
  daysOf(own, metric).find(fmtDate(day))?.readings ?? [];

/** Whether the user lets devices send by themselves what they have measured. */
export const allowsSync = (own: OwnRecords): boolean =>
  own.one<{ wearableSync?: boolean }>('privacy').read()?.wearableSync !== false;

/** The ring took it by itself; nobody sat down for it. */
export const isSynced = ({ source }: Pick<Reading, 'source'>) => source.startsWith('ring-');

/** A reading of the same moment replaces the earlier one: a ring sends its history again and again. */
export function addReadings(own: OwnRecords, metric: string, given: readonly Reading[]) {
  const added = given.some(isSynced) && !allowsSync(own) ? given.filter((one) => !isSynced(one)) : given;
  const byDay = Map.groupBy(added, ({ at }) => fmtDate(new Date(at)));
  for (const [day, readings] of byDay) {
    const held = daysOf(own, metric).find(day)?.readings ?? [];
    const all = new Map([...held, ...readings].map((reading) => [reading.at, reading]));
    const sorted = [...all.values()].sort((a, b) => a.at - b.at);
    daysOf(own, metric).put({ readings: sorted }, { id: day });
  }
}

/** Takes back what was read at one moment. In another time zone it may lie under the day before or after. */
export function removeReading(own: OwnRecords, metric: string, at: number) {
  for (const shift of [-1, 0, 1]) {
    const day = addDays(fmtDate(new Date(at)), shift);
    const held = daysOf(own, metric).find(day)?.readings ?? [];
    const left = held.filter((reading) => reading.at !== at);
    if (left.length < held.length) daysOf(own, metric).put({ readings: left }, { id: day });
  }
}

/** Undefined when the metric was never measured up to then. */
export function latestReading(own: OwnRecords, metric: string, until = new Date()): Reading | undefined {
  const tomorrow = addDays(fmtDate(until), 1);
  for (const { readings } of daysOf(own, metric).each({ sortedBy: 'id', after: tomorrow })) {
    const reading = readings.findLast(({ at }) => at <= until.getTime());
    if (reading) return reading;
  }
  return undefined;
}

/** The day on which a metric was measured first, "2026-03-09". */
export const firstDayOf = (own: OwnRecords, metric: string): string | undefined =>
  daysOf(own, metric).list({ sortedBy: 'id', oldestFirst: true, limit: 1 })[0]?.id;

/** Undefined for a day without readings. */
export function meanOn(own: OwnRecords, metric: string, day: Date): number | undefined {
  const readings = readingsOn(own, metric, day);
  return readings.length ? readings.reduce((sum, { value }) => sum + value, 0) / readings.length : undefined;
}
