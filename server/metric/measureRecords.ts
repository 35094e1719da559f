import { addDays, parseDate } from '@/almanac/calendarDays';
import { measureDayKey, type MeasureHistoryRecord } from '@/metric/metricCard';
import { isHandMetric } from '../archive/handReadings';
import type { OwnRecords } from '../core/records';
import type { Say } from '../core/speaker';
import { personOf } from '../person/person';
import { traitsOf } from '../person/traitsOf';
import { METRICS, type Metric, type MetricKey } from './metrics';
import { dayAfter } from './periods';

const MOST_DAYS = 366;

const SOURCES: ReadonlyMap<string, string> = new Map([
  ['checkup', 'checkup'],
  ['ring', 'single'],
  ['manual', 'single'],
]);

/** The measurements of a metric, the newest first: all of them, or those of one day. */
export function measureRecords(
  own: OwnRecords,
  { key, date, limit, say }: { key: string; date?: string; limit: number; say: Say },
): MeasureHistoryRecord[] {
  if (!Object.hasOwn(METRICS, key)) return [];
  const metric: Metric = METRICS[key as MetricKey];
  const { on } = metric.source(own);
  // What was measured in another time zone lies under the day that it was there.
  const days = date
    ? [1, 0, -1].map((shift) => parseDate(addDays(date, shift)))
    : Array.from({ length: MOST_DAYS }, (_, index) => dayAfter(new Date(), -index));
  const traits = traitsOf(personOf(own));
  const records: MeasureHistoryRecord[] = [];
  for (const day of days) {
    if (records.length >= limit) break;
    for (const reading of [...on(day)].reverse()) {
      const { at, value, value2, source } = reading;
      const measuredAt = new Date(at).toISOString();
      if (date && measureDayKey(measuredAt) !== date) continue;
      const scale = 10 ** metric.decimals;
      const [first, second] = [value, value2].map((one) => one && Math.round(one * scale) / scale);
      const { level, levelText } = metric.judge({ ...reading, value: first!, value2: second }, traits);
      records.push({
        id: `${key}-${at}`,
        measuredAt,
        value: metric.inWords?.(reading) ?? (second === undefined ? `${first}` : `${first}/${second}`),
        unit: metric.inWords ? '' : metric.unit && say(metric.unit),
        level,
        levelText,
        source: SOURCES.get(source) ?? 'auto',
        ...(source === 'manual' && isHandMetric(key) && { isTyped: true }),
      });
    }
  }
  return records.slice(0, limit);
}
