import { SCORES, type ChartSeries } from '@/core/chart/chartSeries';
import { zh } from '@/i18n/zh';

import type { MetricCard, MetricRange, MetricTrend } from './metricCard';

export const RANGE_LABELS: Record<MetricRange, string> = zh({
  day: '日 · 逐小时',
  week: '周 · 7天',
  month: '月 · 近30天',
  year: '年 · 12个月',
});

/** These have a chart of their own. */
export const OWN_CHART_METRICS: readonly string[] = [
  ...['stress', 'anxiety', 'depression', 'temperature', 'bloodOxygen', 'heartRate', 'pulse', 'breath'],
  ...['bloodPressure', 'bloodSugar', 'bloodLipid', 'fatigue', 'sleep'],
];

export const trendOf = ({ trends, trend }: MetricCard, range: MetricRange): MetricTrend =>
  trends?.[range] ?? trend;

/** The name of a metric without what makes it a page's title. */
export const metricNameOf = ({ title }: Pick<MetricCard, 'title'>): string => title.replace('详情', '');

export type MetricScale = Pick<ChartSeries, 'normal' | 'reach'>;

/** What a metric's reference range, such as "60-100 bpm", tells its chart. One without a unit is of scores. */
export function scaleOf({ range }: Pick<MetricCard, 'range'>): MetricScale {
  const [, low, high, unit] = /^([\d.]+)-([\d.]+)(.*)/s.exec(range) ?? [];
  return low ? { normal: [Number(low), Number(high)], ...(!unit && { reach: SCORES }) } : {};
}

/** The place of the present moment among the labels of a range; undefined for another day, and where days go by. */
export function nowIndexOf(range: MetricRange, moment: Date): number | undefined {
  if (range === 'day') return moment.getHours();
  return range === 'week' ? (moment.getDay() + 6) % 7 : undefined;
}
