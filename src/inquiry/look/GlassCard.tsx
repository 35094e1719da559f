import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

/** Holds one section of a step or of the report. */
export function GlassCard({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.card, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 10,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: hexToRgba(WHITE, 0.1),
    backgroundColor: hexToRgba(WHITE, 0.06),
  },
});
