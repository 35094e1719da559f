import { EN_DICT } from './dictionaries/enUS';
import type { Translator, UiDictionary } from './dictionaries/uiDictionary';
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

const withYear = (date: string): string =>
  date.startsWith('{m}')
    ? `{y}. ${date}`
    : `${date.replace(/\.$/, '')}${/(\. ?|[/-])\{m\}/.exec(date)![1]}{y}`;

/** A count before its piece; Romanian begins with the word for "ago". */
const counted = (piece: string): string =>
  piece.startsWith('acum ') ? piece.replace(' ', ' {n} ') : `{n} ${piece}`;

const begun = (piece: string) => piece.charAt(0).toUpperCase() + piece.slice(1);

/** What the tables of the core languages hold in pieces, and screens say as a whole. */
const MADE_OF: readonly (readonly [text: string, piece: string, whole: (piece: string) => string])[] = [
  // All of them write "min".
  ['{n} 分钟前', '小时前', (piece) => counted(piece.replace(/^(acum )?\S+/, '$1min'))],
  // Finnish has it for a single hour.
  ['{n} 小时前', '小时前', (piece) => counted(piece.replace(/^tunti/, 'h'))],
  ['{n} 天前', '天前', counted],
  ['{n} 台已连接', '台已连接', counted],
  ['{n} 个文件', '个文件', (piece) => `${begun(piece)}: {n}`],
  ['{n} 条记录', '条记录', (piece) => `${begun(piece)}: {n}`],
  ['今日 {time}', '今日', (piece) => `${piece} {time}`],
  ['剩余 {v}', '剩余', (piece) => `${piece}: {v}`],
  ['来源 {name}', '来源', (piece) => `${piece}: {name}`],
  ['确定要删除"{title}"吗？', '确定要删除', (piece) => `${piece.trimEnd()} “{title}”?`],
  ['确定删除「{name}」吗？', '确定要删除', (piece) => `${piece.trimEnd()} “{name}”?`],
  ...['删除', '编辑', '移除', '添加'].map(
    (verb) => [`${verb}{name}`, verb, (piece: string) => `${piece} {name}`] as const,
  ),
];

const withWholeTexts = (table: UiDictionary, tag: string): UiDictionary => ({
  ...Object.fromEntries(
    MADE_OF.flatMap(([text, piece, whole]) => {
      const own = entryOf(table, piece);
      return own === undefined ? [] : [[text, whole(own)]];
    }),
  ),
  ...table,
  日: DAY[tag],
  // It stands behind a figure.
  岁: ` ${(entryOf(table, '岁') ?? EN_DICT.岁 ?? '').trim()}`,
  '{m}月{d}日': DATE[tag],
  '{m}月{d}日 {time}': `${DATE[tag]} {time}`,
  '{y}年{m}月{d}日': withYear(DATE[tag]!),
  '{y}年{m}月{d}日 {time}': `${withYear(DATE[tag]!)} {time}`,
});

/**
 * Shows texts in a language that is not Chinese. What its dictionary lacks shows in English, and any other text stays
 * whole. A term of Chinese medicine that stands alone is shown by the language's own word, and by its sound where it has
 * none, as are those within a translated text.
 */
export function tableTranslator(tag: string, table: UiDictionary, ownWords: UiDictionary = {}): Translator {
  const dictionary = Object.hasOwn(DAY, tag) ? withWholeTexts(table, tag) : table;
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
