import { zh } from '@/i18n/zh';

/** The colours that every screen is drawn with. */
export type Palette = {
  textSecondary: string;
  success: string;
  error: string;
  /** The accent, a deeper shade of it for text, and a wash of it for surfaces. */
  primary: string;
  primaryDeep: string;
  primaryLight: string;
  /** The page, what lies on it, and the lines between. */
  bg: string;
  card: string;
  border: string;
  /** Three levels of text. */
  text: string;
  sub: string;
  dim: string;
  danger: string;
  safe: string;
  warning: string;
};

export const PURPLE_ST: Palette = {
  textSecondary: '#6B6B8B',
  success: '#4CAF7D',
  error: '#E8615A',
  primary: '#7954FF',
  primaryDeep: '#5B3FD4',
  primaryLight: 'rgba(121, 84, 255, 0.10)',
  bg: '#F5F3FF',
  card: '#FFFFFF',
  border: '#E9E5F5',
  text: '#1A1A2E',
  sub: '#6B6B8B',
  dim: '#8F8BAB',
  danger: '#E8615A',
  safe: '#4CAF7D',
  warning: '#E8A33D',
};

export const WHITE_ST: Palette = {
  ...PURPLE_ST,
  primaryLight: 'rgba(121, 84, 255, 0.08)',
  bg: '#FAFAFC',
  border: '#ECECF2',
  text: '#1C1C28',
  sub: '#71717F',
  dim: '#8F8F9D',
};

export const DARK_ST: Palette = {
  textSecondary: '#9B96B8',
  success: '#4CAF7D',
  error: '#E8615A',
  primary: '#9B82FF',
  primaryDeep: '#B7A5FF',
  primaryLight: 'rgba(155, 130, 255, 0.14)',
  bg: '#0D0D12',
  card: '#18181F',
  border: 'rgba(255, 255, 255, 0.08)',
  text: '#F2F2F7',
  sub: '#9C9CA8',
  dim: '#6E6E7A',
  danger: '#F87171',
  safe: '#34D399',
  warning: '#FBBF24',
};

export const THEME_PALETTES = { purple: PURPLE_ST, light: WHITE_ST, dark: DARK_ST };

export type ThemeKey = keyof typeof THEME_PALETTES;

/** The theme menu; labels and descriptions are source texts. */
export const THEME_OPTIONS: readonly { key: 'system' | ThemeKey; label: string; description: string }[] = zh([
  { key: 'system', label: '跟随系统', description: '随设备深色模式在紫气东来与玄黑间自动切换' },
  { key: 'purple', label: '紫气东来', description: '澄岚品牌主题，淡紫罗兰底' },
  { key: 'light', label: '皓月白', description: '亮白色界面，纯净通透' },
  { key: 'dark', label: '玄黑', description: '深黑色界面，夜间护眼' },
]);

/** The same colours for weaker eyes: each level of text stands as clear as the one above it, and so do the lines. */
export const clearer = (palette: Palette): Palette => ({
  ...palette,
  sub: palette.text,
  textSecondary: palette.text,
  dim: palette.sub,
  border: palette.dim,
});

type ImageStrategy = { bgImageOpacity: number; scrimColors?: readonly [string, string, string] };

/** How a background picture lies under a screen. */
export const THEME_IMAGE_STRATEGY: Record<ThemeKey, ImageStrategy> = {
  purple: { bgImageOpacity: 0.5 },
  light: { bgImageOpacity: 0.5 },
  dark: {
    bgImageOpacity: 0.16,
    scrimColors: ['rgba(13,13,18,0.72)', 'rgba(13,13,18,0.82)', 'rgba(13,13,18,0.92)'],
  },
};

export const bgImageOpacityFor = (theme: string) => strategyOf(theme).bgImageOpacity;
export const scrimColorsFor = (theme: string) => strategyOf(theme).scrimColors;

const strategyOf = (theme: string) => THEME_IMAGE_STRATEGY[isThemeKey(theme) ? theme : 'purple'];

/** Themes come from stored preferences, so any text may arrive here. */
export const isThemeKey = (theme: string): theme is ThemeKey => Object.hasOwn(THEME_PALETTES, theme);
