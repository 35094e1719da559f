import { entryIn } from '@/almanac/entryIn';
import type { IconName } from '@/core/screen/Icon';
import { T } from '@/core/theme/tokens';

type TrendMark = { icon: IconName; color: string };

const MARKS: Record<string, TrendMark | undefined> = {
  up: { icon: 'trending-up', color: '#7FB685' },
  down: { icon: 'trending-down', color: '#D98E8E' },
};
const FLAT: TrendMark = { icon: 'remove', color: T.inkDim };

/** How the sign of a rise, a fall or neither looks. */
export const trendMarkOf = (trend: string | undefined): TrendMark => entryIn(MARKS, trend) ?? FLAT;
