import type { WholeLanguage } from '@/i18n/languages';

import { ARABIC_EVERYDAY } from '../arabic/everyday';
import { CHINESE_EVERYDAY } from '../chinese/everyday';
import { ENGLISH_EVERYDAY } from '../english/everyday';
import { FRENCH_EVERYDAY } from '../french/everyday';
import { GERMAN_EVERYDAY } from '../german/everyday';
import { INDONESIAN_EVERYDAY } from '../indonesian/everyday';
import { JAPANESE_EVERYDAY } from '../japanese/everyday';
import { KOREAN_EVERYDAY } from '../korean/everyday';
import { PORTUGUESE_EVERYDAY } from '../portuguese/everyday';
import { RUSSIAN_EVERYDAY } from '../russian/everyday';
import { SPANISH_EVERYDAY } from '../spanish/everyday';
import { THAI_EVERYDAY } from '../thai/everyday';
import { VIETNAMESE_EVERYDAY } from '../vietnamese/everyday';

import type { EverydayWords } from './everydayWords';

export const EVERYDAY_IN_EACH: Readonly<Record<'zh-CN' | 'en-US' | WholeLanguage, EverydayWords>> = {
  'zh-CN': CHINESE_EVERYDAY,
  'en-US': ENGLISH_EVERYDAY,
  'ja-JP': JAPANESE_EVERYDAY,
  'ko-KR': KOREAN_EVERYDAY,
  'fr-FR': FRENCH_EVERYDAY,
  'de-DE': GERMAN_EVERYDAY,
  'es-ES': SPANISH_EVERYDAY,
  'pt-PT': PORTUGUESE_EVERYDAY,
  'ru-RU': RUSSIAN_EVERYDAY,
  'ar-SA': ARABIC_EVERYDAY,
  'th-TH': THAI_EVERYDAY,
  'vi-VN': VIETNAMESE_EVERYDAY,
  'id-ID': INDONESIAN_EVERYDAY,
};
