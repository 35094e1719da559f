import { allMatches } from '@/i18n/allMatches';

import { inSimplified } from '../chinese/inSimplified';
import { isExpecting } from '../expecting/isExpecting';
import { isJapanese } from '../japanese/isJapanese';

import { FOOD_GROUPS, MEDICINE_GROUPS, STRAINS } from './foodGroups';
import { GROUNDS, isKnownToForbidNothing } from './grounds';
import {
  curesNamed,
  foodsNamed,
  holds,
  medicinesNamed,
  patternsOf,
  unknownNamed,
  withDishes,
} from './namesIn';
import { toldAbroad } from './toldAbroad';
import { precautionsFor, type Matter } from './untold';

/** What is known of somebody, as far as it decides what they eat and do. */
export type ToldOfSomebody = {
  /** In free words: what they ask for, their illnesses, operations and medicines, their constitution. */
  words?: readonly string[];
  /** The same, one entry each: what none of our rules know among them is told as not compared. */
  notes?: readonly string[];
  age?: number;
  months?: number;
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
const NOTED_LIST = /(?<=^|；)(?:忌口：|禁用)([^；]{1,200})(?=；|$)/g;
/** A baby that does not take its milk forbids itself nothing, and who doesn't like it may have it. */
const AVOIDED =
  /(?<![疼痛]得)(?:不(?:能|可以?|要|宜|敢)?|别|禁|戒|少)(?:再|多)?[吃喝碰沾用]了?(?!奶(?:[^和、及与制酪粉油茶糖蛋]|$)|点?(?:什么|啥|哪))([^，。；！？]{1,24})|(?<!禁)忌[口食吃]?[：:]?(?!什么|啥|哪|[吗嘛么呢])([^，。；！？]{1,60})/g;
/** "能不能少吃点糖" and "不吃主食行吗" ask, and forbid nothing. */
const ASKS_BEFORE = /(?:能|可以?|该|是否|是不是|为什么|为啥|会不会|想)$/;
const ASKS_AFTER = /^[^吃喝用]*(?:[吗么嘛]|(?:咋|怎么)(?:整|办|弄))$/;

/** "孩子挑食不吃肉" complains: whoever says so wants the child to eat it. */
const IS_PICKY = /(?:挑食|偏食|厌食|孩子|宝宝|娃|儿子|女儿)[^，。；]{0,8}$/;
const WILL_NOT = /^不[吃喝]/;

/** "不喝豆浆早饭喝啥" asks for something else. */
const WHAT_INSTEAD = /(?:[早午晚][饭餐上])?(?:该|能|可以)?[吃喝]点?(?:啥|什么|哪).*$/;

const avoidedIn = (told: string): string[] =>
  allMatches(told, AVOIDED).flatMap(({ index, 0: said, 1: names, 2: listed }) => {
    const before = told.slice(0, index);
    if (listed) return listed;
    const isNoBan =
      ASKS_BEFORE.test(before) || ASKS_AFTER.test(names) || (WILL_NOT.test(said) && IS_PICKY.test(before));
    return isNoBan ? [] : names.replace(WHAT_INSTEAD, '');
  });

const namesFoundBy = (told: string, patterns: readonly RegExp[]): string[] =>
  patterns.flatMap((pattern) => allMatches(told, pattern)).map(([, names]) => names);

/** Everything that somebody cannot eat or should not do, and why. */
export function unfitFor({ words = [], notes = [], age, months, bmi, untold = [] }: ToldOfSomebody): Unfit {
  const all = [...words, ...notes];
  const abroad = toldAbroad(all.join('；'));
  const told = [
    ...all
      .flatMap((said) => said.split('；'))
      .filter((said) => !isJapanese(said))
      .map((said) => withoutChoice(inSimplified(said))),
    ...(age !== undefined && age < 14 ? ['孩子'] : []),
    ...((months ?? (age ?? 1) * 12) < 12 ? ['婴儿'] : []),
    ...(months !== undefined && months < 6 ? ['不到半岁'] : []),
    ...(age !== undefined && age >= 65 ? ['老人'] : []),
    ...(bmi && bmi < THIN_BMI ? ['偏瘦'] : []),
  ].join('；');
  const isToldAbroad = (name: string) =>
    name === '怀孕' ? isExpecting(all.join('；')) : abroad.grounds.some((ground) => ground === name);
  const grounds = GROUNDS.filter(({ name, isTold }) => isTold(told) || isToldAbroad(name));
  const allergies = namesFoundBy(told, [ALLERGIC_TO, NOTED_ALLERGY]);
  const named = [
    ...allergies,
    ...avoidedIn(told.replace(HEARSAY, '')),
    ...namesFoundBy(told, [ALLERGY, REACTS_TO]),
  ];
  const names = unique([...named.flatMap(foodsNamed), ...abroad.foods]);
  const medicines = unique(named.flatMap(medicinesNamed));
  const bans: readonly Ban[] = [
    ...names.map((name): Ban => ({
      ground: `忌${name}`,
      what: name,
      kind: 'food',
      patterns: patternsOf(name),
    })),
    ...unique(allergies.flatMap(curesNamed)).map((what): Ban => ({
      ground: `${what}过敏`,
      what,
      kind: 'medicine',
      patterns: [what],
    })),
    ...medicines.map((what): Ban => ({
      ground: `${what}过敏`,
      what,
      kind: 'medicine',
      patterns: MEDICINE_GROUPS[what],
    })),
    ...grounds.flatMap(({ name, foods, strains }) => [
      ...foods.map((what): Ban => ({
        ground: name,
        what,
        kind: 'food',
        patterns: withDishes(FOOD_GROUPS[what]),
      })),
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
    unchecked: unique([
      ...[...allergies, ...namesFoundBy(told, [NOTED_LIST])].flatMap(unknownNamed),
      ...abroad.unknown,
    ]),
    unknown: unique([...notes.map(inSimplified), ...illnessesIn(told)]).filter(isUnknown),
    untold,
    foods: unique([...patternsFor('food'), ...precautions.foods]),
    strains: unique([...patternsFor('strain'), ...precautions.strains]),
  };
}

/** "邻居说不能吃西兰花，真的假的" tells what others say. */
const HEARSAY =
  /(?:听说|(?<![跟和对向])(?:邻居|别人|人家|网上|朋友|同事|同学|亲戚|抖音|视频里?|有人)[^，。；！？医]{0,3}说)[^，。；！？]*/g;

/** "能不能吃" and "要忌酱油吗" ask, and forbid nothing. */
export const withoutChoice = (text: string): string =>
  text
    .replace(/([能可要行好该会成吃喝做])不\1/g, '$1')
    .replace(/(要|用|得)忌(?=[^，。；]{1,8}[吗么嘛])/g, '$1少吃');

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

/** What a text speaks against is not in it: "不加糖的豆浆", "停掉甜饮料", "别抹牙膏、酱油". */
const AGAINST = new RegExp(
  [
    '(?<![^，。；：、])[^，。；：、]*(?:少[吃喝]|也不(?!过)|先别|先停|停到|先放|也算)[^，。；：、]*',
    '(?:无|不[加放带含])(?:[糖盐油酒辣奶]|蜂蜜|味精)的?',
    '(?:别|忌|戒|避开|不[吃喝碰抹涂])[^，。；：]*',
    '(?:不(?!过)|少(?![许量])|停)[^，。；：、]*',
  ].join('|'),
  'g',
);

/** Whether a text holds none of the foods, or asks for nothing that they should not do. */
export const isFit = (text: string, patterns: readonly string[]): boolean =>
  !holds(text.replace(AGAINST, ''), patterns);
