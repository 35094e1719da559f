import { fmtDate, parseDate } from '@/almanac/calendarDays';
import { VITAL_SLOTS, type VitalSlot } from '@/archive/person/vitalSlots';
import { DEFAULT_ALGORITHMS } from '@/checkup/estimates/defaultAlgorithms';
import { estimateBy } from '@/checkup/estimates/vitalAlgorithm';
import type { VitalCard } from '@/checkup/metricTrust';
import type { OwnRecords } from '../../core/records';
import type { Say } from '../../core/sayTo';
import { cycleDaysOf, cycleOn } from '../cycle';
import { isHandMetric, latestByHand } from '../handReadings';
import { latestReading, meanOn } from '../readings';
import { nightOn } from '../sleepNights';
import { describeVital, isVitalMetric, type VitalItem } from '../vitalItems';

type Measured = Pick<VitalItem, 'value' | 'level' | 'levelText'> & {
  at: number;
  /** How it changed since the day before. */
  change?: number;
};

const CYCLE_KEYS = ['menstrual', 'ovulation', 'cycleLength', 'nextPeriod', 'basalTemp'];

const STATUS: Record<VitalItem['level'], string> = { normal: 'normal', warning: 'warn', abnormal: 'high' };

/** The latest of each vital sign; what was never measured has no card. */
export function vitalCardsOf(own: OwnRecords, now: Date, say: Say): VitalCard[] {
  return VITAL_SLOTS.flatMap(({ key, icon, name, unit, female }: VitalSlot): VitalCard[] => {
    const measured = CYCLE_KEYS.includes(key) ? cycleValue(own, key, now, say) : measuredOf(own, key, now);
    if (!measured) return [];
    const { value, level, levelText } = measured;
    return [
      {
        key,
        icon,
        name,
        value,
        unit,
        status: STATUS[level],
        statusText: levelText,
        trend: trendOf(measured, now, say),
        ...(female && { female }),
        ...(isHandMetric(key) && { manualBacked: true }),
      },
    ];
  });
}

/** A value of another day says which. */
function trendOf({ at, change }: Measured, now: Date, say: Say): string {
  const day = new Date(at);
  if (fmtDate(day) !== fmtDate(now)) {
    return say('{month}月{day}日测得', { month: day.getMonth() + 1, day: day.getDate() });
  }
  if (change === undefined) return '';
  return change ? say('较昨日 {change}', { change: change > 0 ? `+${change}` : change }) : '与昨日持平';
}

const yesterdayOf = (day: Date) => new Date(day.getFullYear(), day.getMonth(), day.getDate() - 1);

function measuredOf(own: OwnRecords, key: string, now: Date): Measured | undefined {
  if (key === 'sleep') return sleepOf(own, now);
  if (isHandMetric(key)) return latestByHand(own, key);
  const metric = key === 'pulse' ? 'heartRate' : key;
  if (!isVitalMetric(metric)) return stateOfMind(own, key, now);
  const reading = latestReading(own, metric, now);
  if (!reading) return undefined;
  const [today, yesterday] = [now, yesterdayOf(now)].map((day) => meanOn(own, metric, day));
  const digits = metric === 'temperature' ? 10 : 1;
  const change =
    today !== undefined && yesterday !== undefined
      ? Math.round((today - yesterday) * digits) / digits
      : undefined;
  return { at: reading.at, change, ...describeVital(metric, reading.value).item };
}

/** What a woman has noted of her cycle, and what follows from it. */
function cycleValue(own: OwnRecords, key: string, now: Date, say: Say): Measured | undefined {
  const told = { at: +now, level: 'normal', levelText: '按记录推算' } as const;
  if (key === 'basalTemp') {
    const latest = cycleDaysOf(own)
      .list()
      .filter(({ temperature }) => temperature)
      .sort((a, b) => (a.dayDate < b.dayDate ? 1 : -1))
      .at(0);
    const at = latest && +parseDate(latest.dayDate);
    return at ? { ...told, at, value: String(latest.temperature), levelText: '已记录' } : undefined;
  }
  const cycle = cycleOn(own, now);
  if (!cycle) return undefined;
  const values: Record<string, string | undefined> = {
    menstrual: say('第{n}天', { n: cycle.cycleDay }),
    ovulation: cycle.ovulation.slice(5),
    cycleLength: cycle.averageCycleLength ? String(cycle.averageCycleLength) : undefined,
    nextPeriod: cycle.nextStart.slice(5),
  };
  const value = values[key];
  return value ? { ...told, value } : undefined;
}

function sleepOf(own: OwnRecords, now: Date): Measured | undefined {
  const [last, before] = [now, yesterdayOf(now)].map((day) => nightOn(own, day));
  const night = last ?? before;
  if (!night) return undefined;
  const change = last && before && Math.round((last.sleepHours - before.sleepHours) * 10) / 10;
  return { at: night.endAt, change, ...describeVital('sleep', night.sleepHours).item };
}

/** Told by how tense the body is and how evenly the heart beats. */
function stateOfMind(own: OwnRecords, key: string, now: Date): Measured | undefined {
  const rules = DEFAULT_ALGORITHMS[key];
  const [stress, hrv] = ['stress', 'hrv'].map((metric) => latestReading(own, metric, now));
  const estimate = rules && estimateBy(rules, { stress: stress?.value, hrv: hrv?.value });
  return estimate ? { at: (stress ?? hrv)!.at, ...estimate } : undefined;
}
