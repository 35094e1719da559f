import { translatorOf } from './dictionaries/localeDicts';
import type { UiDictionary } from './dictionaries/uiDictionary';
import { isSourceLanguage } from './languages';
import { getRuntimeLanguage, getRuntimePack } from './runtimeLanguage';

/** The text to show for a source text. A language that `loadLanguage` has not loaded yet shows the source. */
export function translate(text: string, tag: string, pack?: UiDictionary): string {
  if (!text || isSourceLanguage(tag)) return text;
  return translatorOf(tag)?.(text, pack) ?? text;
}

/** Translates for code outside components. */
export const tg = (text: string): string => translate(text, getRuntimeLanguage(), getRuntimePack());
