import type { DayFigures, MetricCard } from '../metricCard';
import type { BandShare } from './bands';

/** A day's values by the hour, from midnight on. */
export type DaySeries = readonly (number | null | undefined)[];

/** `figures` are those of its readings, where they are told. */
export type MeasuredDay = { series: DaySeries; figures?: DayFigures };

/** What a day of one metric comes to, reckoned on the phone from the values that it shows. */
export type MetricDayStats = {
  min: number;
  max: number;
  avg: number;
  /** Of what is told in bands. */
  buckets?: BandShare[];
  /** A summary and one piece of advice. */
  text: string;
  /** By the hour; what does not count is a gap. */
  values: (number | null)[];
};

export type DayExtremes = {
  min: number;
  max: number;
  mean: number;
  /** The first hours that have them. */
  minHour: number;
  maxHour: number;
};

export const daySeriesOf = ({ trends, trend }: MetricCard): DaySeries =>
  trends?.day?.values ?? trend?.values ?? [];

/** The series with gaps for all that does not count. */
export const keepValid = (series: DaySeries, isValid: (value: number) => boolean): (number | null)[] =>
  series.map((value) => (typeof value === 'number' && isValid(value) ? value : null));

const isThere = (value: number | null): value is number => value !== null;

export const validIn = (series: readonly (number | null)[]): number[] => series.filter(isThere);

/** Undefined for a day without readings. The series has one reading an hour: where all are told, they count. */
export function extremesOf(series: readonly (number | null)[], told?: DayFigures): DayExtremes | undefined {
  const readings = validIn(series);
  if (!readings.length) return undefined;
  if (told) {
    const { min, max, mean } = told;
    return { min: min.value, max: max.value, mean: mean.value, minHour: min.hour, maxHour: max.hour };
  }
  const [min, max] = [Math.min(...readings), Math.max(...readings)];
  return {
    min,
    max,
    mean: readings.reduce((sum, value) => sum + value, 0) / readings.length,
    minHour: series.indexOf(min),
    maxHour: series.indexOf(max),
  };
}

/** Halves go up. */
export const roundedTo = (decimals: number, value: number): number =>
  Math.round(value * 10 ** decimals) / 10 ** decimals;

/** A day that was measured for fewer hours shows no rhythm, and nobody is told that theirs is good. */
export const HOURS_FOR_RHYTHM = 12;
