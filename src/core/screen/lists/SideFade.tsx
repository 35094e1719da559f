import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { hexToRgba } from '@/core/theme/skins';

import { LEFT_TO_RIGHT } from '../text/leftToRight';

/** What goes on sideways fades out at both ends. */
export function SideFade({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  const [clear, page] = [hexToRgba(palette.bg, 0), palette.bg];
  return (
    <View>
      {children}
      <View style={[styles.ends, LEFT_TO_RIGHT]}>
        <LinearGradient colors={[page, clear]} {...ALONG} style={styles.end} />
        <LinearGradient colors={[clear, page]} {...ALONG} style={styles.end} />
      </View>
    </View>
  );
}

const ALONG = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

const styles = StyleSheet.create({
  ends: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  end: { width: 24 },
});
