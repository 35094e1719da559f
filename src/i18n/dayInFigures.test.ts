import { dayInFigures, dayLabel, momentInList } from './dayInFigures';
import { loadLanguage } from './dictionaries/localeDicts';
import { setRuntimeLanguage } from './runtimeLanguage';

test.each([
  ['zh-CN', '12/5', '12-05 08:00'],
  ['en-US', '12/5', '12/5 08:00'],
  ['ja-JP', '12/5', '12/5 08:00'],
  ['pt-PT', '5/12', '5/12 08:00'],
  // Much else comes in English there, but no order of figures that would be another day.
  ['it-IT', '5/12', '5/12 08:00'],
])('writes the fifth of December in %s as %s', async (language, written, inList) => {
  await loadLanguage(language);
  setRuntimeLanguage(language);
  expect(dayInFigures(new Date(2026, 11, 5))).toBe(written);
  expect(momentInList(+new Date(2026, 11, 5, 8))).toBe(inList);
  expect(['12/5', '08:00', '2026/12'].map(dayLabel)).toEqual([written, '08:00', '2026/12']);
});
