import { looksLikeWellnessPlan } from './wellnessPlan';

const filler = (length: number) => '无'.repeat(length);

test.each([
  ['艾灸，散步', true],
  ['按揉，艾灸，刮痧', false],
  ['睡前', true],
  ['穴位', false],
  ['穴位，每天', true],
  ['穴位，3 次', true],
  ['穴位，三次', false],
  ['穴位，连续 2　周', true],
  ['艾灸，散步\n## 养生建议', false],
  ['艾灸，散步\n### 养生建议', true],
])('a long answer with %j can be followed: %s', (words, expected) => {
  expect(looksLikeWellnessPlan(words + filler(80))).toBe(expected);
});

test('a short answer is no plan, however long the blanks around it', () => {
  expect(looksLikeWellnessPlan(`  艾灸，散步${filler(74)}  `)).toBe(false);
  expect(looksLikeWellnessPlan(`艾灸，散步${filler(75)}`)).toBe(true);
});
