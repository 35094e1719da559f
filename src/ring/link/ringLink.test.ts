import AsyncStorage from '@react-native-async-storage/async-storage';

import { ringModule } from '@/native/ring/ringModule';
import type { RingSimulator } from '@/native/ring/simulator/ringSimulator';

import { forgetRing, reconnectRing } from './reconnectRing';
import { getSavedRingAddress, saveRingAddress } from './ringAddress';
import { RingApi } from './ringApi';
import { disconnectRing, getRingLinkState, onRingLinkChange, startRingLinkWatch } from './ringLink';

jest.mock('@/native/ring/ringModule', () => ({
  ringModule: jest
    .requireActual<typeof import('@/native/ring/simulator/ringSimulator')>(
      '@/native/ring/simulator/ringSimulator',
    )
    .createRingSimulator(),
}));

const ring = ringModule as RingSimulator;
const ADDRESS = '02:59:48:52:00:01';
const ANOTHER = '02:59:48:52:00:02';

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

async function reconnected(options: Parameters<typeof reconnectRing>[0]) {
  let isConnected: boolean | undefined;
  void reconnectRing(options).then((answer) => (isConnected = answer));
  for (let waited = 0; isConnected === undefined && waited < 60; waited += 1) await seconds(1);
  return isConnected;
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  ring.fault = null;
  startRingLinkWatch();
  await forgetRing();
  await AsyncStorage.clear();
});

test('a link that is back within six seconds was never lost', async () => {
  await reconnected({ acceptsNew: true });
  const states: string[] = [];
  const stop = onRingLinkChange((state) => states.push(state));
  ring.fault = 'out-of-range';
  await seconds(5);
  ring.fault = null;
  await reconnected({});
  await seconds(10);
  expect(states).toEqual([]);

  ring.fault = 'out-of-range';
  await seconds(6);
  expect(states).toEqual(['disconnected']);
  stop();
});

test('a call that finds no link tells of the loss', async () => {
  await reconnected({ acceptsNew: true });
  jest.spyOn(ring, 'getBattery').mockRejectedValueOnce(new Error('ERR_RING_NOT_CONNECTED'));
  await RingApi.getBattery().catch(() => {});
  await seconds(6);
  expect(getRingLinkState()).toBe('disconnected');
});

test('who lets the ring go sees it at once', async () => {
  await reconnected({ acceptsNew: true });
  expect(getRingLinkState()).toBe('connected');
  await disconnectRing();
  expect(getRingLinkState()).toBe('disconnected');
});

test.each`
  saved      | acceptsNew | isConnected | why
  ${null}    | ${false}   | ${false}    | ${'nobody knows whose ring it would be'}
  ${null}    | ${true}    | ${true}     | ${'somebody asked for it'}
  ${ADDRESS} | ${false}   | ${true}     | ${'it is known'}
  ${ANOTHER} | ${false}   | ${false}    | ${'the known one is not here'}
  ${ANOTHER} | ${true}    | ${true}     | ${'the user has another one now'}
`('a ring in range, $saved saved: connected is $isConnected, since $why', async (row) => {
  if (row.saved) await saveRingAddress(row.saved);
  expect(await reconnected({ acceptsNew: row.acceptsNew })).toBe(row.isConnected);
  expect(await getSavedRingAddress()).toBe(row.isConnected ? ADDRESS : row.saved);
});

test('a ring that was given up is neither linked nor found again', async () => {
  await reconnected({ acceptsNew: true });
  await forgetRing();
  expect(await RingApi.isConnected()).toBe(false);
  expect(await reconnected({})).toBe(false);
});

test('a scan that is allowed only after the search has ended ends at once', async () => {
  let allow = (_isAllowed: boolean) => {};
  jest.spyOn(ring, 'requestPermissions').mockReturnValueOnce(new Promise((resolve) => (allow = resolve)));
  expect(await reconnected({ acceptsNew: true })).toBe(false);
  const found = jest.fn();
  ring.addListener('onScanResult', found);
  allow(true);
  await seconds(5);
  expect(found).not.toHaveBeenCalled();
});
