import type { BirthTimeZone, LunarMonthOption } from '@/almanac/birthSelection';
import { parseBirthText } from '@/almanac/birthText';
import { isZhLang } from '@/i18n/languageGroups';
import { COMMON_FIGURES } from '@/i18n/languages';
import { translate } from '@/i18n/translate';

/** A birth as the picker writes it is kept in Chinese; others see its day and hour as their language writes them. */
export function birthWords(text: string, language: string): string {
  if (isZhLang(language)) return translate(text, language);
  const birth = parseBirthText(text);
  if (!birth) return text;
  const clock = birth.hasTime && ({ timeStyle: 'short' } as const);
  return new Date(birth.iso).toLocaleString(language, { ...COMMON_FIGURES, dateStyle: 'long', ...clock });
}

/** A zone by its places for those who read Chinese, by its distance from UTC for all others. */
export const zoneIn = (zone: BirthTimeZone, name: 'label' | 'short', language: string): string =>
  isZhLang(language) ? zone[name] : `UTC${zone.key.replace('东', '+').replace('西', '−').replace('零', '')}`;

/** A lunar month by its name, else by its number; a leap month follows the one of its number. */
export const lunarMonthIn = ({ label, value }: LunarMonthOption, language: string): string =>
  isZhLang(language) ? label : `${Math.abs(value)}${value < 0 ? '+' : ''}`;
