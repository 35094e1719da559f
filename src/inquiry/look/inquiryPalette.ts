import { ELEMENT_COLORS } from '@/core/theme/tokens';
import type { Palette } from '@/core/theme/palettes';

/** The inquiry is held by night, whatever theme the app wears: `PaletteScope` takes this as its dark look. */
export const INQUIRY_PALETTE: Partial<Palette> = {
  primary: '#8F6BFF',
  primaryDeep: '#C4B5FF',
  primaryLight: 'rgba(143, 107, 255, 0.18)',
  bg: '#12101F',
  card: '#231E3B',
  border: 'rgba(255, 255, 255, 0.12)',
  text: '#F4F1FF',
  sub: '#C5BFDC',
  dim: '#9B94B6',
  safe: '#6FCF97',
  warning: '#F5B94D',
  danger: '#FF8A80',
};

export const INQUIRY_GRADIENT = ['#12101F', '#1E1A33'] as const;

/** Where a piece of data comes from. */
export const DATA_SOURCE_COLORS = {
  innate: '#7954FF',
  device: '#6FCF97',
  location: '#F5A623',
  vision: '#FF6B6B',
  inquiry: '#4A90D9',
  archive: '#A8A0A0',
} as const;

/** The accent of a report by the element of its temperament. */
export const INQUIRY_ELEMENT_COLORS: Readonly<Record<string, string>> = { ...ELEMENT_COLORS, 木: '#6FCF97' };
export const NO_ELEMENT_COLOR = '#8F6BFF';
