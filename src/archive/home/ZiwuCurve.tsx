import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Polyline, Stop } from 'react-native-svg';

import type { ZiwuPeriod } from '@/core/profiles/lifeRecords';
import { T } from '@/core/theme/tokens';

import { ziwuPoints } from './ziwuCurve';

type ZiwuCurveProps = { periods: readonly ZiwuPeriod[]; width: number; height: number };

/** The energy of the double-hours before and after the present one. */
export function ZiwuCurve({ periods, width, height }: ZiwuCurveProps) {
  const fade = useId();
  const { points, now } = ziwuPoints(periods, width, height);
  return (
    <Svg width={width} height={height}>
      <Defs>
        <LinearGradient id={fade} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={width} y2={0}>
          <Stop offset="0" stopColor={T.gold} stopOpacity={0} />
          <Stop offset="0.5" stopColor={T.gold} />
          <Stop offset="1" stopColor={T.gold} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      {points.length > 0 && (
        <Polyline
          points={points.map(({ x, y }) => `${x},${y}`).join(' ')}
          fill="none"
          stroke={`url(#${fade})`}
          strokeWidth={2}
        />
      )}
      <Circle cx={now.x} cy={now.y} r={4} fill={T.gold} stroke="#FFFFFF" strokeWidth={1.5} />
    </Svg>
  );
}
