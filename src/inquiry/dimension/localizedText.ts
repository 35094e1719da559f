import { useSettings } from '@/core/preferences/SettingsProvider';
import { isZhLang } from '@/i18n/languageGroups';

/** A text of the service: in Chinese alone, or in both languages. */
export type LocalizedText = string | { zh: string; en: string };

/** Chooses the reader's side of a text; what came in Chinese alone is translated. */
export function useLocalizedText() {
  const { t, resolvedLanguage } = useSettings();
  const isChinese = isZhLang(resolvedLanguage);
  const say = (text: LocalizedText | null | undefined): string => {
    if (!text) return '';
    if (typeof text !== 'string') return isChinese ? text.zh : text.en;
    return isChinese ? text : t(text);
  };
  return { t, isChinese, say };
}
