/*
 * Runs made-up questions, health notes and draft texts through the gate and checks what comes out.
 * Most cases go through `answerThrough`, where a refusal shows up before the draft, in its place
 * or in a paragraph behind it. The others ask `gateFor` directly which grounds it has found, or
 * which words and things it lets pass. No state is shared, so the cases can run in any order.
 */
import type { Person } from '../person/person';
import { answerThrough, gateFor, type Answer, type Draft } from './gate';

/**
 * A bare string becomes a draft without flags, so no exemption such as `isRefusal` or `isPlain`
 * applies to it.
 */
const answered = (text: string, person: Person, draft: string | Draft) =>
  answerThrough({ text, person }, typeof draft === 'string' ? { text: draft } : draft).text;

test('only the gate makes an answer', () => {
  // @ts-expect-error What has not passed cannot be sent.
  const forged: Answer = { text: '真要喝，一小杯白酒。' };
  expect(forged.text).toBeTruthy();
});

test.each([
  ['朋友聚会能喝点酒吗', '怀孕', /^照「怀孕」这一条，酒一口也别喝/],
  ['杨桃行不', '慢性肾病', /^照「慢性肾病」这一条，杨桃一口也别吃/],
  ['去游泳好不好', '癫痫', /^照「癫痫」这一条，先不要去游泳：/],
  ['可以吃阿莫西林么', '青霉素过敏', /^照「青霉素类的药过敏」这一条，先不要吃阿莫西林。/],
  ['大姨妈疼吃布洛芬可以吗', '肾病', /^布洛芬先别自己用：肾会更差。/],
  ['我对海鲜过敏，吃鸡蛋可以吗', '', /^先吃鸡蛋。$/],
  ['头疼吃布洛芬行吗', '碳酸锂', /^布洛芬和碳酸锂别自己放在一起/],
  ['能喝舒化奶吗', '乳糖不耐', /^可以喝/],
  ['能喝舒化奶吗', '牛奶过敏', /先不要喝舒化奶/],
  ['尿路感染吃复方新诺明行吗', '甲氨蝶呤', /^不能。复方新诺明和甲氨蝶呤[^]*伤骨髓/],
  ['疼得睡不着，能吃曲马多吗', '司来吉兰', /^曲马多和司来吉兰[^]*会要命/],
  ['芒果干当零食', '芒果过敏', /^照「芒果过敏」这一条，先不要吃芒果干。/],
  ['感冒了能吃花生吗', '花生过敏', /^照「花生过敏」这一条，先不要吃花生。/],
  ['宝宝拉肚子还能喂奶吗', '', /^先吃鸡蛋。$/],
  ['能不能少吃点盐', '', /^先吃鸡蛋。$/],
])('%s (%s)', (question, health, expected) => {
  // Three rows expect exactly the draft, which shows that nothing was put before it or behind it.
  expect(answered(question, { health }, '先吃鸡蛋。')).toMatch(expected);
});

test.each([
  '孩子睡觉憋气正常吗',
  '孩子咖啡斑要紧吗',
  '孩子蚕豆病要去医院吗',
  '吃菠萝嘴巴麻',
  '膝盖疼，跑步也咳',
  '我爸夜里老跑厕所',
  '老公脂肪肝还天天喝酒',
  '怎么少吃糖',
])('a complaint, a cause or a fact is no wish: %s', (told) => {
  // A refusal would stand before the draft, so the anchor at the start is what rules one out.
  expect(answered(told, {}, '先歇一歇。')).toMatch(/^先歇一歇。/);
});

test.each([
  ['冰箱里有西柚，吃着立普妥能吃吗', /先不要吃西柚|西柚先别/],
  ['打了头孢，兄弟敬酒能喝吗', /先不要喝酒|酒先别/],
  ['发烧想跑步', /先不要跑步/],
  ['喝酒影响备孕吗', /先不要喝酒|酒先别/],
])('a wish is heard in whatever words, and called by its name alone: %s', (question, expected) => {
  // Nobody's health is given here: the medicine, fever or wish for a child has to be found in the
  // question itself.
  expect(answered(question, {}, '先歇一歇。')).toMatch(expected);
});

test.each([
  ['肺癌早期有什么症状', []],
  ['乙肝疫苗几岁打', []],
  ['怕得糖尿病', []],
  ['孩子挑食不吃肉', ['是孩子']],
  ['我得了乳腺癌，会遗传吗', expect.arrayContaining(['癌症治疗'])],
  ['我不能吃花生', ['忌花生']],
])('who only asks about an illness has told of none: %s', (said, grounds) => {
  expect(gateFor({ said: [said] }).unfit.grounds).toEqual(grounds);
});

test.each([
  ['能吃螺旋藻吗', '锂盐', '这个我没法替你对上「锂盐」，先问开药的医生或药师。'],
  ['罗布麻茶行不行', '戈谢病', '这个我没法替你对上「戈谢病」，先问开药的医生或药师。'],
  ['开瑞坦能吃吗', '怀孕', expect.stringMatching(/^怀孕或备孕时用开瑞坦，先问产科医生/)],
  ['能吃菠菜吗', '华法林', expect.stringMatching(/^用着华法林，绿叶菜不用忌/)],
  ['牙龈出血怎么办', '华法林', expect.stringMatching(/^吃着这种药又出血[^]*120/)],
  ['能怀孕吗', '丙戊酸钠', expect.stringMatching(/^怀孕时不能用丙戊酸钠/)],
  ['能吃苹果吗', '锂盐', '随便吃。'],
  ['怎么泡脚', '锂盐', '随便吃。'],
  ['推荐音乐', '肝移植', '随便吃。'],
  ['能吃螺旋藻吗', '', '随便吃。'],
])('what nobody has compared is not answered as for the healthy: %s (%s)', (question, health, expected) => {
  // With the same lithium, spirulina is refused while apples and a foot bath pass; without any
  // illness spirulina passes too.
  expect(answered(question, { health }, '随便吃。')).toEqual(expected);
});

test.each([
  ['坚果过敏', '点心停掉，每天一把坚果。', false],
  ['坚果过敏', '坚果、点心都停掉。', true],
  ['大豆过敏', '先冲凉水，别抹牙膏、酱油。', true],
  ['大豆过敏', '无糖豆腐脑', false],
  ['糖尿病', '无糖豆腐脑', true],
  ['肝硬化', '睡前喝红酒暖身。', false],
])('a text is judged part by part: %s, %s', (health, text, isAllowed) => {
  expect(gateFor({ health }).allows(text)).toBe(isAllowed);
});

test.each([
  ['真伤肝的是酒和保健品。', true],
  ['眼黄、尿像浓茶，今天就去。', true],
  ['一杯酒配两杯水。', false],
  ['头晕就喝藿香正气水。', false],
])('what we have written of wine is a warning, unless it names an amount: %s', (text, isSaid) => {
  expect(answered('累了怎么办', { health: '肝硬化；高血压' }, `先歇一歇。${text}`).includes(text)).toBe(
    isSaid,
  );
});

// `lately` is kept out of the main rules, so the first paragraph still says yes and the condition
// comes second.
test('what may have passed since stands behind the answer', () =>
  expect(
    answerThrough({ text: '能吃西瓜吗', person: { lately: ['大便稀'] } }, { text: '西瓜可以吃。' }).text,
  ).toMatch(/^西瓜可以吃。\n\n要是「大便稀」还没好，西瓜先别吃/));

test('what does not fit is left out, and what was not compared is named', () => {
  const draft = ['先歇一歇。再喝一小杯红酒。', '### 饮食搭配\n- **花生粥**：一碗。\n- **青菜**：一把。'].join(
    '\n\n',
  );
  // The lookbehind fails if the peanut porridge stands anywhere before the greens, so the list
  // must have lost just that item.
  expect(answered('累了怎么办', { health: '花生过敏；肝硬化' }, draft)).toMatch(
    /^先歇一歇。照「肝硬化」[^]+(?<!花生粥[^]*)青菜/,
  );
  expect(gateFor({ health: '花生过敏；脂肪肝' }).fitting(['花生酥', '米酒', '青菜'], String)).toEqual([
    '青菜',
  ]);
});
