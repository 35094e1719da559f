import AsyncStorage from '@react-native-async-storage/async-storage';

import { callServer, ServerError } from '@/core/requests/callServer';
import { handPersonalKvTo } from '@/core/storage/personalKv';
import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';

import { saveRingAddress } from '../link/ringAddress';
import { withMeasureLease } from '../link/ringApi';

import { getLastRingSyncFailure, onVitalsRead, onVitalsSynced, syncRingMonitoringData } from './ringSync';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual<object>('@/core/requests/callServer'),
  callServer: jest.fn(),
}));
jest.mock('@/core/session/identityHeaders', () => ({
  identityHeaders: async () => ({ 'x-session': 'token' }),
}));

const ADDRESS = '02:59:48:52:00:01';
const mockDevices = { bound: [] as { address: string; wornSince?: number }[] };
jest.mock('@/core/devices/deviceRecords', () => ({ DEVICES: { load: async () => mockDevices.bound } }));

const ring = ringModule as RingSimulator;
ring.speed = 100;

type Sent = { metric: string; observed: Record<string, unknown> };
const server = jest.mocked(callServer);
const sentOf = (metric: string) =>
  server.mock.calls.map(([, options]) => options?.body as Sent).filter((body) => body.metric === metric);

// The clock stands still, and nothing else: every ten minutes the ring has something new to bring.
const RUNNING = [
  'setTimeout',
  'setInterval',
  'setImmediate',
  'nextTick',
  'queueMicrotask',
  'performance',
] as const;
beforeAll(() => void jest.useFakeTimers({ doNotFake: [...RUNNING] }));

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await AsyncStorage.clear();
  await handPersonalKvTo(`user ${Math.random()}`);
  await saveRingAddress(ADDRESS);
  mockDevices.bound = [{ address: ADDRESS }];
  server.mockReset().mockResolvedValue({});
});
// While it is linked, it goes on telling what it reads.
afterAll(() => ring.disconnect());

test('a month is brought once, and a sync that broke off goes on where it was', async () => {
  let nights = 0;
  server.mockImplementation(async (_, options) => {
    if ((options?.body as Sent).metric === 'sleep' && ++nights === 12) throw new ServerError(500);
    return {};
  });
  const [read, heard] = [jest.fn(), jest.fn()];
  const stops = [onVitalsRead(read), onVitalsSynced(heard)];
  expect(await syncRingMonitoringData({ force: true })).toEqual({ ok: false, stage: 'upload', status: 500 });
  expect(getLastRingSyncFailure()).toMatchObject({ status: 500 });
  expect(heard).not.toHaveBeenCalled();
  // An alert does not wait for the service.
  expect(read).toHaveBeenCalledWith(expect.objectContaining({ heartRate: expect.any(Number) }));

  server.mockClear();
  expect(await syncRingMonitoringData()).toEqual({ ok: true });
  // The last night comes each time, since its sleeper may have gone on sleeping.
  expect(sentOf('sleep')).toHaveLength(30 - 11 + 1);
  expect(sentOf('heartRate')).toEqual([]);
  expect(heard).toHaveBeenCalledWith(expect.objectContaining({ heartRate: expect.any(Number) }));
  expect(getLastRingSyncFailure()).toBeNull();
  expect(await syncRingMonitoringData()).toEqual({ ok: false, stage: 'throttled' });
  stops.forEach((stop) => stop());
}, 20_000);

test('nothing of one person is sent for the next', async () => {
  server.mockImplementation(async (_, options) => {
    if ((options?.body as Sent).metric === 'sleep') await handPersonalKvTo('the next');
    if (options?.signal?.aborted) throw options.signal.reason;
    return {};
  });
  expect(await syncRingMonitoringData({ force: true })).toMatchObject({ ok: false, stage: 'upload' });
  expect(sentOf('sleep')).toHaveLength(1);
  expect(getLastRingSyncFailure()).toBeNull();
  expect((await AsyncStorage.getAllKeys()).filter((key) => key.startsWith('@sleep'))).toEqual([]);
}, 20_000);

test('a measurement is not disturbed', async () => {
  const result = await withMeasureLease('vital-checkup', 60_000, () =>
    syncRingMonitoringData({ force: true }),
  );
  expect(result).toEqual({ ok: false, stage: 'skipped-measuring' });
  expect(server).not.toHaveBeenCalled();
});

test('who takes over a ring gets nothing of what its last wearer left in it', async () => {
  await syncRingMonitoringData();
  expect(sentOf('sleep')).not.toEqual([]);
  server.mockClear();
  await handPersonalKvTo('the next');
  expect(await syncRingMonitoringData()).toEqual({ ok: false, stage: 'no-sleep-data' });
  expect([...sentOf('sleep'), ...sentOf('heartRate')]).toEqual([]);

  // Their phone may have been another: then the service knows.
  await AsyncStorage.clear();
  await handPersonalKvTo('a third');
  mockDevices.bound = [];
  expect(await syncRingMonitoringData()).toEqual({ ok: false, stage: 'not-bound' });
  mockDevices.bound = [{ address: ADDRESS, wornSince: Date.now() - 3 * 86_400_000 }];
  expect(await syncRingMonitoringData()).toMatchObject({ ok: true });
  // At night the first and the last of them are parts of one.
  expect(sentOf('sleep').length).toBeLessThan(5);
});
