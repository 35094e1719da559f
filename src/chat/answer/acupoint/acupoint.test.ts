import { placeOnView } from './bodyViews';
import { pinyinMethod } from './pinyinMethod';

test.each([
  ['按揉3-5分钟', 'An Rou 3-5 fen zhong'],
  ['按揉或艾灸 10 分钟', 'An Rou Huo Wen He Jiu 10 fen zhong'],
  ['艾灸', 'Wen He Jiu'],
  ['轻抚 30 秒', 'An Rou 30 miao'],
])('%s reads %s', (method, pinyin) => {
  expect(pinyinMethod(method)).toBe(pinyin);
});

test('a point stays within its view, in the middle where its place is unknown', () => {
  expect(placeOnView({ x: 0, y: '1' })).toEqual({ x: 16, y: 190 });
  expect(placeOnView({ x: 7, y: 'links' })).toEqual({ x: 184, y: 100 });
  expect(placeOnView(null)).toEqual({ x: 100, y: 100 });
});
