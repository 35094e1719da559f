import type { ScaleReading } from '@/native/scale/bodyScaleModule';

import { createWeighingOwner, createWeightUploads, followScale, isWeighing } from './liveScale';

const mockScale = { tell: (_: ScaleReading) => {} };
jest.mock('@/native/scale/bodyScale', () => ({
  BodyScale: {
    isSupported: async () => true,
    hasPermissions: async () => true,
    connectScale: async () => false,
    startScan: async () => true,
    stopScan: async () => true,
    disconnectScale: async () => true,
  },
  subscribeScaleData(listener: typeof mockScale.tell) {
    mockScale.tell = listener;
    return { remove() {} };
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const MINUTE = 60_000;

test.each<[string, [weight: number, minutes: number, memberName?: string][], number[]]>([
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
    'so does the same weight of somebody else',
    [
      [65.3, 0],
      [65.3, 1, '母亲'],
      [65.3, 2],
    ],
    [65.3, 65.3],
  ],
])('%s', async (_, weighings, expected) => {
  const sent: number[] = [];
  const send = async (weight: number) => void sent.push(weight);
  const uploads = createWeightUploads();
  const start = Date.now();
  for (const [weight, minutes, memberName = '本人'] of weighings) {
    jest.setSystemTime(start + minutes * MINUTE);
    expect(await uploads.take({ weight, memberName }, send)).toBe('kept');
  }
  expect(sent).toEqual(expected);
});

test.each([
  [65.3, true, true],
  [65.3, false, false],
  [20, true, false],
])('whether %s kg, settled: %s, is a weighing', (weight, stabilized, expected) => {
  expect(isWeighing({ weight, stabilized })).toBe(expected);
});

test('who still stands on the scale while another is chosen has weighed themselves alone', () => {
  const ownerOf = createWeighingOwner();
  const shows = (weight: number, chosen: string) => ownerOf({ weight, stabilized: weight > 0 }, chosen);
  expect(shows(56.4, '本人')).toBe('本人');
  expect(shows(56.4, '母亲')).toBe('本人');
  shows(0, '母亲');
  expect(shows(56.4, '母亲')).toBe('母亲');
  expect(shows(70, '沈川')).toBe('沈川');
});

test('a weight that could not be sent is not told as kept, and goes out again as of its first moment', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const uploads = createWeightUploads();
  const send = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValue(undefined);
  const weighing = { weight: 65.3, memberName: '本人' };
  const first = new Date();
  expect(await uploads.take(weighing, send)).toBe('failed');
  expect(await uploads.take(weighing, send)).toBe('failed');
  jest.advanceTimersByTime(10_001);
  expect(await uploads.take(weighing, send)).toBe('kept');
  expect(send.mock.calls).toEqual([
    [65.3, first],
    [65.3, first],
  ]);
});

test('a scale near by is not taken for the bound one', async () => {
  const onReading = jest.fn();
  const { signal } = new AbortController();
  await followScale({ address: '02:59:48:53:00:01', onReading, onScan() {}, signal });
  mockScale.tell({ address: '0a:00:00:00:00:09', weight: 92, stabilized: true });
  expect(onReading).not.toHaveBeenCalled();
  mockScale.tell({ address: '02:59:48:53:00:01', weight: 56, stabilized: true });
  expect(onReading).toHaveBeenCalled();
});
