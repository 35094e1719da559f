import { personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';

import type { Workout } from './workout';

const KEY = '@chenglan/exercise/left-v1';

/** A workout that goes on although its screen has gone, as after a reload or when the phone closed the app. */
export const readLeftWorkout = (): Promise<Workout | undefined> =>
  readPersonal(KEY, (value) => {
    const { sportKey, startedAt, heartRates } = (value ?? {}) as Partial<Workout>;
    const isOne = typeof sportKey === 'string' && typeof startedAt === 'number' && Array.isArray(heartRates);
    return isOne ? (value as Workout) : undefined;
  });

export const keepWorkout = async (workout: Workout): Promise<void> =>
  void (await writePersonal(KEY, workout));

export const forgetWorkout = (): Promise<void> =>
  // It is laid aside by the next one.
  personalKv.remove(KEY).catch(() => {});
