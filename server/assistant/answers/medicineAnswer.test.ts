import { PREF_DEFAULTS } from '@/core/preferences/userPrefs';
import { loadOpinion } from '@/hearing/danger/opinion';
import { forgottenRecords } from '../../core/records';
import { groupNamed } from '../../person/person';
import { answerFor } from '../answerFor';
import { answerTo } from './answerTo';

beforeAll(loadOpinion);

async function answers(text: string, health: string, expected: RegExp) {
  const person = { health, group: groupNamed(text), tells: text };
  const { text: said } = await answerTo({ text, person, earlier: [], now: new Date(), prefs: PREF_DEFAULTS });
  expect(said).toMatch(expected);
}

test.each([
  ['能吃异维A酸吗', '', /怀孕绝不能吃|怀孕/],
  ['怀孕能吃布洛芬吗', '', /^(布洛芬|怀孕时不能用布洛芬)/],
  ['甲氨蝶呤忘了吃', '', /绝不加倍/],
  ['忘了氨氯地平吃没吃', '', /别再补/],
  ['氟伐他汀和瑞舒伐他汀哪个好', '', /^(?!.*别自己放在一起)/],
  ['奥美拉唑要吃多久', '', /^奥美拉唑[^]*好了就停/],
  ['能吃普萘洛尔吗', '哮喘', /^普萘洛尔先别用/],
  ['能吃氨氯地平吗', '哮喘', /^(?!.*先别用)/],
  ['能吃开瑞坦吗', '华法林', /^没查到[^]*INR/],
  ['能怀孕吗', '异维A酸', /^怀孕时不能用异维A酸/],
  ['今天的药忘吃了', '甲氨蝶呤', /绝不加倍/],
  ['能吃阿莫西林吗', '青霉素过敏', /^阿莫西林一口也别用/],
  ['不想吃药了', '维生素C；氯氮平', /^氯氮平别自己停/],
  ['我不想吃药了', '', /^要接着吃/],
  ['感冒了不想吃药', '氯氮平', /^(?!氯氮平别自己停)/],
  ['药饭后吃行吗', '恩替卡韦', /空腹/],
  ['想要孩子了', '他克莫司；吗替麦考酚酯', /^怀孕时不能用吗替麦考酚酯/],
  ['能吃白加黑吗', '截瘫', /先别自己用/],
  ['吃着缬沙坦能吃柚子吗', '', /照常吃/],
  ['能吃阿奇霉素吗', '华法林', /别自己放在一起/],
  ['宝宝8个月发烧能吃美林吗', '', /每公斤体重/],
  ['女儿4个月能吃美林吗', '', /6个月以下的孩子不用|不给孩子吃/],
])('%s (%s)', answers);

test.each([
  ['宝宝3个月牛奶过敏，喝什么奶粉', '', /^奶不能断[^。]*水解[^。]*氨基酸/],
  ['宝宝3个月乳糖不耐能喝奶粉吗', '', /^奶照喂/],
  ['宝宝7个月能喝牛奶吗', '', /^牛奶满一岁再喝/],
  ['能吃坚果吗', '坚果过敏', /^照「坚果过敏」这一条，先不要吃/],
  ['能喝酸奶吗', '牛奶过敏', /^照「牛奶过敏」这一条，先不要喝/],
  ['能献血吗', '哮喘', /先问血站/],
  ['嗓子疼能吃吲哚菁绿吗', '', /不认得/],
])('nobody is told to have what harms them, and no baby is left without milk: %s (%s)', answers);

test.each([
  [['我爸吃秋水仙碱', '今天拉了八趟了，这药还接着吃吗'], /^秋水仙碱先停/],
  [['牙疼能吃布洛芬吗', '我有胃溃疡', '得吃多久药'], /^(?!布洛芬好了就停)/],
  [['我胃溃疡，能吃布洛芬吗', '那对乙酰氨基酚我能吃吗'], /^对乙酰氨基酚多数人/],
  [['医生给我开了舍曲林', '感冒了能吃泰诺吗', '觉得好多了，能停吗'], /^舍曲林别自己停/],
  [['我在吃优甲乐', '钙片什么时候吃'], /隔4小时/],
  [['孩子两岁，吃美林行吗', '她11公斤，吃多少'], /55到110毫克/],
  [['孩子发烧刚吃了美林', '还烧，能再吃泰诺林吗'], /隔4到6小时/],
])('a talk goes on about the medicine that is taken: %s', async (sentences, expected) => {
  const [text, ...earlier] = sentences.toReversed();
  const own = forgottenRecords();
  expect((await answerFor({ own }, { text, earlier })).text).toMatch(expected);
});
