/** A workout as it is saved. */
export type ExerciseRecord = {
  sportKey: string;
  sportName: string;
  categoryKey: string;
  categoryName: string;
  /** Without its pauses. */
  durationSec: number;
  distanceKm: number;
  calories: number;
  /** ISO 8601. */
  startedAt: string;
  endedAt: string;
  steps?: number;
  avgHeartRate?: number;
  source: '戒指' | 'APP运动';
};

/** As the list has it: `startedAt` is a local time to read. */
export type ListedWorkout = ExerciseRecord & { id: string };

/** All workouts together. */
export type ExerciseSummary = {
  count: number;
  totalSec: number;
  totalKm: number;
  totalKcal: number;
  /** Of this week, which begins on Monday. */
  weekSec: number;
};
