import { EN_DICT } from '../dictionaries/enUS';
import type { UiDictionary } from '../dictionaries/uiDictionary';
import { termTranslit } from '../termForms';

/** Names go by their sound; Japanese and Korean have some of them as words of their own. */
const NAMES = new Set('曜衡 澄岚曜衡 福气 凡尘 善人 贤者 仁者 觉醒 悟道'.split(' '));

/** The terms that screens show alone, with their English: every language has a word for each. */
export const TERM_ROWS: UiDictionary = Object.fromEntries(
  Object.entries(EN_DICT).filter(([text]) => !NAMES.has(text) && termTranslit(text, 'de-DE') !== text),
);
