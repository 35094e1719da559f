import AsyncStorage from '@react-native-async-storage/async-storage';

import type { RingMeasurementEvent } from '../chipletRing';
import type { RingFault } from './ringFaults';
import { createRingSimulator } from './ringSimulator';

const ADDRESS = '02:59:48:52:00:01';

beforeEach(async () => {
  // Between two of the times at which a ring records.
  jest.useFakeTimers({ now: new Date(2026, 11, 10, 9, 2) });
  await AsyncStorage.clear();
});

async function linkedRing() {
  const ring = createRingSimulator();
  const events: RingMeasurementEvent[] = [];
  ring.addListener('onMeasurement', (event) => events.push(event));
  const connection = ring.connect(ADDRESS);
  await jest.advanceTimersByTimeAsync(800);
  await connection;
  return { ring, events };
}

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

test('a measurement reads from the fourth second on and ends with its results, also ten times as fast', async () => {
  const { ring, events } = await linkedRing();
  await ring.measureHeartRate();
  await seconds(3);
  expect(events.map(({ type }) => type)).toEqual(Array(3).fill('progress:heartRate'));
  ring.speed = 10;
  await seconds(2.4);
  expect(events.at(-2)).toEqual({ type: 'heartRate', value: expect.any(Number), extra: 43 });
  const heartRate = expect.any(Number);
  expect(events.at(-1)).toEqual({ type: 'done:heartRate', heartRate, hrv: 43, stress: 34 });
});

test.each<[RingFault, string | undefined, string | undefined]>([
  ['busy', 'ERR_RING_BUSY', 'BUSY'],
  ['sdk', 'ERR_RING_SDK_INIT', undefined],
  ['charging', undefined, 'CHARGING'],
  ['not-worn', undefined, 'NOT_WORN'],
  ['timeout', undefined, 'TIMEOUT'],
  ['out-of-range', 'ERR_RING_NOT_CONNECTED', undefined],
])('%s: a measurement is refused with %s, or ends with %s', async (fault, code, reason) => {
  const { ring, events } = await linkedRing();
  ring.fault = fault;
  const refusal = await ring.measureTemperature().then(
    () => undefined,
    (error) => error.code,
  );
  expect(refusal).toBe(code);
  await seconds(20);
  const ended = events.find(({ type }) => type === 'error:temperature');
  expect(ended?.reason).toBe(reason);
  expect(events.some(({ type }) => type === 'temperature')).toBe(false);
});

test('a ring that was reset has no history until it collects again', async () => {
  const { ring } = await linkedRing();
  const history = async () => {
    const reading = ring.readHistory(0);
    await jest.advanceTimersByTimeAsync(100);
    return reading;
  };
  expect((await history()).length).toBeGreaterThan(8000);
  await ring.factoryReset();
  expect(await history()).toEqual([]);
  await ring.setCollectionPeriod(300);
  await seconds(900);
  expect(await history()).toHaveLength(3);
});
