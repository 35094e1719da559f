import { together } from './together';

test.each([
  ['硝酸甘油', '伟哥', 'never', 'pressureFalls'],
  ['甲氨蝶呤', '复方新诺明', 'never', 'marrow'],
  ['抗凝药', '止痛药', 'ask', 'bleeding'],
  ['头孢', '酒', 'avoid', 'flush'],
  ['优甲乐', '牛奶', 'apart', 'blocked'],
  ['芬必得', '美林', 'ask', 'twice'],
  ['华法林', '菠菜', 'steady', undefined],
  ['华法林', '对乙酰氨基酚', 'fine', undefined],
  ['瑞舒伐他汀', '西柚', 'fine', undefined],
  ['甘草', '甘遂', 'ask', 'poison'],
  ['布洛芬', '头孢', undefined, undefined],
])('%s with %s: %s', (one, other, verdict, harm) => {
  const { verdict: said, harm: does } = together(one, other) ?? {};
  expect([said, does]).toEqual([verdict, harm]);
});

test('whose strength changes is told, in whatever order they are named', () => {
  expect([together('碳酸锂', '布洛芬')?.of, together('布洛芬', '碳酸锂')?.of]).toEqual(['碳酸锂', '碳酸锂']);
});
