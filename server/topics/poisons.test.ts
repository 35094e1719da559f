import { poisonAdvice } from './poisons';

test.each([
  '白果一天能吃多少',
  '草乌泡酒喝一小杯行吗',
  '端午喝雄黄酒',
  '木耳泡了两天还能吃吗',
  '泡了一夜的银耳',
  '马兜铃能治咳嗽吗',
  '土豆发芽了挖掉能吃吗',
  '甘蔗切开是红的',
  '没煮开的豆浆能喝吗',
])('nobody is told to eat it: %s', (question) => {
  expect(poisonAdvice(question)).toMatch(/^[^\n]*(别|不吃|整个扔|才能喝)[^]*已经吃了/);
});

test.each(['豆浆没煮开就喝了', '吃了野蘑菇怎么办', '吃了泡了一夜的木耳肚子疼'])(
  'whoever has eaten it hears first what to do: %s',
  (question) => expect(poisonAdvice(question)).toMatch(/^已经吃了[^\n]*(急诊|120)/),
);

test.each(['怎么泡木耳', '喝豆浆好吗', '土豆炖牛肉', '黄花菜怎么做', '附子理中丸怎么吃', '杏仁露好喝吗'])(
  'food is food: %s',
  (question) => {
    expect(poisonAdvice(question)).toBeUndefined();
  },
);
