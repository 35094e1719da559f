import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';
import { ringQueue } from '@/ring/link/ringQueue';

import { createRingReader } from './ringReader';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));

const ring = ringModule as RingSimulator;
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  ring.fault = null;
});

async function linkedReader() {
  const reader = createRingReader();
  const connection = reader.connect();
  await seconds(2);
  expect(await connection).toBe(true);
  return reader;
}

test('one measurement reads everything, and shows each value as it comes', async () => {
  const { state, measure } = await linkedReader();
  const measurement = measure();
  await seconds(5);
  expect(state.getState()).toMatchObject({
    measuring: '正在测血氧…',
    vitals: { hr: expect.any(Number), spo2: null, temp: null, hrv: 43 },
  });
  await seconds(10);
  expect(await measurement).toEqual({ hr: expect.any(Number), spo2: 98, temp: 36.5, hrv: 43 });
  expect(state.getState()).toMatchObject({ measuring: null, lastAt: expect.any(Number), error: null });
});

test('a ring that reads nothing leaves no values and says why', async () => {
  const { state, measure } = await linkedReader();
  ring.fault = 'not-worn';
  const measurement = measure();
  await seconds(3);
  expect(state.getState().error).toBe('未检测到佩戴，请将戒指戴紧后重试');
  await seconds(70);
  expect(await measurement).toEqual({ hr: null, spo2: null, temp: null, hrv: null });
  expect(state.getState()).toMatchObject({ lastAt: null, error: expect.stringContaining('没取到有效读数') });
});

test('a console that closes in the middle leaves the ring alone, and nothing of its customer', async () => {
  const { state, measure, clear } = await linkedReader();
  const measurement = measure();
  await seconds(5);
  clear();
  const nothing = { hr: null, spo2: null, temp: null, hrv: null };
  expect(await measurement).toEqual(nothing);
  expect(ringQueue.getSnapshot()).toEqual({ running: null, queued: [], lease: null });
  const progress = jest.fn();
  ring.addListener('onMeasurement', ({ type }) => type.startsWith('progress:') && progress());
  await seconds(60);
  expect(progress).not.toHaveBeenCalled();
  expect(state.getState()).toMatchObject({ measuring: null, vitals: nothing, lastAt: null });
});
