import { parseBirthText } from '@/almanac/birthText';
import { isZhLang } from '@/i18n/languageGroups';
import { COMMON_FIGURES } from '@/i18n/languages';

/** A birth as the picker writes it is kept in Chinese; others see its day and hour as their language writes them. */
export function birthWords(text: string, language: string): string {
  const birth = isZhLang(language) ? null : parseBirthText(text);
  if (!birth) return text;
  const clock = birth.hasTime && ({ timeStyle: 'short' } as const);
  return new Date(birth.iso).toLocaleString(language, { ...COMMON_FIGURES, dateStyle: 'long', ...clock });
}
