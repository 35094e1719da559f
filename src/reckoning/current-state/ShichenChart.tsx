import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, Line, LinearGradient, Polyline, Stop } from 'react-native-svg';

import { SCORES } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';

type ShichenChartProps = {
  scores: readonly number[];
  /** The place of now among them. */
  highlight: number;
  width: number;
  label: string;
};

const HEIGHT = 74;

/** How the index goes through the double-hours of a day. */
export function ShichenChart({ scores, highlight, width, label }: ShichenChartProps) {
  const { palette } = useSettings();
  const id = useId();
  if (scores.length < 2) return <View style={{ height: HEIGHT }} />;

  const [least, most] = [Math.min(...scores), Math.max(...scores)];
  // A nearly flat day looks so.
  const span = Math.max(SCORES.span, most - least);
  const middle = (least + most) / 2;
  const step = (width - 16) / (scores.length - 1);
  const points = scores.map((score, index) => ({
    x: 8 + index * step,
    y: 37 - 54 * ((score - middle) / span),
  }));
  const now = points[Math.min(points.length - 1, Math.max(0, highlight))];
  return (
    <View role="img" aria-label={label}>
      <Svg width={width} height={HEIGHT}>
        <Defs>
          <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={width} y2={0}>
            <Stop offset="0" stopColor="#A78BFF" />
            <Stop offset="1" stopColor={palette.primaryDeep} />
          </LinearGradient>
        </Defs>
        <Polyline
          points={points.map(({ x, y }) => `${x},${y}`).join(' ')}
          fill="none"
          stroke={`url(#${id})`}
          strokeWidth={1.6}
          strokeLinejoin="round"
          opacity={0.75}
        />
        <Line
          x1={now.x}
          x2={now.x}
          y1={72}
          y2={Math.min(72, now.y + 8)}
          stroke={palette.primaryDeep}
          strokeWidth={1.2}
          opacity={0.7}
        />
        {points.map(({ x, y }, index) => (
          <Circle
            key={index}
            cx={x}
            cy={y}
            r={index === highlight ? 3.4 : 1.9}
            fill={index === highlight ? palette.primaryDeep : '#B7A6E8'}
          />
        ))}
      </Svg>
    </View>
  );
}
