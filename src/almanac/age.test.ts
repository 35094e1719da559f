import { ageAt, monthsAt, spokenAge } from './age';

const now = new Date(2027, 0, 1, 9);

test.each([
  ['公历 2026年12月20日 09时30分 [东8] 中国', 0, 0, { count: 0, unit: '个月' }],
  ['2026-04-15', 0, 8, { count: 8, unit: '个月' }],
  ['1988-01-02', 38, 467, { count: 38, unit: '岁' }],
  [new Date(1988, 0, 1, 8).toISOString(), 39, 468, { count: 39, unit: '岁' }],
  ['2016', 10, 120, { count: 10, unit: '岁' }],
  ['2027-03-01', undefined, undefined, undefined],
  ['不记得', undefined, undefined, undefined],
  [undefined, undefined, undefined, undefined],
])('born %s, on New Year’s Day', (birth, years, months, shown) => {
  expect([ageAt(birth, now), monthsAt(birth, now), spokenAge(birth, now)]).toEqual([years, months, shown]);
});
