import { Circle } from 'react-native-svg';

import { GOLD_LINE } from '@/core/theme/tokens';

type Ring = { r: number; opacity: number; /** The ring is a row of fine dots. */ isDotted?: true };

/** The light around a figure, in a drawing whose middle is the figure's head. */
export const GoldRings = ({ rings }: { rings: readonly Ring[] }) =>
  rings.map(({ r, opacity, isDotted }) => (
    <Circle
      key={r}
      r={r}
      fill="none"
      stroke={GOLD_LINE}
      strokeOpacity={opacity}
      strokeWidth={isDotted ? 1.3 : 0.9}
      strokeLinecap="round"
      strokeDasharray={isDotted && '0.1 7'}
    />
  ));
