import type { ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

/** So wide is a long word. */
const WORD = 112;

/** The words of a row that wraps: before they are squeezed, what stands beside them moves below. */
export function useRoomForWords(): ViewStyle {
  const { fs } = useSettings();
  return { flexGrow: 1, flexShrink: 1, flexBasis: fs(WORD) };
}
