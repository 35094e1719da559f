import type { RingMeasurementEvent } from '@/native/ring/chipletRing';
import type { SyncedVitals } from '@/ring/sync/syncedVitals';

import { getLatestRingSteps, subscribeRingSteps } from './ringSteps';

const mockRing: { hears?: (event: RingMeasurementEvent) => void; synced?: (vitals?: SyncedVitals) => void } =
  {};
jest.mock('@/ring/link/ringApi', () => ({
  RingApi: {
    isRingSupported: () => true,
    onMeasurement: (listener: typeof mockRing.hears) => void (mockRing.hears = listener),
  },
}));
jest.mock('@/ring/sync/ringSync', () => ({
  onVitalsSynced: (listener: typeof mockRing.synced) => void (mockRing.synced = listener),
}));

test('each change of the count is told once, to everybody', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const heard = jest.fn();
  subscribeRingSteps(() => {
    throw new Error('a screen that has gone');
  });
  const leave = subscribeRingSteps(({ steps }) => heard(steps));
  for (const value of [812.4, 812.2, -1, NaN, undefined, 813]) mockRing.hears!({ type: 'step', value });
  mockRing.hears!({ type: 'heartRate', value: 70 });
  mockRing.synced!();
  mockRing.synced!({ stepCount: 40, readAt: {}, time: 0 });
  expect(heard.mock.calls.flat()).toEqual([812, 813, 40]);

  leave();
  mockRing.hears!({ type: 'step', value: 55 });
  expect(heard).toHaveBeenCalledTimes(3);
  expect(getLatestRingSteps()).toMatchObject({ steps: 55 });
});
