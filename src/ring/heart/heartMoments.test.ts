import { api } from '@/core/requests/api';
import { ServerError } from '@/core/requests/callServer';
import { NoReplyError } from '@/core/requests/exchange';
import { noteCurrentPerson, PersonLeftError } from '@/core/session/person';
import { handPersonalKvTo } from '@/core/storage/personalKv';
import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';

import { heartIndexAt } from './heartIndex';
import { startHeartMomentCollector, subscribeHeartMoment } from './heartMoments';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));
jest.mock('@/core/requests/api', () => ({ api: { post: jest.fn(async () => ({})) } }));

const ring = ringModule as RingSimulator;
const posted = (path: string) =>
  jest
    .mocked(api.post)
    .mock.calls.flatMap(([to, body]) => (to === path ? [body as Record<string, never>] : []));

test.each([
  [75, null, null, 71],
  [81, null, null, 100],
  [75, 28, 40, 73],
])('from 60 bpm to %d with a variability of %p after %p is %d', (hr, rmssd, before, hmi) => {
  const now = 1_000_000;
  const beats = Array.from({ length: 30 }, (_, index) => {
    const ts = now - 15_000 * (index + 1);
    return index < 4 ? { ts, hr, rmssd } : { ts, hr: 60, rmssd: before };
  });
  expect(heartIndexAt(now, beats)?.hmi).toBe(hmi);
  expect(heartIndexAt(now, beats.slice(2))).toBeNull();
});

// The ring goes on from one test to the next.
beforeAll(() => void jest.useFakeTimers());

test('a heart that leaps is told of once, also after a time without a network, and the next person begins anew', async () => {
  await handPersonalKvTo('ann');
  const heard = jest.fn();
  subscribeHeartMoment(heard);
  const stop = startHeartMomentCollector('token');
  const minutes = (count: number) => jest.advanceTimersByTimeAsync(count * 60_000);
  void ring.connect('02:59:48:52:00:01');
  await minutes(8);
  expect(posted('heart/samples').at(-1)?.samples).toHaveLength(20);
  ring.heartRate = 130;
  let isOnline = false;
  jest.mocked(api.post).mockImplementation(async () => {
    if (!isOnline) throw new NoReplyError(false, undefined);
    return {};
  });
  await minutes(4);
  isOnline = true;
  jest.mocked(api.post).mockClear();
  await minutes(2);
  expect(posted('heart/moments')).toMatchObject([{ peakHr: 130, evidence: { source: 'ring' } }]);
  // On the device at once, and again when the server knows it.
  expect(heard).toHaveBeenCalledTimes(2);

  await handPersonalKvTo('ben');
  jest.mocked(api.post).mockClear();
  await minutes(1);
  expect((posted('heart/samples')[0].samples as unknown[]).length).toBeLessThan(6);
  stop();
});

test('a moment that the service refuses is told once', async () => {
  await handPersonalKvTo('eli');
  const minutes = (count: number) => jest.advanceTimersByTimeAsync(count * 60_000);
  const stop = startHeartMomentCollector('token');
  ring.heartRate = null;
  await minutes(8);
  jest.mocked(api.post).mockClear();
  jest.mocked(api.post).mockImplementation(async (path) => {
    if (path === 'heart/moments') throw new ServerError(400);
    return {};
  });
  ring.heartRate = 130;
  await minutes(6);
  expect(posted('heart/moments')).toHaveLength(1);
  stop();
});

test('a moment whose person leaves while it is told waits for them, and is never told in the next one’s name', async () => {
  const signIn = (id: string) => {
    noteCurrentPerson(id);
    return handPersonalKvTo(id);
  };
  await signIn('cem');
  const minutes = (count: number) => jest.advanceTimersByTimeAsync(count * 60_000);
  let leave = () => {};
  jest.mocked(api.post).mockImplementation(async (path) => {
    if (path === 'heart/moments')
      await new Promise<void>((_, reject) => (leave = () => reject(new PersonLeftError())));
    return {};
  });
  const stop = startHeartMomentCollector('token');
  ring.heartRate = null;
  await minutes(8);
  ring.heartRate = 130;
  await minutes(3);
  const next = signIn('dana');
  leave();
  await next;
  jest.mocked(api.post).mockReset().mockResolvedValue({});
  await minutes(2);
  expect(posted('heart/moments')).toEqual([]);
  await signIn('cem');
  await minutes(2);
  expect(posted('heart/moments')).toMatchObject([{ peakHr: 130 }]);
  stop();
});
