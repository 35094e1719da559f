import type { ReactNode } from 'react';

import { PaletteScope } from '@/core/theme/PaletteScope';

/** What is earned, what is done, what is under way, and what was spent. */
export const POINTS_COLORS = {
  violet: '#7954FF',
  gold: '#F5A623',
  /** Gold that can be read as small type. */
  goldInk: '#A8650A',
  done: '#6FCF97',
  doneInk: '#23824C',
  underWay: '#FFB347',
  spent: '#E4573D',
};

const COLORS = { primary: POINTS_COLORS.violet, primaryDeep: '#5B3FD4', bg: '#F5F2FF', card: '#FFFFFF' };

/** Everything about points is light and violet, by day and by night. */
export const PointsLook = ({ children }: { children: ReactNode }) => (
  <PaletteScope light={COLORS}>{children}</PaletteScope>
);
