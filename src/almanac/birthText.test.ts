import { parseBirthText } from './birthText';
import { clockOf, fmtDate } from './calendarDays';
import { lunarDateLabel, lunarMonthsOf, lunarToSolar, lunarToSolarAt, solarToLunar } from './lunarDates';

test.each([
  ['公历 1990年06月15日 09时30分 [东8] 中国', '1990-06-15 09:30'],
  ['1990/06/15 07:05', '1990-06-15 07:05'],
  ['1990.6.15 7时', '1990-06-15 07:00'],
  ['1990-06-15T07:05', '1990-06-15 07:05'],
  ['1990-6-15', '1990-06-15 00:00 without time'],
  ['1990-06-15 24:10', '1990-06-15 00:00 without time'],
  ['农历 1990年五月廿三 09时', '1990-06-15 09:00'],
  ['农历 2023年闰二月十五 06时 [西5] 美国东部', '2023-04-05 06:00'],
  ['农历 2024年闰二月十五', null],
  ['农历1990年十一月初五', null],
  ['农历 1990年五月', null],
  ['1990-02-30', null],
  ['1890-05-01', null],
  ['属马 5月', null],
  [' ', null],
])('%s is born at %s', (text, expected) => {
  const birth = parseBirthText(text);
  const moment = new Date(birth?.iso ?? NaN);
  const written = `${fmtDate(moment)} ${clockOf(moment)}${birth?.hasTime ? '' : ' without time'}`;
  expect(birth && written).toBe(expected);
});

test('lunar days are those of the almanac', () => {
  const newYear = { year: 2024, month: 1, day: 1, leap: false };
  expect(solarToLunar(new Date(2024, 1, 10, 23, 30))).toEqual(newYear);
  expect(lunarToSolarAt(newYear, 25, -5)).toEqual(new Date(2024, 1, 10, 23, 0));
  expect(lunarMonthsOf(2023).map(({ label }) => label)).toContain('闰二月');
  expect(lunarDateLabel({ year: 1990, month: 5, day: 23, leap: false })).toBe('一九九〇年 五月 廿三');
  const missing = [
    { ...newYear, month: 2, leap: true },
    { ...newYear, year: 2023, day: 30 },
    { ...newYear, year: 2100 },
    { ...newYear, day: 0 },
  ];
  expect(missing.map(lunarToSolar)).toEqual([null, null, null, null]);
});
