import type { Translate } from '@/i18n/tpl';

import type { MetricCard } from '../metricCard';
import { BANDED_METRICS, bandedStats, type BandedMetric } from './bandedStats';
import { daySeriesOf, type MetricDayStats } from './daySeries';
import { isSingleMetric, singleStats, temperatureStats } from './singleStats';
import type { TempUnit } from '@/core/vitals/temperature';

const isBanded = (key: string): key is BandedMetric => Object.hasOwn(BANDED_METRICS, key);

/** Undefined for a metric without statistics, and for a day without readings. Blood pressure has its own. */
export function dayStatsOf(
  key: string,
  card: MetricCard,
  { t, tempUnit }: { t: Translate; tempUnit: TempUnit },
): MetricDayStats | undefined {
  const day = { series: daySeriesOf(card), figures: card.dayFigures };
  if (isBanded(key)) return bandedStats(key, day, t);
  if (key === 'temperature') return temperatureStats(day, tempUnit, t);
  return isSingleMetric(key) ? singleStats(key, day, t, card.toDo) : undefined;
}
