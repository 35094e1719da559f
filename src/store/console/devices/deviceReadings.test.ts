import { pulseReading, ringReading } from './deviceReadings';

const vitals = {
  rate: 64,
  shape: '细',
  depth: '',
  rhythm: '齐',
  left: ['浮细', '弦细'],
  right: ['平', '缓', '沉'],
};

test('a pulse reaches the report only as the device has read it', () => {
  const probe = { state: 'ready' as const, hint: '', vitals };
  expect(pulseReading(probe)).toEqual({
    rate: 64,
    shape: '细',
    depth: '—',
    rhythm: '齐',
    left: '浮细',
    right: '平',
    rightPos: ['平', '缓', '沉'],
  });
  expect(pulseReading({ ...probe, vitals: { ...vitals, rate: 0 } })).toBeNull();
});

test("the ring's values count for half an hour", () => {
  const ring = { linked: true, vitals: { hr: 62, spo2: null, temp: null, hrv: null }, lastAt: 0 };
  expect(ringReading(ring, 1_800_000)).toMatchObject({ hr: 62, sleep: '未采集' });
  expect(ringReading(ring, 1_800_001)).toBeNull();
  expect(ringReading({ ...ring, linked: false }, 0)).toBeNull();
});
