import { answerThrough } from './gate';

const answered = (text: string, health: string, isComplaint = false) =>
  answerThrough({ text, person: { health } }, { text: '四十度的水，泡十二分钟。', isComplaint }).text;

test.each([
  ['能泡脚吗', '截瘫', /^照「截瘫」这一条：泡脚只用37 ℃以下/],
  ['能泡脚吗', '正在化疗', /^照「化疗」这一条：泡脚可以/],
  ['能泡脚吗', '癫痫', /^四十度/],
  ['能热敷吗', '心衰', /^四十度/],
  ['能坐飞机吗', '血液透析', /^照「透析」这一条：出门前先约好/],
  ['能去西藏吗', '腹主动脉瘤', /^有「主动脉瘤」，这件事先问血管外科。\n\n这些别等/],
])('the gravely ill hear what was written for them, or their doctor: %s (%s)', (text, health, expected) => {
  expect(answered(text, health)).toMatch(expected);
});

test.each([
  ['腰疼怎么办', '腹主动脉瘤', /^有「主动脉瘤」，这样的马上去急诊：[^。]*腰[^]*四十度/],
  ['腰疼怎么办', '癫痫', /^四十度[^]*先问神经内科/],
  ['发烧怎么办', '血液透析', /^有「透析」，发烧这样办：到 37.5 ℃/],
])('a complaint of theirs may be another matter: %s (%s)', (text, health, expected) => {
  expect(answered(text, health, true)).toMatch(expected);
});

test.each([
  ['要拔牙', '阿仑膦酸钠', /^先别急着拔/],
  ['拔牙后能喝粥吗', '阿仑膦酸钠', /^(?!先别急着拔)/],
  ['三天没大便了', '氯氮平', /今天就去看医生/],
  ['老口渴', '碳酸锂', /^吃着碳酸锂口渴[^。]*都常见/],
  ['能喝咖啡吗', '碳酸锂', /咖啡每天喝得差不多/],
  ['拉肚子两天了', '甲氨蝶呤', /^这一次的药先别用/],
  ['吸着氧能炒菜吗', '家庭氧疗', /^吸着氧不能靠近灶火/],
  ['吃了口奶油，嘴周围起红疙瘩', '牛奶过敏', /^这是牛奶过敏/],
  ['嘴周围起红疙瘩', '牛奶过敏', /^(?!这是牛奶过敏)/],
  ['恶心没胃口', '达格列净', /血酮/],
  ['药断了两天，发烧，身上僵', '帕金森病', /^现在就去急诊/],
  ['眼睛红', '青光眼', /^不疼、不胀、看得清/],
  ['眼睛又红又疼', '青光眼', /马上去眼科急诊/],
  ['拉肚子两天了', '缬沙坦', /^拉了一两次、还能吃喝，药照吃/],
  ['能翻身吗', '人工髋关节', /夹个枕头/],
  ['身上起红疹子，有点痒', '别嘌醇', /^这个降尿酸的药马上停/],
  ['手脚发麻', '异烟肼', /维生素 B6/],
  ['尿是红色的', '利福平', /^这是利福平的颜色/],
  ['尿黄得像浓茶', '利福平', /今天就去结核科抽血查肝功能/],
])('what they take or have speaks first where it matters: %s (%s)', (text, health, expected) => {
  expect(answered(text, health, true)).toMatch(expected);
});
