import { FillBar } from '@/core/chart/FillBar';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

type ScoreBarProps = { percent: number; color: string; height?: number };

/** On the dark ground of the inquiry. */
export const ScoreBar = ({ height = 8, ...bar }: ScoreBarProps) => (
  <FillBar {...bar} height={height} track={hexToRgba(WHITE, 0.1)} />
);
