import type { ReactNode } from 'react';

import { PaletteScope } from '@/core/theme/PaletteScope';

import { POINTS_PALETTE } from './pointsColors';

/** Everything about points is violet, whatever skin the app wears. */
export const PointsLook = ({ children }: { children: ReactNode }) => (
  <PaletteScope light={POINTS_PALETTE} dark={{}}>
    {children}
  </PaletteScope>
);
