import { SIMPLIFIED, TRADITIONAL } from './traditionalTable';

const TRADITIONAL_OF = new Map([...SIMPLIFIED].map((character, place) => [character, TRADITIONAL[place]]));

export const TRADITIONAL_CHAR_COUNT = TRADITIONAL_OF.size;

/** Converts character by character: the same character always becomes the same, whatever word it stands in. */
export const toTraditional = (text: string): string =>
  text.replace(/[\u4e00-\u9fff]/g, (character) => TRADITIONAL_OF.get(character) ?? character);
