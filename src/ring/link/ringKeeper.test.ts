import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';

import { queryClient } from '@/core/requests/queryClient';
import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';

import { syncRingMonitoringData } from '../sync/ringSync';

import { forgetRing } from './reconnectRing';
import { RingApi } from './ringApi';
import { keepRing } from './ringKeeper';
import { setRingPairingActive } from './ringPairing';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));
jest.mock('../sync/ringSync', () => ({ syncRingMonitoringData: jest.fn() }));
const mockServer = { devices: [] as object[], patched: [] as unknown[] };
const mockWait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
jest.mock('@/core/requests/callServer', () => ({
  ...jest.requireActual<object>('@/core/requests/callServer'),
  callServer: async (_: string, options?: { body: object }) => {
    await mockWait(50);
    if (!options?.body) return mockServer.devices;
    mockServer.patched.push(options.body);
    mockServer.devices = mockServer.devices.map((device) => ({ ...device, ...options.body }));
  },
}));

const ring = ringModule as RingSimulator;
const BOUND = { id: 'ring', name: '曜衡智能戒指', address: '02:59:48:52:00:01', status: 'offline' };
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const synced = jest.mocked(syncRingMonitoringData);
const tell = jest.fn();
let follow: (state: string) => void;
let stop = () => {};

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    follow = listener as typeof follow;
    return { remove() {} };
  });
  ring.fault = null;
  await forgetRing();
  await AsyncStorage.clear();
  queryClient.clear();
  Object.assign(mockServer, { devices: [BOUND], patched: [] });
  tell.mockClear();
  synced.mockReset().mockResolvedValue({ ok: true });
});
afterEach(async () => {
  stop();
  // A connection that is still being tried ends first.
  await seconds(60);
});

test('the ring is connected after the start, told of, and read', async () => {
  stop = keepRing({ owner: 'ann', tell });
  await seconds(8);
  expect(tell.mock.calls).toEqual([['connected']]);
  expect(mockServer.patched).toContainEqual({ status: 'connected' });
  expect(synced).toHaveBeenCalledWith({ address: BOUND.address, force: true, throttleMs: 0 });
});

test.each([
  ['nobody has bound one', () => (mockServer.devices = []), []],
  ['Bluetooth is off', () => (ring.fault = 'bluetooth-off'), [['bluetoothOff']]],
  ['it is not allowed', () => (ring.fault = 'no-permission'), [['notAllowed']]],
  ['another one is being paired', () => setRingPairingActive(true), []],
])('no ring is connected when %s', async (_, given, told) => {
  given();
  stop = keepRing({ owner: 'ann', tell });
  await seconds(30);
  setRingPairingActive(false);
  expect(tell.mock.calls).toEqual(told);
  expect(await RingApi.isConnected()).toBe(false);
});

test('a ring that comes back into range is connected again without a word', async () => {
  ring.fault = 'out-of-range';
  stop = keepRing({ owner: 'ann', tell });
  await seconds(40);
  expect(tell.mock.calls).toEqual([['notConnected']]);
  ring.fault = null;
  await seconds(90);
  expect(await RingApi.isConnected()).toBe(true);
  expect(tell).toHaveBeenCalledTimes(1);
});

test('the service hears that the ring is gone, and only then', async () => {
  stop = keepRing({ owner: 'ann', tell });
  await seconds(10);
  ring.fault = 'out-of-range';
  await seconds(10);
  expect(mockServer.patched).toEqual([{ status: 'connected' }, { status: 'offline' }]);
});

test('an app that nobody looks at lets the ring go, and takes it back', async () => {
  stop = keepRing({ owner: 'ann', tell });
  await seconds(10);
  mockServer.patched = [];
  follow('background');
  await seconds(95);
  expect(await RingApi.isConnected()).toBe(false);
  expect(mockServer.patched).not.toContainEqual({ status: 'offline' });
  follow('active');
  await seconds(15);
  expect(await RingApi.isConnected()).toBe(true);
});

test('a sync that failed is tried again at the next look, one that brought all is not', async () => {
  stop = keepRing({ owner: 'ann', tell });
  await seconds(10);
  synced.mockClear().mockResolvedValue({ ok: false, stage: 'upload' });
  await seconds(40);
  expect(synced).toHaveBeenCalledTimes(2);
  synced.mockClear().mockResolvedValue({ ok: true });
  await seconds(60);
  expect(synced).toHaveBeenCalledTimes(1);
});
