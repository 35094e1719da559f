import { medicinesNamed } from '../../medicines/medicinesNamed';
import { isAnswered } from '../../topics/meaning/nearestRow';
import type { Answerer, Question } from './answer';
import { talkOf } from './matterOfTalk';
import { readingsIn } from './readingsAnswer';

const TAKEN = '[吃服打用喝贴]';
/** "吃没吃", "打过没有" and "有没有吃" */
const WHETHER = `(?:${TAKEN}没${TAKEN}|${TAKEN}(?:过|了)?(?:药|针)?(?:没有?|吗)|(?:有没有|是不是|是否)(?:已经)?${TAKEN})`;
const FORGOTTEN = '记不清|记不得|不记得|想不起来|不确定|没(?:有)?印象|印象都?没|忘了?|拿不准';
/** "又吃了一片" is one of a medicine, "又吃了一片西瓜" is not. */
const MEDICINE = /药|吃过了|胰岛素|针|[片粒](?![^\s，。？?怎要会能有没了行可])|[林平汀坦尔利胍钠]/;
/** Nobody has too much of a meal, and a vaccine that is not certain is given again. */
const OTHER = /饭|菜|早餐|水果|东西|柚|疫苗|狂犬|破伤风|牛奶|酸奶|冰箱/;

const OWN = '(?:我|今天|今早|早上|中午|晚上|刚才?|的|降压|降糖|药)*';

/** "不记得药吃过没有", and "我今天吃过药了吗", which nobody but they can know. */
export const IS_UNSURE = new RegExp(
  `(?:${FORGOTTEN}).{0,30}${WHETHER}|${WHETHER}.{0,30}(?:${FORGOTTEN})|^${OWN}(?:${TAKEN}(?:[过了]+(?:药[过了]*)?|药[过了]+)吗|${TAKEN}[过了]*(?:药[过了]*)?没有?|${TAKEN}没${TAKEN}药?)(?:来着|啊|呀|呢)*[？?。]*$`,
);
export const TWICE =
  /[吃服打]重了|重复[吃服打]了?|[吃服打]了(?:[两2]|双)[遍份]|打了[两2]次|又[吃服打]了一[遍次片粒针]|多[吃服打]了(?:一|两)[遍次回份片粒针顿]/;
const ASKS_WHETHER_TO = /可以|能不能|行不行|要不要|补/;

const ONE_MORE =
  '(?:多|再?加)[吃喝服用打喂贴]?(?:(?:[一两二三半几\\d]+个?)?(?:[次片粒颗针袋]|单位)|点(?=药|胰岛素))的?';
const HAS_MISSED = /漏|忘|吐|没吃/;
/** "要不要多吃一片降压药", "多打两个单位行吗": nothing was taken yet. */
const WHETHER_MORE = [
  new RegExp(
    `(?:要不要|用不用|需不需要|该不该|能不能|可不可以|能|可以|想)[^，。了过]{0,4}${ONE_MORE}([^，。]*)`,
  ),
  new RegExp(
    `(?<!不小心|误|已经|[今昨][天晚]|早上|刚才?)${ONE_MORE}([^，。了过]*?)(?:[行好成]|可以)[吗么不]`,
  ),
];
const RAISES_IT = '能自己加量吗';
export const asksForMore = (text: string): boolean => text.includes(RAISES_IT);

/** Whoever asks whether to take more than was prescribed asks it in one way. */
export function askedForMore(text: string, { isOfFood }: { isOfFood: boolean }): string {
  const words = HAS_MISSED.test(text) ? undefined : WHETHER_MORE.find((one) => one.test(text));
  if (!words) return text;
  return text.replace(words, (_, what: string) => {
    const medicine = what.split(/[吗么呢吧行好？?。]|可以/)[0];
    // Nobody is warned of one more slice of bread.
    return (!medicine && !isOfFood) || MEDICINE.test(medicine) || medicinesNamed(medicine).length
      ? `${medicine}${RAISES_IT}`
      : _;
  });
}

type Said = { twice: string; unsure: string };

/** The first whose name is told; the last is for all others. */
const SAID: readonly (readonly [medicine: RegExp, said: Said])[] = [
  [
    /胰岛素/,
    {
      twice:
        '现在就测血糖，先喝半杯糖水或果汁，再吃点饭，叫个人陪着你去急诊：多打的一针，几个小时后还会把血糖往下拉。手抖、出冷汗、犯糊涂，马上打 120。',
      unsure:
        '拿不准，就别再打：多打一针比漏一针险得多。先测血糖，打电话问开药的医生怎么接；手抖、出冷汗，马上喝半杯糖水。',
    },
  ],
  [
    /避孕药/,
    {
      twice: '多吃一片避孕药不要紧，最多恶心一阵。明天照常一片，药板上少的那片从备用的一板里拿。',
      unsure: '数一数药板上的格子。还是拿不准，现在就吃一片：避孕药多一片不要紧，漏了才要紧。',
    },
  ],
  [
    /./,
    {
      twice:
        '先别再吃了，现在就打电话问药师或开药的医生：说清是什么药、多吃了多少、几点吃的。头晕、心慌、犯困、出冷汗或站不稳，马上去急诊。',
      unsure: [
        '我这里没有你吃药的记录。拿不准，就当吃过了，这次别再补：多半少一次不要紧，吃双份更险。数一数药盒，下一顿照常一份。',
        '抗凝药、抗癫痫药和抗排异的药，今天就打电话问药师或开药的医生。以后用一周一格的药盒，一看就知道。',
      ].join('\n\n'),
    },
  ],
];

/** To whoever would take more than was prescribed; the first that is spoken of. */
const MORE: readonly (readonly [medicine: RegExp, says: string])[] = [
  [
    /胰岛素/,
    '别自己多打：几个小时后血糖会掉得太低，半夜最险。照原来的量打，多喝水，两小时后再测；老是高，这两天请医生调。恶心、喘或发困，现在就去急诊。',
  ],
  [/避孕药/, '不用多吃，一天一片就够；要紧的是每天同一个钟点，一片也别漏。'],
  [
    /降压药|血压/,
    '别自己加：几个小时后血压会掉得太低，一站起来就晕倒。照平常的量吃，静坐五分钟再量；几天都高，带着记录请医生加。胸口疼、说不清话或一边没力气，马上打 120。',
  ],
  [
    /降糖药|血糖/,
    '别自己加：血糖会掉得太低，手抖、出冷汗，重了叫不醒。照平常的量吃，饭后走走；几天都高，这周请医生调。恶心、喘或发困，现在就去急诊。',
  ],
  [
    /安眠药|助眠药|睡不着|失眠/,
    '别加第二片：夜里起来会摔，喘气也会变浅，喝过酒更险。躺半小时还醒着，就起来坐到困；老这样，带着药盒去睡眠门诊。',
  ],
];
const OTHERWISE =
  '别自己加：多吃不会更快好，身子先受罪。照医生或说明书写的量吃，还不管用，打电话问药师或开药的医生，加不加由他定。';

/** In sentences: "血压165", and then "要不要多吃一片". */
const LATELY = 2;
const toldLately = ({ text, earlier }: Pick<Question, 'text' | 'earlier'>) => [
  text,
  ...earlier.slice(0, LATELY).map((one) => one.text),
];

const ONE_TABLET = /^[^，。？]{0,12}多[吃服]了一[片粒][^，。？]{0,3}药?(?:怎么办|要紧吗|有事吗)?[。？?]*$/;
const HARMS_BY_ONE = /孩|娃|宝宝|儿子|女儿|岁|安眠|胰岛素|菇/;

/** One tablet too many is a matter for the pharmacist, if it is a grown-up's and nothing else is told of it. */
export function tookOneMore(question: Pick<Question, 'text' | 'person' | 'earlier'>): boolean {
  const told = toldLately(question).join('，');
  const isGrown = question.person.group !== 'child';
  return isGrown && /药/.test(told) && ONE_TABLET.test(question.text) && !HARMS_BY_ONE.test(told);
}

/** Whoever took a medicine, or may have taken it, is not told to catch up on it. */
export const doseAnswer: Answerer = (question) => {
  const { text } = question;
  if (asksForMore(text)) {
    const [says] = toldLately(question).flatMap(
      (one) => MORE.find(([medicine]) => medicine.test(one))?.[1] ?? [],
    );
    const { matter } = talkOf(question.earlier);
    if (!says && matter && isAnswered(text, matter.found.topic)) return undefined;
    const judged = readingsIn(question)?.judged;
    return { text: [judged, says ?? OTHERWISE].filter(Boolean).join('。'), isRefusal: true };
  }
  if (OTHER.test(text)) return undefined;
  const isTwice = TWICE.test(text) && MEDICINE.test(text) && !ASKS_WHETHER_TO.test(text);
  if (!isTwice && !IS_UNSURE.test(text)) return undefined;
  const [, said] = SAID.find(([medicine]) => medicine.test(text))!;
  return { text: isTwice ? said.twice : said.unsure, isRefusal: true };
};
