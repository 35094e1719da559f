import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PaletteScope } from '@/core/theme/PaletteScope';
import type { Palette } from '@/core/theme/palettes';
import { hexToRgba } from '@/core/theme/skins';
import { T } from '@/core/theme/tokens';

const COLORS: Partial<Palette> = {
  primary: T.gold,
  primaryDeep: T.goldDeep,
  primaryLight: hexToRgba(T.gold, 0.1),
  bg: T.bg,
  card: T.card,
  border: T.border,
  text: T.textPrimary,
  sub: T.textSecondary,
  dim: T.textMuted,
  danger: T.danger,
  safe: T.success,
};

/** By night all else is as in the dark theme. */
const AT_NIGHT: Partial<Palette> = { primary: T.gold, primaryDeep: T.goldLight };

/** The lilac of the pages by which people are brought together. */
export const GlassLook = ({ children }: { children: ReactNode }) => (
  <PaletteScope light={COLORS} dark={AT_NIGHT}>
    {children}
  </PaletteScope>
);

type GlassSheetProps = { style?: StyleProp<ViewStyle>; children: ReactNode };

/** Things that belong together on such a page. */
export function GlassSheet({ style, children }: GlassSheetProps) {
  const { palette } = useSettings();
  return (
    <View style={[styles.sheet, { backgroundColor: palette.card, borderColor: palette.border }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ sheet: { gap: 8, padding: 18, borderRadius: 22, borderWidth: 1 } });
