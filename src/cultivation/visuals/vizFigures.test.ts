import { breathOf, mealSharesOf, sleepWindowOf } from './vizFigures';

test.each([
  ['2:1:1', [2, 1, 1], true],
  ['1:2', [1, 1, 2], false],
  ['0:1:2', [1, 1, 2], true],
  ['1:2:3:4', [1, 2, 3], true],
])('a plate of %s', (ratio, shares, isKnown) => expect(mealSharesOf(ratio)).toEqual({ shares, isKnown }));

test.each([
  ['22:30-06:30', 93.75, 6.25],
  ['13:00-13:30', 54.17, 4],
  ['23:00至07:00', 95.83, 4.17],
])('sleep from %s', (target, left, width) => {
  const window = sleepWindowOf(target)!;
  expect([window.left, window.width].map((share) => Number(share.toFixed(2)))).toEqual([left, width]);
});

test('a breath has a pause where three numbers say so, and sleep without hours has no window', () => {
  expect(['4-7-8', '5-5', ''].map(breathOf)).toEqual([
    { inhale: 4, hold: 7, exhale: 8 },
    { inhale: 5, hold: 0, exhale: 5 },
    { inhale: 4, hold: 0, exhale: 6 },
  ]);
  expect(sleepWindowOf('早点睡')).toBeUndefined();
});
