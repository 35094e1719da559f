import { T } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

/** A step of a scale from 0 to 100, up to and with its `max`. */
export type MetricBand = { key: string; name: string; range: string; color: string; max: number };

/** How much of a day lay in a band, in whole percent. */
export type BandShare = Pick<MetricBand, 'key' | 'name' | 'range' | 'color'> & { pct: number };

export const STRESS_BANDS: readonly MetricBand[] = zh([
  { key: 'relax', name: '放松', range: '1-29', color: '#38CFE0', max: 29 },
  { key: 'normal', name: '正常', range: '30-59', color: '#4CD964', max: 59 },
  { key: 'medium', name: '中等', range: '60-79', color: '#FF9F43', max: 79 },
  { key: 'high', name: '偏高', range: '80-99', color: '#F7706C', max: 99 },
]);

/** For anxiety and depression. */
export const LEVEL_BANDS: readonly MetricBand[] = zh([
  { key: 'calm', name: '正常', range: '0-25', color: '#7ED957', max: 25 },
  { key: 'mild', name: '轻度', range: '26-50', color: '#4FA8F5', max: 50 },
  { key: 'moderate', name: '中度', range: '51-75', color: '#FF9F43', max: 75 },
  { key: 'severe', name: '重度', range: '76-100', color: '#F04545', max: 100 },
]);

const FATIGUE_NAMES: readonly string[] = zh(['轻松', '正常', '中度疲劳', '重度疲劳']);

export const FATIGUE_BANDS: readonly MetricBand[] = LEVEL_BANDS.map((band, index) => ({
  ...band,
  name: FATIGUE_NAMES[index],
}));

/** Whatever lies above all bands belongs to the last one. */
export const bandOf = (value: number, bands: readonly MetricBand[]): MetricBand | undefined =>
  bands.find(({ max }) => value <= max) ?? bands.at(-1);

export const colorOf = (value: number, bands: readonly MetricBand[]): string =>
  bandOf(value, bands)?.color ?? T.gold;

/** The shares of the bands. They come to a hundred: the first band with a share takes up what rounding left. */
export function computeBandBuckets(values: readonly number[], bands: readonly MetricBand[]): BandShare[] {
  const buckets = bands.map(({ max: _, ...band }) => {
    const count = values.filter((value) => bandOf(value, bands)!.key === band.key).length;
    return { ...band, pct: Math.round((count / values.length) * 100) };
  });
  const rest = 100 - buckets.reduce((sum, { pct }) => sum + pct, 0);
  const first = buckets.find(({ pct }) => pct > 0) ?? buckets[0];
  if (first) first.pct += rest;
  return buckets;
}
