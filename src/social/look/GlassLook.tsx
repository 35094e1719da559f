import type { ReactNode } from 'react';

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

/** The lilac of the pages by which people are brought together, by day and by night. */
export const GlassLook = ({ children }: { children: ReactNode }) => (
  <PaletteScope light={COLORS}>{children}</PaletteScope>
);
