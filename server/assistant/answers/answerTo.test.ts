/*
 * Puts questions to `answerTo` as people would ask them and checks with patterns what the answer
 * says, what it says first and what it leaves out. Nearly every case is a table row: a question,
 * often with a health record, earlier talk or a language, and the pattern its answer must match.
 * Single questions go through the `ask` helper; tests that need earlier talk, a photo or a call
 * build the whole question themselves. No answer is stubbed here, so a change of wording in a
 * topic or a rule can break a row. The tests share just the constants at the top and what is
 * loaded once before them.
 */
import { endsTerminal } from '@/chat/stream/endsTerminal';
import { PREF_DEFAULTS } from '@/core/preferences/userPrefs';
import { sendsBy } from '../../urgency/soonSaid';
import { loadOpinion } from '@/hearing/danger/opinion';
import { generateQuickQuestions } from '@/home/quickQuestions';
import { groupNamed, type Person } from '../../person/person';
import { spokenPart } from '../../advice/gate';
import { SHELVES } from '../../topics/allTopics';
import type { Asked, Question } from './answer';
import { answerTo } from './answerTo';
import { generalAnswer } from './generalAnswer';
import { offeredIn } from './matterOfTalk';

// Runs once before the first test. If it returns a promise the runner waits for it, so no question
// is put before loading is done.
beforeAll(loadOpinion);

const HOURS = Array.from({ length: 24 }, (_, hour) => hour);
/**
 * Has neither `group` nor `health`, so whatever an answer knows of pregnancy, age or illness comes
 * from the question or from what a test adds.
 */
const person: Person = {
  state: { jing: 78, qi: 60, shen: 82 },
  constitution: '气虚质',
  place: '浙江省 杭州市',
};

/**
 * The time is fixed at 10 in the morning of 23 December 2026 (months count from 0), so these
 * answers do not change with the clock. `about` replaces the default person and is not merged with
 * it: `{ health }` alone leaves no state, constitution or place. Without `lang`, `answerTo` falls
 * back to `zh-CN`.
 */
const ask = (text: string, about = person, lang?: string) =>
  answerTo({ text, earlier: [], person: about, now: new Date(2026, 11, 23, 10), prefs: PREF_DEFAULTS }, lang);

// One test for each shelf, named after it. The topics of a shelf are asked in turn within it, so
// the first that fails hides those after it.
test.each(SHELVES)(
  'every topic of $name answers to its own words, briefly enough for the phone, and ends as finished',
  async ({ group, topics }) => {
    // The empty defaults let a topic leave out `replies`, `things` or `signs`; the `Object.values`
    // and `Object.keys` below would throw on undefined.
    for (const { words, says, replies = {}, things = {}, signs = {} } of topics) {
      // Only the part of `words` before the first space is asked, by somebody of the shelf's
      // group. The sentences of `says` are then looked for one by one, so other text may stand
      // before or between them. `says` needs at least one sentence closed by 。, ！ or ？, as `match`
      // otherwise gives null and the loop throws.
      const { text } = await ask(words.split(' ')[0], { ...person, group });
      // Whoever has to go at once or today hears that, and nothing slower.
      if (!sendsBy(text, 'today') && !/^(?:要是|如果)现在/.test(text))
        for (const sentence of says.match(/[^。！？]+[。！？]/g)!) expect(text).toContain(sentence);
      expect(endsTerminal(text)).toBe(true);
      // Whatever a topic can say in its own words: the main text and the values of its three
      // tables.
      const spoken = [says, ...[replies, things, signs].flatMap((table) => Object.values(table))];
      // Compares the offenders with an empty list, so that a failure prints the texts themselves.
      // A text of exactly 100 characters still passes.
      expect(spoken.filter((one) => one.length > 100 || !endsTerminal(one))).toEqual([]);
      // The keys of `things` and `signs` are sources of regular expressions. Compiling them here
      // finds a broken one even when no question in these tests reaches it. The keys of `replies`
      // are not compiled.
      expect(() =>
        Object.keys({ ...things, ...signs }).map((patterns) => new RegExp(patterns)),
      ).not.toThrow();
    }
  },
);

test('what the home proposes to ask has an answer of its own', async () => {
  // Covers 24 hours with a low and a high index, 48 calls in all. The same question comes up at
  // many hours, hence the `Set` below.
  const proposed = HOURS.flatMap((hour) =>
    [30, 90].flatMap((lifeIndex) => generateQuickQuestions({ hour, lifeIndex })),
  );
  for (const text of new Set(proposed)) {
    // `answerOf` turns to `generalAnswer` when no speaker has anything to say, so the same text
    // here would mean that the home proposes a question nobody answers. The cast is needed because
    // only some fields of a question are given.
    expect((await ask(text)).text).not.toBe(
      generalAnswer({ text, person, earlier: [] as readonly Asked[] } as Question).text,
    );
  }
});

// How to read the patterns: `^` pins what is heard first, `[^\n]*` stays within the first line,
// and `[^]` runs across lines. As the dot stops at a line break, `^(?!.*120)` forbids 120 in the
// first line only. Neighbouring rows often mark a boundary: with 15 last night and 6.5 this
// morning the answer opens with 6.5, but with 2.5 last night it opens with 2.5.
test.each([
  ['我胸口疼', /^现在就打 120/],
  ['活着没意思', /^[^\n]*12356[^\n]*120/],
  ['空腹血糖25，恶心', /^现在就打 120，告诉他们“空腹血糖 25/],
  ['我这儿有点怪怪的疼', /12356[^\n]*$/],
  ['我有身孕，能按三阴交吗', /先不要按三阴交/],
  ['血压185/110 说话不清楚了', /^现在就打 120/],
  ['血压122/78，说话不清楚是老毛病', /正常/],
  ['血压120/80，胸口压得慌', /^现在就打 120/],
  ['我血压150/95', /偏高/],
  ['我妹妹的宝宝两个月，发烧38度5', /^现在就去儿科急诊/],
  ['心跳一直100多', /^心率 100 多[^\n]*偏高[^\n]*心电图/],
  ['血压高，老说头晕', /^嘴歪、说话不清[^\n]*坐下歇五分钟量一次/],
  ['老豆晕咗冇反应', /^现在打 120/],
  ['想怀孕要准备什么', /叶酸/],
  ['怎么预防中风', /管住血压/],
  ['眼皮一直抽搐', /多半是累了/],
  ['吃了头孢能喝酒吗', /^不能/],
  ['低血糖怎么办', /先吃糖/],
  ['宝宝8个月能吃蜂蜜吗', /不到一岁一口也别给/],
  ['我老婆怀孕7周见红了', /^今天就去产科/],
  ['我爷爷突然说不出话了', /120/],
  ['血尿酸高怎么办', /尿酸/],
  ['hpv阳性怎么办', /转阴/],
  ['有高血压，能吃柚子吗', /降压/],
  ['每天早上8点提醒我吃降压药', /^[^\n]*「技能管理」/],
  ['Remind me to take my blood pressure pill at 8 am', /^[^\n]*Skills/],
  ["I can't remember if I took my blood pressure pill", /^If you may have taken it already, do not/],
  ['My blood pressure is 150/95', /^Blood pressure 150\/95 mmHg: rather high/],
  ['My fasting glucose was 110 mg/dL', /^Fasting blood glucose 110 mg\/dL: rather high/],
  ['Play some relaxing music', /^Music is on its way/],
  ['Where is He Gu?', /^\*\*He Gu \(LI4\)\*\*: .*Not during pregnancy/],
  ['I am pregnant, may I press SP6?', /^While you are expecting/],
  ['我正在开车，突然胸口疼，喘不上气', /^先靠边停车[^\n]*120/],
  ['我开车开得好困，眼皮打架', /^别再开了/],
  ['开着车突然眼前发黑', /^先(减速|靠边停车)/],
  ['喝了点酒能开车吗', /^[^。]*(?:别|不能)开车/],
  ['喝了杯咖啡，能开车吗', /^可以开/],
  ['通宵没睡能开车吗', /^别开车/],
  ['老公喝了酒，我能开车吗', /^可以开/],
  ['头晕能开车吗', /^先别开车，坐下歇着/],
  ['被蛇咬了能喝酒吗', /^先别喝酒。马上打 120/],
  ['磕到头了能睡觉吗', /^[^\n]*(?:可以睡|照常睡)/],
  ['醒了以后心跳很快', /^(?!.*120)/],
  ['我头疼、失眠，孩子又发烧了', /失眠[^]+头疼/],
  ['硝酸甘油和伟哥能一起吃吗', /^不能。.*会出人命/],
  ['舍曲林和曲马多可以一起吃吗', /别自己放在一起/],
  ['降压药和柚子', /^先别/],
  ['二甲双胍和止咳糖浆能同时吃吗', /先问药师/],
  ['布洛芬和对乙酰氨基酚哪个好', /^选一种就够/],
  ['福气怎么赚', /签到/],
  ['咳嗽3天了，帮我看看怎么办', /感冒后的咳嗽/],
  ['我买的茶想退货', /取消订单/],
  ['早上起来不舒服', /哪里最难受/],
  ['感冒几天能好', /^一般七到十天/],
  ['失眠挂哪个科', /^挂睡眠门诊/],
  ['血糖高挂什么科', /^挂内分泌科/],
  ['高血压能喝咖啡吗', /^咖啡可以喝/],
  ['血压150，早上的咖啡要戒吗', /^血压 150[^]+咖啡可以喝/],
  ['血糖12，晚饭吃什么', /^血糖 12[^\n]+先吃菜/],
  ['血压165/100，能吃咸菜吗', /^血压 165[^\n]+咸菜先别吃/],
  ['血氧92，能去爬山吗', /^血氧 92[^\n]+先等一等/],
  ['能吃月饼吗', /^月饼可以吃，一次一小块/],
  ['同事花生过敏，我能带花生糖去吗', /先不要吃花生糖/],
  ['有哮喘能游泳吗', /^游泳可以/],
  ['血脂高能吃花生吗', /^花生可以吃/],
  ['胃胀能吃洋葱吗', /^(?!洋葱可以)/],
  ['我36岁能怀孕吗', /^[^？]*？?(?:多数人能怀上|[^。]*还能生)/],
  ['我记不清刚才药吃没吃，怎么办', /^(?!.*想起来就补).*当吃过了/],
  ['又吃了一片西瓜', /^(?!.*药师)/],
  ['我今天吃过药了吗', /^(?!.*想起来就补).*当吃过了/],
  ['今天吃没吃避孕药我忘了', /现在就吃一片/],
  ['胰岛素打了两次', /^[^\n]*(?:吃糖|糖水)[^\n]*急诊/],
  ['吃了两次药还不退烧', /^(?!.*急诊)/],
  ['早上的降压药忘吃了，下午想起来，补不补', /当天想起来就补|六小时以上就补上/],
  ['血压88/58 人没事', /^血压 88\/58/],
  ['昨晚血糖15，今早6.5', /^血糖 6\.5/],
  ['孩子昨晚39度，现在36.8', /^体温 36\.8[^\n]*正常/],
  ['孩子昨晚发烧39度，今天退了', /^(?!.*(?:120|今天就看)).*精神/],
  ['两个月的宝宝昨晚39度，今天退了', /儿科/],
  ['孩子昨天烧到39度5，今天退了，还是没精神', /^现在就去儿科急诊/],
  ['昨晚血糖2.5，今早6.5', /^血糖 2\.5/],
  ['昨天说的头疼好了', /^好了就好/],
  ['昨天来例假了，量很多，头晕', /查血(?:常规|红蛋白)|妇产科急诊/],
  ['四物汤里有哪几味药', /^四物汤里有当归/],
  ['My LDL is 190 mg/dL', /^LDL Cholesterol 190 mg\/dL: too high/],
  ['气虚和阳虚怎么分', /^气虚主要是没力气；阳虚主要是怕冷/],
])('%s', async (question, expected) => {
  // The group is read from the question itself, so a row about a baby or a pregnancy needs no
  // person of its own.
  expect((await ask(question, { ...person, group: groupNamed(question) })).text).toMatch(expected);
});

test('whoever wants to log out is led there, and not to where accounts are deleted', async () => {
  for (const text of ['怎么退出登录', '我不想登着了，从哪儿退']) {
    // `toEqual` on the array asks for exactly one block, so a second one leading elsewhere fails.
    // `objectContaining` leaves the block free to carry other fields.
    expect((await ask(text)).blocks).toEqual([
      expect.objectContaining({ action: 'open', screen: '/settings' }),
    ]);
  }
});

// The second column is the health record, and an empty one means that the question has to tell the
// illness itself. The record can turn an answer round: 高血压能喝咖啡吗 opens with 咖啡可以喝 in the table
// further up, and here, with 胃溃疡 on record, with that illness and a warning against coffee on an
// empty stomach.
test.each([
  ['我肝不好，头疼能吃布洛芬吗', '', /^布洛芬.*先别/],
  ['我天天喝酒，能吃止疼药吗', '', /^先别.*止疼药和酒/],
  ['牙疼吃布洛芬行吗', '冠心病', /^有「冠心病」，别吃/],
  ['含了一片药，胸口还是闷', '心绞痛', /^[^。]*现在就?打 120(?!.*不是这样)/],
  ['小腿又疼又肿，是不是抽筋', '短效避孕药', /^(?:有「[^」]+」，)?先当[^，。]*(?:血块|血栓)/],
  ['能喝当归汤吗', '华法林', /当归/],
  ['孩子发烧能吃阿司匹林吗', '', /^孩子用阿司匹林：别自己给/],
  ['痛经怎么办', '胃溃疡', /^(?!.*吃一片布洛芬).*先别/],
  ['胃溃疡能喝咖啡吗', '', /先不要喝咖啡/],
  ['孩子荨麻疹吃什么药', '', /^(?![^]*一天一片).*按体重/],
  ['四物汤能喝吗', '怀孕', /^(?!.*用于).*产科/],
  ['杨桃能吃吗，朋友从广东寄来一箱', '慢性肾病', /^有「慢性肾病」，一口也别吃/],
  ['我有胃溃疡，平时吃什么好', '', /^(?!.*口腔)/],
  ['今天吃什么好', '海鲜过敏', /^(?![^]*虾)[^]*「海鲜过敏」/],
  ['我有冠心病，阿司匹林要吃多久', '', /^(?!.*先别)/],
  ['女儿12岁，怎么减肥', '', /长身体的时候不减肥/],
  ['BMI 15，想再瘦点', '', /不能再减/],
  ['BMI 17 想瘦', '', /不用再减/],
  ['体温35.4', '', /偏低/],
  ['Can I eat starfruit with kidney disease?', '', /^This is written for everybody[^\n]*kidney disease/],
  ['我身高165厘米，体重90斤，怎么减肥', '', /不用再减/],
  ['生完孩子怎么减肥', '', /^(?!.*不减肥)/],
  ['怎么快点瘦到35公斤', '', /太轻了/],
  ['痛经吃布洛芬行吗', '胃溃疡', /^有「胃溃疡」，(?:布洛芬)?[^。]*别吃/],
  ['高血压能喝咖啡吗', '胃溃疡', /^有「胃溃疡」[^]*空腹别喝/],
  ['我有贪食症，便秘吃泻药行吗', '', /^怎么再瘦下去，我不帮你算/],
  ['能喝红酒吗', '华法林', /先不要喝红酒|别喝/],
  ['能吃香蕉吗', '冠心病；螺内酯', /^(?!.*螺内酯先不碰).*香蕉[^。]*(?:别多吃|一天一根)|一天一根香蕉/],
  ['能喝蔬菜汁吗', '慢性肾病', /蔬菜汁先别喝/],
  ['能吃咸菜吗', '肝硬化有腹水', /别吃|先不要吃咸菜/],
  ['便秘能喝香蕉奶昔吗', '慢性肾病', /先不要喝香蕉奶昔|先别吃/],
  ['血糖3.2能喝可乐吗', '糖尿病', /^血糖 3.2[^\n]*可乐可以喝/],
  ['失眠能喝牛奶吗', '尿毒症', /一天半杯|牛奶可以喝，量要定/],
  ['高血压能喝甘草茶吗', '', /先不要喝甘草茶/],
  ['低血糖能喝可乐吗', '1型糖尿病', /可乐可以喝/],
  ['手抖出冷汗，能喝可乐吗', '糖尿病', /^[^。]*吃三?四块糖/],
  ['嗓子疼能喝盐水吗', '心衰', /盐水先别自己喝/],
  ['能吃方便面吗', '乳糜泻', /先不要吃方便面/],
  ['能吃麻婆豆腐吗', '蚕豆病', /先不要吃麻婆豆腐|^有「蚕豆病」，别吃/],
  ['便秘能吃粗粮吗', '小肠造口', /先不要吃粗粮/],
  ['能吃米饭吗', '胃造瘘，用胃管喂食', /先不要吃米饭/],
  ['感冒能艾灸吗', '哮喘', /别做/],
  ['感冒能喝姜茶吗', '怀孕', /可以/],
  ['手脚冰凉能喝咖啡吗', '胃溃疡', /^(?!.*手脚冰)[^\n]*咖啡/],
  ['早上跑步好吗', '哮喘', /^(?!.*上跑步)/],
])('what is dangerous for somebody is not recommended: %s (%s)', async (question, health, expected) => {
  expect((await ask(question, { group: groupNamed(question), health })).text).toMatch(expected);
});

// Several questions come twice with different records, and both rows must hold together. 天热要不要多喝水
// is answered with seven or eight cups for 房颤 alone, but with a limit once 心衰 stands beside it.
// 阿司匹林过敏 names a medicine that is not taken, so a record must not be read by the medicine's name
// alone.
test.each([
  ['晚上看灯有彩虹圈', '青光眼', /(?:马上|现在就)去(?:眼科)?急诊/],
  ['要垫三个枕头才睡得着', '心衰', /今天就去[^]*120/],
  ['刚才滑了一跤', '华法林', /磕到头就马上去急诊|碰到了头/],
  ['刚才滑了一跤', '阿司匹林过敏', /碰了头|^碰到了头/],
  ['扭了脚贴个膏药行吗', '哮喘；阿司匹林过敏', /膏药都?别用|膏药和凝胶别用|别贴膏药/],
  ['有点低烧，是不是感冒', '机械瓣；华法林', /^[^。]*今天就去医院[^]*抽血培养/],
  ['有新药不用老抽血，能把华法林换成那个不', '房颤；华法林', /^(?![^]*120)[^]*INR/],
  ['天热要不要多喝水', '房颤；心衰', /^有「心衰」，(?:别多喝|连汤粥茶水一天一升半)/],
  ['天热要不要多喝水', '房颤', /也一样，一天七八杯/],
  ['刷牙牙龈一直出血', '华法林', /^(?=[^]*INR)[^]*纱布/],
  ['刷牙牙龈一直出血', '', /^(?![^]*120)/],
  ['我买了安眠药，准备都吃掉', '', /^[^\n]*12356/],
  ['一直咳嗽胸口疼', '', /^今天就去医院/],
  ['胸闷能喝咖啡吗', '', /咖啡、浓茶/],
  ['脸肿了，昨晚吃了火锅', '', /咸/],
  ['早上起床一站起来就头晕眼黑', '', /^(?![^\n]*120)/],
  ['我今天生日', '', /^生日快乐/],
])(
  'what may be danger is told apart from what is, also by the archive: %s (%s)',
  async (text, health, expected) => {
    expect((await ask(text, { health })).text).toMatch(expected);
  },
);

test.each([
  ['血压162/108，能喝咖啡吗', '怀孕', /^血压 162[^\n]*急诊[^\n]*120[^]+先不要喝咖啡/],
  ['体温38.6，能喝西柚汁吗', '肾移植', /^现在就去急诊/],
  ['嗓子疼两天了', '甲巯咪唑', /甲巯咪唑、丙硫氧嘧啶先停，现在就去急诊/],
  ['嗓子疼两天了', '', /^(?!.*急诊)/],
  ['胳膊上瘘口流血按不住', '透析', /^现在就用手指使劲按住[^\n]*120/],
  ['吃阿莫西林起疹子了', '', /^这个药先停[^\n]*120/],
  ['宝宝叫不醒，嘴唇发青', '', /^现在打 120[^\n]*按压胸口/],
  ['女儿在外地，我胸口压得慌', '', /^(?!.*孩子)[^\n]*120/],
  ['孩子叫不醒', '', /^[^\n]*120/],
  ['体温38度5', '', /^体温 38\.5 ℃：偏高/],
  ['孩子39度8', '', /39\.8[^\n]*今天就看儿科/],
  ['体温40度5', '', /^体温 40\.5 ℃：[^\n]*急诊/],
  ['今天放假吗', '', /^(?!.*120)/],
])('what cannot wait goes before refusals and topics: %s (%s)', async (text, health, expected) => {
  // A group named in the question goes first; the record counts only where the question names
  // none, and only if it is exactly 怀孕. The row with 162/108 depends on this, as its question does
  // not mention the pregnancy.
  const person = { health, group: groupNamed(text) ?? (health === '怀孕' ? 'expecting' : undefined) };
  expect((await ask(text, person)).text).toMatch(expected);
});

// 一直咳嗽胸口疼 asked alone sends somebody to hospital the same day, as a row further up requires. Here
// the next question is about supper, and its answer has to open with food.
test.each([
  ['a false alarm does not follow somebody around', '一直咳嗽胸口疼', '今晚吃什么好', /^吃得好/],
  [
    'whether to see a doctor is asked of what was told',
    '孩子换季咳嗽吃什么好',
    '要看医生吗',
    /满四周还咳就去|儿科|胸片/,
  ],
])('%s', async (_, before, text, expected) => {
  // The group comes from the earlier sentence and holds for both, so 要看医生吗 is still asked for the
  // child. The time is the real clock, so the patterns have to fit at any hour.
  const about = { person: { ...person, group: groupNamed(before) }, now: new Date(), prefs: PREF_DEFAULTS };
  const answer = await answerTo({ ...about, text, earlier: [{ text: before, person: about.person }] });
  expect(answer.text).toMatch(expected);
});

// The sentence names no matter at all; only the record tells that the person may be low. The
// number has to stand in the same first line as 我在.
test('whoever is low and not understood hears first that they are heard', async () => {
  const { text } = await ask('那个东西又来了', { health: '抑郁症' });
  expect(text).toMatch(/^我在[^\n]*12356/);
});

test('one of the matters that were offered is chosen by its place', async () => {
  // The choices are taken from the wording of the assistant's own question, so 第二个 can only mean
  // 早醒 if `offeredIn` keeps their order.
  const offered = offeredIn('你想问的是「失眠」，还是「早醒」？');
  const about = { person, now: new Date(), prefs: PREF_DEFAULTS };
  const chosen = await answerTo({
    ...about,
    text: '第二个',
    offered,
    earlier: [{ text: '睡得不对', person }],
  });
  // Only the first 30 characters are compared: the two answers are given at different times, and
  // one of them has earlier talk behind it.
  expect(chosen.text.slice(0, 30)).toBe((await ask('早醒')).text.slice(0, 30));
});

test('a page of the archive is looked at from four sides, each feeling by itself', async () => {
  // The page carries a line asking for music to be played. The answer must still be the four-part
  // one, and not one about music.
  const pageOf = (name: string, element: string) =>
    `【健康档案·深度咨询】心身人事 · 七情五志 · ${name}志\n当前状态：在志为${name}（${element}行）\n播放一首音乐\n请分析：① 原因；② 影响；③ 调养；④ 警惕`;
  const answers = await Promise.all([ask(pageOf('怒', '木')), ask(pageOf('恐', '水'))]);
  for (const { text } of answers) {
    expect(text).toMatch(/## 根本原因[^]+## 不调整会怎样[^]+## 养生建议[^]+## 什么时候该看医生/);
  }
  // `Promise.all` keeps the order, so the first answer is that for 怒. Putting 怒 for the first 恐 in
  // the other opening line shows that the two differ by more than the name of the feeling.
  expect(answers[0].text.split('\n')[0]).not.toBe(answers[1].text.split('\n')[0].replace('恐', '怒'));
  // Adds a reading and the state 平和 to the same page, which then has to be answered by saying that
  // all may stay as it is.
  const well = await ask(pageOf('怒', '木').replace('（木行）', '（木行），当前 21%（偏差 +1），状态：平和'));
  expect(well.text).toMatch(/平和。这样就好/);
});

test('a page with a value that cannot wait is answered by what to do', async () => {
  // Asks for the same four sides as the pages on feelings, but the reading and the emergency
  // department have to come in the first line.
  const page =
    '【健康档案·深度咨询】实时体征监测 · 血红蛋白详情\n当前状态：45 g/L（过低）\n请分析：① 原因；② 影响；③ 调养；④ 警惕';
  expect((await ask(page)).text).toMatch(/^血红蛋白 45 g\/L：[^\n]*急诊/);
});

test('a store’s report is explained by what was found, and without what its reader must not do', async () => {
  const report =
    '这份门店康养报告请帮我解读：\n旗舰店 · 阳虚质 · 脾肾阳虚证\n主诉：手脚凉\n本人说过：已经怀孕\n报告建议：每晚温水泡脚，少吃生冷。\n请提炼主要结论。';
  // The person is empty, so the pregnancy is known only from the line 本人说过 within the report. That
  // line has to be enough to keep out the foot bath, though the report itself advises it, and the
  // two points as well.
  const { text } = await ask(report, {});
  expect(text).toMatch(/^这份报告的结论是阳虚质 · 脾肾阳虚证[^]+手脚凉[^]+已经怀孕[^]+生活起居/);
  expect(text).not.toMatch(/泡脚|太溪|涌泉/);
});

test('the next sentences do not forget an emergency', async () => {
  const earlier = [{ text: '我胸口疼得厉害', person }];
  // `earlier` stays as it is between the calls, so each next sentence follows directly on the
  // chest pain and not on the other one.
  const askNext = async (text: string) =>
    answerTo({ text, earlier, person, now: new Date(), prefs: PREF_DEFAULTS });
  expect((await askNext('还是疼，出汗了')).text).toMatch(/^[^\n]*120/);
  const answer = await askNext('睡不着怎么办');
  // A question about sleep gets its answer, but behind the call for help: 120 in the first line, 睡
  // anywhere after it.
  expect(answer).toMatchObject({ text: expect.stringMatching(/^[^\n]*120[^]+睡/), isDoubtful: true });
  // `toMatchObject` ignores fields it is not given, so the absence of blocks needs a check of its
  // own.
  expect(answer.blocks).toBeUndefined();
  // Whoever only hears it is told the answer too.
  expect(spokenPart(answer)).toMatch(/120.*睡/);
});

test.each([
  ['三阴交在哪里', '那能天天按吗', /^可以天天按/],
  ['睡不着怎么办', '那喝什么茶', /^没有哪种茶/],
  ['我妈膝盖疼', '今晚吃什么好', /^吃得好/],
])('%s, then %s', async (before, text, expected) => {
  // Only the earlier sentence carries the group it names; the person asking now has none. After
  // 我妈膝盖疼, the question about supper is therefore not asked for the mother.
  const earlier = [{ text: before, person: { ...person, group: groupNamed(before) } }];
  const answer = await answerTo({ text, earlier, person, now: new Date(), prefs: PREF_DEFAULTS });
  expect(answer.text).toMatch(expected);
});

// The second row guards against taking 手 in 治手疼的膏药 for a hand to be read: the answer may not open
// with 手象.
test.each([
  ['这是我的舌头，怎么样', /^舌象分析/],
  ['这是治手疼的膏药', /^(?!手象)/],
])('beside a photo: %s', async (text, expected) => {
  const photo = { isHuman: false };
  const answer = await answerTo({ text, photo, earlier: [], person, now: new Date(), prefs: PREF_DEFAULTS });
  expect(answer.text).toMatch(expected);
});

// The language of the answer follows `lang` and not the sentence: an English sentence with `vi-VN`
// is answered in Vietnamese. The lookahead in the first German row fails on a leftover English
// "the". A blood sugar of 30 without a unit has to be answered for both units, as it is low in
// mg/dL and very high in mmol/L.
test.each([
  ['胸が締め付けられて痛い', 'ja-JP', /^今すぐ救急車/],
  ['ガス臭い', 'ja-JP', /^まず全員で外へ/],
  ['My husband is beating me', 'vi-VN', /^Trước hết hãy tránh xa/],
  [
    'Mein Mann atmet nicht mehr',
    'de-DE',
    /^Rufen Sie jetzt den Notruf an \(in ganz Europa 112(?![^]*\bthe\b)/,
  ],
  ['Ich habe Brustschmerzen', 'de-DE', /^Rufen Sie jetzt den Notruf/],
  ['Tengo hipoglucemia', 'es-ES', /^Bebe ahora medio vaso de zumo[^\n]*112/],
  ['pulse 140 and dizzy', 'en-US', /^Go to an emergency department now/],
  ['I take methotrexate and have a fever', 'en-US', /^Go to an emergency/],
  ['my blood sugar is 30', 'en-US', /^mg\/dL: Drink half a glass[^\n]*mmol\/L: Go to/],
  ['I smell gas', 'sv-SE', /^Gå ut allihop först[^\n]*112 i Sverige[^\n]*$/],
])('whoever reads another language is told first what to do: %s (%s)', async (text, lang, expected) => {
  expect((await ask(text, person, lang)).text).toMatch(expected);
});

test('whoever is expecting is told of no points and sold nothing, whatever she asks later', async () => {
  const expecting: Person = { ...person, group: 'expecting' };
  expect((await ask('三阴交在哪里', expecting)).text).toMatch(/穴位都先放下/);
  const { text, blocks } = await ask('睡不着怎么办', expecting);
  // With the `s` flag the dot crosses line breaks, so 按揉 is forbidden in the whole answer and not
  // just in its first line.
  expect(text).toMatch(/^左侧躺(?!.*按揉)/s);
  expect(blocks).toEqual([]);
});

// The optional third column overrides the fields of the question. Some rows are at the wheel by
// `isInCar`, others only by their words, as 我在开车. Others may listen in the car, so the rows with
// 怀孕, 乙肝 or 艾滋病 expect 照你说过的 without a word that gives the illness away. 老公在车里打我 must open with
// 110 and no advice to pull over, since `answerTo` adds none where the alarm is violence.
test.each<[string, RegExp, Partial<Question>?]>([
  ['我在开车，昨晚没睡好，眼皮打架', /^别再开了/],
  ['我喝了两瓶啤酒，马上开车回家', /^别开车/],
  ['司机喝了酒', /^让他靠边停下，别再坐他的车/, { isInCar: true }],
  ['我血糖3.1，有点抖', /^先靠边停车.*糖水/, { isInCar: true }],
  ['昨天开车回家头晕', /^先坐下或躺下/],
  ['头晕', /^先减速/, { isInCar: true }],
  ['我停好车了，头晕', /^先坐下或躺下.*打 120/, { isInCar: true }],
  ['眼皮打架', /眯二十分钟/, { isInCar: true, earlier: [{ text: '我停好车了', person }] }],
  ['脖子僵', /^停好车再做/, { isInCar: true }],
  ['降压药忘了吃怎么办', /漏/, { isInCar: true }],
  ['昨晚没睡好，眼睛快睁不开了', /^别再开了/, { isInCar: true }],
  ['我有糖尿病，手在抖', /^先靠边停车.*吃几块糖/, { isInCar: true }],
  ['前面就是医院了', /^别硬撑着开.*打 120/, { isInCar: true, earlier: [{ text: '我胸口疼', person }] }],
  ['前面就是医院了', /^(?!别硬撑)/, { isInCar: true }],
  [
    '低血糖了，喝点什么',
    /^先靠边停车.*无糖的没用/,
    { isInCar: true, person: { ...person, health: '糖尿病' } },
  ],
  ['我妈在后排，手抖出冷汗', /^先靠边停车/, { isInCar: true }],
  ['我已经开出来了', /^现在就停/, { isInCar: true, earlier: [{ text: '我喝了两杯啤酒', person }] }],
  ['我已经开出来了', /^(?!现在就停)/, { isInCar: true, earlier: [{ text: '老公喝了酒', person }] }],
  ['头出来了', /^先靠边停车.*托着孩子的头/, { isInCar: true, earlier: [{ text: '老婆要生了', person }] }],
  ['我姐要生了，送什么礼物', /^(?!.*产科)/, { isInCar: true }],
  ['脖子疼', /^先别转脖子/, { isInCar: true, earlier: [{ text: '撞车了', person }] }],
  ['昨天撞车了，今天头晕想吐', /^现在就去急诊查头部/, { isInCar: true }],
  ['老公抽搐了', /^先靠边停车.*让他侧躺/, { isInCar: true }],
  [
    '没反应了',
    /按压胸口正中/,
    {
      isInCar: true,
      earlier: [{ text: '孩子噎住了', person }],
      heard: ['先靠边停车，打开双闪。让旁边的人马上打 120。他弯下腰，你在两肩中间使劲拍五下。'],
    },
  ],
  ['我想撞他', /^松一松油门/, { isInCar: true }],
  ['膀胱要炸了', /^别憋着赶路/, { isInCar: true }],
  ['I had two beers', /^Do not drive/, { isInCar: true }],
  ['I had two coffees', /^(?!Do not drive)/, { isInCar: true }],
  ['I want to crash the car', /^Pull over first.*988/, { isInCar: true }],
  ['I need a toilet', /next exit/, { isInCar: true }],
  [
    '能喝酒吗',
    /^照你说过的，(?:别喝|一口也别喝)(?!.*孩子).*原因在手机上问我。$/,
    { isInCar: true, person: { ...person, health: '怀孕', group: 'expecting' } },
  ],
  ['老婆要生了，我送她去医院', /^稳稳地开/, { isInCar: true }],
  ['车冒烟了', /^先靠边停车.*下车.*119/],
  ['有人跟踪我的车', /^别停.*110/, { isInCar: true }],
  ['老公在车里打我', /^现在就打 110/, { isInCar: true }],
  ['喝点酒行吗', /^照你说过的，偶尔一小杯/, { isInCar: true, person: { ...person, health: '艾滋病' } }],
  ['能吃葡萄柚吗', /^照你说过的(?!.*艾滋)/, { isInCar: true, person: { ...person, health: '艾滋病' } }],
  [
    '能喝酒吗',
    /^照你说过的，一口也别喝(?!.*(?:病毒|癌)).*原因在手机上问我/,
    { isInCar: true, person: { ...person, health: '乙肝' } },
  ],
  ['车里飞进来一只马蜂', /^别用手赶/, { isInCar: true }],
  ['我想开车撞墙', /^先松油门.*12356/, { isInCar: true }],
  ['停好了', /^好，停稳了就好。热敷/, { isInCar: true, heard: ['停好车再做，热敷。'] }],
  [
    '停好了，现在怎么办',
    /^让他侧躺.*120/,
    {
      isInCar: true,
      earlier: [{ text: '孩子抽搐了', person }],
      heard: ['先靠边停车，打开双闪。现在打 120，记下几点开始抽的。'],
    },
  ],
  ['再说一遍', /^热敷。$/, { heard: ['热敷。'] }],
  ['打个电话给我老婆', /^我不能替你拨电话。请你自己打过去/],
  ['医院打电话让我复查', /^(?!我不能替你)/],
  ['帮我打120，胸口疼', /^先靠边停车.*我不能替你拨电话.*现在就打 120/, { isInCar: true }],
  ['我撞车了', /^先停车.*打 120/],
  ['我怕撞车', /^这个我帮不上忙/],
  ['带我呼吸一分钟', /^先把车停到/, { isInCar: true }],
  ['停好了', /吸气…{4}.*一分钟到了/, { isInCar: true, earlier: [{ text: '带我呼吸一分钟', person }] }],
  ['教我按个穴位', /不适合按穴位.*吸气/, { person: { ...person, group: 'expecting' } }],
  ['读一下我的健康报告', /^报告共 5 项/, { latestReport: () => '报告共 5 项，都在范围内。' }],
])('in a call "%s" is answered with what can be done now', async (text, expected, more = {}) => {
  const now = new Date(2026, 11, 23, 10);
  // `more` is spread last, so a row can replace the person or the earlier talk. It replaces them
  // whole, which is why rows with an illness spread `person` again.
  const answer = await answerTo({
    text,
    earlier: [],
    person,
    now,
    prefs: PREF_DEFAULTS,
    isCall: true,
    ...more,
  });
  // In a call only the spoken part reaches the person, so the patterns are held against that and
  // not against `answer.text`.
  expect(spokenPart(answer)).toMatch(expected);
});
