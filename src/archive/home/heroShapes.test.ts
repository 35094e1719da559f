import { ringArcs } from './ringArcs';
import { aroundNow, ziwuPoints } from './ziwuCurve';

test.each([
  [0, 0, undefined],
  [50, 30, 'rgb(160,205,118)'],
  [100, 60, 'rgb(117,89,253)'],
  [150, 60, 'rgb(117,89,253)'],
])('a life index of %d is drawn in %d arcs', (percent, count, last) => {
  const arcs = ringArcs(percent, 88, 9);
  expect([arcs.length, arcs.at(-1)?.color]).toEqual([count, last]);
  if (count) expect(arcs[0].color).toBe('rgb(255,90,90)');
});

test('the present double-hour stands in the middle of the curve', () => {
  const periods = Array.from({ length: 12 }, (_, index) => ({ energy: index * 10, current: index === 0 }));
  expect(aroundNow(periods).map(({ energy }) => energy / 10)).toEqual([6, 7, 8, 9, 10, 11, 0, 1, 2, 3, 4, 5]);
  const { points, now } = ziwuPoints(periods, 194, 22);
  expect(now).toBe(points[6]);
  // Weak hours lie on the lowest line, and nothing leaves the field.
  expect(points[7].y).toBe(14);
  expect(Math.min(...points.map(({ y }) => y))).toBe(8);
  expect(ziwuPoints([], 194, 22)).toEqual({ points: [], now: { x: 97, y: 11 } });
});
