import { ambulanceNumber } from '@/core/session/emergencyNumbers';
import { momentInList } from '@/i18n/dayInFigures';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tpl, type Translate } from '@/i18n/tpl';
import { withUnit } from '@/i18n/units';
import { zh } from '@/i18n/zh';

export type AlertMetric = 'heartRate' | 'bloodOxygen' | 'temperature' | 'hrv' | 'stress';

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

export const metricOf = (key: string) => ALERT_METRICS.find((metric) => metric.key === key);

export function formatValue(metric: string, value: number): string {
  const scale = 10 ** (metricOf(metric)?.decimals ?? 0);
  // Without it, 1.005 would be rounded down: it is stored as a little less.
  return String(Math.round(value * scale + 1e-9) / scale);
}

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

/** For whoever is at the wheel: first to stop, then what was measured and when to call for help. */
export function spokenAlert(
  { metric, direction, value }: Omit<Crossing, 'level' | 'threshold'>,
  t: Translate,
): string {
  const { label = metric, unit = '' } = metricOf(metric) ?? {};
  const told = tpl(
    t,
    '{metric}{direction}：{value}。停好歇几分钟，再测一次；胸口疼、喘不上气或头晕，马上打 {number}。',
    {
      metric: t(label),
      direction: t(direction === 'high' ? '偏高' : '偏低'),
      value: withUnit(formatValue(metric, value), unit, getRuntimeLanguage()),
      number: ambulanceNumber(),
    },
  );
  return [t('先靠边停车，打开双闪。'), told].join('\n');
}

/** An alert that somebody else's app has sent: in the reader's language, with the time of where the reader is. */
export const alertLines = (alert: Crossing & { at: number; isTest: boolean }, t: Translate): string[] => [
  alertMessageOf(alert, t),
  alert.isTest ? t('这是一条测试预警，并非真实读数') : measuredText(alert.at, t),
];
