import type { Palette, ThemeKey } from '@/core/theme/palettes';

/** How the pages of the day and of the birth look: a sky of their own in each theme. */
export type Sky = {
  isLight: boolean;
  palette: Partial<Palette>;
  /** From the top of the page to its end. */
  gradient: readonly [string, string, string];
};

const NIGHT: Partial<Palette> = { safe: '#6FCF97', danger: '#FF6B6B', warning: '#F5A623' };

const SKIES: Record<ThemeKey, Sky> = {
  light: {
    isLight: true,
    gradient: ['#F4F1FA', '#E9E1FB', '#F7F4FD'],
    palette: {
      bg: '#F4F1FA',
      card: '#FFFFFF',
      border: '#E6DEF6',
      text: '#22173F',
      sub: '#625A7E',
      dim: '#8079A0',
      primary: '#7954FF',
      primaryDeep: '#7954FF',
      primaryLight: 'rgba(121, 84, 255, 0.10)',
      safe: '#25794F',
      danger: '#C63D36',
      warning: '#A86200',
    },
  },
  dark: {
    isLight: false,
    gradient: ['#0D0D12', '#191722', '#0D0D12'],
    palette: {
      ...NIGHT,
      bg: '#0D0D12',
      card: '#191921',
      border: 'rgba(155, 130, 255, 0.18)',
      text: '#F3F1FA',
      sub: '#B4AFC6',
      dim: '#8A859C',
      primary: '#7C62E8',
      primaryDeep: '#9B82FF',
      primaryLight: 'rgba(155, 130, 255, 0.16)',
    },
  },
  purple: {
    isLight: false,
    gradient: ['#1C1033', '#2B1950', '#1C1033'],
    palette: {
      ...NIGHT,
      bg: '#1C1033',
      card: '#2A1B4A',
      border: 'rgba(183, 156, 255, 0.20)',
      text: '#F7F3FF',
      sub: '#CBBFE6',
      dim: '#A091C4',
      primary: '#7954FF',
      primaryDeep: '#B79CFF',
      primaryLight: 'rgba(183, 156, 255, 0.16)',
    },
  },
};

export const skyOf = (theme: ThemeKey): Sky => SKIES[theme];

/** The page of a day, from the top down: by night in the day's own colours, where it has two. */
export const dayColorsOf = (
  { isLight, gradient: [top, middle] }: Sky,
  own: readonly string[] = [],
): readonly [string, string] => {
  if (isLight) return [top, middle];
  return own.length > 1 ? [own[0], own[1]] : [top, top];
};
