import { unfitOf, type Person } from './person';

/** "孩子五岁" tells it as well as a date of birth. */
const IS_SMALL = /(?<![\d十])[1-5一两二三四五]岁|宝宝|[幼婴]儿/;
const SMALL = 6;

/** By whose limits somebody's readings are judged: what they have, expect and take, their age and sex. */
export const traitsOf = (person: Person, words: readonly string[] = []): readonly string[] => [
  ...unfitOf(person, words).grounds,
  ...((person.age ?? SMALL) < SMALL || words.some((said) => IS_SMALL.test(said)) ? ['不到六岁'] : []),
  ...(person.gender ? [person.gender] : []),
];
