import type { ExerciseRecord, ExerciseSummary } from '@/body/exercise/exerciseRecord';
import { periodOf } from '@/core/chart/archivePeriod';
import { fmtDate } from '@/almanac/calendarDays';
import { momentOf, numberOf, textOf, type Fields } from '@/core/requests/replyFields';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';

const workoutsOf = (own: OwnRecords) => own.many<ExerciseRecord>('workouts');

/** The newest first. */
export const listWorkouts = (own: OwnRecords) =>
  workoutsOf(own)
    .list()
    .sort((a, b) => b.startedAt.localeCompare(a.startedAt));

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
  const all = workoutsOf(own).list();
  const monday = fmtDate(periodOf(now, 'week')[0]);
  const sum = (values: number[]) => Math.round(values.reduce((total, value) => total + value, 0) * 100) / 100;
  return {
    count: all.length,
    totalSec: sum(all.map(({ durationSec }) => durationSec)),
    totalKm: sum(all.map(({ distanceKm }) => distanceKm)),
    totalKcal: sum(all.map(({ calories }) => calories)),
    weekSec: sum(
      all.filter(({ startedAt }) => dayOf(startedAt) >= monday).map(({ durationSec }) => durationSec),
    ),
  };
}

const dayOf = (startedAt: string) => fmtDate(new Date(startedAt));

/** What the workouts of a day took, in kilocalories. */
export const exerciseKcalOn = (own: OwnRecords, day: string): number =>
  workoutsOf(own)
    .list()
    .filter(({ startedAt }) => dayOf(startedAt) === day)
    .reduce((total, { calories }) => total + calories, 0);
