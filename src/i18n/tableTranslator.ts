import { EN_DICT } from './dictionaries/enUS';
import type { Translator } from './dictionaries/localeDicts';
import type { UiDictionary } from './dictionaries/uiDictionary';
import { pinyinize, termTranslit } from './termForms';

/**
 * Shows texts in a language that is not Chinese. What its dictionary lacks shows in English, and any other text stays
 * whole. English has words for the terms of Chinese medicine; elsewhere one that stands alone is written by its sound,
 * as are those within a translated text.
 */
export function tableTranslator(tag: string, dictionary: UiDictionary): Translator {
  return (text, pack = {}) => {
    const term = tag === 'en-US' ? text : termTranslit(text, tag);
    if (term !== text) return term;
    const found = entryOf(pack, text) ?? entryOf(dictionary, text) ?? entryOf(EN_DICT, text);
    return found === undefined ? termTranslit(text, tag) : pinyinize(found, tag);
  };
}

// An inherited name such as "constructor" is no entry.
const entryOf = (dictionary: UiDictionary, text: string): string | undefined =>
  Object.hasOwn(dictionary, text) ? dictionary[text] : undefined;
