import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';
import { RingApi, withMeasureLease } from '@/ring/link/ringApi';

import { collectRealtimeVitals } from './realtimeVitals';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));

const ring = ringModule as RingSimulator;
ring.speed = 200;

it('waits until the ring has measured all three', async () => {
  await RingApi.connect('02:59:48:52:00:01');
  expect(await collectRealtimeVitals()).toEqual({
    capturedAt: expect.any(Number),
    source: 'ring-realtime',
    heartRate: expect.any(Number),
    bloodOxygen: expect.any(Number),
    temperature: expect.any(Number),
    hrv: expect.any(Number),
    stress: expect.any(Number),
  });
});

it('leaves the ring to whoever is measuring', async () => {
  const start = jest.spyOn(ring, 'measureHeartRate');
  expect(await withMeasureLease('checkup', 1000, collectRealtimeVitals)).toBeNull();
  expect(start).not.toHaveBeenCalled();
});

afterAll(() => RingApi.disconnect());
