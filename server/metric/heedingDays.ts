import { heedOfWeek } from '@/hearing/danger/vitalBands';
import type { Reading } from '../archive/readings';
import type { OwnRecords } from '../core/records';
import { METRICS, type Judged, type Metric, type MetricKey } from './metrics';
import { dayAfter, daysFrom } from './periods';
import { meanReading } from './sources';

const DAYS = 7;

type Asked = {
  key: string;
  judged: Judged;
  traits: readonly string[];
  /** The one that was judged; without it the latest of today. */
  shown?: Reading;
};

/**
 * What to do about a reading of an instrument goes by the days up to it, too: one calm morning ends no week that was too
 * high. What is low or cannot wait speaks for itself.
 */
export function heedingDays(own: OwnRecords, { key, judged, traits, shown }: Asked): Judged {
  const metric: Metric | undefined = Object.hasOwn(METRICS, key) ? METRICS[key as MetricKey] : undefined;
  if (!metric?.isByHand || judged.urgent || judged.levelText.includes('低')) return judged;
  const source = metric.source(own);
  const reading = shown ?? source.on(new Date()).at(-1);
  if (!reading) return judged;
  const day = new Date(reading.at);
  const days = daysFrom(dayAfter(day, 1 - DAYS), day).flatMap((one) => source.whole(one) ?? []);
  const mean = meanReading(days);
  if (!mean) return judged;
  const ofWeek =
    key === 'bloodPressure' ? heedOfWeek(reading, { mean, days: days.length, traits }) : undefined;
  if (ofWeek) return { ...judged, advice: ofWeek };
  if (mean.value <= reading.value) return judged;
  const ofDays = metric.judge(mean, traits);
  if (ofDays.level === 'normal') return judged;
  return { ...judged, advice: ofDays.urgent ? undefined : ofDays.advice };
}
