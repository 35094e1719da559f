import { latestReading, plotOf, timeAt, type ArchiveRange } from './chartSeries';

const series = (...values: (number | null)[]) => ({ name: '心率', color: '#7954FF', values });

test.each([
  ['all alike, at mid-height', [70, 70], 70, 77],
  ['the highest below the upper bound', [60, 80], 80, 12 + (130 * 2.4) / 24.8],
  ['nothing below zero: the lowest at the foot', [0, 10], 0, 142],
])('%s', (_, values, value, y) => {
  const plot = plotOf([series(...values)], { width: 350, height: 168, count: 2 });
  expect(plot.yOf(value)).toBeCloseTo(y);
});

test('a finger reads the nearest position, and the only one wherever it is', () => {
  const day = plotOf([series(1)], { width: 622, height: 168, count: 24 });
  expect([-20, 22, 24, 9999].map(day.indexAt)).toEqual([0, 0, 1, 23]);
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
