import { parseDate } from '@/almanac/calendarDays';
import { dayInFigures, monthInFigures } from '@/i18n/dayInFigures';
import { hourOfDay } from '@/i18n/timeOfDay';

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
  /** What is usual: a pale strip behind the line, always in sight. */
  normal?: readonly [low: number, high: number];
  /** How far apart the ends of its chart are at least, so that what changes little looks so; and where they end. */
  reach?: { span: number; most?: number };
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

/** Points out of a hundred go up and down by a few all day. */
export const SCORES = { span: 30, most: 100 } satisfies ChartSeries['reach'];

/** The round figures between which a chart is drawn, with air around its readings. */
export function boundsOf(series: readonly ChartSeries[]): { lower: number; upper: number } {
  const shown = series.flatMap(({ values, normal = [] }) => [...values.filter(isReading), ...normal]);
  const [top, low] = [Math.max(...shown), Math.min(...shown)];
  const { span = 1, most = Infinity } = series.find(({ reach }) => reach)?.reach ?? {};
  const air = Math.max(0.12 * (top - low), (span - (top - low)) / 2);
  const step = roundStep((top - low + 2 * air) / 4);
  return {
    lower: Math.max(0, Math.floor((low - air) / step) * step),
    upper: Math.min(most, Math.ceil((top + air) / step) * step),
  };
}

/** The greatest of 1, 2, 5, 10, 20 … or 0.5, 0.2 … that is not above the rough one. */
function roundStep(rough: number): number {
  const power = 10 ** Math.floor(Math.log10(rough));
  return power * ([5, 2].find((digit) => digit * power <= rough) ?? 1);
}

/** Where in a drawing the lines run, and what lies around them. */
export const PLOT_TOP = 12;
export const PLOT_FOOT = 26;

/** Where a drawing of this size puts positions and values. */
export function plotOf(
  series: readonly ChartSeries[],
  size: { width: number; height: number; count: number },
) {
  const { lower, upper } = boundsOf(series);
  const span = upper - lower;
  const area = { left: 18, right: size.width - 18, top: PLOT_TOP, bottom: size.height - PLOT_FOOT };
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
    case 'day':
      return hourOfDay(new Date(anchor.getTime() + index * 3_600_000).getHours());
    case 'week':
      return dayInFigures(new Date(year, month, day - ((anchor.getDay() + 6) % 7) + index));
    case 'month':
      return dayInFigures(new Date(year, month, day - 29 + index));
    case 'year':
      return monthInFigures(new Date(year, month - 11 + index, 1));
  }
}
