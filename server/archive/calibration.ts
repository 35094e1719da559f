import { DEFAULT_ALGORITHMS } from '@/checkup/estimates/defaultAlgorithms';
import { estimateBy } from '@/checkup/estimates/vitalAlgorithm';
import { numberOf, textOf } from '@/core/requests/replyFields';
import type { MetricCalibration } from '@/metric/metricCard';
import { latestReading, type Reading } from './readings';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';

/** What no ring can sense, with the rule by which it is estimated, and what an instrument can show. */
const CALIBRATED = {
  bloodPressure: { rule: 'blood_pressure', valid: [50, 280], valid2: [30, 180] },
  bloodSugar: { rule: 'blood_glucose', valid: [1, 35] },
  bloodLipid: { rule: 'tc', valid: [1, 20] },
} as const;

type CalibratedMetric = keyof typeof CALIBRATED;

const isCalibrated = (key: string): key is CalibratedMetric => Object.hasOwn(CALIBRATED, key);

type Calibration = Omit<MetricCalibration, 'configured'> & {
  at: number;
  /** What the ring's signals alone would have told then. */
  estimated?: [number, number?];
  /** The signal by which they told it. */
  estimatedFrom?: string;
};

const calibrationOf = (own: OwnRecords, key: CalibratedMetric) => own.one<Calibration>(`calibration/${key}`);

function estimateNow(own: OwnRecords, key: CalibratedMetric, until: Date) {
  const [heartRate, stress, hrv] = ['heartRate', 'stress', 'hrv'].map(
    (metric) => latestReading(own, metric, until)?.value,
  );
  const estimate = estimateBy(DEFAULT_ALGORITHMS[CALIBRATED[key].rule], { heartRate, stress, hrv });
  if (!estimate) return undefined;
  return {
    estimated: estimate.value.split('/').map(Number) as [number, number?],
    estimatedFrom: estimate.derivedFrom,
  };
}

const isWithin = (value: number | null, [low, high]: readonly [number, number]): value is number =>
  value !== null && value >= low && value <= high;

export function calibrate(own: OwnRecords, key: string, given: Record<string, unknown>) {
  if (!isCalibrated(key)) return refuse(404, '这项指标不需要校准');
  const rule = CALIBRATED[key];
  const [value, second] = [numberOf(given.value), numberOf(given.value2)];
  const isPair = 'valid2' in rule;
  if (!isWithin(value, rule.valid) || (isPair && !isWithin(second, rule.valid2))) {
    refuse(422, '读数不在仪器能测的范围内，请核对');
  }
  if (isPair && second! >= value) refuse(422, '收缩压应高于舒张压，请核对');
  const now = new Date();
  calibrationOf(own, key).write({
    value,
    ...(isPair && { value2: second! }),
    device: textOf(given.device).trim().slice(0, 60),
    at: +now,
    ...estimateNow(own, key, now),
  });
}

export function forgetCalibration(own: OwnRecords, key: string) {
  if (!isCalibrated(key)) refuse(404, '这项指标不需要校准');
  calibrationOf(own, key).remove();
}

/** What the instrument showed when the metric was calibrated by it. */
export function calibrationReading(own: OwnRecords, key: string): Reading[] {
  const { value, value2, at } = (isCalibrated(key) && calibrationOf(own, key).read()) || {};
  return value && at ? [{ at, value, value2, source: 'manual' }] : [];
}

export function toldCalibration(own: OwnRecords, key: string): MetricCalibration | undefined {
  if (!isCalibrated(key)) return undefined;
  const { value = 0, value2, device } = calibrationOf(own, key).read() ?? {};
  return { configured: value > 0, value, value2, device };
}

/**
 * What the ring's signals tell of a metric that it cannot sense: the instrument's reading, moved as far as the signals
 * have moved since. Without such a reading there is nothing to go by.
 */
export function calibratedEstimate(own: OwnRecords, key: string, until: Date): Reading | undefined {
  if (!isCalibrated(key)) return undefined;
  const base = calibrationOf(own, key).read();
  if (!base || base.at > +until) return undefined;
  const now = estimateNow(own, key, until);
  // Where the signal is missing on either side, nobody knows how far it has moved.
  const { estimated, estimatedFrom = now?.estimatedFrom } = base;
  const isComparable = estimatedFrom === now?.estimatedFrom;
  const moved = (index: 0 | 1) =>
    isComparable && now && estimated ? (now.estimated[index] ?? 0) - (estimated[index] ?? 0) : 0;
  return {
    at: +until,
    value: base.value + moved(0),
    ...(base.value2 !== undefined && { value2: base.value2 + moved(1) }),
    source: 'derived',
  };
}
