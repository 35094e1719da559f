const HAN = /\p{Script=Han}/u;
/** A letter of any script that Chinese and Japanese texts do not use. */
const FOREIGN = /(?![\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}])\p{L}/u;

/**
 * A title or question as its reader sees it: translated where the dictionaries have all of it, as with what the app
 * proposes to ask; else as it was written, without single terms turned into another script.
 */
export function ownWords(t: (text: string) => string, text: string): string {
  const shown = t(text);
  const isMixed = HAN.test(shown) && FOREIGN.test(shown) && !FOREIGN.test(text);
  return isMixed ? text : shown;
}
