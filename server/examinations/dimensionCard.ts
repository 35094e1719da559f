import { clockOf, fmtDate } from '@/almanac/calendarDays';
import { periodOf, stepDate } from '@/core/chart/archivePeriod';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import type { WwqDimensionCard } from '@/inquiry/dimension/wwqCard';
import { judgedConstitution } from '../archive/inquiries';
import type { OwnRecords } from '../core/records';
import { CARE } from '../inquiry/care';
import { saidElsewhere } from './crossChannel';
import { DIMENSIONS, type Dimension, type Examined } from './dimensions';
import { inLanguage, type Telling } from './pairs';
import { reportOn } from './report';
import { analyseTrend, trendOf } from './trends';

const RANGES: readonly ArchiveRange[] = ['day', 'week', 'month', 'year'];

const forRanges = <T>(make: (range: ArchiveRange) => T) =>
  Object.fromEntries(RANGES.map((range) => [range, make(range)])) as Record<ArchiveRange, T>;

/** A dimension as it was on a day: what was found on other days is named with its date. */
export function dimensionCard(
  own: OwnRecords,
  { key, day, isChinese, told }: { key: string; day: Date } & Telling,
): WwqDimensionCard | undefined {
  const dimension = DIMENSIONS.get(key);
  if (!dimension) return undefined;
  const until = new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1).getTime() - 1;
  const examined = dimension.examined(own, { ...shownAround(day), day });
  const latest =
    examined.find(({ at }) => at <= until) ?? dimension.examined(own, { before: until + 1, limit: 1 }).at(0);
  const ofDay = examined.filter(({ at }) => fmtDate(new Date(at)) === fmtDate(day));
  const [current] = ofDay;

  const trendAnalysis = forRanges((range) => analyseTrend(examined, dimension, day, range));
  const month = `近 30 天：${trendAnalysis.month.narrative.zh}`;
  const texts = {
    desc: describe(dimension, ofDay, latest),
    current: current?.current.zh ?? '未采集',
    status: current?.status.zh ?? '这一天没有记录',
    range: dimension.range.zh,
    trendStats: month,
  };
  const localized = Object.fromEntries(Object.entries(texts).map(([name, text]) => [name, told(text)]));
  const constitution = judgedConstitution(own);
  const card: WwqDimensionCard = {
    title: isChinese ? dimension.title.zh : told(dimension.title.zh),
    icon: dimension.icon,
    ...texts,
    ...(!isChinese && { localized }),
    trends: forRanges((range) => trendOf(examined, dimension, day, range)),
    trendAnalysis,
    crossChannel: saidElsewhere(own, { key, until, isChinese, told }),
    report: reportOn(dimension, current),
    ...(current?.ranks && { radar28: current.ranks }),
    periodCompare: [`本周：${trendAnalysis.week.narrative.zh}`, month],
    ...(isChinese &&
      constitution && { constitutionImpact: [`你偏${constitution}：${CARE[constitution].reason}。`] }),
    tcm: [dimension.classic],
  };
  return inLanguage(card, told);
}

/** The periods that hold a day, and those before them. */
function shownAround(day: Date): { since: number; before: number } {
  const [since] = periodOf(stepDate(day, 'year', -1), 'year');
  const ends = RANGES.map((range) => new Date(periodOf(day, range)[1]).setHours(24, 0, 0, 0));
  return { since: since.getTime(), before: Math.max(...ends) };
}

function describe(dimension: Dimension, ofDay: readonly Examined[], latest: Examined | undefined): string {
  const [current] = ofDay;
  if (current) {
    const found = `${current.current.zh}${dimension.isCounted ? '' : `，${current.value} 分`}`;
    return `这一天测了 ${ofDay.length} 次，最近一次在 ${clockOf(new Date(current.at))}：${found}。`;
  }
  if (!latest) return '还没有采集过，点下方开始。';
  return `这一天没有采集。上一次是 ${fmtDate(new Date(latest.at))}：${latest.current.zh}。`;
}
