import { fmtDate } from '@/almanac/calendarDays';
import { changePersonal, personalKv, readPersonal } from '@/core/storage/personalKv';
import type { RingHistorySample } from '@/native/ring/chipletRing';

import { roundTo } from './sleepSession';

/** One vital over one night; null where it was never read. */
export interface VitalStat {
  avg: number | null;
  min: number | null;
  max: number | null;
  n: number;
}

/** What the ring read during a night, kept on the device beside the server's record of the sleep. */
export interface SleepVitals {
  /** The day on which the night ended. */
  date: string;
  startAt: number;
  endAt: number;
  heartRate: VitalStat;
  bloodOxygen: VitalStat;
  temperature: VitalStat;
  hrv: VitalStat;
  sampleCount: number;
  savedAt: number;
}

const AROUND_MS = 900_000;

export function buildSleepVitals(
  samples: readonly RingHistorySample[],
  startAt: number,
  endAt: number,
): SleepVitals | null {
  if (endAt <= startAt) return null;
  const night = samples.filter(
    ({ time }) => time * 1000 >= startAt - AROUND_MS && time * 1000 <= endAt + AROUND_MS,
  );
  if (!night.length) return null;

  const statOf = (
    read: (sample: RingHistorySample) => unknown,
    [low, high]: number[],
    decimals = 0,
  ): VitalStat => {
    const values = night
      .map(read)
      .filter((value) => typeof value === 'number' && value >= low && value <= high);
    const numbers = values as number[];
    const n = numbers.length;
    if (!n) return { avg: null, min: null, max: null, n };
    const [avg, min, max] = [
      numbers.reduce((sum, value) => sum + value, 0) / n,
      Math.min(...numbers),
      Math.max(...numbers),
    ].map((value) => roundTo(decimals, value));
    return { avg, min, max, n };
  };
  return {
    date: dayKeyOf(endAt),
    startAt,
    endAt,
    heartRate: statOf(({ heartRate }) => heartRate, [Number.MIN_VALUE, 220]),
    bloodOxygen: statOf(({ bloodOxygen }) => bloodOxygen, [70, 100], 1),
    temperature: statOf(({ temperature }) => degreesOf(temperature), [30, 43], 1),
    hrv: statOf(({ heartRateVariability }) => heartRateVariability, [Number.MIN_VALUE, 400]),
    sampleCount: night.length,
    savedAt: Date.now(),
  };
}

/** Some rings send hundredths of a degree. */
const degreesOf = (raw?: number) => (typeof raw === 'number' && raw >= 100 ? raw / 100 : raw);

export const dayKeyOf = (ms: number): string => fmtDate(new Date(ms));

export const hasAnyVital = (vitals?: SleepVitals | null): boolean =>
  !!vitals && vitals.heartRate.n + vitals.bloodOxygen.n + vitals.temperature.n + vitals.hrv.n > 0;

const PREFIX = '@sleep/vitals/';
const INDEX = `${PREFIX}index`;
const KEPT_MS = 60 * 86_400_000;
const datesIn = (value: unknown) => (Array.isArray(value) ? (value as string[]) : undefined);

/** Keeps the summaries of the last 60 days. */
export async function saveSleepVitals(vitals: SleepVitals): Promise<void> {
  try {
    await personalKv.set(PREFIX + vitals.date, JSON.stringify(vitals));
    const oldest = dayKeyOf(Date.now() - KEPT_MS);
    let tooOld: string[] = [];
    await changePersonal(INDEX, datesIn, (dates = []) => {
      const all = [...new Set([vitals.date, ...dates])].sort().reverse();
      tooOld = all.filter((date) => date < oldest);
      return all.slice(0, all.length - tooOld.length);
    });
    await Promise.all(tooOld.map((date) => personalKv.remove(PREFIX + date)));
  } catch {
    // The server has the night; only this device's summary is missing.
  }
}

export const loadSleepVitals = async (date: string): Promise<SleepVitals | null> =>
  (await readPersonal(PREFIX + date, (value) =>
    typeof (value as SleepVitals)?.date === 'string' ? (value as SleepVitals) : undefined,
  )) ?? null;
