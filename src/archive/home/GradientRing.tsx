import Svg, { Circle, Path } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';

import { ringArcs } from './ringArcs';

type GradientRingProps = { size: number; stroke: number; percent: number };

/** From red over green to violet: its length tells the value, and its end the colour of it. */
export function GradientRing({ size, stroke, percent }: GradientRingProps) {
  const { isDark } = useSettings();
  return (
    <Svg width={size} height={size}>
      <Circle
        cx={size / 2}
        cy={size / 2}
        r={(size - stroke) / 2}
        fill="none"
        stroke="#E3DCFF"
        strokeOpacity={isDark ? 0.16 : 1}
        strokeWidth={stroke}
      />
      {ringArcs(percent, size, stroke).map(({ d, color }) => (
        <Path key={d} d={d} fill="none" stroke={color} strokeWidth={stroke} strokeLinecap="round" />
      ))}
    </Svg>
  );
}
