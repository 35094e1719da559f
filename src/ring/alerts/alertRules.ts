import { metricOf, type AlertMetric } from '@/core/vitals/alertWords';

export type AlertLevel = 'warning' | 'critical';

/** A bound that is null is not checked. */
export interface VitalAlertThresholds {
  enabled: boolean;
  warnLow: number | null;
  warnHigh: number | null;
  criticalLow: number | null;
  criticalHigh: number | null;
}

export type VitalAlertConfig = Record<AlertMetric, VitalAlertThresholds>;

const thresholds = (
  warnLow: number | null,
  warnHigh: number | null,
  criticalLow: number | null,
  criticalHigh: number | null,
): VitalAlertThresholds => ({ enabled: true, warnLow, warnHigh, criticalLow, criticalHigh });

export const DEFAULT_ALERT_CONFIG: VitalAlertConfig = {
  heartRate: thresholds(50, 120, 40, 150),
  bloodOxygen: thresholds(93, null, 88, null),
  temperature: thresholds(35.5, 37.8, 35, 39),
  hrv: thresholds(15, null, 8, null),
  stress: thresholds(null, 80, null, 92),
};

/** For so long no second alert of the same metric and level is raised. */
export const COOLDOWN_MS: Record<AlertLevel, number> = { warning: 1_800_000, critical: 600_000 };

export interface AlertResult {
  level: AlertLevel;
  direction: 'high' | 'low';
  /** The bound that was crossed. */
  threshold: number;
}

/** Null for what is no reading. Some rings send hundredths of a degree. */
export function normalizeValue(metric: string, value: unknown): number | null {
  if (typeof value !== 'number' || !Number.isFinite(value) || value <= 0) return null;
  return metric === 'temperature' && value > 100 ? value / 100 : value;
}

export function evaluateReading(
  metric: AlertMetric,
  value: unknown,
  config: Partial<VitalAlertConfig>,
): AlertResult | null {
  const reading = normalizeValue(metric, value);
  const bounds = config[metric];
  const [lowest, highest] = metricOf(metric)?.validRange ?? [];
  if (reading === null || !bounds?.enabled || lowest === undefined || highest === undefined) return null;
  if (reading < lowest || reading > highest) return null;
  const { criticalHigh, criticalLow, warnHigh, warnLow } = bounds;
  const isHigh = (bound: number | null): bound is number => bound !== null && reading >= bound;
  const isLow = (bound: number | null): bound is number => bound !== null && reading <= bound;
  if (isHigh(criticalHigh)) return { level: 'critical', direction: 'high', threshold: criticalHigh };
  if (isLow(criticalLow)) return { level: 'critical', direction: 'low', threshold: criticalLow };
  if (isHigh(warnHigh)) return { level: 'warning', direction: 'high', threshold: warnHigh };
  if (isLow(warnLow)) return { level: 'warning', direction: 'low', threshold: warnLow };
  return null;
}

/** The fields of a ring's record, by the metrics that they are alerted for. */
const RECORD_FIELDS = {
  heartRate: 'heartRate',
  bloodOxygen: 'bloodOxygen',
  temperature: 'temperature',
  heartRateVariability: 'hrv',
  stressIndex: 'stress',
} as const satisfies Record<string, AlertMetric>;

type RecordField = keyof typeof RECORD_FIELDS;

export function pickReadings(
  record: Partial<Record<RecordField, number>>,
): Partial<Record<AlertMetric, number>> {
  const fields = Object.keys(RECORD_FIELDS) as RecordField[];
  const read = fields.filter((field) => (record[field] ?? 0) > 0);
  return Object.fromEntries(read.map((field) => [RECORD_FIELDS[field], record[field]]));
}

/** For so long a reading tells how its wearer is. */
const PRESENT_MS = 3_600_000;

/** What was critical hours ago is still to be told, but no emergency any more. */
export const asOf = (result: AlertResult, measuredAt: number, now: number): AlertResult =>
  now - measuredAt > PRESENT_MS ? { ...result, level: 'warning' } : result;
