import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { accentFillOf, skinOf } from '@/core/theme/skins';

/** The skin's own colour as the ground of what it lies in. */
export function AccentFill({ style = StyleSheet.absoluteFill }: { style?: StyleProp<ViewStyle> }) {
  const { prefs } = useSettings();
  return (
    <LinearGradient
      colors={accentFillOf(skinOf(prefs.skin))}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={style}
    />
  );
}
