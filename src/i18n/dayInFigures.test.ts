import {
  dayInFigures,
  dayLabel,
  daysInFull,
  inReadersFigures,
  inReadersForm,
  momentInList,
} from './dayInFigures';
import { loadLanguage } from './dictionaries/localeDicts';
import { firstWeekday } from './firstWeekday';
import { setRuntimeLanguage } from './runtimeLanguage';

test.each([
  ['zh-CN', '12/5', '12-05 08:00'],
  ['en-US', '12/5', '12/5 8:00 AM'],
  ['ja-JP', '12/5', '12/5 08:00'],
  ['pt-PT', '5/12', '5/12 08:00'],
  // Much else comes in English there, but no order of figures that would be another day.
  ['it-IT', '5/12', '5/12 08:00'],
])('writes the fifth of December in %s as %s', async (language, written, inList) => {
  await loadLanguage(language);
  setRuntimeLanguage(language);
  const year = new Date().getFullYear();
  expect(dayInFigures(new Date(year, 11, 5))).toBe(written);
  expect(momentInList(+new Date(year, 11, 5, 8))).toBe(inList);
  expect(momentInList(+new Date(2017, 11, 5, 8))).toContain('2017');
  expect(['12/5', '2026/12'].map(dayLabel)).toEqual([written, '2026/12']);
});

test.each([
  ['zh-CN', '2027-01-16', '36.2', 0],
  ['en-US', '1/16/2027', '36.2', 0],
  ['de-DE', '16.1.2027', '36,2', 1],
  ['ja-JP', '2027/1/16', '36.2', 0],
] as const)('whole days, numbers and weeks are those of %s', (language, day, value, first) => {
  setRuntimeLanguage(language);
  expect(daysInFull('2027-01-16')).toBe(day);
  expect(['36.2', '118/76', '--'].map((value) => inReadersFigures(value))).toEqual([value, '118/76', '--']);
  expect(firstWeekday(language, 'Asia/Tokyo')).toBe(first);
});

test('where a day is written “25.12”, too, only what can be none takes a comma', async () => {
  await loadLanguage('ru-RU');
  setRuntimeLanguage('ru-RU');
  const read = ['36.6', '7.0', '¥89.00', '25.12', '4.6'].map(inReadersForm);
  expect(read).toEqual(['36,6', '7,0', '¥89,00', '25.12', '4.6']);
});

test.each([
  ['36.0-37.2 °C am 2027-01-16', '36,0-37,2 °C am 16.1.2027'],
  ['7.3 Stunden, 11.1 KB und ¥42.00', '7,3 Stunden, 11,1 KB und ¥42,00'],
  ['4.6', '4,6'],
  // Thousands, a day, a version and a song.
  ['6.240', '6.240'],
  ['25.12.', '25.12.'],
  ['Modell V1.0, iOS 17.1 und Op. 9.2', 'Modell V1.0, iOS 17.1 und Op. 9.2'],
])('a German reads “%s” as “%s”', async (text, read) => {
  await loadLanguage('de-DE');
  setRuntimeLanguage('de-DE');
  expect(inReadersForm(text)).toBe(read);
});
