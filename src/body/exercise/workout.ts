import { twoDigits } from '@/almanac/clock';
import { zh } from '@/i18n/zh';
import type { RingMeasurementEvent } from '@/native/ring/chipletRing';

import type { ExerciseRecord } from './exerciseRecord';
import { estimateCalories, type findSport, type SportType } from './sports';

/** A workout from the opening of its screen to its saving. Its time is that of the clock: timers sleep with the phone. */
export type Workout = {
  sportKey: string;
  /** Null before the start. */
  startedAt: number | null;
  /** Whole seconds up to the last pause. */
  seconds: number;
  /** Since when it runs; null while it does not. */
  runsSince: number | null;
  /** When the app was last seen awake. */
  awakeAt: number;
  /** Seconds that it ran while the app slept, where no position was heard. */
  asleepSeconds: number;
  /** The way between the fixes. */
  gpsKm: number;
  isFixed: boolean;
  heartRates: readonly number[];
  firstSteps?: number;
  lastSteps?: number;
};

export const newWorkout = (sportKey: string): Workout => ({
  sportKey,
  startedAt: null,
  seconds: 0,
  runsSince: null,
  awakeAt: 0,
  asleepSeconds: 0,
  gpsKm: 0,
  isFixed: false,
  heartRates: [],
});

export const secondsOf = ({ seconds, runsSince }: Workout, now: number): number =>
  seconds + (runsSince === null ? 0 : Math.max(0, Math.floor((now - runsSince) / 1000)));

export const started = (workout: Workout, now: number): Workout => ({
  ...workout,
  startedAt: now,
  runsSince: now,
  awakeAt: now,
});

export const paused = (workout: Workout, now: number): Workout => ({
  ...workout,
  seconds: secondsOf(workout, now),
  runsSince: null,
});

export const resumed = (workout: Workout, now: number): Workout => ({
  ...workout,
  runsSince: now,
  awakeAt: now,
});

const ASLEEP_MS = 15_000;
/** Nobody trains longer without a look at the phone: this one was forgotten. */
const FORGOTTEN_MS = 6 * 3_600_000;

/** Notes that the app is awake. What it has slept through counts, unless the workout was forgotten. */
export function awake(workout: Workout, now: number): Workout {
  if (workout.runsSince === null) return workout;
  const gap = now - workout.awakeAt;
  if (gap > FORGOTTEN_MS) return paused(workout, workout.awakeAt);
  const slept = gap > ASLEEP_MS ? Math.round(gap / 1000) : 0;
  return { ...workout, awakeAt: now, asleepSeconds: workout.asleepSeconds + slept };
}

/** When this run of the app began. */
const beganAt = () => Date.now() - performance.now();

/** A workout that was left: it goes on, or waits to be resumed where the app had been ended meanwhile. */
export const takenUp = (workout: Workout, now: number, appBeganAt = beganAt()): Workout =>
  workout.runsSince !== null && workout.awakeAt < appBeganAt && now - workout.awakeAt > ASLEEP_MS
    ? paused(workout, workout.awakeAt)
    : awake(workout, now);

/** By position where there is one; the rest, and all without one, by the sport's usual speed. */
export function distanceOf(
  { gpsKm, asleepSeconds }: Workout,
  { speedKmh }: SportType,
  seconds: number,
): number {
  return gpsKm + (speedKmh * (gpsKm > 0 ? asleepSeconds : seconds)) / 3600;
}

/** Whether some of the distance of an outdoor sport is only reckoned. */
export const isReckoned = ({ gpsKm, asleepSeconds }: Workout, { gps }: SportType): boolean =>
  gps && (gpsKm === 0 || asleepSeconds > 0);

const isHeartRate = (value: number) => value >= 30 && value <= 220;

/** What the ring tells of the heart; undefined where it tells of something else, or what no heart does. */
export function heartRateIn({ type, value = 0, heartRate = 0 }: RingMeasurementEvent): number | undefined {
  const told = type === 'heartRate' ? value : type === 'done:heartRate' ? heartRate : 0;
  const rate = Math.round(told);
  return isHeartRate(rate) ? rate : undefined;
}

/** The final value of a measurement takes the place of its last reading. */
export const withHeartRate = (workout: Workout, rate: number, isFinal: boolean): Workout => ({
  ...workout,
  heartRates: [...(isFinal ? workout.heartRates.slice(0, -1) : workout.heartRates), rate],
});

export const withSteps = (workout: Workout, steps: number): Workout => ({
  ...workout,
  firstSteps: workout.firstSteps ?? steps,
  lastSteps: steps,
});

type Sport = NonNullable<ReturnType<typeof findSport>>;

/** As it is saved at this moment. */
export function recordOf(
  workout: Workout,
  { sport, category }: Sport,
  weightKg: number,
  now: number,
): ExerciseRecord {
  const durationSec = secondsOf(workout, now);
  const { heartRates, firstSteps = 0, lastSteps = 0, startedAt } = workout;
  const steps = Math.max(0, lastSteps - firstSteps);
  const mean = heartRates.reduce((sum, rate) => sum + rate, 0) / heartRates.length;
  return {
    sportKey: sport.key,
    sportName: sport.name,
    categoryKey: category.key,
    categoryName: category.name,
    durationSec,
    distanceKm: Math.round(distanceOf(workout, sport, durationSec) * 100) / 100,
    calories: estimateCalories(sport.met, weightKg, durationSec),
    startedAt: new Date(startedAt ?? now).toISOString(),
    endedAt: new Date(now).toISOString(),
    ...(steps > 0 && { steps }),
    ...(heartRates.length > 0 && { avgHeartRate: Math.round(mean) }),
    source: steps > 0 ? zh('戒指') : zh('APP运动'),
  };
}

/** Minutes and seconds a kilometre. */
export function fmtPace(distanceKm: number, seconds: number): string {
  if (distanceKm < 0.01) return `--'--"`;
  const pace = Math.round(seconds / distanceKm);
  return `${Math.floor(pace / 60)}'${twoDigits(pace % 60)}"`;
}
