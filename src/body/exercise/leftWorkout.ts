import { personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';

import type { Workout } from './workout';

/** One of each sport: what waits to be saved stays while another is done. */
const LEFT = '@chenglan/exercise/left/';

/** A workout that outlived its screen, as after a reload, when the phone closed the app, or when it could not be saved. */
export const readLeftWorkout = (sportKey: string): Promise<Workout | undefined> =>
  readPersonal(LEFT + sportKey, (value) => {
    const { startedAt, heartRates } = (value ?? {}) as Partial<Workout>;
    return typeof startedAt === 'number' && Array.isArray(heartRates) ? (value as Workout) : undefined;
  });

export async function readLeftWorkouts(): Promise<Workout[]> {
  const keys = await personalKv.keys(LEFT).catch(() => []);
  const found = await Promise.all(keys.map((key) => readLeftWorkout(key.slice(LEFT.length))));
  return found.filter((workout) => workout !== undefined);
}

/** Tells whether the phone took it. */
export const keepWorkout = (workout: Workout): Promise<boolean> =>
  writePersonal(LEFT + workout.sportKey, workout);

export const forgetWorkout = ({ sportKey }: Workout): Promise<void> =>
  // It is laid aside by the next one.
  personalKv.remove(LEFT + sportKey).catch(() => {});
