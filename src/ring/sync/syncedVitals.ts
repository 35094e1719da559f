import { fmtDate } from '@/almanac/calendarDays';
import type { RingHistorySample } from '@/native/ring/chipletRing';

export type SyncedVital = 'heartRate' | 'bloodOxygen' | 'hrv' | 'stress' | 'temperature';

/** The newest of what the ring has read, as far as it read it. */
export interface SyncedVitals extends Partial<Record<SyncedVital, number>> {
  /** All steps of today so far. */
  stepCount?: number;
  /** When each was read, in epoch seconds: a ring that nobody wears has the same readings for days. */
  readAt: Partial<Record<SyncedVital, number>>;
  /** The newest of these; 0 when there is none. */
  time: number;
}

/** In the order in which they are sent. */
export const SYNCED_VITALS = {
  heartRate: { label: '心率', field: 'heartRate', valid: [30, 220], unit: 1 },
  bloodOxygen: { label: '血氧', field: 'bloodOxygen', valid: [70, 100], unit: 1 },
  hrv: { label: 'HRV', field: 'heartRateVariability', valid: [5, 400], unit: 1 },
  stress: { label: '压力', field: 'stressIndex', valid: [1, 100], unit: 1 },
  temperature: { label: '体温', field: 'temperature', valid: [3400, 4200], unit: 100 },
} as const satisfies Record<
  SyncedVital,
  { label: string; field: keyof RingHistorySample; valid: readonly [number, number]; unit: number }
>;

export const SYNCED_KEYS = Object.keys(SYNCED_VITALS) as SyncedVital[];

const MOST_STEPS = 1_000_000;

/** `records` are in the order of their times. */
export function latestVitals(records: readonly RingHistorySample[], now: Date = new Date()): SyncedVitals {
  const found: SyncedVitals = { readAt: {}, time: 0 };
  for (const key of SYNCED_KEYS) {
    const { field, valid, unit } = SYNCED_VITALS[key];
    const record = records.findLast((one) => isWithin(one[field], valid));
    if (!record) continue;
    found[key] = record[field]! / unit;
    found.readAt[key] = record.time;
    found.time = Math.max(found.time, record.time);
  }
  const walked = records.findLast(({ stepCount }) => isWithin(stepCount, [0, MOST_STEPS]));
  // The ring counts from midnight on: an older record tells of another day.
  const isToday = walked && fmtDate(new Date(walked.time * 1000)) === fmtDate(now);
  if (isToday) found.stepCount = Math.round(walked.stepCount!);
  return found;
}

const isWithin = (value: unknown, [low, high]: readonly [number, number]) =>
  typeof value === 'number' && value >= low && value <= high;
