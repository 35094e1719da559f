import { createContext, use, type ReactNode } from 'react';

import { PaletteScope } from '@/core/theme/PaletteScope';

import type { ElementColors } from './constitutionApi';
import { useCTheme, type ConstitutionTheme } from './constitutionTheme';

type Look = {
  theme: ConstitutionTheme;
  colors: ElementColors;
  /** The element's colour for what is written on the page: its deep one would drown by night. */
  accent: string;
};

const LookContext = createContext<Look | null>(null);

/** How the page of this element looks in the theme that the app wears. */
export const useLook = (): Look => use(LookContext)!;

type ConstitutionLookProps = { colors: ElementColors; children: ReactNode };

export function ConstitutionLook({ colors, children }: ConstitutionLookProps) {
  const { theme, isDark } = useCTheme();
  return (
    <LookContext value={{ theme, colors, accent: isDark ? colors.glow : colors.deep }}>
      {children}
    </LookContext>
  );
}

/** Gives the shared parts of the screen the page's own colours. */
export function ConstitutionPalette({ children }: { children: ReactNode }) {
  const { palette, isDark } = useCTheme();
  return <PaletteScope {...(isDark ? { dark: palette } : { light: palette })}>{children}</PaletteScope>;
}
