const BARE: Readonly<Record<string, string>> = {
  ...{ ı: 'i', ł: 'l', đ: 'd', ø: 'o', '’': "'" },
  ...{ ى: 'ي', ة: 'ه', ٱ: 'ا' },
};

/** Also Arabic has signs above and below its letters. */
export const withoutAccents = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u064b-\u0655\u0640]/g, '')
    .replace(/[ıłđø’ىةٱ]/g, (letter) => BARE[letter])
    .normalize('NFC');

/** Without accents, as people type in a hurry. */
export const bare = (text: string): string => withoutAccents(text.toLowerCase());

/**
 * Vietnamese tells its words apart by accents: "bất tỉnh" is unconscious, "bật tính năng" turns something on. In a hurry
 * an accent is left out; with another one it is another word.
 */
const orWithoutAccents = (words: string): string =>
  words.replace(/[^\0-\x7f]/g, (letter) => {
    const withoutTone = letter.normalize('NFD').replace(/[\u0300\u0301\u0303\u0309\u0323]/g, '');
    return `[${letter}${withoutTone.normalize('NFC')}${bare(letter)}]`;
  });

/** How a language is written, as far as it matters for finding its words. */
export type Writing = 'german' | 'vietnamese' | 'arabic' | 'indonesian' | 'together' | 'spaced';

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
  // "Digigit" is what happens to somebody, from "gigit".
  indonesian: `${NOT_WITHIN}(?:di|ke|ter)?`,
  together: '',
  spaced: NOT_WITHIN,
};

/** Of a word in any letters. */
const EDGE = '(?:(?<![\\p{L}\\d])(?=[\\p{L}\\d])|(?<=[\\p{L}\\d])(?![\\p{L}\\d]))';
const NAMES = '(?<names>[^:：]{1,160})';

/** The words of a pattern in texts that went through `asTyped`. `…` stands for names that are to be found. */
export function typedWords(words: string, writing: Writing, flags = ''): RegExp {
  // Small letters are made of the pattern too, and `\\s` is the opposite.
  const typed = words
    .replaceAll('\\S', '[^ ]')
    .split('…')
    .map((part) => typedPart(part, writing));
  const end = writing === 'vietnamese' ? '(?!\\p{L})' : '';
  // Small letters were made of it with the rest.
  const whole = typed.join(NAMES).replaceAll('\\p{l}', '\\p{L}').replaceAll('\\b', EDGE);
  return new RegExp(`${BEGIN[writing]}(?:${whole})${end}`, `u${flags}`);
}

function typedPart(words: string, writing: Writing): string {
  if (writing === 'vietnamese') return orWithoutAccents(words);
  if (writing === 'german') return asTyped(words.replace(/[äöü]/g, '$&e?'), writing);
  const typed = asTyped(words, writing);
  // Both words may have the article: "الكبد الدهني".
  return writing === 'arabic' ? typed.replace(/(?<!\^) /g, ' (?:ال)?') : typed;
}
