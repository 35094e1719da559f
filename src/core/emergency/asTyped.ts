import { bare, orWithoutAccents } from './signsAbroad';

/** How a language is written, as far as it matters for finding its words. */
export type Writing = 'german' | 'vietnamese' | 'arabic' | 'together' | 'spaced';

/** Without what people leave out in a hurry. */
export function asTyped(text: string, writing: Writing): string {
  if (writing === 'vietnamese') return text.toLowerCase().normalize('NFC').replaceAll('’', "'");
  return bare(text);
}

/** A word begins also behind a Chinese one: "吃warfarin". */
const NOT_WITHIN = '(?<!(?!\\p{Script=Han})\\p{L})';
/** Where a word begins. In Arabic the article and small words are written together with it. */
const BEGIN: Record<Writing, string> = {
  german: NOT_WITHIN,
  vietnamese: NOT_WITHIN,
  arabic: `${NOT_WITHIN}(?:[وفبلك]{0,2}(?:ال)?|لل)`,
  together: '',
  spaced: NOT_WITHIN,
};

const NAMES = '(?<names>[^:：]{1,160})';

/** The words of a pattern in texts that went through `asTyped`. `…` stands for names that are to be found. */
export function typedWords(words: string, writing: Writing, flags = ''): RegExp {
  const typed = words.split('…').map((part) => typedPart(part, writing));
  const end = writing === 'vietnamese' ? '(?!\\p{L})' : '';
  // Small letters were made of it with the rest.
  const whole = typed.join(NAMES).replaceAll('\\p{l}', '\\p{L}');
  return new RegExp(`${BEGIN[writing]}(?:${whole})${end}`, `u${flags}`);
}

function typedPart(words: string, writing: Writing): string {
  if (writing === 'vietnamese') return orWithoutAccents(words);
  if (writing === 'german') return asTyped(words.replace(/[äöü]/g, '$&e?'), writing);
  const typed = asTyped(words, writing);
  // Both words may have the article: "الكبد الدهني".
  return writing === 'arabic' ? typed.replace(/(?<!\^) /g, ' (?:ال)?') : typed;
}
