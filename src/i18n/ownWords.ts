const HAN = /\p{Script=Han}/u;
/** Nobody sees this sign, and no dictionary holds a text that ends in it. */
const UNKNOWN = '\u2060';

/**
 * A title, a question or a document as its reader sees it: translated where the dictionaries have all of it, as with
 * what the app proposes to ask; else as it was written, without single terms turned into another script.
 */
export function ownWords(t: (text: string) => string, text: string): string {
  const shown = t(text);
  // Traditional characters are as many as simplified ones, and no mixture.
  const isMixed = HAN.test(shown) && shown.length !== text.length && t(text + UNKNOWN) === shown + UNKNOWN;
  return isMixed ? text : shown;
}
