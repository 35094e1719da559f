import { useSettings } from '@/core/preferences/SettingsProvider';

/** A text of the service: in Chinese alone, or in both languages. */
export type LocalizedText = string | { zh: string; en: string };

/** Every kind of Chinese reads the Chinese texts. */
export const readsChinese = (language: string): boolean => /^zh/i.test(language || 'zh-CN');

/** Chooses the reader's side of a text; what came in Chinese alone is translated. */
export function useLocalizedText() {
  const { t, resolvedLanguage } = useSettings();
  const isChinese = readsChinese(resolvedLanguage);
  const say = (text: LocalizedText | null | undefined): string => {
    if (!text) return '';
    if (typeof text !== 'string') return isChinese ? text.zh : text.en;
    return isChinese ? text : t(text);
  };
  return { t, isChinese, say };
}
