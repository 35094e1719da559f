import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { hexToRgba } from '@/core/theme/skins';

/** What goes on sideways fades out at both ends. */
export function SideFade({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  const [clear, page] = [hexToRgba(palette.bg, 0), palette.bg];
  return (
    <View>
      {children}
      <LinearGradient colors={[page, clear]} {...ALONG} style={[styles.end, { left: 0 }]} />
      <LinearGradient colors={[clear, page]} {...ALONG} style={[styles.end, { right: 0 }]} />
    </View>
  );
}

const ALONG = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

const styles = StyleSheet.create({
  end: { position: 'absolute', top: 0, bottom: 0, width: 24, pointerEvents: 'none' },
});
