import type { GlossaryEntry } from './glossaryEntry';

/** A term that is also spelled by sound in the scripts of other languages. */
export interface TranslitTerm extends GlossaryEntry {
  /** Language tag → written form. */
  translit: Readonly<Record<string, string>>;
}

/** Katakana, Hangul, Cyrillic, Thai and Arabic. */
export type Sounds = readonly [ja: string, ko: string, ru: string, th: string, ar: string];

export const translitOf = (py: string, [ja, ko, ru, th, ar]: Sounds): TranslitTerm['translit'] => ({
  'en-US': py,
  'fr-FR': py,
  'de-DE': py,
  'es-ES': py,
  'pt-PT': py,
  'vi-VN': py,
  'id-ID': py,
  'ja-JP': ja,
  'ko-KR': ko,
  'ru-RU': ru,
  'th-TH': th,
  'ar-SA': ar,
});

export const withoutTones = (py: string): string => py.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

export const withoutTitleMarks = (zh: string): string => zh.replace(/[《》]/g, '');

/** Finds a term as written, without the marks of a book title, or with them added. */
export function titleLookup(terms: readonly TranslitTerm[]) {
  const byZh = new Map(terms.map((term) => [term.zh, term]));
  return (text: string): TranslitTerm | undefined => {
    const bare = withoutTitleMarks(text);
    return byZh.get(text) ?? byZh.get(bare) ?? byZh.get(`《${bare}》`);
  };
}
