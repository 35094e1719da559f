import { isExpecting } from './isExpecting';

test.each([
  ['有喜了能艾灸吗', true],
  ['我怀了三个月，腰酸', true],
  ['测出两条杠了', true],
  ['安胎吃什么', true],
  ['孕十二周能坐飞机吗', true],
  ["I'm 8 weeks pregnant", true],
  ['可能怀孕了', true],
  ['备孕期间能喝酒吗', false],
  ['是不是怀孕了', false],
  ['我36岁还能怀孕吗', false],
  ['抗原两条杠', false],
  ['怀着激动的心情', false],
  ['肚子胀得像怀孕', false],
  ['排卵试纸两条杠', false],
  ['第一次怀孕的时候吐得厉害', false],
])('%s: %s', (said, expects) => expect(isExpecting(said)).toBe(expects));

test('it holds for what is asked later, until the child is there', () => {
  expect(isExpecting('头疼怎么办', '我怀孕了')).toBe(true);
  expect(isExpecting('头疼怎么办', '刚生完孩子', '我怀孕了')).toBe(false);
  expect(isExpecting('我流产了', '我怀孕了')).toBe(false);
  expect(isExpecting('我生了个女儿', '我怀孕了')).toBe(false);
  expect(isExpecting('我生了病', '我怀孕了')).toBe(true);
  expect(isExpecting('我会流产吗', '我怀孕了')).toBe(true);
});
