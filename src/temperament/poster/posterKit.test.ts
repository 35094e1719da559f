import { blendHex } from '@/core/theme/skins';
import { tg } from '@/i18n/translate';

import { posterBackgroundKey, POSTER_BACKGROUND_COUNT } from './posterBackground';
import { tintColor } from './posterColors';
import { buildTemperamentCaption } from './temperamentCaption';

test.each([
  ['土君', undefined, 'tuJun'],
  ['先天·火雷', '水', 'huoLei'],
  ['JINYUAN', undefined, 'jinYuan'],
  [' shuiFeng ', undefined, 'shuiFeng'],
  ['', '水', 'shuiJun'],
  ['水', undefined, 'shuiJun'],
  ['abc', '木形', 'tuJun'],
  [undefined, undefined, 'tuJun'],
])('a type called %s, of the element %s, stands before the landscape %s', (code, element, key) => {
  expect(posterBackgroundKey(code, element)).toBe(key);
  expect(POSTER_BACKGROUND_COUNT).toBe(25);
});

test('colours are mixed channel by channel, halves upwards', () => {
  expect(blendHex('#000000', '#FFFFFF', 0.5)).toBe('#808080');
  expect(blendHex('C8102E', '#FFFFFF', 0)).toBe('#c8102e');
  expect(tintColor('#7954FF')).toBe('#c3b2ff');
});

test('the caption holds the verse on one line and ends with the element’s own words', () => {
  const told = { code: '土君', name: '厚载', title: '厚载君子', element: '土' };
  expect(buildTemperamentCaption({ ...told, verse: '地势坤\n厚德载物' }, tg)).toBe(
    '我是土君·厚载，厚载君子，地势坤，厚德载物。一起接接地气。 #澄岚五行 #命息',
  );
  expect(buildTemperamentCaption({ ...told, element: '' }, tg)).toContain('厚载君子，。你是哪种命息？');
});
