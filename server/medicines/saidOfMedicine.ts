import type { Medicine } from './medicine';
import type { NamedMedicine } from './medicinesNamed';
import { OF_KINDS } from './ofKinds';
import {
  FOOD,
  ofBoth,
  ofFood,
  partsOf,
  reasonIn,
  withoutReason,
  type Harm,
  type Together,
  type Verdict,
} from './together';

/** What people want to know of a medicine that they name. */
export type MedicineMatter =
  | 'tooMuch'
  | 'paused'
  | 'missed'
  | 'pregnant'
  | 'nursing'
  | 'driving'
  | 'notWith'
  | 'stop'
  | 'hours'
  | 'most'
  | 'danger'
  | 'notIf';

const IS_LABELLED = /^(?:[^，；：]{1,8}，)?[^，；：]{1,24}：/;

/** The parts of a field as one reads them: what has a heading of its own begins anew. */
const flowing = (field: string): string =>
  field.split('；').reduce((said, part) => `${said}${IS_LABELLED.test(part) ? '。' : '，'}${part}`);

/** "漏了一次，想起就补" and "漏了一次。控释片：想起就补" */
const goingOn = (first: string, field: string): string =>
  `${first}${IS_LABELLED.test(field) ? '。' : '，'}${flowing(field)}。`;

/** What stands in brackets tells why, and not when. */
const IS_WHY = /会|伤|更|容易|可能|靠|酒精/;

type Verdicts = Readonly<Record<string, (name: string) => string>>;

const WITH_CHILD: Verdicts = {
  可以: (name) => `怀孕时可以用${name}`,
  先问: (name) => `怀孕或备孕时用${name}，先问产科医生`,
  不能: (name) => `怀孕时不能用${name}`,
  不适用: (name) => `${name}是给男人用的，怀孕时别碰`,
};
const AT_THE_BREAST: Verdicts = {
  可以: (name) => `喂奶时可以用${name}`,
  先问: (name) => `喂奶时用${name}，先问医生或药师`,
  不能: (name) => `喂奶时不能用${name}`,
  不适用: (name) => `${name}是给男人用的，喂奶时别碰`,
};
const AT_THE_WHEEL: Verdicts = {
  可以: (name) => `用了${name}可以开车`,
  看反应: (name) => `用了${name}能不能开车，看你的反应`,
  不能: (name) => `用了${name}不能开车`,
};

/** What goes with a verdict that has nothing else. */
const ALONE: Readonly<Record<string, string>> = {
  怀孕时不能用: '已经用了，今天就把药名和日子告诉产科医生',
  喂奶时不能用: '非用不可，先问医生是换药还是停喂几天',
  能不能开车: '头晕、犯困、看不清就不开',
};

function judged(verdicts: Verdicts, name: string, field: string): string {
  const [word, ...more] = field.split('：');
  const said = verdicts[word](name);
  if (more.length) return `${said}：${flowing(more.join('：'))}。`;
  const alone = Object.entries(ALONE).find(([words]) => said.includes(words))?.[1];
  return `${said}。${alone ? `${alone}。` : ''}`;
}

/** What of its measure tells when to take it. */
const HOURS = /空腹|[饭餐]|早[上晚]|清早|晚上|睡前|同一时间|同一天|一周只/;
const hoursIn = ({ most }: Medicine): string =>
  most
    .split('；')
    .filter((part) => HOURS.test(part))
    .join('；');

/** "停了5天以上不能按原量吃，当天问医生" */
const AFTER_DAYS = /^[^，；：]{0,6}(?:停|漏)[了过]?[^，；]{0,5}[天周]/;
const FROM_LITTLE = /小量|原量|先别/;

/** The most of a day is no single dose: "0.8克（0.2克一片，一天最多4次）" */
const DAY_FIRST = /(?<![\d.])(\d[\d.]{0,5}(?:克|毫克|粒|片|袋))（([^（）]{1,60})）/g;
const onceFirst = (most: string): string =>
  most.replace(DAY_FIRST, (all, day: string, once: string) =>
    /一[次片粒袋]|隔/.test(once) ? `${once}，一天加起来最多${day}` : all,
  );

const SAID: Readonly<Record<MedicineMatter, (name: string, row: Medicine) => string>> = {
  tooMuch: (name, { tooMuch }) => `${name}${flowing(tooMuch)}。`,
  paused: (name, { missed, stop }) => {
    const part = `${missed}；${stop}`.split('；').find((one) => AFTER_DAYS.test(one));
    if (!part) return `${name}停过几天：前几天的别补，今天就打电话问开药的医生怎么接着吃。`;
    return `${name}${part}。${FROM_LITTLE.test(part) ? '问到以前，别一下子吃回原来的量；别的药照吃。' : '前几天的别补。'}`;
  },
  missed: (name, { missed }) => goingOn(`漏了一次${name}`, missed),
  pregnant: (name, { pregnant }) => judged(WITH_CHILD, name, pregnant),
  nursing: (name, { nursing }) => judged(AT_THE_BREAST, name, nursing),
  driving: (name, { driving }) => judged(AT_THE_WHEEL, name, driving),
  notWith: (name, { notWith }) => `和${name}相冲的：${notWith}。`,
  stop: (name, { stop }) => `${name}${flowing(stop)}。`,
  hours: (name, row) => {
    const hours = hoursIn(row);
    return hours && `${name}这样吃：${flowing(hours)}。`;
  },
  most: (name, { most }) => `${name}的量：${flowing(onceFirst(most))}。`,
  danger: (name, { danger }) => `用着${name}，有这些别等。${flowing(danger)}。`,
  notIf: (name, { notIf }) =>
    `这些人不能用${name}，或要先问医生：${notIf.replace(/（[^（）]*）/g, (why) => (IS_WHY.test(why) ? '' : why))}。`,
};

/** The same as a topic says of all herbs. */
export const HERBS_ARE_FOR_ONE =
  '中药要看人开方，同样睡不好，用的药可能正好相反。别抄别人的方子，也别照网上自己抓；附子、何首乌这些，用错了会伤心伤肝。';

/** The only place where the facts of a medicine become sentences; empty where its row tells nothing of that. */
export const saidOf = (matter: MedicineMatter, { called, row }: NamedMedicine): string =>
  SAID[matter](called, row);

const IS_HARMLESS = /常见/;

/** For who must not have it, and may have taken it already: what mostly passes would read like leave to go on. */
export const saidIfTaken = ({ called, row }: NamedMedicine): string => {
  const grave = row.danger.split('；').filter((part) => !IS_HARMLESS.test(part));
  return grave.length ? `已经用了${called}的，有这些别等。${flowing(grave.join('；'))}。` : '';
};

/** What harms the mother at once, `together` with another medicine, goes before what her baby may get of it. */
export const saidForBaby = (
  matter: 'pregnant' | 'nursing',
  medicine: NamedMedicine,
  together: string | undefined,
): string => (medicine.row[matter].startsWith('不能') ? '' : (together ?? '')) + saidOf(matter, medicine);

/** "任何新药3到5天后查INR", "别的药隔1到2小时" */
export const saidOfAnyOther = ({ called, row }: NamedMedicine): string => {
  const part = partsOf(row.notWith).find((one) => /^任何新药|^别的药隔/.test(one));
  return part ? `${called}：${part}。` : '';
};

const CONTRACEPTIVE = /避孕|优思|妈富隆|达英/;

/** How one notices that there is too much of it in the blood. */
const POISONED: readonly (readonly [medicine: RegExp, signs: string])[] = [
  [/秋水仙碱/, '拉肚子、呕吐、肌肉没力'],
  [/卡马西平|得理多/, '头晕、看东西重影、走不稳'],
  [/锂/, '手抖得厉害、走不稳、说话含糊'],
  [/地高辛/, '恶心、看东西发黄、心跳很慢或乱'],
  [/茶碱/, '心慌、一直吐、抽搐'],
];

/** What two do to each other; `of` is the one whose strength the other changes. */
const HARMS: Readonly<Record<Harm, (of: string) => string>> = {
  bleeding: () => '血更不容易凝，胃和脑都可能大出血',
  stomachBleeds: () => '胃更容易出血',
  pressureFalls: () => '血压会一下子掉下去',
  pressureRises: () => '血压会突然冲高',
  serotonin: () => '会发烧、发抖、神志不清，重的会要命',
  breath: () => '两样都会压住呼吸，睡着了可能就停下来',
  drowsy: () => '会太困、站不稳',
  sugarFalls: () => '血糖会突然掉下去',
  sugarRises: () => '血糖会升高',
  potassiumRises: () => '血钾会升得太高，心跳会出事',
  potassiumFalls: () => '血钾会掉得太低，心跳会乱',
  heartbeat: () => '心跳会太慢或乱掉',
  seizure: () => '可能抽搐',
  kidneys: () => '会伤肾',
  liver: () => '会伤肝',
  marrow: () => '会伤骨髓',
  muscles: () => '他汀会积起来，伤肌肉和肾',
  flush: () => '轻的脸红、心慌，重的会休克',
  poison: (of) => {
    const signs = POISONED.find(([medicine]) => medicine.test(of))?.[1];
    return `${of || '药'}会在身体里变浓，副作用变重，重的会中毒${signs ? `，${signs}就马上去急诊` : ''}`;
  },
  weaker: (of) => (CONTRACEPTIVE.test(of) ? `${of}会失灵，这段时间加上套` : `${of || '药'}会变弱，不管用`),
  blocked: () => '药会吸收不进去',
  twice: () => '里面有一样的成分，叠起来就过量了',
};

const TELLS_WHAT_TO_DO = /[选换停查隔]|只吃|定才/;
/** "酒：吃药时和停药7天内" */
const HOW_LONG = /：([^：天时]*[天时][^：]*)$/;
const IS_OPPOSED = /^十[八九]/;

/** What happens to whoever has both, and what else to do. */
export function harmSaid({ harm, of = '', note, ofSome }: Together): string {
  const reason = reasonIn(note) ?? '';
  const time = HOW_LONG.exec(note)?.[1];
  const todo = TELLS_WHAT_TO_DO.test(reason) ? reason : time && `${time}都算`;
  const which = ofSome ? '只有几种会这样，说出药名，我再替你对' : '';
  return [harm ? HARMS[harm](of) : todo ? '' : reason.replace(/^先问$/, ''), todo, which]
    .filter(Boolean)
    .join('；');
}

/** Whether two things may meet, by their names. */
export function saidTogether(both: string, known: Together): string {
  const why = harmSaid(known);
  const because = why ? `：${why}` : '';
  if (IS_OPPOSED.test(reasonIn(known.note) ?? ''))
    return `${both}别一起用，它们在中药的「${reasonIn(known.note)}」里，叠在一起会更毒，或一味毁掉另一味。方子里真有这两味，先别煎，打电话问开方的医生。`;
  if (known.harm === 'twice') return `${both}别一起用${because}。选一样就够，照盒子上的量。`;
  if (known.harm === 'weaker' && CONTRACEPTIVE.test(known.of ?? ''))
    return `靠不住：${both}一起用，避孕药会失灵。从现在起每次用避孕套，那个药停了也再用一个月；想要省事的，问妇科能不能放节育环。别为了避孕自己停药。`;
  const said: Readonly<Record<Verdict, string>> = {
    never: `不能。${both}一起用会出人命${because}。${known.harm === 'pressureFalls' ? '刚一起用了，马上打 120，躺平、把脚垫高，两样都别再用' : '已经一起用了，今天就去医院，把药盒带上'}。`,
    ask: `${both}别自己放在一起${because}。医生知道你两样都用、让你照吃的，就照吃；他不知道，今天先打电话问他。`,
    avoid: `${known.ofSome ? '先别' : '不能'}。${both}别碰到一起${because}。`,
    apart: `${both}别同时用${known.harm === 'blocked' ? '，不然药吸收不进去' : ''}：${reasonIn(known.note) ?? known.note}。`,
    counted: `${both}可以一起用，里面一样的成分要加起来算量。`,
    steady: `${both}可以一起吃，每天吃得差不多一样多就好。`,
    fine: FOOD.test(known.note)
      ? `${both}：${known.note}。`
      : `${both}可以一起用，${/可合用，(.+)/.exec(known.note)?.[1] ?? '照医生开的量'}。`,
  };
  return said[known.verdict];
}

const OF_PAIN = /布洛芬类|老式止痛/;
const INSTEAD_OF_PAIN = '要止疼退烧，问药师能不能用小量的对乙酰氨基酚。';

/** Whether two medicines may meet, where either row speaks of the other. */
export function saidOfBoth(one: NamedMedicine, other: NamedMedicine): string | undefined {
  const known = ofBoth(one, other);
  const instead = [one, other].some(({ row }) => OF_PAIN.test(row.kind)) ? INSTEAD_OF_PAIN : '';
  return (
    known && saidTogether(`${one.called}和${other.called}`, known) + (known.verdict === 'ask' ? instead : '')
  );
}

/** What the row says of a food or a drink. */
export function saidOfFood(medicine: NamedMedicine, food: string): string | undefined {
  const known = ofFood(medicine, food);
  if (!known) return undefined;
  const { verdict, note } = known;
  const what = withoutReason(note);
  const why = harmSaid(known);
  if (verdict === 'fine' || verdict === 'steady' || /^避开/.test(note))
    return `用着${medicine.called}，${note}。`;
  return verdict === 'apart'
    ? `${what}和${medicine.called}别同时：${reasonIn(note) ?? '隔开几小时'}。`
    : `用着${medicine.called}，${what}别碰${why ? `：${why}` : ''}。`;
}

const NOBODY = '谁都不吃';
export const IS_PRESCRIBED = /^照医生开的|由医生定|先看医生/;
/** Sold in shops, and dangerous all the same. */
const IS_DANGEROUS = /只由医生|一口也不|绝不加量|有毒|朱砂|含汞|乌头|蟾酥|雄黄|伤肝|阿片|致命/;

/** How much of it to take, without what holds of another name in its row. */
const measureOf = ({ called, names, row }: NamedMedicine): string =>
  flowing(
    onceFirst(row.most)
      .split('；')
      .filter((part) => part.includes(called) || !names.some((name) => part.includes(name)))
      .join('；'),
  );

/** Whether anybody may have it, of whom nothing is known that speaks against it; of some all that they noted was compared. */
export function saidGenerally(
  medicine: NamedMedicine,
  { isCompared = false }: { isCompared?: boolean } = {},
): string {
  const { called, row } = medicine;
  const isFree = !/医生/.test(row.most) && !IS_DANGEROUS.test(`${row.kind}${row.most}`);
  if (isCompared && isFree && row.notIf !== NOBODY)
    return `照你记下的病和药，${called}可以用。${saidOf('most', medicine)}还有没记下的病，先问药师。`;
  if (row.notIf === NOBODY) return `${called}一口也别吃。${saidOf('tooMuch', medicine)}`;
  if (IS_DANGEROUS.test(`${row.kind}${row.most}`))
    return `${called}别自己买来用，要医生看过、定好量。${saidOf('notIf', medicine)}`;
  const first = IS_PRESCRIBED.test(row.most)
    ? `${called}要医生开了才用，别自己买。`
    : `${called}多数人可以用${measureOf(medicine).replace(/^(?=.)/, '：')}。`;
  return `${first}${saidOf('notIf', medicine)}`;
}

/** Of one name in a row that nobody shall have: "减肥茶一口也不吃（会出人命）". */
export const saidOfNever = ({ called, row }: NamedMedicine): string | undefined =>
  row.most.split('；').find((one) => one.includes(called) && one.includes('一口也不'));

/** For these the doctor decides, by how bad it is or how much they take. */
const MAY_BE_FINE =
  /先问|先说|严重|很差|减量|隔天|低于|没控制|没压住|没治|正犯|加重|照用|小量|近期|刚|选|看糖|先告诉|定|不好/;

/** What helps in place of a kind that somebody must not take on their own. */
const INSTEAD: readonly (readonly [kind: RegExp, instead: string])[] = [
  [OF_PAIN, INSTEAD_OF_PAIN],
  [/抗血小板药/, '医生为心脏开给你的，照吃，别自己停；为了止疼退烧，就换一种，先问药师。'],
  [/减肥药/, '想改体重，先去营养科，让医生看过检查再说。'],
  [/感冒药/, '先多睡、用生理盐水洗鼻子；要吃药，让药师挑一种单方的。'],
  [/安定类|安眠|助眠/, '连着两周睡不好，去睡眠门诊，由医生来挑药和定量。'],
  [/(?<!止)泻药|润滑通便/, '便秘先从水、菜和走动来；还是不行，问医生能不能用乳果糖。'],
  [/含雌激素的避孕药/, '去妇科换一种不含雌激素的办法，这之前用套。'],
  [/壮阳药/, '先去心内科问过，再去男科。'],
  [/活血/, '汤里、药酒里的也算；已经吃了，这两天去查一次凝血。'],
];

/**
 * What the row says against somebody of whom these words tell. Whoever only reads of it among other advice hears nothing where
 * their doctor may allow it.
 */
export function saidAgainst(
  { called, row }: NamedMedicine,
  told: RegExp,
  { isAskedFor = true }: { isAskedFor?: boolean } = {},
): string | undefined {
  const fields = row.notIf.split('；').filter((one) => told.test(withoutReason(one)));
  const field = fields.find((one) => IS_WHY.test(reasonIn(one) ?? '')) ?? fields[0];
  if (!field) return undefined;
  const reason = reasonIn(field);
  // What stands in brackets is the reason for what stands before them.
  const isOfThat = told.test(field.split('（')[0]);
  const why = reason && isOfThat && IS_WHY.test(reason) ? reason : undefined;
  const part = partsOf(field).find((one) => told.test(one)) ?? field;
  // "肝不好、常喝酒先问" holds of all that stands in the list.
  const isAsked = /先问/.test(withoutReason(field)) || (!why && MAY_BE_FINE.test(part));
  if (isAsked && !why && !isAskedFor) return undefined;
  const instead = INSTEAD.find(([kind]) => kind.test(row.kind))?.[1] ?? (isAsked ? '' : '请医生换一种。');
  if (why) return `${called}${isAsked ? '先问过医生或药师再用' : '先别自己用'}：${why}。${instead}`;
  return isAsked
    ? `${called}先问过开药的医生再用，你的病要他来对：说明里写着“${field}”。${instead}`
    : `${called}先别用：说明里写着不能用的人，有“${part}”。${instead}`;
}

/** The same sign in other words; with iron and bismuth black is their colour. */
const ALIKE: readonly RegExp[] = [/大便[^，。、]{0,3}黑|黑便|拉黑/, /(?:眼睛?|皮肤)[^，。、]{0,4}黄/];
const IS_ITS_COLOUR = /药色|大便变黑没事|大便黑、尿黄/;

/** What it means when who takes a medicine of that kind complains. */
function signOfKind(names: readonly string[], text: string): string | undefined {
  const own = Object.values(OF_KINDS).filter(({ told = '' }) =>
    names.some((name) => new RegExp(told.replaceAll(' ', '|'), 'i').test(name)),
  );
  return own
    .flatMap(({ signs = {} }) => Object.entries(signs))
    .find(([words]) => new RegExp(words.replaceAll(' ', '|')).test(text))?.[1];
}

/** What somebody tells besides is among the signs for which nobody waits: "他克莫司停了三天，尿少". */
export function saidOfSign(
  { called, names, row: { danger } }: NamedMedicine,
  text: string,
): string | undefined {
  const alike = IS_ITS_COLOUR.test(danger) ? [] : ALIKE.filter((one) => one.test(text));
  const [told] = [...danger.matchAll(/(?<=^|；)([^：；]+)：([^；]+)/g)].flatMap(([, how, signs]) => {
    const sign = withoutReason(signs)
      .split(/[、，或加]/)
      .find((one) => one.length > 1 && (text.includes(one) || alike.some((words) => words.test(one))));
    return sign ? [`${how}，别等：用着${called}又${sign}。`] : [];
  });
  return told?.startsWith('马上') ? told : (signOfKind(names, text) ?? told);
}
