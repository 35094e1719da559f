import type { ExerciseRecord, ExerciseSummary } from '@/body/exercise/exerciseRecord';
import { periodOf } from '@/core/chart/archivePeriod';
import { parseDate } from '@/almanac/calendarDays';
import { momentOf, numberOf, textOf, type Fields } from '@/core/requests/replyFields';
import { momentsOfDay } from '../core/dayAsked';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';

const workoutsOf = (own: OwnRecords) => own.many<ExerciseRecord>('workouts');

/** The newest first. */
export const listWorkouts = (own: OwnRecords, limit: number) =>
  workoutsOf(own).list({ sortedBy: 'date', limit });

export const removeWorkout = (own: OwnRecords, id: string) => workoutsOf(own).remove(id);

const DAY_S = 86_400;
const LONGEST = 40;

/** A workout that comes again, because its answer got lost, takes its own place. */
export function noteWorkout(own: OwnRecords, told: Fields) {
  const text = (field: string) => textOf(told[field]).slice(0, LONGEST);
  const within = (field: string, least: number, most: number) => {
    const value = numberOf(told[field]);
    return value !== null && value >= least && value <= most ? value : undefined;
  };
  const [startedAt, endedAt] = [momentOf(told.startedAt), momentOf(told.endedAt)];
  const sportKey = text('sportKey');
  const durationSec = within('durationSec', 60, 2 * DAY_S);
  if (!sportKey || !startedAt || endedAt < startedAt || !durationSec) refuse(400, '运动记录不完整');
  const steps = within('steps', 1, 200_000);
  const avgHeartRate = within('avgHeartRate', 30, 220);
  const start = new Date(startedAt).toISOString();
  workoutsOf(own).put(
    {
      sportKey,
      sportName: text('sportName'),
      categoryKey: text('categoryKey'),
      categoryName: text('categoryName'),
      durationSec: Math.floor(durationSec),
      distanceKm: within('distanceKm', 0, 2000) ?? 0,
      calories: within('calories', 0, 50_000) ?? 0,
      startedAt: start,
      endedAt: new Date(endedAt).toISOString(),
      ...(steps && { steps }),
      ...(avgHeartRate && { avgHeartRate }),
      source: told.source === '戒指' ? '戒指' : 'APP运动',
    },
    { id: `${sportKey}-${startedAt}` },
  );
}

export function summariseWorkouts(own: OwnRecords, now = new Date()): ExerciseSummary {
  const workouts = workoutsOf(own);
  const [monday] = periodOf(now, 'week');
  const sum = (...asked: Parameters<typeof workouts.sum>) => Math.round(workouts.sum(...asked) * 100) / 100;
  return {
    count: workouts.count(),
    totalSec: sum('durationSec'),
    totalKm: sum('distanceKm'),
    totalKcal: sum('calories'),
    weekSec: sum('durationSec', { within: { from: momentsOfDay(monday).from } }),
  };
}

/** What the workouts of a day took, in kilocalories. */
export const exerciseKcalOn = (own: OwnRecords, day: string): number =>
  workoutsOf(own).sum('calories', { within: momentsOfDay(parseDate(day)) });
