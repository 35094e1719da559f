import { momentInList } from '@/i18n/dayInFigures';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tpl, type Translate } from '@/i18n/tpl';
import { withUnit } from '@/i18n/units';
import { zh } from '@/i18n/zh';

export type AlertMetric = 'heartRate' | 'bloodOxygen' | 'temperature' | 'hrv' | 'stress';
export type AlertLevel = 'warning' | 'critical';

/** One row a metric, in the order in which screens list them. */
export interface VitalAlertMetric {
  key: AlertMetric;
  label: string;
  unit: string;
  /** What lies outside was misread. */
  validRange: readonly [number, number];
  decimals: number;
}

export const ALERT_METRICS: readonly VitalAlertMetric[] = zh([
  { key: 'heartRate', label: '心率', unit: 'bpm', validRange: [30, 220], decimals: 0 },
  { key: 'bloodOxygen', label: '血氧', unit: '%', validRange: [70, 100], decimals: 0 },
  { key: 'temperature', label: '体温', unit: '℃', validRange: [30, 43], decimals: 1 },
  { key: 'hrv', label: '心率变异性', unit: 'ms', validRange: [3, 400], decimals: 0 },
  { key: 'stress', label: '压力指数', unit: '', validRange: [1, 100], decimals: 0 },
]);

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

const metricOf = (key: string) => ALERT_METRICS.find((metric) => metric.key === key);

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

export function formatValue(metric: string, value: number): string {
  const scale = 10 ** (metricOf(metric)?.decimals ?? 0);
  // Without it, 1.005 would be rounded down: it is stored as a little less.
  return String(Math.round(value * scale + 1e-9) / scale);
}

/** For so long a reading tells how its wearer is. */
const PRESENT_MS = 3_600_000;

/** What was critical hours ago is still to be told, but no emergency any more. */
export const asOf = (result: AlertResult, measuredAt: number, now: number): AlertResult =>
  now - measuredAt > PRESENT_MS ? { ...result, level: 'warning' } : result;

/** Such as "测量于 03-08 07:05". */
export function measuredText(measuredAt: number, t: Translate): string {
  return tpl(t, '测量于 {when}', { when: momentInList(measuredAt) });
}

export const levelWord = (level: string, t: Translate) => t(level === 'critical' ? '紧急' : '提醒');

/** A crossing with what was read, as it also travels to others. */
type Crossing = { metric: string; level: string; direction: string; value: number; threshold: number };

export function alertMessageOf(
  { metric, level, direction, value, threshold }: Crossing,
  t: Translate,
): string {
  const { label = metric, unit = '' } = metricOf(metric) ?? {};
  const shown = (reading: number) => withUnit(formatValue(metric, reading), unit, getRuntimeLanguage());
  return tpl(t, '【{level}】{metric}{direction}：{value}（阈值 {threshold}）', {
    level: levelWord(level, t),
    metric: t(label),
    direction: t(direction === 'high' ? '偏高' : '偏低'),
    value: shown(value),
    threshold: shown(threshold),
  });
}
