import type { FiveElement } from '@/almanac/fiveElements';
import { FOOD_GROUPS } from '@/hearing/unfit/foodGroups';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { ADDITIONS } from '../content/foods';
import { PROFILES } from '../content/profiles/profiles';
import { ELEMENT_REGIMENS } from '../content/regimens/elementRegimens';
import { fullInquiry } from '../fixtures/fullInquiry';
import { fullVisit } from '../fixtures/fullVisit';
import { buildReportDoc } from './buildReportDoc';
import { ANY_DIET, fittingPart, leaveOut } from './dietFit';
import { placeEffects } from './placeRules';

const dietPlan = (weakest: FiveElement, found: Partial<StoreInquiryReport>) => {
  const { wellness6, execution } = buildReportDoc({
    ...fullVisit,
    bazi: { ...fullVisit.bazi, weakest },
    llm: { ...fullInquiry, tongueSigns: [], ...found },
  });
  const [{ items }] = wellness6;
  return { dish: items[0], paste: execution.herbal, text: JSON.stringify([items, execution.herbal]) };
};

const yinDeficient = { constitution: '阴虚质', syndromeMain: '肝肾阴虚证' };
const stagnant = { constitution: '气郁质', syndromeMain: '肝郁气滞证' };
const redTongue = [{ k: '舌质', f: '偏红', t: '' }];

test.each<[string, FiveElement, Partial<StoreInquiryReport>, dish: string, paste: string]>([
  ['cold', '水', {}, '杜仲核桃粥', '温阳固本膏'],
  ['yin deficient', '水', yinDeficient, '银耳百合雪梨羹', ''],
  ['red in the tongue', '火', { ...stagnant, tongueSigns: redTongue }, '玫瑰陈皮饮', '玫瑰佛手膏'],
  ['stagnant', '木', stagnant, '玫瑰陈皮饮', '玫瑰佛手膏'],
])('somebody %s whose weakest element is %s', (_, weakest, found, name, paste) => {
  const plan = dietPlan(weakest, found);
  expect([plan.dish.name, plan.paste.name]).toEqual([name, paste]);
});

test('what the same report speaks against is not in the plan', () => {
  const { yi, recipes } = fullInquiry.wellness.diet;
  const wellness = { ...fullInquiry.wellness, diet: { yi, recipes, ji: ['奶茶', '芹菜'] } };
  const { text } = dietPlan('木', { ...stagnant, wellness });
  expect(text).toContain('本次饮食要避开：奶茶、芹菜。');
  expect(text.replace('奶茶、芹菜', '')).not.toMatch(/冰糖|芹菜|蜂蜜、/);
});

test('what a customer tells the mirror is left out of its advice and of what helps where they live', () => {
  const { geo } = fullVisit;
  const advice = '先停冷饮，每晚泡脚，上午晒太阳。体重偏低：先吃够三餐。';
  const inquiry = { ...fullInquiry, advice, health: '已经怀孕；对海鲜过敏' };
  const coast = {
    ...geo!,
    place: '厦门',
    region: '福建',
    climate: '亚热带湿润',
    waterSoil: '',
    elevation: 20,
  };
  const doc = buildReportDoc({ ...fullVisit, llm: inquiry, geo: coast });
  expect(doc.overview.advice).toBe('先停冷饮，上午晒太阳。体重偏低：先吃够三餐。');
  const place = placeEffects({ geo: coast, pattern: '', constitution: '', excluded: doc.excluded });
  expect(place.map(({ factor }) => factor)).toEqual(['湿度偏高', '海拔与气压']);
  expect(place[0].response).toMatch(/^少生冷甜腻；居室除湿/);
});

test('whoever is treated for high pressure is offered nothing that its medicines do not go with', () => {
  const dampHeat = { constitution: '湿热质', syndromeMain: '脾胃湿热证' };
  expect(dietPlan('土', dampHeat).text).toContain('柚子');
  expect(dietPlan('土', { ...dampHeat, health: '血压高' }).text.replace(/要避开：[^。]*/, '')).not.toContain(
    '柚',
  );
});

test('what is noted of a customer is kept from them throughout the report', () => {
  const customer = { ...fullVisit.customer, note: '对鱼过敏，糖尿病，怀孕五个月' };
  const { wellness6, lifestyle, execution } = buildReportDoc({ ...fullVisit, customer });
  const [diet, ...practices] = wellness6.map(({ items }) => items);
  const told = JSON.stringify([
    diet[0].name,
    diet[0].materials,
    lifestyle.diet.dish,
    lifestyle.diet.meat,
    execution.herbal,
  ]);
  expect(told).not.toMatch(/鱼|鲈|鲫|粥|红枣|大枣|桂圆|黄芪|当归/);
  expect(JSON.stringify(diet[1].steps)).toContain('本次饮食要避开：鱼');
  expect(practices.every((items) => items.length > 0)).toBe(true);
  expect(
    practices
      .flat()
      .map(({ name }) => name)
      .join(),
  ).not.toMatch(/穴位|足浴|八段锦|五禽戏/);
});

test.each([
  ['全天主食 200g，其中小米、燕麦等杂粮占 1/2', FOOD_GROUPS.杂粮和豆, '全天主食 200g'],
  ['柑橘、金橘、草莓', FOOD_GROUPS.柑橘, '草莓'],
])('what is left of "%s" is whole', (text, unfit, rest) => {
  expect(leaveOut(text, { ...ANY_DIET, unfit })).toBe(rest);
});

test('a recipe without its additions says nothing of them', () => {
  const recipes = [
    ...Object.values(PROFILES).flatMap(({ dietDish, herbal }) => [
      herbal.ingredients,
      ...dietDish.flatMap(({ k, v }) => (k === '出处' ? [] : v.split(/；?\d\. /))),
    ]),
    ...Object.values(ELEMENT_REGIMENS).flatMap(({ dish }) => [dish.ingredients, ...dish.steps]),
  ];
  for (const text of recipes.filter(Boolean))
    expect(leaveOut(text, { ...ANY_DIET, unfit: [...ADDITIONS, '姜片'] })).not.toMatch(
      /冰糖|蜂蜜|大枣|桂圆|姜|^[、，；。]|[、，；。]{2}|[、，；]$|^$/,
    );
});

test('of advice that is unfit as a whole nothing is left, not even its full stop', () => {
  const told = ['每晚泡脚。', '早睡，每晚泡脚。'].map((text) => fittingPart(text, ['泡脚']));
  expect(told).toEqual(['', '早睡。']);
});
