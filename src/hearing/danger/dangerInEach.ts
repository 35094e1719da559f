/*
 * Joins the danger vocabularies of the languages into one table keyed by language tag, so that a
 * reader can look up how a language is written, its words of danger and its ways of saying that it
 * is over.
 */
import type { WholeLanguage } from '@/i18n/languages';

import { ARABIC_DANGER } from '../arabic/danger';
import { CHINESE_OVER, CHINESE_WORDS } from '../chinese/danger';
import { ENGLISH_OVER, ENGLISH_WORDS } from '../english/danger';
import { FRENCH_DANGER } from '../french/danger';
import { GERMAN_DANGER } from '../german/danger';
import { INDONESIAN_DANGER } from '../indonesian/danger';
import { JAPANESE_OVER, JAPANESE_WORDS } from '../japanese/danger';
import { KOREAN_DANGER } from '../korean/danger';
import { PORTUGUESE_DANGER } from '../portuguese/danger';
import { RUSSIAN_DANGER } from '../russian/danger';
import { SPANISH_DANGER } from '../spanish/danger';
import { THAI_DANGER } from '../thai/danger';
import { VIETNAMESE_DANGER } from '../vietnamese/danger';

import type { DangerHeard } from './dangerWords';

/**
 * A language added to `WholeLanguage` does not compile until it has an entry here. The three put
 * together in place carry no `measures`, so whoever reads that field has to expect undefined.
 * Their word lists are the same ones that `emergencyIn` makes its patterns from: a word changed
 * there changes both.
 */
export const DANGER_IN_EACH: Readonly<Record<'zh-CN' | 'en-US' | WholeLanguage, DangerHeard>> = {
  'zh-CN': { writing: 'together', words: CHINESE_WORDS, over: CHINESE_OVER },
  'en-US': { writing: 'spaced', words: ENGLISH_WORDS, over: ENGLISH_OVER },
  'ja-JP': { writing: 'together', words: JAPANESE_WORDS, over: JAPANESE_OVER },
  'ko-KR': KOREAN_DANGER,
  'fr-FR': FRENCH_DANGER,
  'de-DE': GERMAN_DANGER,
  'es-ES': SPANISH_DANGER,
  'pt-PT': PORTUGUESE_DANGER,
  'ru-RU': RUSSIAN_DANGER,
  'ar-SA': ARABIC_DANGER,
  'th-TH': THAI_DANGER,
  'vi-VN': VIETNAMESE_DANGER,
  'id-ID': INDONESIAN_DANGER,
};
