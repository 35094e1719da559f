import { addDays, dayNumberOf, fmtDate, parseDate } from '@/almanac/calendarDays';
import {
  CYCLE_BOUNDS,
  isPlausibleEnd,
  type CyclePhase,
  type MenstrualCycle,
  type MenstrualDayRecord,
  type MenstrualSettings,
} from '@/cycle/cycleRecords';
import type { Kept, OwnRecords } from '../core/records';

/** One period by its days; without an end it goes on, or nobody has noted when it was over. */
export type PeriodDays = { startDate: string; endDate?: string | null };

/** When it was over; nothing where nobody has noted that, or something that cannot be. */
export const endOf = ({ startDate, endDate }: PeriodDays) =>
  endDate && isPlausibleEnd(startDate, endDate) ? endDate : undefined;

export const periodsOf = (own: OwnRecords) => own.many<PeriodDays>('menstrual-cycles');
/** What was noted on single days, by the day. */
export const cycleDaysOf = (own: OwnRecords) => own.many<MenstrualDayRecord>('menstrual-records');
export const cycleHabitsOf = (own: OwnRecords) => own.one<Partial<MenstrualSettings>>('menstrual-settings');

/** What lies outside is a gap in the notes and no cycle. */
const { least: SHORTEST, most: LONGEST, usual: USUAL_CYCLE } = CYCLE_BOUNDS.cycleLength;
const { most: LONGEST_PERIOD, usual: USUAL_PERIOD } = CYCLE_BOUNDS.periodLength;
const BEFORE_PERIOD = 14;
const MOST_CYCLES = 6;

export const daysBetween = (from: string, to: string) =>
  dayNumberOf(parseDate(to)) - dayNumberOf(parseDate(from));

const meanOf = (lengths: readonly number[], usual: number) =>
  lengths.length ? Math.round(lengths.reduce((sum, length) => sum + length, 0) / lengths.length) : usual;

const latestFirst = (a: PeriodDays, b: PeriodDays) => (a.startDate < b.startDate ? 1 : -1);

/** Her periods, the latest first, and what she has told of herself. */
const notesOf = (own: OwnRecords) => ({
  noted: periodsOf(own).list().sort(latestFirst),
  habits: cycleHabitsOf(own).read() ?? {},
});

/** How long her latest cycles and periods were, and what is expected from that. */
function lengthsOf(periods: readonly PeriodDays[], habits: Partial<MenstrualSettings>) {
  const cycles = periods
    .slice(1, MOST_CYCLES + 1)
    .map(({ startDate }, index) => daysBetween(startDate, periods[index].startDate))
    .filter((length) => length >= SHORTEST && length <= LONGEST);
  const bleedings = periods
    .slice(0, MOST_CYCLES)
    .flatMap((period) => {
      const end = endOf(period);
      return end ? daysBetween(period.startDate, end) + 1 : [];
    })
    .filter((length) => length <= LONGEST_PERIOD);
  return {
    /** The latest first. */
    cycles,
    bleedings,
    cycleLength: meanOf(cycles, habits.cycleLength ?? USUAL_CYCLE),
    periodLength: meanOf(bleedings, habits.periodLength ?? USUAL_PERIOD),
  };
}

const begunBy = (periods: readonly PeriodDays[], day: string) =>
  periods.filter(({ startDate }) => startDate <= day);

export const cycleOn = (own: OwnRecords, day: Date) => cyclesBy(own)(day);

/**
 * Tells where somebody stands in her cycle on a day, and what comes next; undefined before the first period noted, and
 * when the last one is so long ago that others must have gone unnoted. Her notes are read once for however many days.
 */
export function cyclesBy(own: OwnRecords) {
  const { noted, habits } = notesOf(own);
  return (day: Date) => cycleAmong(noted, habits, fmtDate(day));
}

function cycleAmong(noted: readonly PeriodDays[], habits: Partial<MenstrualSettings>, today: string) {
  const periods = begunBy(noted, today);
  const current = periods.at(0);
  const cycleDay = current ? daysBetween(current.startDate, today) + 1 : Infinity;
  if (!current || cycleDay > LONGEST) return undefined;

  const { cycles, bleedings, cycleLength, periodLength } = lengthsOf(periods, habits);
  const nextStart = addDays(current.startDate, cycleLength);
  const ovulation = addDays(nextStart, -BEFORE_PERIOD);
  const end = endOf(current);
  const isBleeding = end ? today <= end : cycleDay <= periodLength;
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
    /** Nobody's cycles are alike: by so many days they were off their mean. */
    uncertainDays:
      cycles.length < 2 ? null : Math.max(1, ...cycles.map((length) => Math.abs(length - cycleLength))),
    ovulation,
    fertileWindow: { from: addDays(ovulation, -5), to: addDays(ovulation, 1) },
    safePeriod: { from: addDays(ovulation, 2), to: addDays(nextStart, -1) },
    averageCycleLength: cycles.length ? cycleLength : null,
    averagePeriodLength: bleedings.length ? periodLength : null,
    /** It rests on habits rather than on enough cycles that were noted. */
    estimated: cycles.length < 2,
  };
}

/** The lengths of her cycles up to a day, the latest first, without gaps in the notes. */
export function cycleLengthsOf(own: OwnRecords, day: Date): number[] {
  const { noted, habits } = notesOf(own);
  return lengthsOf(begunBy(noted, fmtDate(day)), habits).cycles;
}

/**
 * Her periods with what follows from them, the latest first. Only the latest that has begun can still run: of any other,
 * or one that has run too long, nobody has noted the end, and it counts as having been as long as usual.
 */
export function cyclesOf(own: OwnRecords, day: Date): MenstrualCycle[] {
  const today = fmtDate(day);
  const { noted: periods, habits } = notesOf(own);
  const { periodLength: usual } = lengthsOf(begunBy(periods, today), habits);
  const nextStart = cycleAmong(periods, habits, today)?.nextStart;
  const current = periods.find(({ startDate }) => startDate <= today);
  return periods.map((period, index) => {
    const { id, startDate } = period;
    const next = periods.at(index - 1);
    const gap = index && next && next.startDate <= today ? daysBetween(startDate, next.startDate) : undefined;
    const hasRun = daysBetween(startDate, today) + 1;
    const isRunning = period === current && !period.endDate && hasRun <= LONGEST_PERIOD;
    const length = Math.min(usual, gap ?? usual);
    const endDate = endOf(period) ?? (isRunning ? null : addDays(startDate, length - 1));
    return {
      id,
      startDate,
      endDate,
      periodLength: endDate ? daysBetween(startDate, endDate) + 1 : Math.max(1, hasRun),
      cycleLength: gap !== undefined && gap >= SHORTEST && gap <= LONGEST ? gap : null,
      ...(period === current && nextStart && { predictedNext: nextStart }),
    };
  });
}

/** The period that has a day in common with these days. */
export function periodAround(own: OwnRecords, { startDate, endDate }: PeriodDays, now: Date) {
  const today = fmtDate(now);
  const lastDay = endDate ?? startDate;
  const found = cyclesOf(own, now).find((period) => {
    const until = period.endDate ?? (today > period.startDate ? today : period.startDate);
    return period.startDate <= lastDay && startDate <= until;
  });
  return found && (periodsOf(own).get(found.id) as Kept<PeriodDays>);
}
