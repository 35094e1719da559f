import { parseDate } from '@/almanac/calendarDays';
import { dayInFigures } from '@/i18n/dayInFigures';

/** The periods in which the archive is read. */
export type ArchiveRange = 'day' | 'week' | 'month' | 'year';

/** One line of a chart. */
export type ChartSeries = {
  /** Tells it from the others of its chart. */
  name: string;
  color: string;
  /** One entry a label; what is no number is a gap. */
  values: readonly (number | null | undefined)[];
  unit?: string;
  /** Where the entries are not all that was read. */
  extremes?: readonly [most: number, least: number];
  /** A colour of its own for each entry's dot. */
  pointColors?: readonly string[];
};

export const isReading = (value: unknown): value is number => Number.isFinite(value);

/** The value at `nowIndex`, else the last one; of a gap the nearest before it. */
export function latestReading({ values }: ChartSeries, nowIndex?: number): number | undefined {
  const end = nowIndex === undefined ? values.length : nowIndex + 1;
  return values.slice(0, end).findLast(isReading);
}

/** What each series has at a position, in words. */
export const readingsAt = (series: readonly ChartSeries[], index: number): string[] =>
  series.map(({ name, values, unit = '' }) => {
    const value = values[index];
    return `${name} ${isReading(value) ? Number(value.toFixed(2)) : '--'}${unit}`;
  });

/** Where a drawing of this size puts positions and values. Bounds leave air around the readings, but not below zero. */
export function plotOf(
  series: readonly ChartSeries[],
  size: { width: number; height: number; count: number },
) {
  const readings = series.flatMap(({ values }) => values.filter(isReading));
  const [top, low] = [Math.max(...readings), Math.min(...readings)];
  const air = 0.12 * Math.max(top - low, 1);
  const lower = Math.max(0, low - air);
  const span = Math.max(top + air - lower, 0.000001);
  const area = { left: 10, right: size.width - 14, top: 12, bottom: size.height - 26 };
  const step = (area.right - area.left) / Math.max(size.count - 1, 1);
  return {
    ...area,
    xOf: (index: number) => area.left + index * step,
    yOf: (value: number) => area.top + (1 - (value - lower) / span) * (area.bottom - area.top),
    /** The position nearest to a place across the drawing. */
    indexAt: (x: number) => Math.min(size.count - 1, Math.max(0, Math.round((x - area.left) / (step || 1)))),
  };
}

type TimeOptions = { labels: readonly string[]; anchorDate?: string; trendRange?: ArchiveRange };

/** The time that a position stands for; the label alone where the period is not known. */
export function timeAt(index: number, { labels, anchorDate = '', trendRange }: TimeOptions): string {
  const anchor = parseDate(anchorDate);
  if (!trendRange || Number.isNaN(anchor.getTime())) return labels[index] ?? '';
  const [year, month, day] = [anchor.getFullYear(), anchor.getMonth(), anchor.getDate()];
  switch (trendRange) {
    case 'day': {
      const hour = new Date(anchor.getTime() + index * 3_600_000).getHours();
      return `${String(hour).padStart(2, '0')}:00`;
    }
    case 'week':
      return dayInFigures(new Date(year, month, day - ((anchor.getDay() + 6) % 7) + index));
    case 'month':
      return dayInFigures(new Date(year, month, day - 29 + index));
    case 'year': {
      const start = new Date(year, month - 11 + index, 1);
      return `${start.getFullYear()}/${start.getMonth() + 1}`;
    }
  }
}
