import { Circle, G } from 'react-native-svg';

type SharesProps = {
  cx: number;
  cy: number;
  r: number;
  strokeWidth: number;
  shares: readonly number[];
  colors: readonly string[];
};

/** A ring whose parts follow each other from the top. */
export function Shares({ cx, cy, r, strokeWidth, shares, colors }: SharesProps) {
  const around = 2 * Math.PI * r;
  const total = shares.reduce((sum, share) => sum + share, 0);
  const lengths = shares.map((share) => (share / total) * around);
  return (
    <G rotation={-90} origin={`${cx}, ${cy}`}>
      {lengths.map((length, index) => (
        <Circle
          key={index}
          cx={cx}
          cy={cy}
          r={r}
          fill="none"
          stroke={colors[index]}
          strokeWidth={strokeWidth}
          strokeDasharray={`${length} ${around - length}`}
          strokeDashoffset={-lengths.slice(0, index).reduce((sum, other) => sum + other, 0)}
        />
      ))}
    </G>
  );
}
