import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { entryIn } from '@/almanac/entryIn';
import { EN_DICT } from '@/i18n/dictionaries/enUS';
import type { UiDictionary } from '@/i18n/dictionaries/uiDictionary';
import { findTerm } from '@/i18n/glossary/glossary';
import type { LanguageTag } from '@/i18n/languages';

/** English by source text, as `english/` holds it for what the service alone writes. */
export type OwnEnglish = Readonly<Partial<Record<string, string>>>;

/** Every language of the app has this text already, and there it means the same: "一" can be a number or a Monday. */
export const isOfApp = (text: string, english = entryIn(EN_DICT, text)): boolean =>
  !!findTerm(text) || (!!english && entryIn(EN_DICT, text)?.toLowerCase() === english.toLowerCase());

const loaded = new Map<LanguageTag, UiDictionary>();

/** What the service alone writes, in a language that is neither Chinese nor English. */
export function textsIn(language: LanguageTag): UiDictionary {
  const file = join(import.meta.dirname, `${language}.json`);
  const texts = loaded.get(language) ?? (existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {});
  loaded.set(language, texts);
  return texts;
}
