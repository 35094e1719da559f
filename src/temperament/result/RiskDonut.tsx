import Svg, { Circle, G } from 'react-native-svg';

type RiskDonutProps = { items: readonly { name: string; pct: number; color: string }[]; size: number };

/** Free room between two arcs. */
const GAP = 2.5;

/** Shares of a whole as a ring that begins at twelve o'clock. */
export function RiskDonut({ items, size }: RiskDonutProps) {
  const width = Math.round(0.13 * size);
  const radius = (size - width) / 2;
  const round = 2 * Math.PI * radius;
  const middle = size / 2;
  const ring = { cx: middle, cy: middle, r: radius, fill: 'none', strokeWidth: width };
  const lengths = items.map(({ pct }) => (pct / 100) * round);
  const startOf = (index: number) => lengths.slice(0, index).reduce((sum, length) => sum + length, 0);
  return (
    <Svg width={size} height={size} aria-hidden>
      <Circle {...ring} stroke="#FFFFFF" strokeOpacity={0.07} />
      <G transform={`rotate(-90 ${middle} ${middle})`}>
        {items.map(({ name, color }, index) => (
          <Circle
            key={name}
            {...ring}
            stroke={color}
            strokeDasharray={[Math.max(lengths[index] - GAP, 0), round]}
            strokeDashoffset={-startOf(index)}
          />
        ))}
      </G>
    </Svg>
  );
}
