/*
 * Holds the page's colours for the dark, light and purple themes and picks the set that fits the
 * app's resolved theme. The hook returns that set together with the same colours renamed to the
 * keys of the shared Palette, so the page's own parts and the shared ones match.
 */
import { useMemo } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { Palette, ThemeKey } from '@/core/theme/palettes';
import { T } from '@/core/theme/tokens';

/**
 * As a Record over fixed keys it makes every theme fill in every colour; leaving one out does not
 * compile.
 */
export type ConstitutionTheme = Record<
  | 'bg'
  | 'card'
  | 'textPrimary'
  | 'textSecondary'
  | 'textMuted'
  | 'gold'
  | 'danger'
  | 'barBg'
  | 'barBorder'
  | 'quoteBg'
  | 'ghostBg',
  string
>;

const DARK: ConstitutionTheme = {
  bg: '#0D0D12',
  card: '#18181F',
  textPrimary: '#EDEDF5',
  textSecondary: '#B9B4CC',
  textMuted: '#7E7A92',
  gold: '#9B82FF',
  danger: '#F87171',
  barBg: '#0D0D12',
  barBorder: 'rgba(155,130,255,0.16)',
  quoteBg: 'rgba(155,130,255,0.10)',
  ghostBg: 'rgba(155,130,255,0.12)',
};

/**
 * The key gold holds a violet here, as it does in DARK.
 */
const LIGHT: ConstitutionTheme = {
  bg: '#FAFAFC',
  card: '#FFFFFF',
  textPrimary: '#262032',
  textSecondary: '#5A5468',
  textMuted: '#96919F',
  gold: '#7954FF',
  danger: '#DC2626',
  barBg: '#FFFFFF',
  barBorder: '#ECECF2',
  quoteBg: 'rgba(0,0,0,0.04)',
  ghostBg: 'rgba(0,0,0,0.05)',
};

/**
 * Mostly taken from the shared tokens, so a change to T shows here but leaves DARK and LIGHT as
 * they are.
 */
const PURPLE: ConstitutionTheme = {
  bg: T.bgGradMid,
  card: T.card,
  textPrimary: T.textPrimary,
  textSecondary: T.textSecondary,
  textMuted: T.textMuted,
  gold: T.gold,
  danger: T.danger,
  barBg: '#FFFFFF',
  barBorder: 'rgba(120,110,150,0.12)',
  quoteBg: 'rgba(120,110,150,0.06)',
  ghostBg: 'rgba(120,110,150,0.10)',
};

export const cThemeOf = (theme: ThemeKey): ConstitutionTheme =>
  ({ dark: DARK, light: LIGHT, purple: PURPLE })[theme];

/** The same colours for the shared parts of the screen. */
const paletteOf = (theme: ConstitutionTheme): Partial<Palette> => ({
  bg: theme.bg,
  card: theme.card,
  border: theme.barBorder,
  text: theme.textPrimary,
  sub: theme.textSecondary,
  dim: theme.textMuted,
  // Lies below white words as well.
  primary: T.gold,
  primaryLight: theme.ghostBg,
  danger: theme.danger,
});

/** The page's own colours in the theme that the app wears. */
export function useCTheme() {
  const { resolvedTheme } = useSettings();
  // Keeps the returned object the same until the theme changes, so it can be passed on or used as
  // a dependency without causing needless work.
  return useMemo(() => {
    const theme = cThemeOf(resolvedTheme);
    return { theme, palette: paletteOf(theme), isDark: resolvedTheme === 'dark' };
  }, [resolvedTheme]);
}
