import type { AromaOil } from './aromaRecords';
import { recommendedPicks, steppedPick, dilutionOf, dilutionWords, toggledPick, totalOf } from './blending';

const oils = ['a', 'b', 'c', 'd', 'e', 'f', 'g'].map((id) => ({ id }) as AromaOil);

test('a recommendation counts with its first six, as far as the catalogue has them', () => {
  expect(recommendedPicks(['a', 'x', 'b', 'c', 'd', 'e', 'f', 'g'], oils)).toEqual({
    a: 1,
    b: 1,
    c: 1,
    d: 1,
    e: 1,
  });
  expect(recommendedPicks(['x'], oils)).toEqual({});
});

test('six oils are the most, and each has one to six drops', () => {
  const six = recommendedPicks(['a', 'b', 'c', 'd', 'e', 'f'], oils);
  expect(toggledPick(six, 'g')).toBeUndefined();
  expect(toggledPick({ a: 5 }, 'a')).toEqual({});
  expect(steppedPick({ a: 6, b: 1 }, 'a', 1)).toEqual({ a: 6, b: 1 });
  expect(steppedPick({ a: 6, b: 1 }, 'b', -1)).toEqual({ a: 6, b: 1 });
  expect(dilutionOf(totalOf({ a: 2, b: 2, c: 2 }))).toBe('3.0');
  expect([1, 2, 6, 7, 15, 16].map(dilutionWords)).toEqual([
    '浓度偏淡',
    '浓度适宜',
    '浓度适宜',
    '高于 3%，只宜扩香',
    '高于 3%，只宜扩香',
    '超出安全上限',
  ]);
});
