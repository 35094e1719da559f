import { allMatches } from '@/i18n/allMatches';

import { asTyped, typedWords } from '../asTyped';
import { isExpecting } from '../expecting/isExpecting';

import type { CommonFood, CommonGround, UnfitWords } from './unfitWords';

export type ToldAbroad = {
  grounds: readonly CommonGround[];
  /** What they cannot eat. */
  foods: readonly CommonFood[];
  /** Allergies of which nobody knows what they are, as they were told. */
  unknown: readonly string[];
};

export type TongueListener = {
  hears: (sentence: string) => ToldAbroad;
  /** What an entry of a list names that holds nothing but foods. */
  foodsIn: (entry: string) => CommonFood[];
  foodsCalled: (name: string) => CommonFood[];
  isNoFood: (entry: string) => boolean;
};

const MARKS = '[,،、，/+&(]';
const ALLERGY = '[ao]l+[ei]rg|intoler|аллерг|حساسي|d[ịi] [ứu]ng|แพ้|알레르|알러|アレルギ';
const IS_ALLERGY = new RegExp(ALLERGY, 'u');
/** "Allergien: Nüsse, Milch" is the same everywhere. */
const NOTED = new RegExp(`(?:${ALLERGY})[^ :：]{0,20} ?[:：] ?(?<names>[^:：]+)`, 'gu');
/** Medicines and materials that have one name nearly everywhere. */
const MATERIALS =
  /pen[ei][cks]il+in|amoxi|antibi|aspirin|ibuprof|diclofen|metamizol|novalgin|sulf|codein|latex|ni[ck]+el|niquel|jod|iodo|yodo|iode/;
/** In letters, what stands beside a name in a list: "les", "auch". An own thought has more. */
const MOST_BESIDE = 6;
const MOST_BESIDE_FIRST = 7;
/** "Carne de cerdo" is pork alone. */
const NARROWER: Partial<Record<CommonFood, readonly CommonFood[]>> = {
  肉: ['猪肉', '牛肉', '羊肉', '鸡肉'],
  豆: ['花生', '大豆'],
};

const lettersIn = (text: string) => (text.match(/\p{L}/gu) ?? []).length;
const entriesOf = <Key extends string>(words: Record<Key, string>) =>
  Object.entries(words) as [Key, string][];

/** Hears in one language what somebody cannot eat or should not do. */
export function listenerTo({ writing, denied, next, ...tongue }: UnfitWords): TongueListener {
  const typed = (text: string) => asTyped(text, writing);
  const words = (text: string, flags = '') => typedWords(text, writing, flags);
  const grounds = entriesOf(tongue.grounds).map(([name, told]) => [name, words(told, 'g')] as const);
  const foods = entriesOf(tongue.foods).map(([name, told]) => [name, words(told, 'g')] as const);
  const allergic = [...tongue.allergic.map((told) => words(told, 'g')), NOTED];
  const avoids = tongue.avoids.map((told) => words(told, 'g'));
  const noFood = words(tongue.noFood);
  const deniedBefore = denied.before && new RegExp(`${words(denied.before).source} ?$`, 'u');
  const deniedAfter = denied.after && new RegExp(`^${typedWords(denied.after, 'together').source}`, 'u');
  const nextPart = new RegExp(`${MARKS}|${words(next).source}`, 'gu');
  const partsOf = (text: string) => text.replace(nextPart, '\n').split('\n');

  /** Whether a sentence says that what stands from one place to another is not so. */
  const isDenied = (sentence: string, from: number, to: number): boolean =>
    Boolean(
      (deniedBefore && deniedBefore.test(partsOf(sentence.slice(0, from)).at(-1)!)) ||
      (deniedAfter && deniedAfter.test(sentence.slice(to))),
    );
  const isTold = (sentence: string, told: RegExp) =>
    allMatches(sentence, told).some(
      ({ index, 0: found }) => !isDenied(sentence, index, index + found.length),
    );

  function namedIn(text: string) {
    const named = foods.filter(([, told]) => text.search(told) >= 0);
    return named.filter(([name]) => !named.some(([other]) => NARROWER[name]?.includes(other)));
  }
  const foodsIn = (text: string) => namedIn(text).map(([name]) => name);
  const isNoFood = (text: string) => noFood.test(text) || MATERIALS.test(text);

  /** How much a text says besides the names of foods. */
  function besides(text: string): number {
    const rest = namedIn(text).reduce((left, [, told]) => left.replace(told, '_'), text);
    return lettersIn(writing === 'together' ? rest : rest.replace(/(?<![^ ])[^ ]*_[^ ]*/g, ''));
  }

  /** The lists of names in a sentence, each beginning with the name beside the word that tells of the allergy. */
  const listsIn = (sentence: string, told: RegExp) =>
    allMatches(sentence, told).map(({ index, 0: found, groups: { names = '' } = {} }) => {
      const isBefore = found.startsWith(names);
      const items = partsOf(names).flatMap((name) => name.trim() || []);
      return { index, end: index + found.length, isBefore, items: isBefore ? items.reverse() : items };
    });

  function allergiesIn(sentence: string, told: RegExp) {
    const found: CommonFood[] = [];
    const unknown: string[] = [];
    for (const { index, end, isBefore, items } of listsIn(sentence, told)) {
      const isNone = isBefore && deniedBefore && deniedBefore.test(items[0] ?? '');
      if (isNone || isDenied(sentence, index, end)) continue;
      for (const [place, item] of items.entries()) {
        const named = foodsIn(item);
        if (named.length && place > 0 && besides(item) > MOST_BESIDE) break;
        found.push(...named);
        if (named.length) continue;
        const name = unknownIn(item, isBefore);
        if (!name || (place > 0 && item.split(' ').length > 2)) break;
        unknown.push(name);
      }
    }
    return { foods: found, unknown };
  }

  /** What an allergy is to, where it may be something that is eaten. */
  function unknownIn(item: string, isBefore: boolean): string | undefined {
    const parts = item.split(' ');
    const name = isBefore ? parts.at(-1)! : parts.slice(0, 3).join(' ');
    const isOther =
      /\d/.test(name) ||
      isNoFood(name) ||
      isExpecting(name) ||
      grounds.some(([, told]) => name.search(told) >= 0);
    return isOther || lettersIn(name) < 2 ? undefined : name;
  }

  const avoidedIn = (sentence: string, told: RegExp) =>
    listsIn(sentence, told).flatMap(({ items }) => {
      const isName = (item: string, place: number) =>
        foodsIn(item).length > 0 &&
        besides(item) <= (place ? MOST_BESIDE : MOST_BESIDE_FIRST) &&
        !IS_ALLERGY.test(item);
      const end = items.findIndex((item, place) => !isName(item, place));
      return items.slice(0, end < 0 ? undefined : end).flatMap(foodsIn);
    });

  function hears(said: string): ToldAbroad {
    const sentence = typed(said);
    const allergies = allergic.map((told) => allergiesIn(sentence, told));
    const told = grounds.flatMap(([name, ways]) => (isTold(sentence, ways) ? [name] : []));
    return {
      // Whoever nurses a child speaks of herself.
      grounds: told.includes('哺乳或坐月子') ? told.filter((name) => name !== '是孩子') : told,
      foods: [
        ...allergies.flatMap((one) => one.foods),
        ...avoids.flatMap((ways) => avoidedIn(sentence, ways)),
      ],
      unknown: allergies.flatMap((one) => one.unknown),
    };
  }

  return {
    hears,
    foodsIn: (entry) => foodsIn(typed(entry)),
    foodsCalled: (name) => foods.flatMap(([food, told]) => (name.replace(told, '') ? [] : [food])),
    isNoFood: (entry) => isNoFood(typed(entry)),
  };
}
