import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRtlLanguage } from '@/i18n/languages';

/** A page turns its layout together with the language. */
export const useIsRtl = () => isRtlLanguage(useSettings().resolvedLanguage);

const TURNED: Partial<Record<NonNullable<TextStyle['textAlign']>, TextStyle['textAlign']>> = {
  left: 'right',
  right: 'left',
};

/** A browser aligns a text by its own script: an English word would stand at the far end of an Arabic line. */
export function useTextAlign(style?: StyleProp<TextStyle>): TextStyle | undefined {
  if (!useIsRtl()) return undefined;
  const { textAlign = 'left' } = StyleSheet.flatten(style) ?? {};
  return { textAlign: TURNED[textAlign] ?? textAlign };
}
