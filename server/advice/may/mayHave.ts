import { isOldFood } from '../mishaps';
import { rowOfKin } from '../../person/kin';
import { groupNamed } from '../../person/person';
import { mayBeLowInSugar } from '../lowSugar';
import { MAY_I, WANTS_TO } from '../../person/mayI';
import { FOOD, GENERALLY } from './generally';
import type { Minding } from './minding';
import { DOINGS, FOODS } from './whatThingsAre';
import {
  AT_ANY_AGE,
  DRINK,
  MATTERS,
  MINDED_BY_ALL,
  MINDED_OF_CHILDREN,
  OLD_ENOUGH,
  UNDER_ONE,
} from './whatMattersMind';

/** Something that a question names, as it stands there. */
type Thing = {
  name: string;
  traits: readonly string[];
  isDone: boolean;
  /** Of a dish what it is made of: "人参粥". */
  parts?: readonly Thing[];
  /** "能喝冷的吗" */
  isSaidToBeDrunk?: boolean;
};

/** What troubles somebody, by the word with which they say it. */
export type NamedMatter = { word: string; minding: Minding };

const either = (words: string) => new RegExp(words.replaceAll(' ', '|'));

const TOLD = Object.values(MATTERS).map((minding) => ({ minding, told: either(minding.told) }));

/** "我没有糖尿病" */
const IS_DENIED = /(?:没有?|没得过?|不是|排除了?)(?:什么)?$/;

/** "糖尿病感冒能吃橘子吗" names two. What a wider row finds within the word of a narrower one is the same matter. */
export function mattersNamedIn(text: string): NamedMatter[] {
  const named: NamedMatter[] = [];
  let left = text;
  for (const { minding, told } of TOLD) {
    const found = told.exec(left);
    if (!found) continue;
    const [word] = found;
    if (!IS_DENIED.test(left.slice(0, found.index))) named.push({ word, minding });
    left = left.replace(word, '，');
  }
  return named;
}

const rowsOf = (table: Readonly<Record<string, string>>, isDone: boolean) =>
  Object.entries(table).flatMap(([names, traits]) =>
    names.split(' ').map((name): [string, Thing] => [name, { name, traits: traits.split(' '), isDone }]),
  );
const THINGS = new Map([...rowsOf(DOINGS, true), ...rowsOf(FOODS, false)]);

/** "冰可乐" is cold besides, and "无糖豆浆" has no sugar. */
const PREPARED: Readonly<Record<string, string>> = {
  冰: '冰',
  冰镇: '冰',
  凉拌: '冰',
  麻辣: '辣',
  辣: '辣',
  炸: '炸',
  油炸: '炸',
};
const WITHOUT: Readonly<Record<string, readonly string[]>> = {
  无糖: ['甜', '甜饮'],
  不加糖的: ['甜', '甜饮'],
};

const longestFirst = (names: Iterable<string>) => [...names].sort((a, b) => b.length - a.length).join('|');
/** "大蒜素" is no garlic, "鱼油" no fish, and a muscle no meat. */
const NAMED = new RegExp(
  `(${longestFirst([...Object.keys(PREPARED), ...Object.keys(WITHOUT)])})?(?<![肌息降血控奶])(${longestFirst(THINGS.keys())})(?!素|衣片|胶囊|提取|口服液|糖浆|膏|精油|油(?!菜|条|炸|饼|腻)|肝油|浆|酶|嗪|过敏|奶|卡)`,
  'g',
);

/** "喝酒" is asked of 酒. */
const nameOf = (name: string) => name.replace(/^[吃喝](?=.)/, '');

function thingAt([whole, prepared = '', name]: RegExpExecArray): Thing {
  const itself = THINGS.get(whole);
  if (itself) return { ...itself, name: nameOf(whole) };
  const thing = THINGS.get(name)!;
  const without = WITHOUT[prepared] ?? [];
  const traits = thing.traits.filter((trait) => !without.includes(trait));
  const more = PREPARED[prepared];
  return { ...thing, name: nameOf(whole), traits: more ? [more, ...traits] : traits };
}

/** A soup of pears has no broth. */
const isOfPlants = (trait: string) => ['菜', '果', '菌', '豆'].includes(trait);
const CLEAR = ['饮', '清汤'];

/** "甘草茶" is what nobody has written about, in hot water. */
const isMadeOfOther = ({ name }: Thing, before: string) =>
  ['茶', '汤', '粥', '酒', '热水'].includes(name) &&
  /[^\s，。吃喝来点些杯碗口壶瓶儿个份种下会的着了过热温冷淡浓清凉鲜泡煮熬炖煲和跟与加、再还也就都多少小大]$/.test(
    before,
  );

function thingsIn(text: string): Thing[] {
  const things: Thing[] = [];
  let end = -1;
  for (const match of text.matchAll(NAMED)) {
    const isSaidToBeDrunk = /喝[点杯碗口些]?$/.test(text.slice(0, match.index));
    const thing = { ...thingAt(match), isSaidToBeDrunk };
    const last = things.at(-1);
    if (last && end === match.index && !last.isDone && !thing.isDone) {
      // "藜麦粥" is one dish, with what is in both.
      const made = thing.name === '汤' && last.traits.some(isOfPlants) ? { ...thing, traits: CLEAR } : thing;
      const traits = [...last.traits, ...made.traits];
      const parts = [...(last.parts ?? [last]), made];
      things.splice(-1, 1, { name: last.name + thing.name, traits, parts, isDone: false });
    } else if (!isMadeOfOther(thing, text.slice(end < 0 ? 0 : end, match.index))) things.push(thing);
    end = match.index + match[0].length;
  }
  return things;
}

const MAY = new RegExp(`${WANTS_TO}|${MAY_I}`);
/** "吃点辣的行吗": the thing stands before it. */
const IS_FINE = /(?:[行成好]|可以|要紧|碍事|没事|没关系|有影响)[吗么嘛不吧]|^那?[^，]{1,6}呢$/;
const ASKS_SOMETHING_ELSE =
  /什么|啥|怎么|为何|哪|多久|多少|几[天个次点]|有[用效]|管用|治|预防|缓解|能好|好得|引起|导致|是不是|一起|一块/;
const CLAUSE = /[，,。；;！!？?\s]+/;
/** "火锅能吃吗" has named it before, "大蒜能杀菌吗" wants to know something else. */
const NAMES_NOTHING = /^[吃喝用做去练碰要再还点来]*[吗么嘛不呢吧]*$/;

/** What a question wants to have or do. */
function wantedIn(question: string): Thing[] {
  const clauses = question.split(CLAUSE).filter(Boolean);
  const at = clauses.findLastIndex(
    (clause) => (MAY.test(clause) || IS_FINE.test(clause)) && !ASKS_SOMETHING_ELSE.test(clause),
  );
  if (at < 0) return [];
  const [before, ...after] = clauses[at].split(MAY);
  const things = thingsIn(after.join(''));
  if (things.length || !NAMES_NOTHING.test(after.join(''))) return things;
  // "想吃火锅，行不行"
  const told = clauses.slice(0, at).filter((clause) => !clause.includes('过敏'));
  return [before, ...told.reverse()].map(thingsIn).find((found) => found.length) ?? [];
}

/** "糖尿病能吃吗" asks for no sugar. */
const withoutMatters = (question: string, matters = mattersNamedIn(question)): string =>
  matters.reduce((left, { word }) => left.replace(word, '＿'), question);

/** The food and drink that somebody asks for, by name. */
export const foodsWanted = (question: string): string[] =>
  wantedIn(withoutMatters(question)).flatMap(({ name, isDone }) => (isDone ? [] : [name]));

const permits = (verdict: string) => verdict.startsWith('可以');

const ALLOWS_LITTLE = /^可以[吃喝][一半几]/;

/** "可以吃，一顿一掌心" is written of meat, eggs and milk, and says nothing of a glass. */
const IS_CHEWED = /掌心|拳头|大盘|一根|小把|几颗|小块|嚼|切|煮|蒸|瘦的|饭减/;
const isDrunk = ({ traits }: Thing) => traits.includes('饮');

/** What follows on the name of a thing: of what a dish is made of, the strictest. */
function mindedIn(table: Readonly<Record<string, string>>, thing: Thing): string | undefined {
  const minded = [thing, ...(thing.parts ?? [])].flatMap((one) => mindedOf(table, one) ?? []);
  return minded.find((verdict) => !permits(verdict)) ?? minded[0];
}

/** Where the table has a word for one of its traits. */
function mindedOf(table: Readonly<Record<string, string>>, thing: Thing): string | undefined {
  const isOf = (key: string) =>
    key.split(' ').some((trait) => trait === thing.name || thing.traits.includes(trait));
  const isForThis = (verdict: string) =>
    thing.isDone ||
    !permits(verdict) ||
    (isDrunk(thing) ? !IS_CHEWED.test(verdict) : !verdict.startsWith('可以喝'));
  return Object.entries(table).find(([key, verdict]) => isOf(key) && isForThis(verdict))?.[1];
}

function allElse({ food, drink = DRINK, doing }: Minding, thing: Thing): string | undefined {
  if (thing.isDone) return doing;
  return isDrunk(thing) ? drink : food;
}

const ONE_YEAR = 12;
const mindedAt = (months?: number) =>
  months === undefined
    ? []
    : [
        ...(months < ONE_YEAR ? [UNDER_ONE] : []),
        ...OLD_ENOUGH.filter(({ from }) => months >= from).map((row) => row.minds),
      ];

/** Of this whatever somebody has speaks: they are asked for all of it there. */
const FOR_THE_HEALTHY = '献血';

type Ruling = {
  verdict: string;
  matter: NamedMatter;
  /** Nobody has written of just that. */ isGeneral: boolean;
};
type Judged = Ruling & { /** All that have a word on it. */ heeded: readonly string[] };

/** The strictest of what all the matters say. Those that stand aside speak only of what they mind. */
function rulingOn(
  thing: Thing,
  {
    named,
    aside,
    isChild,
    months,
  }: Record<'named' | 'aside', readonly NamedMatter[]> & { isChild: boolean; months?: number },
): Judged | undefined {
  const urgent = named.find(({ minding }) => minding.isUrgent);
  const rulings = (urgent ? [urgent] : [...named, ...aside]).flatMap((matter): Ruling[] => {
    const { minds, ofChild = {}, isUrgent } = matter.minding;
    const ofAge = mindedAt(months);
    const tables = [...(isChild ? [...ofAge, ofChild, MINDED_OF_CHILDREN] : []), minds];
    const minded = tables.map((table) => mindedIn(table, thing)).find((one) => one);
    const all = isUrgent ? undefined : mindedIn(MINDED_BY_ALL, thing);
    const isSilent = aside.includes(matter) && !thing.traits.includes(FOR_THE_HEALTHY);
    const written = minded ?? (isSilent ? undefined : all);
    const verdict = written ?? (aside.includes(matter) ? undefined : allElse(matter.minding, thing));
    return verdict ? [{ verdict, matter, isGeneral: !written }] : [];
  });
  // A cold allows all grapes, diabetes a few; what somebody has besides speaks only where it minds.
  const strictest =
    rulings.find(({ verdict }) => !permits(verdict)) ??
    rulings.find(({ verdict }) => ALLOWS_LITTLE.test(verdict)) ??
    rulings.find(({ matter }) => aside.includes(matter)) ??
    rulings.find(({ isGeneral }) => !isGeneral) ??
    rulings[0];
  return strictest && { ...strictest, heeded: rulings.map(({ matter }) => matter.word) };
}

/** "戴隐形眼镜" and "先别戴" have one verb too many. */
const WITH_VERB = /^([戴养泡洗穿喝喂])点?(猫|狗|奶|水|.{2,})$/;

/** What is drunk is not eaten, whatever the row was written for. */
function said(thing: Thing, verdict: string): readonly [name: string, verdict: string] {
  const { name } = thing;
  const [first] = verdict.split(/[，；：]/);
  const [, verb, bare] = WITH_VERB.exec(name) ?? [];
  if (verb && first.includes(verb)) return [bare, verdict];
  const asHad =
    isDrunk(thing) || thing.isSaidToBeDrunk ? first.replace('吃', '喝') : first.replace('喝', '吃');
  return [name, asHad + verdict.slice(first.length)];
}

/** Whether somebody may have or do what they ask for. */
export type Verdict = {
  isAllowed: boolean;
  text: string;
  /** What they asked for. */
  names: readonly string[];
  /** By which of their matters that was decided, in their words, and which they named themselves. */
  by: readonly string[];
  named: readonly string[];
  /** With which of them it was compared. */
  heeded: readonly string[];
};

const NAMES_FOOD = new RegExp(
  `(?:${MAY.source})[吃喝]点?([^吗么嘛不行，。？?a-z\\s]{2,6})(?:[吗么嘛不]|行|$)`,
);
const NAMES_NONE = /^[一两几半][点些口杯罐瓶碗]|什么|啥|哪|药|多少|几|饭|东西|凉|热|冷|冰|辣|甜|酸|咸/;

/** A food that nobody has written about. */
export function unknownFood(question: string): string | undefined {
  const [, name] = NAMES_FOOD.exec(question) ?? [];
  return name && !NAMES_NONE.test(name) && !thingsIn(name).length ? name : undefined;
}

/** "孙女两岁，能吃花生吗" */
const AGE = '(?:今年|才|刚|快|已经)*[\\d一二两三四五六七八九十]+(?:周?岁半?|个半?多?月大?)多?了?';
const ASKS_ONLY_THAT = new RegExp(
  `^${rowOfKin('请问 我 的 家 现在 平时')}(?:(?:${AGE}[，, ]*|[他她])(?:现在|他|她|孩子|宝宝)*)?(?:能不能|可不可以|能|可以)[吃喝]点?[^，。？?]{1,8}[吗么嘛呢]?[？?]?$`,
);

/** The one food that somebody asks for, and nothing else. */
function foodAlone(question: string): Thing | undefined {
  const [thing, ...others] = ASKS_ONLY_THAT.test(question) ? wantedIn(question) : [];
  return thing?.isDone || others.length ? undefined : thing;
}

/** "孙女能吃花生吗": what any child minds, whatever is written for others. */
export function mayHaveAtAge(question: string, months?: number): string | undefined {
  const thing = foodAlone(question);
  const atAnyAge = months === undefined ? [AT_ANY_AGE] : [];
  const minded =
    thing &&
    [...mindedAt(months), ...atAnyAge, MINDED_OF_CHILDREN]
      .map((table) => mindedIn(table, thing))
      .find(Boolean);
  return minded && `${said(thing, minded).join('')}。`;
}

/** "能吃月饼吗", asked of somebody of whom nothing is known that minds it. */
export function mayHaveGenerally(question: string): string | undefined {
  const thing = foodAlone(question);
  if (!thing) return undefined;
  const [, verdict = FOOD] = Object.entries(GENERALLY).find(([trait]) => thing.traits.includes(trait)) ?? [];
  const isAllergen = thing.traits.includes('敏');
  return `${thing.name}${verdict}。${isAllergen ? '吃它起过疹子的人别碰。' : ''}`;
}

/** Whoever asks that needs first aid, not a word on food. */
const NEEDS_HELP =
  /鱼刺|卡[住在了喉]|误[吞食服喝]|吞了|(?:[磕摔撞碰砸]|掉)[^，。]{0,4}头|[蛇蜂]咬|中毒|晕[倒过]|昏|抽搐|叫不醒|喘不上/;

/** Whoever has diabetes and trembles needs sugar at once. */
const LOW: NamedMatter = { word: '低血糖', minding: MATTERS.低血糖 };

const MOST = 2;

/** What is put on the skin or into the hair is not eaten: "生姜擦头皮". */
const IS_PUT_ON =
  /洗发水|护发素|洗面奶|[擦抹涂敷]在?(?:头|脸|皮肤|身上|脚|手|伤口|患处|鼻|眼)|(?:头皮|脸上|皮肤上?|伤口)[擦抹涂敷]/;

/** "没热水袋，用热毛巾行不" asks about a towel. */
const LACKS = /(?<![^，。])[^，。]{0,6}没有?(?![吃喝用疼])[^，。]{1,6}[，。]/g;

/**
 * It goes by what the thing is and what their complaint minds. `aside` tells what else they have: where the question names
 * no complaint, the talk is about that.
 */
export function mayHave(
  question: string,
  {
    matter = '',
    aside = '',
    isChild = groupNamed(question) === 'child',
    months,
  }: { matter?: string; aside?: string; isChild?: boolean; months?: number },
): Verdict | undefined {
  if (IS_PUT_ON.test(question)) return undefined;
  const asked = question.replace(LACKS, '').replace(/冰[箱柜]/g, '');
  // "感冒能打疫苗吗" has a cold, and was not vaccinated.
  const before = mattersNamedIn(asked.split(MAY)[0]);
  const own = before.length ? before : mattersNamedIn(asked);
  if (NEEDS_HELP.test(asked) || isOldFood(question)) return undefined;
  const known = mattersNamedIn([matter, aside].join('；'));
  const isDiabetic = [...own, ...known].some(({ minding }) => minding === MATTERS.糖尿病);
  const isLow = mayBeLowInSugar(asked) && (isDiabetic || asked.includes('血糖'));
  const named = isLow ? [LOW] : own.length ? own : mattersNamedIn(matter);
  const others = known.filter(({ minding }) => !named.some((one) => one.minding === minding));
  if (!named.length && !others.length) return undefined;
  const sentences = new Map<string, string[]>();
  const by = new Set<string>();
  const heeded = new Set<string>();
  for (const thing of wantedIn(withoutMatters(asked, own)).slice(0, MOST)) {
    const ruling = rulingOn(thing, { named, aside: others, isChild, months });
    if (!ruling) continue;
    const [name, verdict] = said(thing, ruling.verdict);
    sentences.set(verdict, [...new Set([...(sentences.get(verdict) ?? []), name])]);
    by.add(ruling.matter.word);
    for (const word of ruling.heeded) heeded.add(word);
  }
  if (!sentences.size) return undefined;
  return {
    isAllowed: [...sentences.keys()].every(permits),
    text: [...sentences].map(([verdict, names]) => `${names.join('、')}${verdict}。`).join(''),
    names: [...sentences.values()].flat(),
    by: [...by],
    named: own.map(({ word }) => word),
    heeded: [...heeded],
  };
}
