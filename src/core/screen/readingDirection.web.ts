import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRtlLanguage } from '@/i18n/languages';

/** A page turns its layout together with the language. */
export const useIsRtl = () => isRtlLanguage(useSettings().resolvedLanguage);
