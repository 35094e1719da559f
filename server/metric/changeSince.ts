import type { OwnRecords } from '../core/records';
import { inChinese } from '../core/speaker';
import type { Reading } from '../archive/readings';
import { describeVital } from '../archive/vitalItems';
import { personOf } from '../person/person';
import { traitsOf } from '../person/traitsOf';
import { valueText } from './metricCard';
import { METRICS, type Metric, type MetricKey } from './metrics';
import { hoursTold, nightHours } from './sleepCard';
import { spansOf, spansTold, type Span } from './spans';

/** So small a part of a value is no change. */
const ALIKE = 0.02;

export type Change = {
  /** Both as the metric's page tells them, the earlier first. */
  told: readonly string[];
  /** What was usual and still is, has merely become more or less. */
  is: 'better' | 'worse' | 'alike' | 'more' | 'less';
};

/** Whether the last seven days lie nearer to what is usual than other days did; undefined where one of both is missing. */
export function changeSince(
  own: OwnRecords,
  { key, since, day }: { key: MetricKey | 'sleep'; since: Exclude<Span, 'week'>; day: Date },
): Change | undefined {
  const metric: Metric | undefined = key === 'sleep' ? undefined : METRICS[key];
  const traits = traitsOf(personOf(own, day));
  const judge = (mean: Reading) =>
    metric ? metric.judge(mean, traits) : describeVital('sleep', mean.value, traits).item;
  const tell = (mean: Reading) => (metric ? valueText(metric, mean, inChinese) : hoursTold(mean));

  const spans = spansOf(metric?.source(own) ?? nightHours(own), day);
  const [then, now] = [spans[since], spans.week];
  if (!then || !now) return undefined;
  /** How far above what is usual; below it is less than 0. */
  const offOf = (mean: Reading) => {
    const { level, levelText } = judge(mean);
    return level === 'normal' ? 0 : /[低慢短少]/.test(levelText) ? -1 : 1;
  };
  const [before, after] = [then, now].map(offOf);
  const rise = now.value / then.value - 1;
  const is = () => {
    if (Math.abs(rise) < ALIKE) return 'alike';
    if (!before && !after) return rise > 0 ? 'more' : 'less';
    return before ? (rise * before < 0 ? 'better' : 'worse') : 'worse';
  };
  return { told: spansTold({ [since]: then, week: now }, tell, inChinese).reverse(), is: is() };
}
