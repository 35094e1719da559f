import type { Palette } from '@/core/theme/palettes';

/** Whoever is called looks at the other, not at the app: a call is dark by day, too. */
export const NIGHT: Partial<Palette> = {
  primary: '#B79CFF',
  primaryDeep: '#D9CCFF',
  primaryLight: 'rgba(183, 156, 255, 0.22)',
  bg: '#0A0812',
  card: '#1E1638',
  border: '#3A2F5C',
  text: '#FFFFFF',
  sub: '#CBC4DE',
  dim: '#A29ABC',
  danger: '#FF9C98',
};

export const NIGHT_SKY = ['#2A1B57', '#150E2C', '#0A0812'] as const;

/** Lies on whatever the camera shows. */
export const GLASS = 'rgba(30, 22, 56, 0.62)';
export const CALL_RED = '#E5484D';
export const CALL_GREEN = '#2E9E6B';

/** For words on a picture. */
export const LEGIBLE = {
  textShadowColor: 'rgba(10, 8, 18, 0.9)',
  textShadowRadius: 12,
  textShadowOffset: { width: 0, height: 1 },
};
