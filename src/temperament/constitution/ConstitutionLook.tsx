import { createContext, use, type ReactNode } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { accentFillOf, hexToRgba } from '@/core/theme/skins';
import { T } from '@/core/theme/tokens';

import type { ElementColors } from './constitutionApi';
import { useCTheme, type ConstitutionTheme } from './constitutionTheme';

type Look = {
  theme: ConstitutionTheme;
  colors: ElementColors;
  /** The element's colour for what is written on the page: its deep one would drown by night. */
  accent: string;
  /** Lies below words in that colour. */
  wash: string;
  /** Below white words: the same violet for every element. */
  fill: string;
};

const LookContext = createContext<Look | null>(null);

/** How the page of this element looks. */
export const useLook = (): Look => use(LookContext)!;

type ConstitutionLookProps = Pick<Look, 'theme' | 'colors'> & { children: ReactNode };

export function ConstitutionLook({ theme, colors, children }: ConstitutionLookProps) {
  const { isDark } = useSettings();
  const [fill] = accentFillOf(T.gold);
  const writing = isDark
    ? { accent: colors.glow, wash: hexToRgba(colors.glow, 0.14) }
    : { accent: colors.deep, wash: colors.light };
  return <LookContext value={{ theme, colors, fill, ...writing }}>{children}</LookContext>;
}

/** Gives the shared parts of the screen the page's own colours. */
export function ConstitutionPalette({ children }: { children: ReactNode }) {
  const { palette, isDark } = useCTheme();
  return <PaletteScope {...(isDark ? { dark: palette } : { light: palette })}>{children}</PaletteScope>;
}
