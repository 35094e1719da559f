import { fmtDate, parseDate } from '@/almanac/calendarDays';
import { VITAL_SLOTS } from '@/archive/person/vitalSlots';
import type { VitalCard } from '@/checkup/metricTrust';
import type { OwnRecords } from '../../core/records';
import type { Say } from '../../core/speaker';
import { dateText } from '../../metric/cycleMetrics';
import { changeOf, figuresOf, shownReading } from '../../metric/metricCard';
import { sleepLevel } from '../../metric/sleepQuality';
import { METRICS, type Metric, type MetricKey } from '../../metric/metrics';
import { personOf } from '../../person/person';
import { traitsOf } from '../../person/traitsOf';
import { cycleDaysOf, cycleOn } from '../../archive/cycle';
import { isHandMetric } from '../../archive/handReadings';
import { measuredOn } from '../../archive/measuredOn';
import { hoursAsleep, nightOn } from '../../archive/sleepNights';
import { describeVital, type VitalItem } from '../../archive/vitalItems';

type Told = Pick<VitalCard, 'value' | 'trend'> & Pick<VitalItem, 'level' | 'levelText'> & { source?: string };

const STATUS: Record<VitalItem['level'], string> = { normal: 'normal', warning: 'warn', abnormal: 'high' };

/** The latest of each vital sign, as its own page tells it; what was not measured lately has no card. */
export function vitalCardsOf(own: OwnRecords, now: Date, say: Say): VitalCard[] {
  const traits = traitsOf(personOf(own));
  return VITAL_SLOTS.flatMap(({ key, icon, name, unit, female }): VitalCard[] => {
    const told =
      key === 'sleep'
        ? sleepOf(own, now, say)
        : female
          ? cycleOf(own, key, { now, say, traits })
          : latestOf(own, key, { now, say, traits });
    if (!told) return [];
    const { value, level, levelText, trend, source } = told;
    const kind = { ...(female && { female }), ...(isHandMetric(key) && { manualBacked: true }) };
    return [
      { key, icon, name, unit, value, status: STATUS[level], statusText: levelText, trend, source, ...kind },
    ];
  });
}

const daysBefore = (day: Date, days: number) =>
  new Date(day.getFullYear(), day.getMonth(), day.getDate() - days, 12);

const RECENT_DAYS = 7;

function latestOf(
  own: OwnRecords,
  key: string,
  { now, say, traits }: { now: Date; say: Say; traits: readonly string[] },
): Told | undefined {
  const metric: Metric = METRICS[key as MetricKey];
  const source = metric.source(own);
  const recent = Array.from({ length: RECENT_DAYS }, (_, index) => daysBefore(now, index + 1));
  const reading =
    shownReading(own, { key, metric, source, day: now, isToday: true }) ??
    recent.map((day) => source.on(day).at(-1)).find(Boolean);
  if (!reading) return undefined;
  const isToday = fmtDate(new Date(reading.at)) === fmtDate(now);
  const change = changeOf(source, metric, { day: now, days: 1, say });
  const isComparable = change !== '--' && change !== say('暂无对比');
  const sinceYesterday = isComparable ? say('较昨日 {change}', { change }) : '';
  const isDerived = reading.source === 'derived';
  return {
    // What nobody has measured is not judged, here as on its page.
    ...(isDerived ? { level: 'normal', levelText: '推演' } : metric.judge(reading, traits)),
    value: metric.inWords?.(reading) ?? figuresOf(metric, reading),
    trend: isToday ? sinceYesterday : measuredOn(new Date(reading.at), say, now),
    ...(isDerived && { source: 'derived' }),
  };
}

const GOOD_SLEEP = 70;

function sleepOf(own: OwnRecords, now: Date, say: Say): Told | undefined {
  const [last, before] = [now, daysBefore(now, 1)].map((day) => nightOn(own, day));
  const night = last ?? before;
  if (!night) return undefined;
  const { value } = describeVital('sleep', hoursAsleep(night)).item;
  const level = night.sleepScore >= GOOD_SLEEP ? 'normal' : 'warning';
  const change = last && before ? Math.round((hoursAsleep(last) - hoursAsleep(before)) * 10) / 10 : undefined;
  const trend = !last
    ? measuredOn(new Date(night.endAt), say, now)
    : change
      ? say('较昨日 {change}', { change: `${change > 0 ? '+' : ''}${change}h` })
      : '';
  return { value, level, levelText: sleepLevel(night.sleepScore), trend };
}

/** What a woman has noted of her cycle, and what follows from it. */
function cycleOf(
  own: OwnRecords,
  key: string,
  { now, say, traits }: { now: Date; say: Say; traits: readonly string[] },
): Told | undefined {
  const told = { level: 'normal', levelText: '按记录推算', trend: '' } as const;
  if (key === 'basalTemp') {
    const latest = cycleDaysOf(own)
      .each({ sortedBy: 'id' })
      .find(({ temperature }) => temperature);
    const isOfToday = latest?.id === fmtDate(now);
    const trend = latest && !isOfToday ? measuredOn(parseDate(latest.id), say, now) : '';
    if (!latest?.temperature) return undefined;
    const { level, levelText } = describeVital('temperature', latest.temperature, traits).item;
    const judged = level === 'normal' ? '已记录' : levelText;
    return { ...told, value: String(latest.temperature), level, levelText: judged, trend };
  }
  const cycle = cycleOn(own, now);
  if (!cycle) return undefined;
  const values: Record<string, string | undefined> = {
    menstrual: say('第{n}天', { n: cycle.cycleDay }),
    ovulation: dateText(cycle.ovulation, say),
    cycleLength: cycle.averageCycleLength ? String(cycle.averageCycleLength) : undefined,
    nextPeriod: dateText(cycle.nextStart, say),
  };
  const value = values[key];
  return value ? { ...told, value } : undefined;
}
