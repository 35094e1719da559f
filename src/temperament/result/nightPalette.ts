import type { Palette } from '@/core/theme/palettes';
import { T } from '@/core/theme/tokens';

/** The page is a night sky, whatever theme the app wears. */
export const NIGHT_GRADIENT = ['#1a1040', '#0D1026', '#0a0a1a'] as const;

export const NIGHT_PALETTE: Partial<Palette> = {
  primary: T.gold,
  primaryDeep: '#B7A5FF',
  primaryLight: 'rgba(155, 130, 255, 0.18)',
  bg: '#0D1026',
  card: '#1C1640',
  border: 'rgba(255, 255, 255, 0.10)',
  text: '#FFFFFF',
  sub: '#C9C3E2',
  dim: '#9A94B8',
};
