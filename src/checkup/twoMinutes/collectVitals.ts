import { pause } from '@/core/requests/pause';
import { setCrashStage } from '@/core/telemetry/crashReporter';
import type { RingCapabilities, RingMeasurementEvent, RingMetric } from '@/native/ring/chipletRing';
import { RingApi, withMeasureLease } from '@/ring/link/ringApi';

import { orAborted } from '../ring/orAborted';
import { readingsIn, type RingReadings } from '../ring/ringReadings';
import type { CheckupNotice } from './checkupNotices';

const LEASE_MS = 600_000;
const MOST_MORE_PASSES = 10;
const MOST_FAILURES = 3;

const METRICS = {
  heartRate: { label: '心率采集', start: () => RingApi.measureHeartRate(), waitMs: 36_000 },
  bloodOxygen: { label: '血氧采集', start: () => RingApi.measureBloodOxygen(), waitMs: 36_000 },
  temperature: { label: '体温采样', start: () => RingApi.measureTemperature(), waitMs: 8000 },
} as const satisfies Record<RingMetric, object>;

type Outcome = 'done' | 'timeout' | { reason: string };

type Collection = {
  /** Gets the link to the ring back. */
  link: () => Promise<boolean>;
  /** All that was read so far. */
  readings: () => RingReadings;
  onRead: (read: RingReadings) => void;
  onProgress: (percent: number) => void;
  onNotice: (notice: CheckupNotice) => void;
  signal: AbortSignal;
};

/** Has the ring measure one thing after the other until the signal ends it, or there is no more to hope for. */
export async function collectVitals(collection: Collection): Promise<void> {
  const { signal } = collection;
  const events = RingApi.onMeasurement(hearing(collection));
  try {
    await withMeasureLease('vital-checkup', LEASE_MS, () => orAborted(measureAll(collection), signal));
  } catch (error) {
    console.warn('[vital-checkup] 戒指测量启动失败', error);
  } finally {
    events.remove();
    // One that cannot be stopped ends by itself.
    void RingApi.stopMeasure().catch(() => {});
  }
}

/** Says each thing once. */
function hearing({ onRead, onProgress, onNotice, signal }: Collection) {
  const told = new Set<string>();
  const tellOnce = (notice: CheckupNotice, subject: string = notice) => {
    if (!told.has(subject)) onNotice(notice);
    told.add(subject);
  };
  return (event: RingMeasurementEvent) => {
    if (signal.aborted) return;
    const { type, value, progress, reason } = event;
    if (type === 'wearing' && value === 0) tellOnce('maybeNotWorn', 'worn');
    if (type.startsWith('progress:')) onProgress(progress ?? 0);
    if (type.startsWith('done:')) onProgress(100);
    if (type.startsWith('error:')) {
      if (reason === 'CHARGING') tellOnce('charging');
      if (reason === 'NOT_WORN') tellOnce('notWorn', 'worn');
      if (reason === 'TIMEOUT') tellOnce('weakSignal');
    }
    onRead(readingsIn(event));
  };
}

async function measureAll({ link, readings, onNotice, signal }: Collection) {
  if (!(await link()) || signal.aborted) return;
  await RingApi.stopMeasure().catch(() => {});
  await pause(500, signal);
  if (signal.aborted) return;

  const can = await RingApi.getCapabilities().catch((error): RingCapabilities => {
    console.warn('[vital-checkup] 读取硬件能力位失败，按全支持继续', error);
    return {};
  });
  if (can.charging) return onNotice('charging');
  const measure = (metric: RingMetric) => measureOne(metric, signal);
  const metrics = (Object.keys(METRICS) as RingMetric[]).filter((metric) => can[metric] !== false);
  for (const metric of metrics) await measure(metric);

  let failures = 0;
  for (let pass = 0; pass < MOST_MORE_PASSES && !signal.aborted; pass++) {
    const { hrv, ...read } = readings();
    const isMissing = (metric: RingMetric) => (metric === 'heartRate' ? !hrv : !read[metric]);
    const next = metrics.find(isMissing) ?? metrics.find((metric) => metric === 'heartRate');
    if (!next) return;
    const outcome = await measure(next);
    failures = outcome === 'done' ? 0 : failures + 1;
    const isCharging = typeof outcome === 'object' && outcome.reason === 'CHARGING';
    if (!isCharging && failures < MOST_FAILURES) continue;
    console.warn(`[vital-checkup] 停止补采：连续 ${failures} 次${outcome === 'timeout' ? '超时' : '失败'}`);
    return;
  }
}

async function measureOne(metric: RingMetric, signal: AbortSignal): Promise<Outcome> {
  if (signal.aborted) return 'timeout';
  const { label, start, waitMs } = METRICS[metric];
  setCrashStage(`vital-checkup:step:${metric}`);
  RingApi.setCrashStage(`vital:measuring:${metric}`);
  let outcome: Outcome;
  const end = endOfMeasurement(metric, waitMs, signal);
  try {
    await start();
    outcome = await end.outcome;
  } catch (error) {
    end.giveUp();
    const isBusy = String((error as { code?: string }).code ?? error).includes('ERR_RING_BUSY');
    outcome = { reason: isBusy ? 'BUSY' : 'UNKNOWN' };
  }
  if (outcome !== 'done' && !signal.aborted) console.warn(`[vital-checkup] ${label}未完成`, outcome);
  await RingApi.stopMeasure().catch(() => {});
  const isBusy = typeof outcome === 'object' && outcome.reason === 'BUSY';
  await pause(isBusy ? 3500 : 1500, signal);
  return outcome;
}

/** Listens from before the start: a quick refusal is not missed. */
function endOfMeasurement(metric: RingMetric, waitMs: number, signal: AbortSignal) {
  const wait = new AbortController();
  const giveUp = () => wait.abort();
  let heard: Outcome = 'timeout';
  const events = RingApi.onMeasurement(({ type, reason = 'UNKNOWN' }) => {
    if (type !== `done:${metric}` && type !== `error:${metric}`) return;
    heard = type === `done:${metric}` ? 'done' : { reason };
    giveUp();
  });
  signal.addEventListener('abort', giveUp);
  const outcome = pause(waitMs, wait.signal).then(() => {
    events.remove();
    return heard;
  });
  return { outcome, giveUp };
}
