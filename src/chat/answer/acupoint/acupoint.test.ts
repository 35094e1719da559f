import { EN_DICT } from '@/i18n/dictionaries/enUS';

import { placeOnView } from './bodyViews';
import { methodWords } from './methodWords';

test.each([
  ['按揉3-5分钟', 'press and rub · 3-5 min'],
  ['掌揉或温和灸 5 分钟', 'rub with the palm or warm with moxa · 5 min'],
  ['搓擦100次', 'rub briskly · 100 times'],
  ['温和灸', 'warm with moxa'],
])('%s reads %s', (method, words) => {
  expect(methodWords(method, (text) => EN_DICT[text] ?? text)).toBe(words);
});

test('a point stays within its view, in the middle where its place is unknown', () => {
  expect(placeOnView({ x: 0, y: '1' })).toEqual({ x: 16, y: 190 });
  expect(placeOnView({ x: 7, y: 'links' })).toEqual({ x: 184, y: 100 });
  expect(placeOnView(null)).toEqual({ x: 100, y: 100 });
});
