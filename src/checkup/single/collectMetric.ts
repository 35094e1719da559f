import { pause } from '@/core/requests/pause';
import type { RingMeasurementEvent } from '@/native/ring/chipletRing';
import { RingApi, withMeasureLease } from '@/ring/link/ringApi';

import { orAborted } from '../ring/orAborted';
import type { MeasureMetricConfig } from './measureMetrics';

const LEASE_MS = 300_000;
const HEART_MS = 36_000;

const STARTS = {
  heart: () => RingApi.measureHeartRate(),
  oxygen: () => RingApi.measureBloodOxygen(),
  temp: () => RingApi.measureTemperature(),
};

type MetricCollection = {
  action: NonNullable<MeasureMetricConfig['ringAction']>;
  /** The temperature comes with it. */
  fromHrv: boolean;
  onEvent: (event: RingMeasurementEvent) => void;
  onCharging: () => void;
  signal: AbortSignal;
};

/** Has the ring measure one thing, until the signal ends it. */
export async function collectMetric(collection: MetricCollection): Promise<void> {
  const { onEvent, signal } = collection;
  const events = RingApi.onMeasurement((event) => {
    if (!signal.aborted) onEvent(event);
  });
  await withMeasureLease('vital-measure', LEASE_MS, async () => {
    const measuring = measure(collection).catch((error) =>
      console.warn('[vital-measure] 戒指测量启动失败', error),
    );
    await orAborted(measuring, signal);
    // What the ring still sends belongs to this measurement.
    await pause(LEASE_MS, signal);
  });
  events.remove();
  void RingApi.stopMeasure().catch(() => {});
}

async function measure({ action, fromHrv, onCharging, signal }: MetricCollection) {
  await RingApi.stopMeasure().catch(() => {});
  await pause(500, signal);
  if (signal.aborted) return;
  const { charging } = await RingApi.getCapabilities().catch(() => ({ charging: false }));
  if (charging) return onCharging();
  if (signal.aborted) return;
  const heartEnds = fromHrv && endOfHeartRate(signal);
  await STARTS[action]();
  if (!heartEnds) return;

  await heartEnds;
  if (signal.aborted) return;
  await RingApi.stopMeasure().catch(() => {});
  await pause(800, signal);
  if (!signal.aborted) await RingApi.measureTemperature().catch(() => {});
}

async function endOfHeartRate(signal: AbortSignal) {
  const wait = new AbortController();
  const end = () => wait.abort();
  signal.addEventListener('abort', end);
  const events = RingApi.onMeasurement(({ type }) => {
    if (type === 'done:heartRate' || type === 'error:heartRate') end();
  });
  await pause(HEART_MS, wait.signal);
  events.remove();
}
