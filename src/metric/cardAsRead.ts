import type { Units } from '@/core/vitals/useReadersUnits';

import type { MetricCard, MetricTrend } from './metricCard';
import type { MetricDayStats } from './statistics/daySeries';

type Values = readonly (number | null)[];

/** A metric's card in the reader's units, with its curves. What is reckoned from values takes the card as it came. */
export function cardAsRead(card: MetricCard, metric: string, { asRead, figure }: Units): MetricCard {
  const told = asRead(card, metric);
  if (told === card) return card;
  const curve = ({ labels, values, extremes }: MetricTrend): MetricTrend => ({
    labels,
    values: valuesAsRead(values, (value) => figure(value, metric)),
    extremes: extremes && [figure(extremes[0], metric), figure(extremes[1], metric)],
  });
  const { day, week, month, year } = card.trends ?? {};
  return {
    ...told,
    trend: curve(card.trend),
    trends: {
      day: day && curve(day),
      week: week && curve(week),
      month: month && curve(month),
      year: year && curve(year),
    },
  };
}

const valuesAsRead = (values: Values, figure: (value: number) => number) =>
  values.map((value) => (value === null ? null : figure(value)));

/** The same for what a day comes to. */
export function statsAsRead(stats: MetricDayStats, metric: string, units: Units): MetricDayStats {
  const figure = (value: number) => units.figure(value, metric);
  const { min, max, avg, values, text } = stats;
  return {
    ...stats,
    min: figure(min),
    max: figure(max),
    avg: figure(avg),
    values: valuesAsRead(values, figure),
    text: units.asRead(text, metric),
  };
}
