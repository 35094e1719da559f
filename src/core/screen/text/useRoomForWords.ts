import type { ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

/** So wide is a long word. */
const WORD = 112;

/** A row that holds such words: what stands beside them is at its end, also below them. */
export const WORDS_ROW = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignContent: 'center',
  alignItems: 'center',
  justifyContent: 'flex-end',
} as const satisfies ViewStyle;

/** The words of a `WORDS_ROW`: before they are squeezed, what stands beside them moves below. */
export function useRoomForWords(): ViewStyle {
  const { fs } = useSettings();
  return { flexGrow: 1, flexShrink: 1, flexBasis: fs(WORD) };
}
