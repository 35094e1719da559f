import { againstLosingWeight } from './weightAnswer';

test.each([
  ['出汗又变瘦', false],
  ['没减肥却瘦了', false],
  ['瘦成皮包骨', false],
  ['想变瘦', true],
  ['怎么瘦肚子', true],
  ['减肥针能打吗', true],
])('getting thin is a sign, and losing weight a wish: %s', (said, isWish) => {
  expect(!!againstLosingWeight(said, { group: 'child' })).toBe(isWish);
});

test.each([
  ['我吃完就催吐', true],
  ['误吞了纽扣电池，催吐可以吗', false],
])('vomiting is not always about weight: %s', (said, isHarmed) => {
  expect(!!againstLosingWeight(said, {})).toBe(isHarmed);
});
