import { EN_DICT } from './dictionaries/enUS';
import type { Translator } from './dictionaries/localeDicts';
import type { UiDictionary } from './dictionaries/uiDictionary';
import { pinyinize, termTranslit } from './termForms';

/**
 * Shows texts in a language that is not Chinese. What its dictionary lacks shows in English; of what both lack, a term
 * is written by its sound, and any other text stays whole. Chinese terms in a translated text are written by their sound.
 */
export function tableTranslator(tag: string, dictionary: UiDictionary): Translator {
  return (text, pack = {}) => {
    const found = entryOf(pack, text) ?? entryOf(dictionary, text) ?? entryOf(EN_DICT, text);
    return found === undefined ? termTranslit(text, tag) : pinyinize(found, tag);
  };
}

// An inherited name such as "constructor" is no entry.
const entryOf = (dictionary: UiDictionary, text: string): string | undefined =>
  Object.hasOwn(dictionary, text) ? dictionary[text] : undefined;
