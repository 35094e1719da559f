import type { ReactNode } from 'react';
import { Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native';

import { useTypeSize } from '@/core/screen/Text';
import { PaletteScope } from '@/core/theme/PaletteScope';
import type { Palette } from '@/core/theme/palettes';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';

import { QC, qcStyles } from './qc';

const COLORS: Partial<Palette> = {
  primary: QC.accent,
  primaryDeep: QC.accentDeep,
  primaryLight: QC.accentSoft,
  bg: QC.bg,
  card: QC.cardSolid,
  border: QC.line,
  text: QC.text,
  sub: QC.sub,
  dim: QC.muted,
  danger: QC.danger,
  safe: QC.success,
};

/** Gives the app's shared parts inside it the community's colours, by day and by night. */
export const FeedLook = ({ children }: { children: ReactNode }) => (
  <PaletteScope light={COLORS}>{children}</PaletteScope>
);

type FeedTextProps = TextProps & { look: keyof typeof qcStyles };

/** A text in one of the community's styles, in the user's type size. */
export function FeedText({ look, style, ...rest }: FeedTextProps) {
  const typeSize = useTypeSize();
  const named = StyleSheet.flatten([qcStyles[look], style]) as TextStyle;
  const { fontSize = 14, lineHeight = fontSize * 1.4 } = named;
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...rest}
      style={[named, { fontSize: typeSize(fontSize), lineHeight: typeSize(lineHeight) }]}
    />
  );
}
