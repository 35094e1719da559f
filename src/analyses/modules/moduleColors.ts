import { T } from '@/core/theme/tokens';

const DIMENSION_COLORS = new Map([
  ['天', '#7853FD'],
  ['地', '#22A06B'],
  ['人', '#F79009'],
]);

/** Heaven, earth and man each have a colour; whatever else comes has the accent's. */
export const dimensionColor = (dimension: string): string => DIMENSION_COLORS.get(dimension) ?? T.gold;

export const changeColor = (dayDelta: string): string => (dayDelta.startsWith('↓') ? T.warning : T.success);
