import { entryIn } from '@/almanac/entryIn';
import { listed } from '@/i18n/joined';
import { isZhLang } from '@/i18n/languageGroups';
import type { Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { PatternParts } from './innateChart';
import {
  BASIS_TEMPLATES,
  BASIS_TITLES,
  PATTERN_TEMPLATES,
  XIYONG_LANGS,
  type XiYongLang,
} from './xiYongTemplates';

type Table = Readonly<Record<string, string>>;

/** The terms that every language has a word for. */
const WORDED: readonly string[] = zh([
  '正官格',
  '七杀格',
  '财格',
  '印绶格',
  '食神格',
  '伤官格',
  '建禄格',
  '阳刃格',
  '月劫格',
  '扶抑',
  '调候',
  '极旺',
  '偏旺',
  '中和',
  '偏弱',
  '极弱',
]);

/** The others by their sound, a syllable for each character. */
const GEJU_ROMAN: Table = {
  普通格: 'Pu Tong Ge',
  专旺格: 'Zhuan Wang Ge',
  曲直仁寿格: 'Qu Zhi Ren Shou Ge',
  炎上格: 'Yan Shang Ge',
  稼穑格: 'Jia Se Ge',
  从革格: 'Cong Ge Ge',
  润下格: 'Run Xia Ge',
  从强格: 'Cong Qiang Ge',
  从印格: 'Cong Yin Ge',
  从儿格: 'Cong Er Ge',
  从财格: 'Cong Cai Ge',
  从煞格: 'Cong Sha Ge',
};

const METHOD_ROMAN: Table = {
  通关: 'Tong Guan',
  病药: 'Bing Yao',
  扶抑月令之神: 'Fu Yi Yue Ling Zhi Shen',
  格局顺用: 'Ge Ju Shun Yong',
  格局逆用: 'Ge Ju Ni Yong',
  专旺: 'Zhuan Wang',
  从势: 'Cong Shi',
};

/** The plain words for how strong a day master is. */
const STRENGTH_WORDS: Table = { 身强: '偏旺', 身弱: '偏弱' };

const SOURCE_BOOK_ROMAN: Table = {
  '《子平真诠评注》论用神 / 论用神配气候得失 / 论相神紧要 / 论十干得时不旺失时不弱':
    'Ziping Zhenquan Pingzhu',
  '《远舟命稿》第一集、第二集命造批注': 'Yuanzhou Minggao',
  '《穷通宝鉴》四时五行宜忌（《子平真诠评注》节录）': 'Qiongtong Baojian',
};

/** A term in the reader's own word, or by its sound. */
const wordFor = (t: Translate, sounds: Table, term = ''): string =>
  WORDED.includes(term) ? t(term) : (entryIn(sounds, term) ?? '');

const tagOf = (lang: string): XiYongLang =>
  XIYONG_LANGS.includes(lang as XiYongLang) ? (lang as XiYongLang) : 'en-US';

export const isZhXiYongLang = (lang?: string): boolean => !lang || lang === 'system' || isZhLang(lang);

/** Fills a template. What an empty place leaves between two separators, or before the first word, goes with it. */
function fill(template: string, values: Table): string {
  return Object.entries(values)
    .reduce((text, [name, value]) => text.replaceAll(`{${name}}`, () => value), template)
    .replace(/(?<!\s)\s*·\s*·\s*/g, ' · ')
    .replace(/(?<!\s)\s*\/\s*\/\s*/g, ' / ')
    .replace(/^[\s:,;：，；·/]+/, '')
    .replace(/\s{2,}/g, ' ')
    .trim();
}

const termsOf = (t: Translate, { geJu, strength, method }: PatternParts = {}) => ({
  ge: wordFor(t, GEJU_ROMAN, geJu),
  st: wordFor(t, {}, strength),
  me: wordFor(t, METHOD_ROMAN, method),
});

/** How strong the day master is. */
export const xiYongWangShuai = (lang: string, wangShuai: string | undefined, t: Translate): string =>
  isZhXiYongLang(lang) ? t(wangShuai ?? '') : wordFor(t, {}, entryIn(STRENGTH_WORDS, wangShuai) ?? wangShuai);

/** The chart's pattern with the elements that do good and harm: in Chinese as the server wrote it. */
export function xiYongPattern(
  lang: string,
  parts: PatternParts | undefined,
  t: Translate,
  pattern = '',
): string {
  if (isZhXiYongLang(lang)) return t(pattern);
  return fill(PATTERN_TEMPLATES[tagOf(lang)], {
    ...termsOf(t, parts),
    xi: listed(t, parts?.xiYongShen ?? []),
    ji: listed(t, parts?.jiShen ?? []),
  });
}

export const xiYongBasisTitle = (lang: string, t: Translate): string =>
  isZhXiYongLang(lang) ? t('喜用神校准依据') : BASIS_TITLES[tagOf(lang)];

/** By what the elements were chosen, and after which books. */
export function xiYongBasis(
  lang: string,
  parts: PatternParts | undefined,
  sources: readonly string[] = [],
  t: Translate,
  reason = '',
): string {
  if (isZhXiYongLang(lang))
    return [t(reason), sources.map((source) => t(source)).join(' · ')].filter(Boolean).join('\n');
  const books = sources.map((source) => entryIn(SOURCE_BOOK_ROMAN, source)).filter(Boolean);
  return fill(BASIS_TEMPLATES[tagOf(lang)], { ...termsOf(t, parts), books: books.join(', ') });
}
