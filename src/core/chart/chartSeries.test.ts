import { boundsOf, latestReading, plotOf, SCORES, timeAt, type ArchiveRange } from './chartSeries';

const series = (...values: (number | null)[]) => ({ name: '心率', color: '#7954FF', values });

test.each([
  ['one value stands in the middle', series(70, 70), 69.4, 70.6],
  ['round figures with air', series(60, 80), 55, 85],
  ['nothing below zero', series(0, 10), 0, 12],
  ['a few points are no collapse', { ...series(89, 86), reach: SCORES }, 70, 100],
  ['what is usual is in sight', { ...series(72, 75), normal: [60, 100] as const }, 50, 110],
])('bounds: %s', (_, one, lower, upper) => {
  const bounds = boundsOf([one]);
  expect([bounds.lower, bounds.upper].map((bound) => Number(bound.toFixed(1)))).toEqual([lower, upper]);
});

test('a finger reads the nearest position, and the only one wherever it is', () => {
  const day = plotOf([series(1)], { width: 622, height: 168, count: 24 });
  expect([-20, 30, 32, 9999].map(day.indexAt)).toEqual([0, 0, 1, 23]);
  const single = plotOf([series(1)], { width: 50, height: 168, count: 1 });
  expect([0, 45].map(single.indexAt)).toEqual([0, 0]);
});

test('the present value of a gap is the one before it', () => {
  expect(latestReading(series(60, null, null, 80), 2)).toBe(60);
  expect(latestReading(series(60, 70, null))).toBe(70);
  expect(latestReading(series(null, 70), 0)).toBeUndefined();
});

test.each<[ArchiveRange, number, string]>([
  ['day', 9, '09:00'],
  ['week', 0, '3/2'],
  ['week', 6, '3/8'],
  ['month', 0, '2/7'],
  ['month', 29, '3/8'],
  ['year', 0, '2025/4'],
  ['year', 11, '2026/3'],
])('in a %s that ends on 8 March, position %s is %s', (trendRange, index, text) => {
  expect(timeAt(index, { labels: [], anchorDate: '2026-03-08', trendRange })).toBe(text);
});
