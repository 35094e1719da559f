import { showAlert } from '@/core/dialogs/showAlert';
import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';
import { refreshRingLink, startRingLinkWatch } from '@/ring/link/ringLink';

import { buildLocalPulseRecord } from './localPulse';
import { createPulseMeasurement } from './pulseMeasurement';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));
jest.mock('@/core/dialogs/showAlert');
const mockServer = jest.fn<Promise<unknown>, [string, { body?: unknown }?]>();
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual<object>('@/core/requests/callServer'),
  callServer: (path: string, options?: { body?: unknown }) => mockServer(path, options),
}));

const ring = ringModule as RingSimulator;
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const measured = () => mockServer.mock.calls.filter(([path]) => path === '/pulse-diagnosis/measure');

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

async function linkTheRing() {
  startRingLinkWatch();
  void ring.connect('02:59:48:52:00:01');
  await seconds(10);
  await refreshRingLink();
}

test('a ring that cannot be reached is told of before anything is measured', async () => {
  const measurement = createPulseMeasurement();
  await measurement.startWith(async () => false);
  expect(measurement.state.getState()).toMatchObject({ phase: 'intro', isLinking: false });
  expect(jest.mocked(showAlert).mock.calls[0][0]).toBe('戒指未连接，无法开始测量');
});

test('without the service and without a heart rate nothing is told of the pulse', async () => {
  mockServer.mockRejectedValue(new Error('offline'));
  const measurement = createPulseMeasurement();
  measurement.start();
  await seconds(35);
  expect(measured()).toHaveLength(1);
  expect(measurement.state.getState()).toMatchObject({ phase: 'intro', result: null });
  expect(jest.mocked(showAlert).mock.calls[0][0]).toBe('测量未完成');
});

test('without the service the heart rate of this measurement is judged here', async () => {
  await linkTheRing();
  mockServer.mockRejectedValue(new Error('offline'));
  const measurement = createPulseMeasurement();
  measurement.start();
  await seconds(10);
  expect(measurement.state.getState().heartRate).toBeGreaterThan(0);
  await seconds(25);
  const { phase, result, heartRate } = measurement.state.getState();
  expect([phase, result?.heartRate, result?.id.startsWith('local-')]).toEqual(['result', heartRate, true]);
  measurement.start();
  expect(measurement.state.getState().heartRate).toBeNull();
  measurement.cancel();
});

test('a late answer is not taken for that of the next measurement', async () => {
  const answers: ((record: unknown) => void)[] = [];
  mockServer.mockImplementation((path) =>
    path === '/pulse-diagnosis/measure' ? new Promise((answer) => answers.push(answer)) : Promise.resolve({}),
  );
  const measurement = createPulseMeasurement();
  measurement.start();
  await seconds(35);
  measurement.cancel();
  measurement.start();
  await seconds(5);
  answers[0]({ id: 'first', primaryPulse: '平' });
  await seconds(1);
  expect(measurement.state.getState().phase).toBe('measuring');
  await seconds(30);
  answers[1]({ id: 'second', primaryPulse: '平' });
  await seconds(0);
  expect(measurement.state.getState().result?.id).toBe('second');
});

test.each([
  [72, '平', '平和·胃气充盈', 87, '优秀', '平'],
  [57, '平', '平和·胃气充盈', 83, '良好', '迟'],
  [92, '缓', '平和·胃气充盈', 81, '良好', '数'],
  [40, '迟', '肾/心·阳虚寒象', 77, '良好', '迟'],
  [200, '数', '心·有热', 49, '偏差', '数'],
])('a heart rate of %i is %s', (heartRate, pulse, syndrome, score, level, rateType) => {
  expect(buildLocalPulseRecord(heartRate)).toMatchObject({
    primaryPulse: pulse,
    syndrome,
    healthScore: score,
    healthLevel: level,
    features: { rateType },
  });
});
