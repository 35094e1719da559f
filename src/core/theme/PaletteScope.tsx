import type { ReactNode } from 'react';

import { SettingsContext, useSettings } from '@/core/preferences/SettingsProvider';

import { clearer, THEME_PALETTES, type Palette } from './palettes';
import { paletteForSkin, skinOf } from './skins';

const PLAIN = {
  light: THEME_PALETTES.light,
  // Its accent lies below white words as often as it writes some: the same violet as on every other page.
  dark: paletteForSkin(skinOf('brand'), 'dark'),
};

type PaletteScopeProps = { light?: Partial<Palette>; dark?: Partial<Palette>; children: ReactNode };

/**
 * A place with colours of its own, whatever theme and skin the app wears: every shared part inside takes them. With
 * only one of the two looks, the place is the same by day and by night. What is not named is as in the plain theme.
 */
export function PaletteScope({ light, dark, children }: PaletteScopeProps) {
  const settings = useSettings();
  const isDark = !!dark && (settings.isDark || !light);
  const resolvedTheme = isDark ? 'dark' : 'light';
  const colors = { ...PLAIN[resolvedTheme], ...(isDark ? dark : light) };
  const palette: Palette = {
    ...colors,
    textSecondary: colors.sub,
    success: colors.safe,
    error: colors.danger,
  };
  const shown = settings.prefs.elderMode ? clearer(palette) : palette;
  return (
    <SettingsContext value={{ ...settings, palette: shown, isDark, resolvedTheme }}>
      {children}
    </SettingsContext>
  );
}
