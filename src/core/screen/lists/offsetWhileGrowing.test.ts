import { offsetWhileGrowing } from './offsetWhileGrowing';

test.each([
  ['the last line stays in view', { offset: 100, end: 140, latest: 300 }, 140],
  ['a long answer stays at its beginning', { offset: 200, end: 900, latest: 300 }, 228],
  ['whoever has read on is not taken back', { offset: 500, end: 900, latest: 300 }, 500],
  ['a talk between people goes to its end', { offset: 100, end: 900 }, 900],
])('%s', (_, place, expected) => {
  expect(offsetWhileGrowing(place)).toBe(expected);
});
