import { SIMPLIFIED, TRADITIONAL } from '@/i18n/traditionalTable';

const SIMPLE = [...SIMPLIFIED];
// Of several for one the first is in common use.
const SIMPLIFIED_OF = new Map(
  [...TRADITIONAL].map((character, place) => [character, SIMPLE[place]] as const).reverse(),
);
// Hong Kong writes it so.
SIMPLIFIED_OF.set('裏', '里');

/** Longer texts say what is the matter at their beginning or their end; the rules look at each of their words often. */
const LONGEST = 800;

export const shortened = (text: string) =>
  text.length > 2 * LONGEST ? `${text.slice(0, LONGEST)}。${text.slice(-LONGEST)}` : text;

/** The signs are written in simplified characters. */
export const inSimplified = (text: string): string =>
  shortened(text).replace(/[\u4e00-\u9fff]/g, (character) => SIMPLIFIED_OF.get(character) ?? character);
