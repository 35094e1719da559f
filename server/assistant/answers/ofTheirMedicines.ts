/*
 * Answers questions about the medicines somebody takes, mostly with sentences from each medicine's
 * row. ofTheirMedicines settles use on two days running, not eating, days missed and journeys in
 * that order, and only then lets OF_ALL_TAKEN choose one matter, for which the medicines are
 * picked, ordered and cut to MOST_TOLD. moreAsked and onlyMissed are narrower ways in, for a wish
 * to take more and for a missed dose alone. The drafts are built by refusing, and undefined leaves
 * the question to the caller.
 */
import type { Draft } from '../../advice/gate';
import { medicinesTaken } from '../../advice/notForThem';
import { medicinesNamed, type NamedMedicine } from '../../medicines/medicinesNamed';
import { saidOf, type MedicineMatter } from '../../medicines/saidOfMedicine';
import { meantByKind } from '../../medicines/together';
import { saidWithoutMeal } from '../../medicines/withoutMeal';
import type { Question } from './answer';
import { TWICE } from './doseAnswer';

/**
 * The lookup `told` in ofTheirMedicines is indexed by this type, so a matter added here needs an
 * entry there, and a row in OF_ALL_TAKEN to be found at all.
 */
type Matter = Extract<
  MedicineMatter,
  'tooMuch' | 'paused' | 'missed' | 'stop' | 'hours' | 'pregnant' | 'nursing' | 'driving'
>;

/** "断了一个星期，现在接着吃原来的量行吗", "两天没吃药" */
export const PAUSED =
  /(?:断|停)了[^，。]{0,5}(?:天|周|月|星期|礼拜).*(?:接着|继续|再|重新|还能|原来|怎么|咋)|(?:[几两三四五六七八九十\d]天|一?个?(?:星期|礼拜)|[一两]周)[^，。]{0,3}(?:没|忘了|漏了)[吃打服用].*(?:接着|继续|再|重新|还能|原来|怎么|咋|补)/;

/** "昨天吃了今天又吃了一次", "这周药天天吃的" */
const DAY_AFTER_DAY =
  /昨[天晚儿日].{0,12}[吃服打].{0,10}今[天早晚儿日].{0,8}又[^，。]{0,3}[吃服打]|(?:这[周几]|上周|最近)[^。]{0,8}(?:天天|每天|连着)[^，。]{0,4}[吃服打]|[药针片][^，。]{0,6}(?:天天|每天|连着)[^，。]{0,4}[吃服打][的了](?!副|会)/;
/** Meals, and what somebody takes besides on their own. */
const IS_OF_OTHERS =
  /止[疼痛]|感冒|安眠|退烧|泻药|消炎|减肥|胃药|中药|维生素|钙片|饭|菜|肉|水果|零食|外卖|火锅|糖|奶茶|疫苗|酒/;

/**
 * A meal or something taken now and then, such as a painkiller, cancels the match: only with a
 * medicine meant for each day is a dose yesterday and another today as it should be.
 */
export const isDayAfterDay = (text: string): boolean => DAY_AFTER_DAY.test(text) && !IS_OF_OTHERS.test(text);

/** "今天不想吃药了", "这药我不想再吃了", "是药三分毒，想停了" */
export const TIRED_OF_IT =
  /不(?:想|愿意?|打算)(?:再|继续|接着|天天|老|一直)*[吃服用打](?:这|那)?(?:个|些|种)?[^，。不]{0,3}[药针](?!膳|茶|酒)|[药针](?!膳)[^，。]{0,6}(?:不(?:想|愿意?)|懒得)(?:再|继续)*[吃服用打]|药[^。]{0,8}想(?:先|暂时)?(?:停|断)|想(?:先|暂时)?(?:停|断)[^，。]{0,2}药|不吃药了/;

/** "今天先不吃了行不" */
const TODAY_NOT =
  /(?:今[天晚早]|这[次顿]|先)[^，。]{0,4}不[吃打用]了?药?[^，。]{0,2}(?:[行好]|可以|没事)[^，。]{0,2}[吗么吧不？?]|少[吃用]一[天次顿]/;

/** "先停两天药行吗" */
const SOME_DAYS = /停[一两二三几][天次周][^，。]{0,3}(?:[行好]|可以|没事)/;

/**
 * Kept as a string because it is used alone in WANTS_CHILD and again inside the pattern for
 * 'pregnant', where a word like 能 or 想 must stand before it.
 */
const A_CHILD = '怀孕|备孕|怀上|(?:要|生|怀)(?:一?个)?(?:孩子|宝宝|小孩|娃)|[要生][二三]胎';
export const WANTS_CHILD = new RegExp(A_CHILD);

/** Of these people ask without a name: "能怀孕吗", "今天的药忘吃了". */
const OF_ALL_TAKEN: readonly (readonly [Matter, RegExp])[] = [
  ['tooMuch', new RegExp(`(?=.*(?:药|片|针)).*(?:${TWICE.source})`)],
  ['paused', PAUSED],
  [
    'missed',
    /(?:药|针)[^，。]{0,6}(?:忘(?!了?吃?[早午晚]?[饭餐])|漏)|(?:忘|漏)[^，。]{0,4}(?:药|针)|(?:药|针)[^，。]{0,3}(?:断|停)了[^，。]{0,4}[天周月]|^(?:这周|昨[天晚]|今[早天晚]|早上|晚上)的?忘了?[吃打]了?(?![^，。]{0,3}[饭餐菜])/,
  ],
  [
    'stop',
    new RegExp(
      `(?:能|可以|还用|要不要|是不是)[^，。]{0,5}(?:停(?![车电水课工产奶])|不用?吃|断(?![奶根]))[^，。]{0,3}[吗么吧不？?]|药[^，。]{0,3}(?:停|不吃)了?吧|不用?吃药?了[吧吗]|${SOME_DAYS.source}|(?:眼药|喷雾|吸的?药)[^，。]{0,3}还[要能用]*[滴喷吸][吗么不]|药[^，。]{0,3}(?:能|可以)[^，。]{0,3}少[吃用打]|药[^，。]{0,6}(?:隔天|减半|减量|少[吃用打])[^，。]{0,5}(?:[行好吗不吧]|可以)|是不是[^，。]{0,3}不用?吃了|药[^，。]{0,2}停了?(?:[行好]|可以)[^，。]{0,2}[吗么吧不？?]|${TODAY_NOT.source}|${TIRED_OF_IT.source}`,
    ),
  ],
  [
    'hours',
    /药[^，。]{0,4}(?:饭[前后]|空腹|睡前|早上|晚上|什么时候|啥时候|几点)[^，。]{0,4}[吃服](?!了)|药[^，。]{0,3}[吃服][^，。]{0,3}(?:饭[前后]|早上|晚上)/,
  ],
  [
    'pregnant',
    new RegExp(
      `(?:能|可以|想|打算|准备)[^，。]{0,4}(?:${A_CHILD})|备孕[^，。]{0,3}(?:注意|准备|药)|怀(?:孕|上)了?[^，。]{0,4}药|(?:是不是|会不会|可能|好像|该不会)[^，。]{0,3}怀|[两二][道条]杠`,
    ),
  ],
  [
    'nursing',
    /(?:能|可以|想)[^，。]{0,4}(?:喂奶|哺乳|喂母乳)|药[^，。]{0,6}[进到][^，。]{0,3}奶|药[^，。]{0,4}(?:别|不要|不让|得停|必须停)[^，。]{0,2}(?:喂奶|哺乳)|药[^，。]{0,8}(?:得|要|必须|非|让)[^，。]{0,3}断奶/,
  ],
  ['driving', /(?:能|可以|想)[^，。]{0,3}开车/],
];
const MOST_TOLD = 3;

/** "拔牙打麻药还能喂奶吗" */
const IS_OF_OTHER = /牙|麻药|手术|造影|酒|感冒|发[烧热]|[吃喝](?!着?[这那]?[个些种]?药)[^，。了]{2,6}/;

/** "正常了", "腿不肿了": the medicine does that. */
const IS_MANAGED = /正常|稳[了定住]|好了|没犯|降下来|不[肿疼痛喘晕]/;
const IT_IS_THE_MEDICINE = '数正常了、人舒服了，正是药在管着。';
/** With these a doctor may want it left out. */
const IS_SPECIAL = /(?<![不没])[肿疼痛喘晕吐拉]|低|慢|血(?!压药|糖药)|疹|难受|不舒服|手术|检查|镜|酒|\d|过敏/;

/** Why it goes on, for whoever wants to end what is taken every day. */
export function whyGoOn(text: string, medicine: NamedMedicine): string {
  // The lowest gravity means that the row gives no warning against stopping, so there is nothing
  // to hold them to.
  if (gravityOf(medicine) === BY_GRAVITY.length) return '';
  const today = TODAY_NOT.test(text) ? '今天这次照常用。' : '';
  return today + (IS_MANAGED.test(text) ? IT_IS_THE_MEDICINE : '');
}

/** What may have come of a missed dose is more than that. */
const IS_ILL = /烧|僵|抽[了搐]|糊涂|叫不醒|胸口|喘|出血|黑便/;

/** Who won't take anything for a cold ends nothing that matters. */
const PASSES = /感冒|发烧|咳嗽|嗓子|牙疼/;

/**
 * The position in this list is the gravity, and 0 is the gravest. A stop text that opens with 不能停
 * gives 0 and one that opens with 别 gives 1. "好了就停，别自己停" gives 2, since the lookahead bars the
 * second pattern. Rewording a row's stop text can therefore change its rank.
 */
const BY_GRAVITY: readonly RegExp[] = [/^一天也|^不能停/, /^别|^(?!.*好了就停).*别自己停/];
const gravityOf = ({ row }: NamedMedicine): number => {
  const at = BY_GRAVITY.findIndex((words) => words.test(row.stop));
  return at < 0 ? BY_GRAVITY.length : at;
};

/** How bad one more of it is. */
const harmOfMore = ({ row }: NamedMedicine): number => {
  // Only the part before the first "；" is judged, which is what holds of one dose too many.
  // "打电话问药师；心慌去急诊" gives 0, as 急诊 stands behind the mark. Here the higher number is the worse, the
  // reverse of gravityOf.
  const [once] = row.tooMuch.split('；');
  return /急诊|120/.test(once) ? 2 : /医生|测|量/.test(once) ? 1 : 0;
};

/**
 * A matter without an entry gives undefined here, which filter(Boolean) drops when the answer is
 * joined.
 */
const BEHIND: Partial<Record<Matter, string>> = {
  stop: '哪里不舒服、嫌麻烦，告诉开药的医生，换不换、减不减由他定。',
  hours: '没说到的，照药盒上写的。',
};
const BEFORE_A_CHILD =
  '想要孩子，先约开药的医生：哪天停、换成哪种、停多久才能怀，由他定。这之前药别自己停，也先避孕。';

/**
 * `about` names just the medicines handed in, so callers pass those that the text speaks of. With
 * an empty list it is an empty string.
 */
const refusing = (text: string, taken: readonly NamedMedicine[]): Draft => ({
  text,
  about: taken.map(({ called }) => called).join('、'),
  isRefusal: true,
});

const NOT_EACH_DAY = /一周只|每周|每6个月/;
const ARE_WEEKLY =
  '一周只吃一次的药，像甲氨蝶呤、阿仑膦酸钠，连着两天就多了：别再吃；甲氨蝶呤没感觉也今天就去急诊。';

/** What is right with a tablet for each day is an overdose of a weekly one. */
function dayAfterDay(taken: readonly NamedMedicine[]): Draft {
  // One medicine that is not for each day decides the whole answer: only those are named, and the
  // reassurance for daily ones is withheld, since it would be read as meant for the weekly one
  // too.
  const weekly = taken.filter(({ row }) => NOT_EACH_DAY.test(row.most));
  if (weekly.length)
    return refusing(
      `先别再吃：${weekly.map((one) => `${one.called}不是天天用的。${saidOf('tooMuch', one)}`).join('')}`,
      weekly,
    );
  // With nothing known to be taken, the answer has to hold for both cases, so the daily rule comes
  // with the warning about weekly medicines.
  return refusing(
    taken.length
      ? `${taken.map(({ called }) => called).join('、')}是每天用的，昨天、今天各一次正好，明天照常。同一天里用重了，就先别再用，打电话问药师。`
      : `看是什么药。每天吃的，昨天、今天各一次正好。${ARE_WEEKLY}`,
    taken,
  );
}

/**
 * The lookbehind keeps "吃没吃饭", which asks whether somebody has eaten, from counting as not having
 * eaten.
 */
const EATS_NOTHING =
  /忘了?吃[早午晚]?饭|(?<!吃)(?:没|不|没怎么|不怎么)(?:吃(?:早|午|晚)?(?:饭|东西)|吃什么|吃(?=[，,\s]|$)|想吃(?:饭|东西))|没胃口|吃不下|没怎么吃/;
const LOSES_WATER = /上吐下泻|吐了|呕吐|一直吐|又吐|拉肚|拉稀|腹泻/;
/**
 * The lookahead wants a word for medicine anywhere and the rest a word of asking, in either order.
 * "没吃早饭" alone has neither and is not taken for a question about a dose.
 */
const ASKS_OF_DOSE = /^(?=.*(?:药|针|胰岛素|照[吃打])).*(?:还|照|要不要|能|可以|怎么|吗|[吃打]不[吃打])/;

/** Away from home. */
const LEFT_AT_HOME =
  /(?:忘了?|没)带[^，。]{0,3}药|药[^，。]{0,5}(?:忘了?|没)带|药[^，。]{0,3}(?:吃完|用完|没了|断了)(?=.*(?:明天|再买|再开|过几天|买不到|没开))/;
const IS_ABROAD = '出国|国外|海关|入境|境外|使馆';
const PAPERS = new RegExp(`^(?=.*(?:${IS_ABROAD})).*(?:证明|病历|处方|手续|(?:能|让|可以)[^，。]{0,4}带)`);
const ABOARD =
  /^(?=.*(?:药|针|胰岛素)).*(?:(?:飞机|安检|高铁)[^。]*(?:能|可以|让)[^，。]{0,3}带|(?:能|可以|让)[^，。]{0,3}带[^。]*(?:飞机|安检|高铁)|(?:飞机|安检|高铁)[^。]*放[在]?哪)/;
const IS_CONTROLLED = /安定类|安眠|阿片|多动症/;
const WITH_MEALS = /格列（磺脲）|中药加格列|格列奈|激酶激活|管一顿饭|管饭也管半天/;
const TIME_ZONES = /^(?=.*时差).*(?:药|[吃服用])/;
const PACKS =
  /胰岛素[^，。]{0,3}(?:怎么|咋)[^，。]{0,2}带|药[^，。]{0,3}(?:怎么|咋)[^，。]{0,2}带|^(?=.*(?:高铁|火车|飞机|出门|出差|旅游|出国|去[^，。]{1,8}玩)).*药[^，。]{0,3}(?:怎么|咋)[^，。]{0,2}[弄办整]|带[^，。]{0,3}(?:什么|哪些|啥)药/;
const BY_THE_HOUR = /胰岛素|抗癫痫|抗排异|避孕/;
const INHALED = /平喘|吸入/;

/**
 * The branches run from the most pressing to the most general, and the first that fits answers.
 * "出国坐飞机，胰岛素能带吗" fits both PAPERS and ABOARD and is told about the papers. `names` is joined from
 * `taken`, so the caller makes sure that it is not empty.
 */
function onJourney(text: string, taken: readonly NamedMedicine[]): string | undefined {
  const names = taken.map(({ called }) => called).join('、');
  if (LEFT_AT_HOME.test(text)) {
    // Only medicines of gravity 0 add their own words on stopping; the others are covered by the
    // general advice to get them replaced today.
    const gravest = taken.filter((one) => gravityOf(one) === 0);
    return `别空着几天：今天就到当地的医院或药店，把${names}照原来的配上。${gravest.map((one) => saidOf('stop', one)).join('')}带上药盒或处方的照片；配不到，打电话问开药的医生。今天漏的那次，当天还能补，别吃双份。`;
  }
  const cold = taken.some(({ row }) => /胰岛素|针|单抗/.test(row.kind)) ? '针剂放保温袋，别冻着。' : '';
  // Anchored, unlike the test for `cold`: a kind that only mentions 胰岛素 further on gets the cool
  // bag but not the needles and sugar.
  const sugar = taken.some(({ row }) => /^胰岛素/.test(row.kind)) ? '针头、糖和血糖仪也随身带。' : '';
  if (PAPERS.test(text)) {
    const controlled = taken.filter(({ row }) => IS_CONTROLLED.test(row.kind));
    const asked = controlled.length
      ? `${controlled.map(({ called }) => called).join('、')}有的国家管得严，先查那边使馆的规定。`
      : '';
    return `${names}可以带，最好带上证明：请医院开一张写着药的英文名和每天用量的，处方或病历也带着。药用原盒装，放随身包，够这一趟的量再多三天。${asked}${cold}`;
  }
  if (ABOARD.test(text)) return `能带上去，放随身包里，别托运：原盒装着，带上处方。${cold}`;
  if (TIME_ZONES.test(text)) {
    const withMeals = taken.filter(({ row }) => WITH_MEALS.test(row.kind));
    const insulin = taken.some(({ row }) => /胰岛素/.test(row.kind))
      ? '长效的胰岛素，走以前先问医生怎么挪。'
      : '';
    // `insulin` is needed only in this answer. Where nothing goes with meals, BY_THE_HOUR below
    // finds insulin by itself and sends them to the doctor before they leave.
    if (withMeals.length)
      return `${withMeals.map(({ called }) => called).join('、')}跟着饭走，不跟钟点：吃饭才用，不吃就不用。别的到了就照当地的钟点，别用双份。${insulin}路上每四小时测一次血糖，糖放口袋里，低于 3.9 或手抖、出冷汗，马上吃三四块。`;
    const exact = taken.filter(({ row }) => BY_THE_HOUR.test(row.kind));
    return exact.length
      ? `${exact.map(({ called }) => called).join('、')}要按钟点来，走以前先问开药的医生怎么挪。别的一天一次的，到了就照当地的同一个钟点吃，别吃双份。`
      : `${names}到了就照当地的钟点吃，一天几次还是几次。头一回隔得长一点、短一点都没关系，别吃双份，也别漏。`;
  }
  // Undefined tells ofTheirMedicines that no journey is meant, and it goes on to the matters in
  // OF_ALL_TAKEN.
  if (!PACKS.test(text)) return undefined;
  const others = /什么|哪些|啥/.test(text) ? '再备上退烧的、口服补液盐、创可贴和体温计。' : '';
  const spray = taken.some(({ row }) => INHALED.test(row.kind))
    ? '急救的喷雾放口袋里，有肾上腺素笔也随身带。'
    : '';
  return `${names}都带上，多带三天的量，原盒装着放随身包，别托运。${spray}${cold}${sugar}拍一张处方或药盒的照片。${others}`;
}

/** These are asked of whatever somebody takes, also where that is one medicine alone. */
export const isOfAllTaken = (text: string): boolean =>
  [PAPERS, ABOARD].some((words) => words.test(text)) ||
  (/胰岛素/.test(text) && PACKS.test(text)) ||
  (!medicinesNamed(text).length &&
    [DAY_AFTER_DAY, EATS_NOTHING, LEFT_AT_HOME, TIME_ZONES, PACKS, WANTS_CHILD].some((words) =>
      words.test(text),
    ));

const IS_DIZZY = /晕|发飘/;
const IF_DIZZY =
  '头晕先坐下，量一次血压。到了 180 或不到 100，今天就打电话问开药的医生；说话不清、手脚没力、站不住，马上打 120。';
/** "降压药忘了，今天165" */
const IS_HIGH = /(?<!\d)1[4-7]\d(?!\d)/;
/**
 * Goes with IS_HIGH, which takes a number from 140 to 179 standing alone: 165 fits, while 1650 is
 * kept out by the digit guards.
 */
const IF_HIGH =
  '血压高一点，多半就是漏了这次：坐着歇十分钟再量，晚上再量一次。到了 180，或头疼得厉害、胸口疼，马上去急诊。';

/** "今天吃两颗?", "要不要多吃点" */
const ASKS_FOR_MORE =
  /^(?!.*(?:[吃喝吸打]了[两2]|又[吃吸打]了|喘|憋|疼|痛|疫苗))(?=.*(?:[吗么不吧？?]|要不要|能不能|行)).*(?:(?:吃|服|用|补)(?:[两2二]|双)[颗片粒份倍次]|多[吃吸喷服用][一两二2几半]?[点些下口颗片粒次]|加[倍量])/;
const IS_MISSED = /忘|漏|晚了|还?没[吃吸打用]/;
const IS_OF_DOSE = /药|吸|喷|漏/;

/** Nobody takes more of what they take every day, whether they missed one or think that it does nothing. */
export function moreAsked({ text, earlier, person }: Question): Draft | undefined {
  if (!ASKS_FOR_MORE.test(text) || IS_OF_OTHERS.test(text)) return undefined;
  // The wish for more must be in the text itself, but what it is about may stand in the message
  // before. "降压药忘了" followed by "今天吃两颗?" gives a talk with both 药 and 忘, and so the words on a
  // missed dose instead of those on a medicine that seems not to work.
  const [before = ''] = earlier.map((one) => one.text);
  const talk = `${before}，${text}`;
  const taken = medicinesTaken(person);
  // Rows are compared by identity, so this relies on medicinesNamed and medicinesTaken handing out
  // the same row objects. Copied rows would make each named medicine look foreign and end the
  // answer here.
  const isOther = medicinesNamed(talk).some(({ row }) => !taken.some((one) => one.row === row));
  if (!taken.length || isOther || !IS_OF_DOSE.test(talk)) return undefined;
  const meant = meantByKind(talk, taken);
  if (!meant.length) return undefined;
  const said = IS_MISSED.test(talk)
    ? meant.slice(0, MOST_TOLD).map((one) => saidOf('missed', one))
    : ['多用会过量。觉得不管用，今天打电话问开药的医生。'];
  return refusing(['不要，一次还是平常的量。', ...said].join(''), meant);
}

/** Nothing else is told with it, but for a light head without the tablets for it. */
const ONLY_MISSED = /^(?!.*(?:[疼痛抖麻吐胀慌肿烧喘抽糊]|[两三四五几\d]天|[周月]没|怀|孩子|宝宝)).*(?:忘|漏)/;

/** What is to be said of a missed dose alone: that sends nobody to hospital. */
export const onlyMissed = (question: Question): Draft | undefined =>
  ONLY_MISSED.test(question.text) &&
  OF_ALL_TAKEN.find(([, words]) => words.test(question.text))?.[0] === 'missed'
    ? ofTheirMedicines(question)
    : undefined;

/** "非布司他忘吃两天了" */
export const DAYS_MISSED =
  /(?:忘|漏|没吃|断)[^，。]{0,5}[两二三四五六几\d]天|[两二三四五六几\d]天[^，。]{0,4}(?:忘|漏|没吃)|^(?!.*(?:医生|大夫|手术|让)).*停了[两二三四五六几\d]天/;
/** "那今天的还吃吗", behind that one was missed. */
export const isOfToday = ({ text, earlier: [before] }: Question): boolean =>
  /今[天晚早][^。]{0,6}还[要能用]?[吃打用]|还[要能用]?[吃打用][^，。]{0,4}今[天晚早]/.test(text) &&
  IS_MISSED.test(before?.text ?? '');

/** Of which nobody takes the old dose again after some days without it. */
export const beginsAnew = ({ row }: NamedMedicine): boolean => /小量|原量|先别/.test(row.missed);

/**
 * Guards the sentence "今天照平常的量用一次" in saidOfToday, which would be wrong for what is taken weekly,
 * with a meal, by injection or as a contraceptive.
 */
const isOfEachDay = ({ row }: NamedMedicine): boolean =>
  !(NOT_EACH_DAY.test(row.most) || WITH_MEALS.test(row.kind) || /胰岛素|针|避孕/.test(row.kind));

/** "三天没吃药了": those that begin anew stand first, and the others together. */
function afterDays(taken: readonly NamedMedicine[]): string {
  // Daily medicines that simply go on share one sentence; the rest speak for themselves, at most
  // MOST_TOLD of them. With A and B daily and C beginning anew, C comes first and then one
  // sentence for "A、B".
  const others = taken.filter((one) => isOfEachDay(one) && !beginsAnew(one));
  // toSorted returns a copy, so `others` keeps its order for the names. The gravest lends its row
  // to the shared sentence, so the call to the doctor is added if even one of them has gravity 0.
  const [gravest] = others.toSorted((one, other) => gravityOf(one) - gravityOf(other));
  return [
    ...taken
      .filter((one) => !others.includes(one))
      .slice(0, MOST_TOLD)
      .map(saidOfToday),
    gravest ? saidOfToday({ ...gravest, called: others.map(({ called }) => called).join('、') }) : '',
  ].join('');
}

/** How whoever missed some goes on today. */
export function saidOfToday(medicine: NamedMedicine): string {
  const { called } = medicine;
  // Comes first because a daily medicine may also have to begin anew, and would otherwise be told
  // to go on with the usual dose.
  if (beginsAnew(medicine)) return saidOf('paused', medicine);
  if (!isOfEachDay(medicine)) return saidOf('missed', medicine);
  const tells = gravityOf(medicine) === 0 ? '漏了两天以上，今天就打电话告诉开药的医生。' : '';
  return `${called}今天照平常的量用一次，前面漏的别补，也别加倍。${tells}`;
}

/** What they take speaks where it matters, the gravest first. */
export function ofTheirMedicines({ text, earlier, person }: Question): Draft | undefined {
  const all = medicinesTaken(person);
  // Who calls it a mistake and takes nothing that we know has had too much of something.
  const isMistake = !all.length && text.includes('忘');
  if (isDayAfterDay(text) && !isMistake) return dayAfterDay(all);
  const named = medicinesNamed(text);
  // A medicine named in the text is taken as it is, even if it is not among those on record. Only
  // without a name are the recorded ones narrowed by the kind that the text speaks of.
  const taken = named.length ? named : meantByKind(text, all);
  // Stands before the check for an empty list on purpose: somebody who can't eat gets an answer
  // even when no medicine is known, and saidWithoutMeal may receive an empty array.
  if (EATS_NOTHING.test(text) && ASKS_OF_DOSE.test(text))
    return refusing(
      saidWithoutMeal(taken, {
        hasInsulin: /胰岛素/.test(`${text}；${person.health}`),
        losesWater: LOSES_WATER.test(text),
      }),
      taken,
    );
  if (!taken.length) return undefined;
  // Who asks how to go on after a break fits PAUSED and is left to that matter below.
  const isOfDays = /药|针/.test(text) && DAYS_MISSED.test(text) && !PAUSED.test(text);
  if (isOfDays && !IS_ILL.test(text) && !PASSES.test(text) && !IS_OF_OTHERS.test(text))
    return refusing(afterDays(taken), taken);
  const away = onJourney(text, taken);
  if (away) return refusing(away, taken);
  // The first row that fits wins, so the order of OF_ALL_TAKEN is a ranking. "药停了三天，还能接着吃吗" fits
  // both 'paused' and 'missed', and 'paused' is tried first.
  const asked = OF_ALL_TAKEN.find(([, words]) => words.test(text))?.[0];
  // "想要孩子，药能停吗" is found as 'stop', which stands before 'pregnant' in the list. Without this turn
  // they would hear why to go on, and not which medicine is barred in pregnancy.
  const isForChild = asked === 'stop' && WANTS_CHILD.test(text);
  const matter = isForChild ? 'pregnant' : asked;
  // "今天先不吃了行不" may be said of a meal.
  const isOfMeal =
    TODAY_NOT.test(text) && !/药|利尿/.test([text, ...earlier.slice(0, 2).map((one) => one.text)].join());
  // No answer is given where a wish to skip today's dose comes with a complaint, a low value or an
  // operation: telling them to take it as usual could be wrong then.
  if (matter === 'stop' && (isOfMeal || (TODAY_NOT.test(text) && IS_SPECIAL.test(text)))) return undefined;
  if (matter === 'nursing' && IS_OF_OTHER.test(text)) return undefined;
  if (!matter || (matter === 'stop' && PASSES.test(text) && !SOME_DAYS.test(text))) return undefined;
  if (matter === 'missed' && IS_ILL.test(text)) return undefined;
  // The cast holds only for matters whose field opens with a verdict such as 不能 or 可以. It is
  // therefore called just for pregnancy, nursing and driving.
  const judgedBy = (verdict: string) =>
    taken.filter(({ row }) => row[matter as 'driving'].startsWith(verdict));
  // The entries are functions so that only the one for the chosen matter runs. Where they sort,
  // the cut to MOST_TOLD afterwards drops the least grave; 'missed' keeps the order of `taken`.
  const told = {
    tooMuch: () => taken.toSorted((one, other) => harmOfMore(other) - harmOfMore(one)),
    paused: () => {
      const minded = taken.filter(beginsAnew);
      const [first] = taken;
      // If none has to begin anew, the first medicine's sentence is said once under all the names.
      // `taken` can't be empty here, as that case has returned above.
      return minded.length ? minded : [{ ...first, called: taken.map(({ called }) => called).join('、') }];
    },
    missed: () => taken,
    stop: () => taken.toSorted((one, other) => gravityOf(one) - gravityOf(other)),
    hours: () => taken.filter((one) => saidOf('hours', one)),
    pregnant: () => {
      // Those barred stand before those to ask about, so the cut loses the milder ones. Permission
      // is told only when neither is found, lest it be heard as meant for all.
      const minded = [...judgedBy('不能'), ...judgedBy('先问')];
      return minded.length ? minded : judgedBy('可以');
    },
    nursing: () => {
      const minded = [...judgedBy('不能'), ...judgedBy('先问')];
      return minded.length ? minded : judgedBy('可以');
    },
    // Has no fallback to what is allowed, so the list can be empty; the check below then returns
    // undefined.
    driving: () => [...judgedBy('不能'), ...judgedBy('看反应')],
  }
    [matter]()
    .slice(0, MOST_TOLD);
  if (!told.length) return undefined;
  // The advice for before a pregnancy is wrong for somebody who is already expecting, hence the
  // check of the group. A wish to stop for a child gets it even if no medicine is barred.
  const isPlanned =
    isForChild || (matter === 'pregnant' && person.group !== 'expecting' && judgedBy('不能').length > 0);
  // Nobody prescribed what may end at once.
  const isOver = matter === 'stop' && told.every((one) => gravityOf(one) === BY_GRAVITY.length);
  return refusing(
    [
      matter === 'tooMuch' ? '先别再吃。' : matter === 'stop' ? whyGoOn(text, told[0]) : '',
      ...told.map((one) => saidOf(matter, one)),
      matter === 'nursing' ? '药别自己停。' : '',
      matter === 'missed' && /血压|降压/.test(text)
        ? IS_HIGH.test(text)
          ? IF_HIGH
          : IS_DIZZY.test(text)
            ? IF_DIZZY
            : ''
        : '',
      isPlanned ? BEFORE_A_CHILD : isOver ? '' : BEHIND[matter],
    ]
      .filter(Boolean)
      .join(''),
    told,
  );
}
