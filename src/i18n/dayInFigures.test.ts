import { dayInFigures, dayLabel } from './dayInFigures';
import { loadLanguage } from './dictionaries/localeDicts';
import { setRuntimeLanguage } from './runtimeLanguage';

test.each([
  ['zh-CN', '12/5'],
  ['en-US', '12/5'],
  ['ja-JP', '12/5'],
  ['pt-PT', '5/12'],
])('writes the fifth of December in %s as %s', async (language, written) => {
  await loadLanguage(language);
  setRuntimeLanguage(language);
  expect(dayInFigures(new Date(2026, 11, 5))).toBe(written);
  expect(['12/5', '08:00', '2026/12'].map(dayLabel)).toEqual([written, '08:00', '2026/12']);
});
