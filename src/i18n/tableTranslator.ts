import { EN_DICT } from './dictionaries/enUS';
import type { Translator } from './dictionaries/localeDicts';
import type { UiDictionary } from './dictionaries/uiDictionary';
import { withOwnSpacing } from './spacing';
import { pinyinize, termTranslit } from './termForms';

/** Where a table says 日 as the head of a calendar does, for Sunday. On our screens it is a day, beside week and month. */
const DAY: UiDictionary = {
  'cs-CZ': 'Den',
  'da-DK': 'Dag',
  'el-GR': 'Ημέρα',
  'fi-FI': 'Päivä',
  'hi-IN': 'दिन',
  'hu-HU': 'Nap',
  'it-IT': 'Giorno',
  'ms-MY': 'Hari',
  'nl-NL': 'Dag',
  'no-NO': 'Dag',
  'pl-PL': 'Dzień',
  'ro-RO': 'Zi',
  'sv-SE': 'Dag',
  'tr-TR': 'Gün',
};

/** English has the month first: where only the heart of the app is translated, that would be another day. */
const DATE: UiDictionary = {
  'cs-CZ': '{d}. {m}.',
  'da-DK': '{d}.{m}.',
  'el-GR': '{d}/{m}',
  'fi-FI': '{d}.{m}.',
  'hi-IN': '{d}/{m}',
  'hu-HU': '{m}. {d}.',
  'it-IT': '{d}/{m}',
  'ms-MY': '{d}/{m}',
  'nl-NL': '{d}-{m}',
  'no-NO': '{d}.{m}.',
  'pl-PL': '{d}.{m}',
  'ro-RO': '{d}.{m}',
  'sv-SE': '{d}/{m}',
  'tr-TR': '{d}.{m}',
};

const withOwnDays = (table: UiDictionary, tag: string): UiDictionary => ({
  ...table,
  日: DAY[tag],
  '{m}月{d}日': DATE[tag],
  '{m}月{d}日 {time}': `${DATE[tag]} {time}`,
});

/**
 * Shows texts in a language that is not Chinese. What its dictionary lacks shows in English, and any other text stays
 * whole. A term of Chinese medicine that stands alone is shown by the language's own word, and by its sound where it has
 * none, as are those within a translated text.
 */
export function tableTranslator(tag: string, table: UiDictionary, ownWords: UiDictionary = {}): Translator {
  const dictionary = Object.hasOwn(DAY, tag) ? withOwnDays(table, tag) : table;
  return (text, pack = {}) => {
    const word = entryOf(ownWords, text);
    if (word !== undefined) return word;
    const term = tag === 'en-US' ? text : termTranslit(text, tag);
    if (term !== text) return term;
    const own = entryOf(pack, text) ?? entryOf(dictionary, text);
    // Japanese writes many of the terms, and words that look like them, in the same characters.
    if (own !== undefined && tag === 'ja-JP') return withOwnSpacing(own, tag);
    const found = own ?? entryOf(EN_DICT, text);
    return found === undefined ? termTranslit(text, tag) : withOwnSpacing(pinyinize(found, tag), tag);
  };
}

// An inherited name such as "constructor" is no entry.
const entryOf = (dictionary: UiDictionary, text: string): string | undefined =>
  Object.hasOwn(dictionary, text) ? dictionary[text] : undefined;
