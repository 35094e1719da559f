import { mayHave } from './mayHave';
import { DOINGS, FOODS } from './whatThingsAre';
import { MATTERS, MINDED_BY_ALL } from './whatMattersMind';

test('what a matter minds is something that things are, or are called', () => {
  const known = new Set([FOODS, DOINGS].flatMap((table) => Object.entries(table).join(' ').split(/[ ,]/)));
  const minded = [MINDED_BY_ALL, ...Object.values(MATTERS).map(({ minds }) => minds)];
  expect(
    minded
      .flatMap(Object.keys)
      .flatMap((key) => key.split(' '))
      .filter((one) => !known.has(one)),
  ).toEqual([]);
});

test.each([
  ['糖尿病能喝可乐吗', /^可乐别喝/],
  ['糖尿病能喝无糖可乐吗', /^无糖可乐可以喝/],
  ['扁桃体发炎能吃鸡蛋吗', /^鸡蛋可以吃/],
  ['尿酸高，火锅能吃吗', /^火锅可以去/],
  ['我发烧了能喂奶吗', /^喂奶可以/],
  ['感冒能打疫苗吗', /^打疫苗不发烧就可以/],
  ['糖尿病感冒了能喝橙汁吗', /^橙汁别喝/],
  ['糖尿病感冒了能吃葡萄吗', /^葡萄可以吃几颗/],
  ['糖尿病能吃菠菜吗', /^菠菜可以吃，每顿一大盘/],
  ['糖尿病能吃无糖饼干吗', /^无糖饼干先别吃/],
  ['甲亢能喝海带豆腐汤吗', /^海带豆腐汤先别/],
  ['眼睛红能戴隐形眼镜吗', /^隐形眼镜先别戴/],
  ['糖尿病低血糖能喝可乐吗', /^可乐可以喝/],
  ['宝宝8个月咳嗽能喝蜂蜜水吗', /不到一岁一口也别给/],
  ['鱼刺卡喉咙疼能喝醋吗', undefined],
  ['胃疼能吃大蒜素吗', undefined],
  ['糖尿病能吃糖衣片吗', undefined],
  ['怀孕睡电热毯行吗', /^电热毯先别睡/],
  ['胃疼吃什么药', undefined],
  ['喝了牛奶拉肚子怎么办', undefined],
  ['针灸能减肥吗', undefined],
  ['大蒜能治感冒吗', undefined],
])('%s', (question, expected) => {
  const text = mayHave(question, {})?.text;
  if (expected) expect(text).toMatch(expected);
  else expect(text).toBeUndefined();
});
