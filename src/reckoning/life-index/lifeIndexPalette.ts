import type { Palette } from '@/core/theme/palettes';
import type { Treasure } from '@/home/life/treasures';

/** By day the page is the same in every skin, like a printed report. */
export const LIFE_INDEX_PALETTE: Partial<Palette> = {
  bg: '#F6F3FF',
  card: '#FFFFFF',
  border: '#ECE6FB',
  primary: '#7954FF',
  primaryDeep: '#5B3FD4',
  primaryLight: '#EDE8FF',
  text: '#241A3D',
  sub: '#655C80',
  dim: '#8A82A3',
  safe: '#059669',
  danger: '#DC2626',
};

export const TREASURE_COLORS: Record<Treasure, string> = { jing: '#4A90D9', qi: '#F5A623', shen: '#7954FF' };
