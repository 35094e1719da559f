import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { accentFillOf } from '@/core/theme/skins';

/** The accent as the ground of what it lies in. */
export function AccentFill({ style = StyleSheet.absoluteFill }: { style?: StyleProp<ViewStyle> }) {
  const { palette } = useSettings();
  return (
    <LinearGradient
      colors={accentFillOf(palette.primary)}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={style}
    />
  );
}
