import { birthTimeText, getLunarMonths, parseBirthValue, switchCal, turned, UNKNOWN } from './birthSelection';

test.each([
  ['公历 1990年05月12日 08时30分 [东8] 中国'],
  ['公历 2001年01月09日 07时05分09秒 [零] 英国，冰岛'],
  ['农历 2023年闰二月十五 06时 [西5] 美国东部，古巴'],
  ['公历 1990年02月31日 08时 [东8] 中国'],
])('%s opens and closes unchanged', (text) => expect(birthTimeText(parseBirthValue(text))).toBe(text));

test.each([
  [null, '公历 2000年01月01日 12时 [东8] 中国'],
  ['1990-5-2 8:30', '公历 1990年05月02日 08时30分 [东8] 中国'],
  ['1990-05-12T08:30:00Z', '公历 1990年05月12日 08时30分 [东8] 中国'],
  ['公历 1990-06-21 08:30', '公历 1990年06月21日 08时30分 [东8] 中国'],
  ['公历 1959年08月30日', '公历 1959年08月30日 12时 [东8] 中国'],
  ['农历 2022年闰二月十五 06时 西5', '农历 2022年正月初一 06时 [西5] 美国东部，古巴'],
  ['公历 1850年05月12日 08时 [火星]', '公历 1900年05月12日 08时 [东8] 中国'],
])('%s is read as %s', (text, read) => expect(birthTimeText(parseBirthValue(text))).toBe(read));

test('a shorter month takes the day back, an unknown minute the second', () => {
  const leapDay = parseBirthValue('2000-02-29');
  expect(turned(leapDay, { yearI: 101 }).dayI).toBe(27);
  expect(turned(parseBirthValue('2001-03-31'), { monthI: 3 }).dayI).toBe(29);
  expect(turned({ ...leapDay, minuteI: 5, secondI: 7 }, { minuteI: UNKNOWN }).secondI).toBe(UNKNOWN);
});

test('a day stays itself in both calendars, leap months and 1900 included', () => {
  expect(getLunarMonths(2023).map(({ value }) => value)).toEqual([1, 2, -2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]);
  expect(getLunarMonths(1900)).toHaveLength(13);
  for (const day of ['1900-02-01', '1990-06-21', '2023-04-05', '2024-02-29']) {
    const solar = parseBirthValue(day);
    expect(switchCal(switchCal(solar, 'lunar'), 'solar')).toEqual(solar);
  }
  expect(birthTimeText(switchCal(parseBirthValue('2023-04-05'), 'lunar'))).toContain('2023年闰二月十五');
});
