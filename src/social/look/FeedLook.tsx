import type { ReactNode, Ref } from 'react';
import {
  Text as NativeText,
  StyleSheet,
  type TextInstance,
  type TextProps,
  type TextStyle,
} from 'react-native';

import { useTypeSize } from '@/core/screen/Text';
import { headingLevel } from '@/core/screen/text/headingLevel';
import { PaletteScope } from '@/core/theme/PaletteScope';
import type { Palette } from '@/core/theme/palettes';
import { MAX_FONT_SCALE } from '@/core/theme/responsive';

import { useQcStyles } from './feedColors';
import { QC, QC_AT_NIGHT, type FeedColors, type qcStyles } from './qc';

const paletteIn = (colors: FeedColors): Partial<Palette> => ({
  primary: colors.accent,
  primaryDeep: colors.accentDeep,
  primaryLight: colors.accentSoft,
  bg: colors.bg,
  card: colors.cardSolid,
  border: colors.line,
  text: colors.text,
  sub: colors.sub,
  dim: colors.muted,
  danger: colors.danger,
  safe: colors.success,
});
const BY_DAY = paletteIn(QC);
const BY_NIGHT = paletteIn(QC_AT_NIGHT);

/** Gives the app's shared parts inside it the community's colours, by day and by night. */
export const FeedLook = ({ children }: { children: ReactNode }) => (
  <PaletteScope light={BY_DAY} dark={BY_NIGHT}>
    {children}
  </PaletteScope>
);

type FeedTextProps = TextProps & { ref?: Ref<TextInstance>; look: keyof typeof qcStyles };

/** A text in one of the community's styles, in the user's type size. */
export function FeedText({ look, style, ...rest }: FeedTextProps) {
  const typeSize = useTypeSize();
  const qcStyles = useQcStyles();
  const named = StyleSheet.flatten([qcStyles[look], style]) as TextStyle;
  const { fontSize = 14, lineHeight = fontSize * 1.4 } = named;
  return (
    <NativeText
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      {...rest}
      {...headingLevel(rest)}
      style={[named, { fontSize: typeSize(fontSize), lineHeight: typeSize(lineHeight) }]}
    />
  );
}
