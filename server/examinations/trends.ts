import { fmtDate } from '@/almanac/calendarDays';
import { fullHour } from '@/almanac/clock';
import { periodOf, stepDate } from '@/core/chart/archivePeriod';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import type { WwqTrendAnalysis } from '@/inquiry/dimension/wwqCard';
import { daysFrom } from '../metric/periods';
import type { Dimension, Examined } from './dimensions';
import { pair } from './pairs';

type Part = { label: string; values: number[] };

/** The hours, days or months of the period that a range has around a day, each with what was measured in it. */
function partsOf(examined: readonly Examined[], day: Date, range: ArchiveRange): Part[] {
  const [first, last] = periodOf(day, range).map(fmtDate);
  const within = examined
    .map(({ at, value }) => ({ at: new Date(at), value }))
    .filter(({ at }) => fmtDate(at) >= first && fmtDate(at) <= last);
  const part = (label: string, isIn: (at: Date) => boolean): Part => ({
    label,
    values: within.filter(({ at }) => isIn(at)).map(({ value }) => value),
  });
  if (range === 'day') {
    return Array.from({ length: 24 }, (_, hour) => part(fullHour(hour), (at) => at.getHours() === hour));
  }
  if (range === 'year') {
    return Array.from({ length: 12 }, (_, index) => {
      const month = new Date(day.getFullYear(), day.getMonth() - 11 + index, 1);
      return part(
        `${month.getFullYear() % 100}/${month.getMonth() + 1}`,
        (at) => at.getMonth() === month.getMonth(),
      );
    });
  }
  return daysFrom(...periodOf(day, range)).map((date) =>
    part(`${date.getMonth() + 1}/${date.getDate()}`, (at) => fmtDate(at) === fmtDate(date)),
  );
}

const sumOf = (values: readonly number[]) => values.reduce((sum, value) => sum + value, 0);
const toTenths = (value: number) => Math.round(value * 10) / 10;

/** Scores are averaged, photos counted. A part without any is a gap. */
const valueOf = ({ values }: Part, { isCounted }: Dimension): number | null =>
  values.length ? toTenths(isCounted ? sumOf(values) : sumOf(values) / values.length) : null;

export function trendOf(examined: readonly Examined[], dimension: Dimension, day: Date, range: ArchiveRange) {
  const parts = partsOf(examined, day, range);
  return { labels: parts.map(({ label }) => label), values: parts.map((part) => valueOf(part, dimension)) };
}

/** What counts as no change, in points or photos. */
const HARDLY = 1;

/** A period beside the one before. */
export function analyseTrend(
  examined: readonly Examined[],
  dimension: Dimension,
  day: Date,
  range: ArchiveRange,
): WwqTrendAnalysis {
  const summarise = (anchor: Date) => {
    const parts = partsOf(examined, anchor, range);
    const [from, to] = periodOf(anchor, range).map(fmtDate);
    const readings = parts.map((part) => valueOf(part, dimension)).filter((value) => value !== null);
    const all = parts.flatMap(({ values }) => values);
    const avg = dimension.isCounted ? sumOf(all) : sumOf(all) / all.length;
    return {
      from,
      to,
      avg: all.length ? toTenths(avg) : null,
      max: readings.length ? Math.max(...readings) : null,
      min: readings.length ? Math.min(...readings) : null,
      count: all.length,
      filled: readings.length,
      totalBuckets: parts.length,
    };
  };
  const { filled, totalBuckets, ...current } = summarise(day);
  const { from, to, avg, count } = summarise(stepDate(day, range, -1));
  const diff = current.avg === null || avg === null ? null : toTenths(current.avg - avg);
  const direction = diff === null ? 'none' : Math.abs(diff) < HARDLY ? 'flat' : diff > 0 ? 'up' : 'down';
  return {
    metricLabel: dimension.metric,
    current,
    previous: { from, to, avg, count },
    delta: { direction, diff, pct: diff === null || !avg ? null : toTenths((diff / avg) * 100) },
    filled,
    totalBuckets,
    narrative: narrate(dimension, current, { avg, count }, direction, diff),
  };
}

function narrate(
  { metric, isCounted }: Dimension,
  current: WwqTrendAnalysis['current'],
  previous: { avg: number | null; count: number },
  direction: WwqTrendAnalysis['delta']['direction'],
  diff: number | null,
) {
  if (!current.count) {
    return pair('这段时间没有采集，看不出走势。');
  }
  const collected = `共采集 ${current.count} 次${isCounted ? '' : `，${metric.zh}平均 ${current.avg}`}`;
  if (!previous.count || diff === null) return pair(`${collected}；上一周期没有记录可比。`);
  if (direction === 'flat') return pair(`${collected}，与上一周期相当。`);
  return pair(`${collected}，比上一周期${direction === 'up' ? '高' : '低'} ${Math.abs(diff)}。`);
}
