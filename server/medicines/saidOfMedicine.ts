import type { Medicine } from './medicine';
import type { NamedMedicine } from './medicinesNamed';

/** What people want to know of a medicine that they name. */
export type MedicineMatter =
  | 'tooMuch'
  | 'missed'
  | 'pregnant'
  | 'nursing'
  | 'driving'
  | 'notWith'
  | 'stop'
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

const SAID: Readonly<Record<MedicineMatter, (name: string, row: Medicine) => string>> = {
  tooMuch: (name, { tooMuch }) => `${name}${flowing(tooMuch)}。`,
  missed: (name, { missed }) => goingOn(`漏了一次${name}`, missed),
  pregnant: (name, { pregnant }) => judged(WITH_CHILD, name, pregnant),
  nursing: (name, { nursing }) => judged(AT_THE_BREAST, name, nursing),
  driving: (name, { driving }) => judged(AT_THE_WHEEL, name, driving),
  notWith: (name, { notWith }) => `和${name}相冲的：${notWith}。`,
  stop: (name, { stop }) => `${name}${flowing(stop)}。`,
  most: (name, { most }) => `${name}的量：${flowing(most)}。`,
  danger: (name, { danger }) => `用着${name}，有这些别等。${flowing(danger)}。`,
  notIf: (name, { notIf }) => `这些人不能用${name}，或要先问医生：${notIf}。`,
};

/** The only place where the facts of a medicine become sentences. */
export const saidOf = (matter: MedicineMatter, { called, row }: NamedMedicine): string =>
  SAID[matter](called, row);

const inBrackets = /（[^（）]*）/g;

/** What ends a list holds of all that stands in it: "钙片、铁剂（隔4小时）". */
const FOR_THE_LIST = /（[^（）]*）$|隔(?:开|\d[^、]*)$/;

/** The parts of a field, each with what is said of it. */
function partsOf(field: string): string[] {
  const lists = field.replace(inBrackets, (said) => said.replace(/[；、]/g, '，')).split('；');
  return lists.flatMap((list) => {
    const parts = list.split('、').filter(Boolean);
    const ofAll = lists.length > 1 && !parts.slice(0, -1).some((part) => part.includes('（'));
    const said = (ofAll && FOR_THE_LIST.exec(list)?.[0]) || '';
    return parts.map((part) => (part.endsWith(said) ? part : part + said));
  });
}

/** Without "别的", "大量" and "等洛尔类" around it. */
const bare = (part: string): string =>
  part
    .replace(inBrackets, '')
    .replace(/^(?:别的|含|大量|单吃的|口服|另加)/, '')
    .replace(/(?:类|等|大量|剂量|类止痛药)$/, '');

/** For what a medicine is, as others warn of it: "降糖药" is whatever helps with sugar. */
const calledByUse = ({ kind, for: use }: Medicine): string =>
  [
    kind,
    /糖尿病/.test(use) && '降糖药',
    /^高血压|、高血压/.test(use) && '降压药',
    /安定/.test(kind) && '安眠药',
  ]
    .filter(Boolean)
    .join(' ');

/** "咖啡" is no tablet with caffeine. */
const IS_DRUNK = /^(?:浓?咖啡|浓?茶|酒|牛奶|豆浆|西柚|柚子)/;

/** What is in medicines that hold several: "含伪麻黄碱的感冒药". */
const INGREDIENTS = ['伪麻黄碱', '咖啡因', '右美沙芬', '氯苯那敏', '苯海拉明', '金刚烷胺', '可待因'];

/** The part of a list that means a medicine, by its name or its kind. */
export function partOn(field: string, { names, row }: NamedMedicine): string | undefined {
  const use = calledByUse(row);
  return partsOf(field).find((part) => {
    const word = bare(part);
    if (INGREDIENTS.some((one) => part.includes(one) && row.kind.includes(one))) return true;
    return (
      word.length > 1 &&
      !IS_DRUNK.test(word) &&
      (names.some((name) => part.includes(name)) || use.includes(word))
    );
  });
}

/** What the row of one medicine says of another; the part alone. */
const warnsOf = ({ row }: NamedMedicine, other: NamedMedicine) => partOn(row.notWith, other);

/** "任何新药3到5天后查INR", "别的药隔1到2小时" */
export const saidOfAnyOther = ({ called, row }: NamedMedicine): string => {
  const part = partsOf(row.notWith).find((one) => /^任何新药|^别的药隔/.test(one));
  return part ? `${called}：${part}。` : '';
};

const HAS_HOURS = /隔(?!离)[^，；]{0,6}(?:小时|天)|隔开/;
const MAY_KILL = /要命|致命|（禁|禁）/;
const IS_FINE = /可合用|可同用|可以同|一般接着吃/;

/** Whether two medicines may meet, where either row speaks of the other. */
export function saidOfBoth(one: NamedMedicine, other: NamedMedicine): string | undefined {
  const part = warnsOf(one, other) ?? warnsOf(other, one);
  if (!part) return undefined;
  const both = `${one.called}和${other.called}`;
  const why = part.match(inBrackets)?.[0].slice(1, -1);
  if (HAS_HOURS.test(part)) return `${both}别同时用：${why ?? part}。`;
  if (MAY_KILL.test(part)) return `${both}不能一起用，会出人命。已经一起用了，今天就去医院，把药盒带上。`;
  if (/加起来算/.test(part)) return `${both}可以一起用，里面一样的成分要加起来算量。`;
  if (IS_FINE.test(part)) return `${both}可以一起用，照医生开的量。`;
  return `${both}别自己放在一起${why ? `：${why}` : ''}。医生知道你两样都用、让你照吃的，就照吃；他不知道，今天先打电话问他。`;
}

/** What the row says of a food or a drink. */
export function saidOfFood(medicine: NamedMedicine, food: RegExp): string | undefined {
  const part = partsOf(medicine.row.notWith).find((one) => food.test(one));
  if (!part) return undefined;
  const why = part.match(inBrackets)?.[0].slice(1, -1);
  const what = part.replace(inBrackets, '');
  if (/不用忌|没事|^避开/.test(part)) return `用着${medicine.called}，${part}。`;
  return HAS_HOURS.test(part)
    ? `${what}和${medicine.called}别同时：${why ?? '隔开几小时'}。`
    : `用着${medicine.called}，${what}别碰${why ? `：${why}` : ''}。`;
}

const NOBODY = '谁都不吃';
const IS_PRESCRIBED = /^照医生开的|由医生定/;
/** Sold in shops, and dangerous all the same. */
const IS_DANGEROUS = /只由医生|一口也不|绝不加量|有毒|朱砂|含汞|乌头|蟾酥|雄黄|伤肝|阿片|致命/;

/** Whether anybody may have it, of whom nothing is known that speaks against it. */
export function saidGenerally(medicine: NamedMedicine): string {
  const { called, row } = medicine;
  if (row.notIf === NOBODY) return `${called}一口也别吃。${saidOf('tooMuch', medicine)}`;
  if (IS_DANGEROUS.test(`${row.kind}${row.most}`))
    return `${called}别自己买来用，要医生看过、定好量。${saidOf('notIf', medicine)}`;
  const first = IS_PRESCRIBED.test(row.most)
    ? `${called}要医生开了才用，别自己买。`
    : `${called}多数人可以照量用。`;
  return `${first}${saidOf('notIf', medicine)}`;
}

/** For these the doctor decides, by how bad it is or how much they take. */
const MAY_BE_FINE =
  /先问|先说|严重|很差|减量|隔天|低于|没控制|没压住|没治|正犯|加重|照用|小量|近期|刚|选|看糖|先告诉|定|不好/;

/** What the row says against somebody of whom these words tell. */
export function saidAgainst({ called, row }: NamedMedicine, told: RegExp): string | undefined {
  const field = row.notIf.split('；').find((one) => told.test(one));
  if (!field) return undefined;
  return MAY_BE_FINE.test(field)
    ? `${called}先问过开药的医生再用，你的病要他来对：说明里写着“${field}”。`
    : `${called}你先别用：说明里写着不能用的人，有“${partsOf(field).find((one) => told.test(one)) ?? field}”。请医生换一种。`;
}

/** The same sign in other words; with iron and bismuth black is their colour. */
const ALIKE: readonly RegExp[] = [/大便[^，。、]{0,3}黑|黑便|拉黑/, /(?:眼睛?|皮肤)[^，。、]{0,4}黄/];
const IS_ITS_COLOUR = /药色|大便变黑没事|大便黑、尿黄/;

/** What somebody tells besides is among the signs for which nobody waits: "他克莫司停了三天，尿少". */
export function saidOfSign({ called, row: { danger } }: NamedMedicine, text: string): string | undefined {
  const alike = IS_ITS_COLOUR.test(danger) ? [] : ALIKE.filter((one) => one.test(text));
  for (const [, how, signs] of danger.matchAll(/(?<=^|；)([^：；]+)：([^；]+)/g)) {
    const sign = signs
      .replace(inBrackets, '')
      .split(/[、，或加]/)
      .find((one) => one.length > 1 && (text.includes(one) || alike.some((words) => words.test(one))));
    if (sign) return `${how}，别等：用着${called}又${sign}。`;
  }
  return undefined;
}
