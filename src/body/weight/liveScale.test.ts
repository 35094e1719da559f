import { createWeightUploads } from './liveScale';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const MINUTE = 60_000;

test.each<[string, [weight: number, minutes: number][], number[]]>([
  [
    'the same weight goes out once in ten minutes',
    [
      [65.3, 0],
      [65.33, 1],
      [65.35, 2],
      [65.3, 11],
    ],
    [65.3, 65.3],
  ],
  [
    'another goes out at once',
    [
      [65.3, 0],
      [65.4, 0],
    ],
    [65.3, 65.4],
  ],
  [
    'nobody weighs twenty kilograms',
    [
      [20, 0],
      [18, 0],
    ],
    [],
  ],
])('%s', async (_, weighings, expected) => {
  const send = jest.fn(async () => {});
  const uploads = createWeightUploads();
  const start = Date.now();
  for (const [weight, minutes] of weighings) {
    jest.setSystemTime(start + minutes * MINUTE);
    expect(await uploads.take({ weight, stabilized: true }, send)).toBe(weight > 20);
  }
  await uploads.take({ weight: 70, stabilized: false }, send);
  expect(send.mock.calls.flat()).toEqual(expected);
});

test('a weight that could not be sent is not told as kept, and goes out again', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const uploads = createWeightUploads();
  const send = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  const settled = { weight: 65.3, stabilized: true };
  expect(await uploads.take(settled, send)).toBe(false);
  expect(await uploads.take(settled, send)).toBe(false);
  jest.advanceTimersByTime(10_001);
  expect(await uploads.take(settled, send)).toBe(true);
  expect(send).toHaveBeenCalledTimes(2);
});
