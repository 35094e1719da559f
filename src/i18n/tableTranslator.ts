import { EN_DICT } from './dictionaries/enUS';
import type { Translator } from './dictionaries/localeDicts';
import type { UiDictionary } from './dictionaries/uiDictionary';
import { pinyinize, termTranslit } from './termForms';

/**
 * Shows texts in a language that is not Chinese. A text that is a term as a whole is written by its sound, whatever
 * the dictionaries say; what they lack shows in English, and Chinese terms left in a text are written by their sound.
 */
export function tableTranslator(tag: string, dictionary: UiDictionary): Translator {
  return (text, pack = {}) => {
    const term = termTranslit(text, tag);
    if (term !== text) return term;
    const found = entryOf(pack, text) ?? entryOf(dictionary, text) ?? entryOf(EN_DICT, text) ?? text;
    return pinyinize(found, tag);
  };
}

// An inherited name such as "constructor" is no entry.
const entryOf = (dictionary: UiDictionary, text: string): string | undefined =>
  Object.hasOwn(dictionary, text) ? dictionary[text] : undefined;
