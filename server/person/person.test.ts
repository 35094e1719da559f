/*
 * Runs questions against an in-memory store and checks who is meant and what they cannot have. The
 * first table calls whoIsMeant on bare text; most later tests take the longer way, where
 * personAsked joins question, earlier talk and archives into a person and unfitOf turns that
 * person into grounds. The last table reads healthTold directly. All tests share one store:
 * beforeAll fills the asker's family once, and tests that write more do so under other owners, so
 * that their data stays out of the asker's answers.
 */
import { DatabaseSync } from 'node:sqlite';
import { familyOf, recordsFor } from '../archive/family';
import { choosePermissions, chooseView } from '../archive/sharedParts';
import { toldBy } from '../archive/told';
import { conversationsOf, messagesOf } from '../core/conversations';
import { openRecords } from '../core/records';
import { healthTold } from './healthTold';
import { personAsked, unfitOf } from './person';
import { whoIsMeant } from './whoIsMeant';

const records = openRecords(new DatabaseSync(':memory:'));
const own = records.of('asker');
const ills = (...names: string[]) => ({ hasDisease: true, diseaseList: names });

beforeAll(() => {
  toldBy(own, 'past').write(ills('怀孕'));
  // Without a birthTime her age stays unknown, so 上了年纪 can only come from the word 奶奶.
  const granny = familyOf(own).put({ name: '李秀兰', relation: '奶奶' });
  toldBy(recordsFor(own, granny.id), 'past').write(ills('华法林'));
  familyOf(own).put({ name: '小满', relation: '女儿', birthTime: '公历 2019年05月01日' });
  familyOf(own).put({ name: '阿川', relation: '老公', userId: 'husband' });
  toldBy(records.of('husband'), 'past').write(ills('痛风'));
  familyOf(own).put({ name: '知秋', relation: '妹妹', userId: 'sister' });
  toldBy(records.of('sister'), 'past').write(ills('糖尿病'));
  // She had opened all of it, and has closed her archive since.
  choosePermissions(records.of('sister'), { medical: 'full' });
  // The closed view outweighs the permission: 妹妹能喝奶茶吗 finds no grounds below, in spite of her 糖尿病.
  chooseView(records.of('sister'), 'self');
  records.of('husband').one('privacy').write({ familyView: 'all' });
});

test.each([
  ['大姨妈疼怎么办', true, []],
  ['朋友聚会能喝点酒吗', true, []],
  ['妈妈炖了人参鸡汤能喝吗', true, []],
  ['老公的降压药我能吃吗', true, []],
  ['我爸有糖尿病，我没有，能吃西瓜吗', true, []],
  ['生完孩子怎么减肥', true, []],
  ['给婆婆买什么补品好', false, ['婆婆']],
  ['奶奶在吃华法林，能不能吃菠菜', false, ['奶奶']],
  ['孩子的奶奶血压高能吃腌菜吗', false, ['奶奶']],
  ['我和老公想去泡温泉行吗', true, ['老公']],
  ['老公坐旁边，牙疼能吃布洛芬吗', true, ['老公']],
  ['老婆在副驾晕车，吃什么药', false, ['老婆']],
  ['我有两个孩子，36岁，失眠', true, []],
  ['我家两个娃，40岁，腰疼', true, []],
  ['我有两个孩子，都发烧了', true, ['孩子']],
  ['我有两个孩子发烧了', true, ['孩子']],
  ['我有个女儿，34岁，最近总失眠', true, []],
  ['两个孩子的妈妈，睡不好怎么办', true, []],
  ['带孩子太累，腰疼怎么办', true, []],
  ['我有个女儿，三岁，总咳嗽', true, ['女儿']],
  ['抱孩子手腕疼', true, []],
  ['抱孩子就哭', false, ['孩子']],
  ['女儿说下面痒', false, ['女儿']],
  ['女儿说要少吃盐', true, []],
  ['同桌查出甲流', false, ['孩子']],
  ['我上小学的时候得过肺炎', true, []],
  ['外公外婆太宠', false, ['孩子']],
])('%s: whoever buys, cooks, carries or tells is not who is meant', (question, self, others) =>
  expect(whoIsMeant(question)).toMatchObject({ self, others }),
);

test('beyond its own talk only what the archive holds counts', () => {
  const theirs = records.of('teller');
  const { id } = conversationsOf(theirs).put({ title: '' });
  messagesOf(theirs, id).put({ role: 'user', content: '我怀孕了，对虾过敏', msg_type: 'text' });
  const groundsOf = (...said: string[]) =>
    unfitOf(personAsked({ own: theirs })('本人', '能吃什么', said)).grounds;
  // The message stored above is not passed as `said`, so it gives no grounds.
  expect(groundsOf()).toEqual([]);
  expect(groundsOf('我怀孕了，对虾过敏')).toEqual(['忌虾', '怀孕']);
  toldBy(theirs, 'past').write(ills('怀孕', '痛风'));
  expect(groundsOf()).toEqual(['痛风或尿酸高', '怀孕']);
  // It is over, whatever the archive still says.
  expect(groundsOf('我上周流产了')).toEqual(['痛风或尿酸高']);
  // 生了 begins an illness here, not a birth, so 怀孕 stays.
  expect(groundsOf('我生了一场病')).toEqual(['痛风或尿酸高', '怀孕']);
});

test.each([
  [['我在吃华法林', '华法林早就停了'], []],
  [['我在吃华法林', '华法林停了'], ['服抗凝或抗血小板的药']],
  [['我在吃华法林', '奶奶早就不吃华法林了'], ['服抗凝或抗血小板的药']],
  [['我早就不吃华法林了', '我又在吃华法林'], ['服抗凝或抗血小板的药']],
  [['我怀孕了', '我流产了'], []],
])('%j: what later words end is over', (told, grounds) => {
  const theirs = records.of(told.join());
  // The table tells things in the order they were said, but personAsked wants the latest first;
  // the copy keeps reverse() from turning the table's own row around.
  expect(unfitOf(personAsked({ own: theirs })('本人', '我能吃什么', [...told].reverse())).grounds).toEqual(
    grounds,
  );
});

test.each([
  [['宝宝从床上掉下来了', '他妈怕CT有辐射'], 'child'],
  [['儿子咳嗽一个礼拜了', '我问的是能不能吃头孢'], 'child'],
  [['6岁男孩老眨眼睛', '他奶奶老吼他', '会不会一辈子都这样'], 'child'],
  [['孩子发烧39度', '我嗓子也疼，能吃布洛芬吗'], undefined],
  [['孩子发烧39度', '我妈也烧了，她有糖尿病'], 'elder'],
])('%j is still about whoever was spoken of, until it tells of another', (said, group) => {
  // The last sentence of a row is the question; the rest become the earlier talk, latest first.
  const [question, ...before] = said.toReversed();
  expect(personAsked({ own: records.of('anybody') })('本人', question, before).group).toBe(group);
});

test('on New Year’s Day a baby of the old year is still one, and has nothing but milk', () => {
  // Ages are counted from the current date, so the clock is set before anything is asked. From 10
  // December to 1 January is 22 days, though the years alone differ by one.
  jest.useFakeTimers({ now: new Date(2027, 0, 1, 9) });
  const theirs = records.of('parent');
  familyOf(theirs).put({ name: '团团', relation: '女儿', birthTime: '公历 2026年12月10日' });
  const { grounds } = unfitOf(personAsked({ own: theirs })('本人', '团团能喝水吗'));
  // Restored before the expectation, since a failing one would leave the fake clock to later
  // tests.
  jest.useRealTimers();
  expect(grounds).toEqual(['是孩子', '不到半岁', '不到一岁']);
});

// Earlier talk stands latest first here. Twenty times 好 fills MOST_HEEDED, so what follows counts
// only where it tells something: 癫痫 and asthma do, the two questions about gout do not.
test.each([
  ['能吃螃蟹吗', [], ['怀孕']],
  ['奶奶能吃三七吗', [], ['服抗凝或抗血小板的药', '上了年纪']],
  ['老公能喝啤酒吗', [], ['痛风或尿酸高']],
  ['妹妹能喝奶茶吗', [], []],
  ['孩子能喝咖啡吗', [], ['是孩子']],
  ['我能喝咖啡吗', ['我有两个孩子，36岁'], ['怀孕']],
  ['能吃面条吗', ['会不会是胃癌', '抽烟会得肺癌吗', '怕得糖尿病'], ['怀孕']],
  ['去潜水可以吗', ['我有癫痫'], ['癫痫', '怀孕']],
  [
    '去潜水可以吗',
    [...Array<string>(20).fill('好'), '我有癫痫', '痛风能喝酒吗', 'I have asthma. Is gout bad?'],
    ['癫痫', '肺病或哮喘', '怀孕'],
  ],
  ['她能吃纳豆吗', ['我奶奶肾不好'], ['肾病', '服抗凝或抗血小板的药', '上了年纪']],
])('%s: what was told counts wherever it was told, as far as it may', (question, said, grounds) => {
  // Without `records` the husband's own account could not be reached, and his 痛风 would be missing.
  const person = personAsked({ own, records })('本人', question, said);
  expect(unfitOf(person).grounds).toEqual(grounds);
});

test.each([
  ['公历 2004年05月12日', []],
  ['公历 2018年05月12日', ['是孩子']],
])('a daughter born on %s is a child as long as she is one', (birthTime, grounds) => {
  const theirs = records.of(birthTime);
  familyOf(theirs).put({ name: '一禾', relation: '女儿', birthTime });
  const question = '我女儿能喝酒吗';
  const person = personAsked({ own: theirs })('本人', question);
  // The question is passed again as words: for the daughter of 2004, who is over 14, unfitOf reads
  // 女儿 as 家人, so the word cannot make her a child.
  expect(unfitOf(person, [question]).grounds).toEqual(grounds);
});

test.each([
  ['至今', true],
  ['长期', true],
  ['2027年6月', true],
  ['2026年12月', true],
  ['juin 2026', true],
  ['2026年11月', false],
  ['2018', false],
  ['已停', false],
])('a medicine whose end is “%s” is taken: %s', (endDate, isTaken) => {
  const theirs = records.of('patient');
  toldBy(theirs, 'past').write({ hasMedication: true, medicationList: [{ name: '华法林', endDate }] });
  // Month 11 is December, so an end in 2026年12月 still lies ahead on the 25th, while 2026年11月 is
  // over.
  expect(healthTold(theirs, new Date(2026, 11, 25))).toBe(isTaken ? '华法林' : '');
});
