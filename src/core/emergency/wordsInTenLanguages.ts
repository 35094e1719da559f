import type { LanguageTag } from '@/i18n/languages';

import type { WordName } from './chineseWords';
import { ARABIC_WORDS } from './words/arabic';
import { FRENCH_WORDS } from './words/french';
import { GERMAN_WORDS } from './words/german';
import { INDONESIAN_WORDS } from './words/indonesian';
import { KOREAN_WORDS } from './words/korean';
import { PORTUGUESE_WORDS } from './words/portuguese';
import { RUSSIAN_WORDS } from './words/russian';
import { SPANISH_WORDS } from './words/spanish';
import { THAI_WORDS } from './words/thai';
import { VIETNAMESE_WORDS } from './words/vietnamese';

/** What adds up to danger by the same rules as in Chinese and English, whatever stands between the words. */
export const WORDS_IN_TEN_LANGUAGES: Partial<Record<LanguageTag, Partial<Record<WordName, string>>>> = {
  'ko-KR': KOREAN_WORDS,
  'fr-FR': FRENCH_WORDS,
  'de-DE': GERMAN_WORDS,
  'es-ES': SPANISH_WORDS,
  'pt-PT': PORTUGUESE_WORDS,
  'ru-RU': RUSSIAN_WORDS,
  'ar-SA': ARABIC_WORDS,
  'th-TH': THAI_WORDS,
  'vi-VN': VIETNAMESE_WORDS,
  'id-ID': INDONESIAN_WORDS,
};
