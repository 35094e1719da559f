import AsyncStorage from '@react-native-async-storage/async-storage';

import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';

import { captureMetabolicPpg, type PpgCaptureOptions } from './captureMetabolicPpg';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));

const ring = ringModule as RingSimulator;

async function capture(options?: PpgCaptureOptions) {
  const capturing = captureMetabolicPpg(options);
  await jest.advanceTimersByTimeAsync(70_000);
  return capturing;
}

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  ring.fault = null;
  void ring.connect('02:59:48:52:00:01');
  await jest.advanceTimersByTimeAsync(1000);
});

test('a minute of a resting pulse', async () => {
  ring.heartRate = 60;
  const progress = jest.fn();
  const result = await capture({ onProgress: progress });
  expect(result).toMatchObject({ frames: 299, referenceHeartRate: 60, morphology: { rateAssumed: true } });
  expect(result.morphology!.heartRate).toBe(60);
  expect(result.rateSamples?.length).toBeGreaterThan(10);
  expect(progress).toHaveBeenLastCalledWith(60_000, 299);

  // The ring is at rest again.
  const heard = jest.fn();
  ring.addListener('onWaveform', heard);
  await jest.advanceTimersByTimeAsync(5000);
  expect(heard).not.toHaveBeenCalled();
});

test('who stops early keeps what was collected', async () => {
  const start = Date.now();
  const result = await capture({ shouldStop: () => Date.now() - start >= 20_000 });
  expect(result.durationMs).toBe(20_000);
  expect(result.morphology).not.toBeNull();
});

test.each([
  ['out-of-range', '戒指未连接'],
  ['not-worn', '未检测到佩戴，请戴好戒指后重试'],
  ['no-stream', '固件不支持波形推送'],
] as const)('%s', async (fault, reason) => {
  ring.fault = fault;
  expect(await capture()).toEqual({ morphology: null, frames: 0, durationMs: 0, reason });
});
