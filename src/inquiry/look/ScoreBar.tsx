import { FillBar } from '@/core/chart/FillBar';

type ScoreBarProps = { percent: number; color: string; height?: number };

/** On the dark ground of the inquiry. */
export const ScoreBar = ({ height = 8, ...bar }: ScoreBarProps) => (
  <FillBar {...bar} height={height} track="rgba(255, 255, 255, 0.10)" />
);
