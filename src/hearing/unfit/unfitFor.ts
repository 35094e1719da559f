import { allMatches } from '@/core/language/allMatches';

import { inSimplified } from '../chinese/inSimplified';
import { isExpecting } from '../expecting/isExpecting';
import { isJapanese } from '../japanese/isJapanese';

import { FOOD_GROUPS, MEDICINE_GROUPS, OTHER_FOODS, STRAINS, type FoodGroup } from './foodGroups';
import { GROUNDS, isKnownToForbidNothing } from './grounds';
import { toldAbroad } from './toldAbroad';
import { precautionsFor, type Matter } from './untold';

/** What is known of somebody, as far as it decides what they eat and do. */
export type ToldOfSomebody = {
  /** In free words: what they ask for, their illnesses, operations and medicines, their constitution. */
  words?: readonly string[];
  /** The same, one entry each: what none of our rules know among them is told as not compared. */
  notes?: readonly string[];
  /** What stands in a list of allergies or of foods that they avoid. */
  avoided?: readonly string[];
  age?: number;
  bmi?: number;
  /** What they were asked and did not say, or were never asked. */
  untold?: readonly Matter[];
};

/** Something that somebody should not have or do. */
export type Ban = {
  /** Why: "血糖高", "忌鱼". */
  ground: string;
  /** By its common name: "酒", "站着练". */
  what: string;
  kind: 'food' | 'strain' | 'medicine';
  /** By which a text shows that it holds it or asks for it. */
  patterns: readonly string[];
};

export type Unfit = {
  /** Why: "血糖高", "对鱼过敏". */
  grounds: readonly string[];
  bans: readonly Ban[];
  /** What they do not eat, by its common names. */
  named: readonly string[];
  /** What they are allergic to as they told it, where nobody knows which foods hold it. */
  unchecked: readonly string[];
  /** Illnesses, operations and medicines of theirs for which no rule is known. */
  unknown: readonly string[];
  /** What they have not told: `foods` and `strains` hold what could harm then, and no ban does. */
  untold: readonly Matter[];
  /** Patterns by which a text shows that it holds such a food, or asks for what they should not do. */
  foods: readonly string[];
  strains: readonly string[];
};

/** Below it nobody shall lose weight. */
const THIN_BMI = 18.5;

/** "对鱼和虾过敏"; without the first word only a known food counts: "换季过敏" names none. */
const ALLERGIC_TO = /(?:对|吃了?)([^，。；：！？对吃]{1,24}?)(?<![不没无])过敏/g;
const ALLERGY = /([\p{Script=Han}、]{1,12}?)(?:[都就会]{0,2})(?<![不没无])过敏/gu;
/** "一喝牛奶就拉肚子": a known food, and what the body answers. */
const REACTS_TO =
  /[吃喝沾]了?([^，。；！？吃喝]{1,10}?)(?:以?后)?(?:嘴[巴唇]?|脸|舌头|喉咙|身上|全身|皮肤|肚子|就|会|都|总是?|老是?)+[^，。；！？]{0,3}(?:肿|疹|痒|麻|长包|起包|拉肚子|拉稀|腹泻|胀气?|吐|喘)/g;
/** As it stands in a record. */
const NOTED_ALLERGY = /(?<=^|；)([^，。；]{1,60})过敏(?=；|$)/g;
const AVOIDED =
  /(?<![疼痛]得)(?:不(?:能|可以?|要|宜|敢|爱|喜欢)?|别|禁|戒|少)(?:再|多)?[吃喝碰沾用]了?([^，。；！？]{1,24})|(?<!禁)忌[口食吃]?[：:]?(?!什么|啥|哪|[吗嘛么呢])([^，。；！？]{1,60})/g;

/** Under an allergy stands also what nobody eats. */
const NO_FOOD =
  /换季|季节|皮肤|鼻|霉素|西林|磺胺|头孢|沙星|匹林|洛芬|酚|碘|麻醉|造影|疫苗|(?<!山)药|花粉|螨|粉尘|灰尘|洗|化妆|香水|染发|毛发?$|猫|狗|宠物|乳胶|橡胶|金属|紫外线|日光|阳光|冷空气|蚊|蜂蜇|^(?:无|没有|不详|未知)$/;
/** "不吃饭" and "别吃太多" name no food. */
const NO_NAME = /^(?:[早午晚]?[饭餐]|东西|太|得|多|下|完|了|上|到|过|撑|什么|夜宵|零食)/;

/** Everything that somebody cannot eat or should not do, and why. */
export function unfitFor({
  words = [],
  notes = [],
  avoided = [],
  age,
  bmi,
  untold = [],
}: ToldOfSomebody): Unfit {
  const all = [...words, ...notes];
  const abroad = toldAbroad(all.join('；'), avoided);
  const told = [
    ...all
      .flatMap((said) => said.split('；'))
      .filter((said) => !isJapanese(said))
      .map((said) => withoutChoice(inSimplified(said))),
    ...(age !== undefined && age < 14 ? ['孩子'] : []),
    ...(age !== undefined && age < 1 ? ['婴儿'] : []),
    ...(age !== undefined && age >= 65 ? ['老人'] : []),
    ...(bmi && bmi < THIN_BMI ? ['偏瘦'] : []),
  ].join('；');
  const isToldAbroad = (name: string) =>
    name === '怀孕' ? isExpecting(all.join('；')) : abroad.grounds.some((ground) => ground === name);
  const grounds = GROUNDS.filter(({ name, isTold }) => isTold(told) || isToldAbroad(name));
  const listed = [
    ...avoided,
    ...[ALLERGIC_TO, NOTED_ALLERGY, AVOIDED]
      .flatMap((said) => allMatches(told, said))
      .map(([, names, others]) => names ?? others),
  ];
  const alone = [ALLERGY, REACTS_TO].flatMap((said) => allMatches(told, said)).map(([, names]) => names);
  const names = unique([
    ...listed.flatMap(foodsNamed),
    ...alone.flatMap((found) => foodsNamed(found).filter(isFood)),
    ...abroad.foods,
  ]);
  const medicines = unique([...listed, ...alone].flatMap(medicinesNamed));
  const bans: readonly Ban[] = [
    ...names.map((name): Ban => ({
      ground: `忌${name}`,
      what: name,
      kind: 'food',
      patterns: patternsOf(name),
    })),
    ...medicines.map((what): Ban => ({
      ground: `${what}过敏`,
      what,
      kind: 'medicine',
      patterns: MEDICINE_GROUPS[what],
    })),
    ...grounds.flatMap(({ name, foods, strains }) => [
      ...foods.map((what): Ban => ({ ground: name, what, kind: 'food', patterns: FOOD_GROUPS[what] })),
      ...strains.map((what): Ban => ({ ground: name, what, kind: 'strain', patterns: STRAINS[what] })),
    ]),
  ];
  const patternsFor = (kind: Ban['kind']) =>
    bans.filter((ban) => ban.kind === kind).flatMap(({ patterns }) => patterns);
  const precautions = precautionsFor(untold);
  return {
    grounds: unique([...names.map((name) => `忌${name}`), ...grounds.map(({ name }) => name)]),
    bans,
    named: unique(bans.flatMap(({ kind, what }) => (kind === 'food' ? [what] : []))),
    unchecked: abroad.unknown,
    unknown: unique([...notes.map(inSimplified), ...illnessesIn(told)]).filter(isUnknown),
    untold,
    foods: unique([...patternsFor('food'), ...precautions.foods]),
    strains: unique([...patternsFor('strain'), ...precautions.strains]),
  };
}

/** "能不能吃" asks, and forbids nothing. */
export const withoutChoice = (text: string): string => text.replace(/([能可要行好该会成吃喝做])不\1/g, '$1');

/** "我有白塞病"; not "有什么病" and "老毛病". */
const TELLS_ILLNESS =
  /(?:有|得了|得过|患上?|确诊(?:了|为|是)?|查出)(?:了|过|点|个|一种)?([\p{Script=Han}]{2,8}?(?:病|症|综合征|硬化))(?=$|[，。；！？、的])/gu;
const NO_ILLNESS = /什么|哪|啥|没|毛病|炎症|急症|重症|生病|疾病|慢性病|怪病|大病|小病|这|那/;

const illnessesIn = (told: string) =>
  allMatches(told, TELLS_ILLNESS).flatMap(([, name]) => (NO_ILLNESS.test(name) ? [] : [name]));

const isUnknown = (note: string) =>
  note.trim() !== '' &&
  !/过敏|忌口|禁用|^无$|^没有$/.test(note) &&
  !isKnownToForbidNothing(note) &&
  !GROUNDS.some(({ isTold }) => isTold(note)) &&
  !toldAbroad(note).grounds.length;

const unique = <Item>(items: readonly Item[]) => [...new Set(items)];

const foodsNamed = (names: string): string[] =>
  names
    .split(/[、，,；;/\s的]|和|与|跟|及|或|还有|以及/)
    .map((name) =>
      name
        .replace(
          /^.*(?:不(?:能|可以?|要|宜)?|少|忌)[吃喝]?|^(?:我|对|一点?|吃|喝)+|(?:过敏|不耐受?|有点|严重|轻微|类|等|都|就|也|了|会)+$/g,
          '',
        )
        .trim(),
    )
    .filter((name) => /^\p{Script=Han}{1,8}$/u.test(name) && !NO_FOOD.test(name) && !NO_NAME.test(name));

/** The groups within which people react alike; the narrower stand first. */
const ALIKE: readonly FoodGroup[] = [
  '鱼',
  '虾蟹',
  '贝类',
  '海鲜',
  '蛋',
  '奶制品',
  '麦类面食',
  '花生',
  '坚果',
  '芝麻',
  '大豆',
  '猪肉',
  '牛肉',
  '羊肉',
  '鸡肉',
  '内脏',
  '肉',
  '蜂蜜',
  '枣',
  '番茄',
  '酒',
  '辣',
  '甜食',
  '生冷',
  '油腻',
];

const isGroup = (name: string): name is FoodGroup => Object.hasOwn(FOOD_GROUPS, name);

const isFood = (name: string) => !!groupOf(name) || OTHER_FOODS.test(name);

type MedicineGroup = keyof typeof MEDICINE_GROUPS;

const medicinesNamed = (names: string): MedicineGroup[] =>
  (Object.keys(MEDICINE_GROUPS) as MedicineGroup[]).filter((group) => holds(names, MEDICINE_GROUPS[group]));

const groupOf = (name: string): FoodGroup | undefined =>
  isGroup(name) ? name : ALIKE.find((group) => holds(name, FOOD_GROUPS[group]));

/** Whoever does not eat perch gets no fish at all. A food that stands in no group is known by its own name. */
function patternsOf(name: string): readonly string[] {
  const group = groupOf(name);
  return group ? FOOD_GROUPS[group] : [name];
}

const holds = (text: string, patterns: readonly string[]) =>
  patterns.some((pattern) => new RegExp(pattern).test(text));

/** What a text speaks against is not in it: "不加糖", "停掉甜饮料". */
const AGAINST =
  /[^，。；：、]*(?:少[吃喝]|也不(?!过)|先别|先停|停到|先放|也算)[^，。；：、]*|(?:不(?!过)|别|忌|少(?![许量])|停|戒|避开|无(?=[糖酒]))[^，。；：、]*/g;

/** Whether a text holds none of the foods, or asks for nothing that they should not do. */
export const isFit = (text: string, patterns: readonly string[]): boolean =>
  !holds(text.replace(AGAINST, ''), patterns);
