import { entryIn } from '@/almanac/entryIn';
import {
  emergencyNumbersIn,
  NUMBERS_IN_CHINA,
  withNumbersOf,
  type EmergencyNumbers,
} from '@/core/session/emergencyNumbers';
import { isZhLang } from '@/i18n/languageGroups';
import { resolveSystemLanguage } from '@/i18n/languages';
import { toldZone } from '../../core/inTimeZone';
import { NUMBERS } from './emergencyAbroad';

/** Whom to call: at the place where the reader is, or where their language is spoken when nobody has told it. */
export const numbersFor = (lang: string): EmergencyNumbers =>
  emergencyNumbersIn(toldZone() ?? '') ??
  entryIn(NUMBERS, resolveSystemLanguage(lang)) ??
  (isZhLang(lang) ? NUMBERS_IN_CHINA : NUMBERS['en-US']);

/** All texts of an answer in Chinese, which are written with the numbers of China, with those of the reader's place. */
export const calledThere = <T extends object>(answer: T, lang: string): T => {
  const place = numbersFor(lang);
  if (place === NUMBERS_IN_CHINA) return answer;
  return JSON.parse(JSON.stringify(answer), (_, value) =>
    typeof value === 'string' ? withNumbersOf(place, value) : value,
  ) as T;
};
