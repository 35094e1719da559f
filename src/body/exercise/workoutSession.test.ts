import { ServerError } from '@/core/requests/callServer';

import { saveWorkout } from './exerciseApi';
import { findSport } from './sports';
import { createWorkoutSession } from './workoutSession';

jest.mock('./exerciseApi', () => ({ saveWorkout: jest.fn() }));
const save = jest.mocked(saveWorkout);

const MINUTE = 60_000;
const WEIGHT = 60;
const yoga = findSport('yoga')!;

/** Lets what was written reach the device. */
const settle = () => new Promise<void>((resolve) => jest.requireActual('timers').setImmediate(resolve));

test('a workout outlives a reload, a lost network and the way back, until it is saved', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const first = createWorkoutSession(yoga);
  first.open();
  await settle();
  first.start();
  await settle();

  // The page loads anew: nothing has closed the first one.
  jest.advanceTimersByTime(30 * MINUTE);
  const second = createWorkoutSession(yoga);
  const leave = second.open();
  await settle();
  expect(second.state.getState().seconds).toBe(1800);

  save.mockRejectedValueOnce(new ServerError(0));
  expect(await second.save(WEIGHT)).toBe(false);
  leave();
  jest.advanceTimersByTime(MINUTE);
  const third = createWorkoutSession(yoga);
  third.open();
  await settle();
  expect(await third.save(WEIGHT)).toBe(true);
  const [[sent], [sentAgain]] = save.mock.calls;
  expect(sentAgain).toMatchObject({ durationSec: 1800, calories: 90, startedAt: sent.startedAt });

  await settle();
  const fourth = createWorkoutSession(yoga);
  fourth.open();
  await settle();
  expect(fourth.state.getState().workout.startedAt).toBeNull();
  jest.useRealTimers();
});
