import { fieldsOf, numberOf } from '@/core/requests/replyFields';
import { changePersonal, readPersonal } from '@/core/storage/personalKv';

import type { PpgMorphology } from './analyzePpg';
import type { CalibrationPoint, MetabolicEstimate, MetabolicKind } from './estimateMetabolic';

/** One measurement that came to a trend. */
export interface MetabolicMeasurement extends Pick<
  PpgMorphology,
  'heartRate' | 'reflectionIndex' | 'perfusionIndex' | 'riseTimeMs' | 'rateAssumed' | 'quality'
> {
  at: number;
  kind: MetabolicKind;
  trendIndex: number;
  hrv: number | null;
  version: string;
  estimate: MetabolicEstimate;
}

/** What a meter or a laboratory has read, in mmol/L. */
export interface MetabolicReading {
  measuredAt: string;
  value: number | string;
}

const MEASUREMENTS = '@metabolic/measurements';
const MOST_KEPT = 200;
const KEPT_MS = 90 * 86_400_000;
export const CALIBRATION_PAIR_WINDOW_MS = 43_200_000;

export const toMeasurement = (
  kind: MetabolicKind,
  { heartRate, reflectionIndex, perfusionIndex, riseTimeMs, rateAssumed, quality, rmssd }: PpgMorphology,
  trendIndex: number,
  version: string,
  estimate: MetabolicEstimate,
): MetabolicMeasurement => ({
  at: Date.now(),
  kind,
  trendIndex,
  quality: Math.round(quality * 1000) / 1000,
  heartRate,
  hrv: rmssd,
  reflectionIndex,
  perfusionIndex,
  riseTimeMs,
  rateAssumed,
  version,
  estimate,
});

function isMeasurement(value: unknown): value is MetabolicMeasurement {
  const { at, trendIndex, kind } = fieldsOf(value);
  return numberOf(at) !== null && numberOf(trendIndex) !== null && typeof kind === 'string';
}

const measurementsIn = (value: unknown) => (Array.isArray(value) ? value.filter(isMeasurement) : undefined);

const newestFirst = (measurements: readonly MetabolicMeasurement[]) =>
  [...measurements].sort((a, b) => b.at - a.at);

/** The newest first; of every kind when none is named. */
export async function listMeasurements(kind?: MetabolicKind): Promise<MetabolicMeasurement[]> {
  const all = await readPersonal(MEASUREMENTS, measurementsIn);
  return newestFirst(all ?? []).filter((measurement) => !kind || measurement.kind === kind);
}

export const latestMeasurement = async (kind: MetabolicKind): Promise<MetabolicMeasurement | null> =>
  (await listMeasurements(kind))[0] ?? null;

export async function saveMeasurement(measurement: MetabolicMeasurement): Promise<void> {
  const oldest = Date.now() - KEPT_MS;
  await changePersonal(MEASUREMENTS, measurementsIn, (all = []) =>
    newestFirst([...all, measurement])
      .filter(({ at }) => at >= oldest)
      .slice(0, MOST_KEPT),
  );
}

/** Sets each reading beside the measurement that was taken closest to it. */
export async function buildCalibrations(
  kind: MetabolicKind,
  readings: readonly MetabolicReading[],
): Promise<CalibrationPoint[]> {
  const measurements = await listMeasurements(kind);
  const points = new Map<MetabolicMeasurement, CalibrationPoint>();
  for (const { measuredAt, value: written } of readings) {
    const time = Date.parse(measuredAt);
    const value = Number(String(written).replace(/[^\d.-]/g, ''));
    if (!Number.isFinite(time) || !Number.isFinite(value) || value <= 0) continue;
    const distanceTo = ({ at }: MetabolicMeasurement) => Math.abs(at - time);
    const [nearest] = [...measurements].sort((a, b) => distanceTo(a) - distanceTo(b));
    if (!nearest || points.has(nearest) || distanceTo(nearest) > CALIBRATION_PAIR_WINDOW_MS) continue;
    points.set(nearest, { value, at: nearest.at, index: nearest.trendIndex });
  }
  return [...points.values()];
}
