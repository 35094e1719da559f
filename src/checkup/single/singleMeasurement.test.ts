import { callServer, ServerError } from '@/core/requests/callServer';
import { ringModule } from '@/native/ring/ringModule';
import type { RingFault } from '@/native/ring/simulator/ringFaults';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';

import { createSingleMeasurement } from './singleMeasurement';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual('@/core/requests/callServer'),
  callServer: jest.fn(async () => ({ item: { value: '72' }, measuredAt: '' })),
}));
jest.mock('@/ring/sync/ringSync', () => ({ syncRingMonitoringData: async () => {} }));
jest.mock('@/core/dialogs/toast', () => ({ showToast() {} }));

const ring = ringModule as RingSimulator;
const RING = { id: 'r1', name: '戒指', address: '02:59:48:52:00:01' };

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const sent = () => jest.mocked(callServer).mock.calls.map(([, options]) => options?.body);

/** Starts a measurement and has the ring take it to its end. */
async function measure(metric: string, fault: RingFault | null = null) {
  const measurement = createSingleMeasurement(metric);
  void measurement.start(RING);
  await seconds(5);
  ring.fault = fault;
  const visit = new AbortController();
  void measurement.collect(visit.signal);
  await seconds(40);
  visit.abort();
  return measurement;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(callServer).mockClear();
  ring.fault = null;
  ring.heartRate = 72;
});

test('what the ring reads is sent, and its result stays until the next measurement begins', async () => {
  const { state, start } = await measure('heartRate');
  expect(sent()).toEqual([
    {
      metric: 'heartRate',
      durationSec: 30,
      observed: { heartRate: 72, hrv: 26, stress: 66, source: 'ring', observedAt: expect.any(String) },
    },
  ]);
  ring.fault = 'out-of-range';
  void start(RING);
  await seconds(1);
  expect(state.getState()).toMatchObject({ phase: 'result', isStarting: true, result: { measuredAt: '' } });
  await seconds(60);
  expect(state.getState()).toMatchObject({ phase: 'intro', isStarting: false });
});

test('what no network took is still there, and is sent as of when it was measured', async () => {
  jest.mocked(callServer).mockRejectedValueOnce(new ServerError(0));
  const { state, sendAgain } = await measure('heartRate');
  expect(state.getState()).toMatchObject({ phase: 'intro', unsent: { heartRate: 72 } });
  await seconds(60);
  await sendAgain();
  expect(state.getState()).toMatchObject({ phase: 'result', unsent: null });
  expect(sent()[1]).toEqual(sent()[0]);
});

test.each([
  ['heartRate', 'charging', '戒指正在充电，充电状态下无法测量，请取下充电器后重测'],
  ['temperature', 'not-worn', '戒指未正确佩戴，请将戒指推至指根、传感器贴合掌侧皮肤后重测'],
] as const)('%s with a ring that is %s is not made up', async (metric, fault, failure) => {
  const { state } = await measure(metric, fault);
  expect(state.getState()).toMatchObject({ phase: 'intro', failure });
  expect(sent()).toEqual([]);
});

test('the readings of another instrument are sent as they were typed, if all are there', async () => {
  const pressure = createSingleMeasurement('bloodPressure');
  await pressure.save({ systolic: '118' }, { hasRing: false, unit: 'mmol/L' });
  expect(pressure.state.getState().failure).toBe('请输入有效的舒张压（低压）读数');
  await createSingleMeasurement('bloodLipid').save(
    { tc: '4,2', tg: ' ' },
    { hasRing: false, unit: 'mmol/L' },
  );
  expect(sent()).toEqual([{ metric: 'bloodLipid', durationSec: 0, observed: { tc: 4.2, source: 'manual' } }]);

  jest.mocked(callServer).mockRejectedValueOnce(new ServerError(400, { reason: 'NO_REAL_SOURCE' }));
  await pressure.save({ systolic: '118', diastolic: '76' }, { hasRing: false, unit: 'mmol/L' });
  expect(pressure.state.getState()).toMatchObject({ phase: 'intro', need: 'unbound' });
});

test('a meter that shows mg/dL is read and answered in its unit', async () => {
  const sugar = createSingleMeasurement('bloodSugar');
  const item = { name: '空腹血糖', value: '6.1', unit: 'mmol/L', ref: '3.9–6.1 mmol/L' };
  jest.mocked(callServer).mockResolvedValueOnce({ item });
  await sugar.save({ bloodSugar: '110' }, { hasRing: false, unit: 'mg/dL' });
  expect(sent()).toEqual([expect.objectContaining({ observed: { bloodSugar: 6.11, source: 'manual' } })]);
  expect(sugar.state.getState().result?.item).toMatchObject({
    value: '110',
    unit: 'mg/dL',
    ref: '70–110 mg/dL',
  });
});
