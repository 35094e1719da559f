import { isFit, unfitFor } from './unfitFor';

const foods =
  (...told: string[]) =>
  (food: string) =>
    isFit(food, unfitFor({ words: told }).foods);

test.each<[told: string, unfit: string, fit: string]>([
  ['我对鱼过敏，帮我制定7天的计划', '鲈鱼 1 条', '豆腐 200 克'],
  ['海鲜过敏，想睡好一点', '虾仁冬瓜汤', '冬瓜鸡丝汤'],
  ['我吃花生、芒果都会过敏', '芒果', '核桃'],
  ['对花生、芒果过敏', '芒果', '核桃'],
  ['有糖尿病', '红枣 2 颗', '青菜 200 克'],
  ['血糖有点高', '山药小米粥', '番茄豆腐汤'],
  ['我吃素', '鸡胸 100 克', '黑木耳 20 克'],
  ['清真饮食', '瘦肉汤', '鸡胸 100 克'],
  ['我有肝硬化', '黄酒 50 毫升', '豆腐'],
  ['痛风好几年了', '鲈鱼', '冬瓜'],
  ['吃着华法林', '黑木耳', '大米'],
  ['我怀孕三个月了', '薏米水', '山药'],
  ['不能吃辣的，也不吃香菜', '香菜', '小葱'],
  ['一喝牛奶就拉肚子', '牛奶 1 杯', '豆腐'],
  ["I'm allergic to fish and eggs", '鸡蛋面', '豆腐'],
  ['忌口：吃素', '红肉', '维生素'],
  ['忌口：乳糖不耐受', '拿铁', '忍耐受累'],
  ['对芒果过敏', '杨枝甘露', '苹果'],
  ['有蚕豆病', '兰花豆', '毛豆'],
  ['对大豆过敏', '无糖豆腐脑', '别抹牙膏、酱油'],
  ['我心衰', '一天大约两升半', '加水 1000 毫升煮开'],
])('%s', (told, unfit, fit) => {
  expect(foods(told)(unfit)).toBe(false);
  expect(foods(told)(fit)).toBe(true);
});

test.each([
  '我对花粉过敏，想调理鼻子',
  '帮我制定缓解换季过敏的计划',
  '我没有糖尿病，血压不高',
  '最近不吃早饭，没怀孕',
  '帮我制定7天的助眠计划',
  'help me sleep better',
  '能不能少吃点糖',
  '不吃海鲜行吗',
  '邻居说不能吃西兰花 真的假的',
  '脚趾疼得不敢碰昨天吃了海鲜',
  '吃完想吐是怎么回事',
])('nothing is unfit after: %s', (told) => {
  expect(Object.values(unfitFor({ words: [told] })).flat()).toEqual([]);
});

test('notes of the archive: a medicine and pollen are no foods', () => {
  const words = ['高血压；芒果过敏；花粉过敏；忌口：海鲜过敏、忌生冷、不吃香菜；阿莫西林'];
  expect(unfitFor({ words }).grounds).toEqual(['忌芒果', '忌海鲜', '忌生冷', '忌香菜', '血压高']);
  expect(unfitFor({ notes: ['忌口：青霉素、花粉、海鲜、酒精、忌生冷'] }).named).toEqual([
    '海鲜',
    '酒精',
    '生冷',
  ]);
});

test('a name that nobody knows is told as not compared, and bans nothing', () => {
  const { bans, unchecked } = unfitFor({
    notes: ['折耳根过敏', '忌口：低盐、树番茄果冻、无', '禁用万古霉素'],
  });
  expect(unfitFor({ notes: ['别嘌醇过敏'] }).bans).toContainEqual({
    ground: '别嘌醇过敏',
    what: '别嘌醇',
    kind: 'medicine',
    patterns: ['别嘌醇'],
  });
  expect([bans.map(({ what }) => what), unchecked]).toEqual([['树番茄果冻'], ['折耳根', '万古霉素']]);
});

test.each<[told: string, unfit: string, fit: string]>([
  ['刚做完膝盖手术', '八段锦前三式', '坐着松一松'],
  ['我坐轮椅', '慢走 15 分钟', '坐着松一松'],
  ['两周前做了关节置换', '快走 30 分钟', '吸四呼六'],
  ['高血压', '两手攀足固肾腰', '两手托天理三焦'],
  ['膝盖疼', '靠墙静蹲', '慢走 15 分钟'],
  ['怀孕了', '按足三里', '慢走 15 分钟'],
])('%s: %s is left out', (told, unfit, fit) => {
  const { strains } = unfitFor({ words: [told] });
  expect([isFit(unfit, strains), isFit(fit, strains)]).toEqual([false, true]);
});
