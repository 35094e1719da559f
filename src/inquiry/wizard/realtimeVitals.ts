import { pause } from '@/core/requests/pause';
import type { RingMeasurementEvent, RingMetric } from '@/native/ring/chipletRing';
import { RingApi, withMeasureLease } from '@/ring/link/ringApi';
import { ringQueue } from '@/ring/link/ringQueue';

/** What the ring has just measured. Only what was really read is there. */
export type RealtimeVitals = {
  capturedAt: number;
  source: 'ring-realtime';
  heartRate?: number;
  bloodOxygen?: number;
  temperature?: number;
  hrv?: number;
  stress?: number;
};

const LEASE_MS = 180_000;
const VALUES = ['heartRate', 'hrv', 'bloodOxygen', 'temperature', 'stress'] as const;

/** Each in turn, with the time that it may take. */
const MEASUREMENTS = [
  { metric: 'heartRate', start: () => RingApi.measureHeartRate(), longestMs: 45_000 },
  { metric: 'bloodOxygen', start: () => RingApi.measureBloodOxygen(), longestMs: 45_000 },
  { metric: 'temperature', start: () => RingApi.measureTemperature(), longestMs: 30_000 },
] as const satisfies readonly { metric: RingMetric; start: () => Promise<void>; longestMs: number }[];

const isRead = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0;

export function isUsableRealtimeVitals(value: unknown): value is RealtimeVitals {
  if (typeof value !== 'object' || value === null) return false;
  const vitals = value as Partial<RealtimeVitals>;
  return Number.isFinite(vitals.capturedAt) && VALUES.some((name) => isRead(vitals[name]));
}

/**
 * Has the ring measure heart rate, oxygen and temperature, once. Null when somebody else is measuring or nothing could
 * be read. Never rejects.
 */
export async function collectRealtimeVitals(): Promise<RealtimeVitals | null> {
  try {
    if (ringQueue.getSnapshot().lease) return null;
    if (!(await RingApi.hasPermissions()) && !(await RingApi.requestPermissions())) return null;
    const vitals: RealtimeVitals = { capturedAt: Date.now(), source: 'ring-realtime' };
    await withMeasureLease('inquiry-realtime', LEASE_MS, async () => {
      const events = RingApi.onMeasurement((event) => void Object.assign(vitals, vitalsIn(event)));
      try {
        for (const measurement of MEASUREMENTS) await measure(measurement);
      } finally {
        events.remove();
      }
    });
    return isUsableRealtimeVitals(vitals) ? vitals : null;
  } catch (error) {
    console.warn('[inquiry] the ring could not be read', error);
    return null;
  }
}

/** A start resolves at once: the measurement is over when the ring says so. */
async function measure({ metric, start, longestMs }: (typeof MEASUREMENTS)[number]) {
  const wait = new AbortController();
  const events = RingApi.onMeasurement(({ type }) => {
    if (type === `done:${metric}` || type === `error:${metric}`) wait.abort();
  });
  try {
    await start();
    await pause(longestMs, wait.signal);
  } catch {
    // The next one may work.
  } finally {
    events.remove();
  }
}

function vitalsIn(event: RingMeasurementEvent): Partial<RealtimeVitals> {
  const { type, value, extra } = event;
  const isHeart = type.startsWith('done:') || type === 'heartRate';
  const read = {
    heartRate: firstRead(0, event.heartRate, type === 'heartRate' && value),
    bloodOxygen: firstRead(1, event.bloodOxygen, type === 'bloodOxygen' && value),
    temperature: firstRead(1, event.temperature, type === 'temperature' && value),
    hrv: isHeart ? firstRead(0, event.hrv, extra) : undefined,
    stress: firstRead(0, event.stress),
  };
  return Object.fromEntries(Object.entries(read).filter(([, reading]) => reading !== undefined));
}

function firstRead(decimals: 0 | 1, ...candidates: unknown[]): number | undefined {
  const value = candidates.find(isRead);
  return value === undefined ? undefined : Math.round(value * 10 ** decimals) / 10 ** decimals;
}
