import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { hexToRgba } from '@/core/theme/skins';

/** The page fades out here: the names of the tabs float over its end and have no ground of their own. */
export function TabGround({ height = 88 }: { height?: number }) {
  const { palette } = useSettings();
  const { bottom } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={[hexToRgba(palette.bg, 0), palette.bg]}
      locations={[0, 0.55]}
      style={[styles.ground, { height: height + bottom }]}
    />
  );
}

const styles = StyleSheet.create({
  ground: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
});
