import { addDays, dayNumberOf, fmtDate, parseDate } from '@/almanac/calendarDays';
import type { OwnRecords } from '../core/records';

/** One period by its days; without an end it goes on, or nobody has noted when it was over. */
export type PeriodDays = { startDate: string; endDate?: string | null };
export type CycleHabits = { cycleLength?: number; periodLength?: number };
export type CyclePhase = 'menstrual' | 'follicular' | 'ovulation' | 'luteal';

export const periodsOf = (own: OwnRecords) => own.many<PeriodDays>('menstrual-cycles');
/** What was noted on single days, by the day. */
export const cycleDaysOf = (own: OwnRecords) =>
  own.many<{ dayDate: string; temperature?: number | null }>('menstrual-records');
export const cycleHabitsOf = (own: OwnRecords) => own.one<CycleHabits>('menstrual-settings');

const [USUAL_CYCLE, USUAL_PERIOD] = [28, 5];
/** What lies outside is a gap in the notes and no cycle. */
const [SHORTEST, LONGEST] = [18, 60];
const BEFORE_PERIOD = 14;
const MOST_CYCLES = 6;

export const daysBetween = (from: string, to: string) =>
  dayNumberOf(parseDate(to)) - dayNumberOf(parseDate(from));

const meanOf = (lengths: readonly number[], usual: number) =>
  lengths.length ? Math.round(lengths.reduce((sum, length) => sum + length, 0) / lengths.length) : usual;

/** Where somebody stands in her cycle on a day, and what comes next; undefined before the first period noted. */
export function cycleOn(own: OwnRecords, day: Date) {
  const today = fmtDate(day);
  const periods = periodsOf(own)
    .list()
    .filter(({ startDate }) => startDate <= today)
    .sort((a, b) => (a.startDate < b.startDate ? 1 : -1));
  const current = periods.at(0);
  if (!current) return undefined;

  const habits = cycleHabitsOf(own).read() ?? {};
  const cycles = periods
    .slice(1, MOST_CYCLES + 1)
    .map(({ startDate }, index) => daysBetween(startDate, periods[index].startDate))
    .filter((length) => length >= SHORTEST && length <= LONGEST);
  const bleedings = periods
    .slice(0, MOST_CYCLES)
    .flatMap(({ startDate, endDate }) => (endDate ? daysBetween(startDate, endDate) + 1 : []))
    .filter((length) => length > 0 && length <= BEFORE_PERIOD);
  const cycleLength = meanOf(cycles, habits.cycleLength ?? USUAL_CYCLE);
  const periodLength = meanOf(bleedings, habits.periodLength ?? USUAL_PERIOD);

  const cycleDay = daysBetween(current.startDate, today) + 1;
  const nextStart = addDays(current.startDate, cycleLength);
  const ovulation = addDays(nextStart, -BEFORE_PERIOD);
  const isBleeding = current.endDate ? today <= current.endDate : cycleDay <= periodLength;
  const untilOvulation = daysBetween(today, ovulation);
  const phase: CyclePhase = isBleeding
    ? 'menstrual'
    : untilOvulation > 1
      ? 'follicular'
      : untilOvulation >= -1
        ? 'ovulation'
        : 'luteal';
  return {
    cycleDay,
    phase,
    nextStart,
    daysUntilNext: daysBetween(today, nextStart),
    ovulation,
    fertileWindow: { from: addDays(ovulation, -5), to: addDays(ovulation, 1) },
    safePeriod: { from: addDays(ovulation, 2), to: addDays(nextStart, -1) },
    averageCycleLength: cycles.length ? cycleLength : null,
    averagePeriodLength: bleedings.length ? periodLength : null,
    /** It rests on habits rather than on enough cycles that were noted. */
    estimated: cycles.length < 2,
  };
}
