import { clockOf, fmtDate } from '@/almanac/calendarDays';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import type { WwqDimensionCard } from '@/inquiry/dimension/wwqCard';
import { judgedConstitution } from '../archive/inquiries';
import type { OwnRecords } from '../core/records';
import { CARE } from '../inquiry/care';
import { saidElsewhere } from './crossChannel';
import { DIMENSIONS, type Dimension, type Examined } from './dimensions';
import { pair } from './pairs';
import { reportOn } from './report';
import { analyseTrend, trendOf } from './trends';

const RANGES: readonly ArchiveRange[] = ['day', 'week', 'month', 'year'];

const forRanges = <T>(make: (range: ArchiveRange) => T) =>
  Object.fromEntries(RANGES.map((range) => [range, make(range)])) as Record<ArchiveRange, T>;

/** A dimension as it was on a day: what was found on other days is named with its date. */
export function dimensionCard(
  own: OwnRecords,
  { key, day, isChinese }: { key: string; day: Date; isChinese: boolean },
): WwqDimensionCard | undefined {
  const dimension = DIMENSIONS.get(key);
  if (!dimension) return undefined;
  const until = new Date(day.getFullYear(), day.getMonth(), day.getDate() + 1).getTime() - 1;
  const examined = dimension.examined(own);
  const [latest] = examined.filter(({ at }) => at <= until);
  const ofDay = examined.filter(({ at }) => fmtDate(new Date(at)) === fmtDate(day));
  const [current] = ofDay;

  const trendAnalysis = forRanges((range) => analyseTrend(examined, dimension, day, range));
  const month = trendAnalysis.month.narrative;
  const texts = {
    desc: describe(dimension, ofDay, latest),
    current: current?.current ?? pair('未采集', 'Not collected'),
    status: current?.status ?? pair('这一天没有记录', 'Nothing on this day'),
    range: dimension.range,
    trendStats: pair(`近 30 天：${month.zh}`, `Last 30 days: ${month.en}`),
  };
  const constitution = judgedConstitution(own);
  const inLanguage = (language: 'zh' | 'en') => ({
    desc: texts.desc[language],
    current: texts.current[language],
    status: texts.status[language],
    range: texts.range[language],
    trendStats: texts.trendStats[language],
  });
  return {
    title: isChinese ? dimension.title.zh : dimension.title.en,
    icon: dimension.icon,
    ...inLanguage('zh'),
    ...(!isChinese && { localized: inLanguage('en') }),
    trends: forRanges((range) => trendOf(examined, dimension, day, range)),
    trendAnalysis,
    crossChannel: saidElsewhere(own, key, until),
    report: reportOn(dimension, current),
    ...(current?.ranks && { radar28: current.ranks }),
    periodCompare: [`本周：${trendAnalysis.week.narrative.zh}`, `近 30 天：${month.zh}`],
    ...(isChinese &&
      constitution && { constitutionImpact: [`你偏${constitution}：${CARE[constitution].reason}。`] }),
    tcm: [dimension.classic],
  };
}

function describe(dimension: Dimension, ofDay: readonly Examined[], latest: Examined | undefined) {
  const [current] = ofDay;
  if (current) {
    const time = clockOf(new Date(current.at));
    const score = dimension.isCounted
      ? pair('', '')
      : pair(`，${current.value} 分`, `, score ${current.value}`);
    return pair(
      `这一天测了 ${ofDay.length} 次，最近一次在 ${time}：${current.current.zh}${score.zh}。`,
      `Examined ${ofDay.length === 1 ? 'once' : `${ofDay.length} times`} on this day, last at ${time}: ${current.current.en}${score.en}.`,
    );
  }
  if (!latest) return pair('还没有采集过，点下方开始。', 'Nothing has been collected yet. Start below.');
  const date = fmtDate(new Date(latest.at));
  return pair(
    `这一天没有采集。上一次是 ${date}：${latest.current.zh}。`,
    `Nothing was collected on this day. The last time was ${date}: ${latest.current.en}.`,
  );
}
