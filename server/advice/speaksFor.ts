import { FORMULA_WITHOUT_MILK } from '@/hearing/unfit/foodGroups';
import type { Ban } from '@/hearing/unfit/unfitFor';
import { sendsForHelp } from './sendsForHelp';

/** "无糖豆腐脑" has no sugar, but soy, the cap of a bottle measures salt, and "没减肥却瘦了" is a sign. */
const WITHOUT_IT = new RegExp(
  `(?:无|不加|少放?|没有?|低|不)(?:乳糖|糖|盐|油|酒精|奶|辣|冰)|啤酒瓶盖|没(?:有|刻意|在)*减[肥重]|${FORMULA_WITHOUT_MILK}`,
  'g',
);

/** "吃着螺内酯的人，香蕉别多吃" asks nobody to take it. */
const TO_WHOM = /(?:[吃服用打]着|在[吃服用打])[^，。；]{1,20}的(?:人|时候)/g;

/** A part of a sentence with one of these tells what to leave alone, or what it does to people: "酒让人在后半夜醒". */
const AGAINST =
  /(?<![至减])少(?![量许数年府商海冲泽阳阴]|一半)|别(?![人的处])|不(?![过错超光但只管仅是急必同到])|不是|不必|忌|(?<!就)停(?![下车])|戒|缓(?:几天|一缓)|避开|避免|换掉|管住|先放|原因是|多半是|招来|相冲|会让|让人|嫌|帮不上|补不上|没有哪种|解酒|酒局|减半|降到|[都也]算|[喝吃]多了|主要是|更要紧/;

/** The same at the end, for all that stands before it: "生冷、油腻别碰", "红酒和巧克力，疼过的人先避开". */
const ENDS_AGAINST =
  /(?:(?:别|不|少)(?:再|要|能|宜)?[吃喝碰做沾用练买]+|少一点|避开|戒掉?|忌口?|减半|缓一缓|放一放|(?<!就)停(?:掉|[一二两三四五六七八九十几]*(?:天|周|个月)[^，、]{0,4})?)了?$/;

/** "零食不用全戒：选坚果、酸奶" */
const NEED_NOT = /不(?:用|必)[^，。]{0,3}[戒忌停]/;

/** "反酸就停四样：咖啡、浓茶、酒和油炸" */
const LISTS_WHAT_TO_LEAVE = /(?:停|管住|避开|忌|戒|少碰)[^，]{0,3}[几一二三四五两]样$|减一减$/;

/** What has a measure or a verb of its own is no longer of the list before it: "不加糖、牛奶一杯". */
const IS_OWN =
  /[\d一二两三半几]\s*(?:杯|个|克|碗|勺|小?把|片|颗|块|毫升|只|根|盘|份|口|两|升|斤)|[加配换](?!工)|每天|照吃/;

/** What saves somebody is never left out: sugar for a diabetic whose hands shake. */
const SAVES = /低血糖|血糖低|手抖|出冷汗|去医院|去(?:抽血|查)|问[^，。]{0,6}医生|医嘱/;

/** The parts of a text that ask for what they name: "点心停掉，每天一把坚果" asks for nuts alone. */
function wantedIn(text: string): string[] {
  const [head, ...listed] = text.split('：');
  // "少一点：生冷、油腻"
  const isLeft = (ENDS_AGAINST.test(head) && !NEED_NOT.test(head)) || LISTS_WHAT_TO_LEAVE.test(head);
  if (listed.length && isLeft) return [];
  const clauses = text.split(/[，；。！？：|\n]/);
  return clauses.flatMap((clause, index) => {
    const next = clauses[index + 1] ?? '';
    const isLeftLater = ENDS_AGAINST.test(next) && !next.includes('、') && !IS_OWN.test(clause);
    return isLeftLater && next.length < 12 ? [] : wantedInList(clause.split('、'));
  });
}

function wantedInList(items: readonly string[]): string[] {
  if (ENDS_AGAINST.test(items.at(-1)!) && !items.some((item) => IS_OWN.test(item))) return [];
  let isAgainst = false;
  return items.filter((item) => {
    isAgainst = AGAINST.test(item) || (isAgainst && !IS_OWN.test(item));
    return !isAgainst;
  });
}

/** Whether a text asks for what the patterns find, rather than warning of it. */
export function speaksFor(text: string, patterns: readonly string[]): boolean {
  const isIn = (part: string) => patterns.some((pattern) => new RegExp(pattern).test(part));
  return (
    isIn(text) &&
    !SAVES.test(text) &&
    !sendsForHelp(text) &&
    wantedIn(text.replace(WITHOUT_IT, '').replace(TO_WHOM, '')).some(isIn)
  );
}

/** What a sentence or the name of a thing goes against. */
export const bansIn = <Forbidden extends Ban>(text: string, bans: readonly Forbidden[]): Forbidden[] => {
  const eaten = text.replace(NOT_EATEN, '');
  return bans.filter(({ patterns }) => speaksFor(eaten, patterns));
};

/** Called after milk, and nothing to drink. */
const NOT_EATEN = /(?<=洗面|洁面|卸妆)[奶乳]|(?<=身体|润肤)乳/g;

const WARNED_OF = /[酒啤]|熬夜|浓茶|咖啡/;
const PERMITS =
  /可以|能[喝吃用]|尝|[加放配煮炖腌泡]|喝[点完]|[来换]|留在|酒前|随便|上午|也喝|[一二两三半几\d]\s?[小大]?[杯口勺瓶两罐碗盅克毫滴块]/;
const IS_SENTENCE = /[。；！？]$/;

/**
 * The same for what people have written here: of wine and coffee they say what it does to the body, unless they name an
 * amount or permit it. Whoever must not drink hears "真伤肝的是酒" all the more.
 */
export function bansInWritten<Forbidden extends Ban>(text: string, bans: readonly Forbidden[]): Forbidden[] {
  const isWarning = IS_SENTENCE.test(text) && !PERMITS.test(text);
  return bansIn(text, bans).filter(({ patterns }) => {
    const named = text.match(new RegExp(patterns.join('|'), 'g')) ?? [];
    return !(isWarning && named.every((word) => WARNED_OF.test(word)));
  });
}
