import { useId } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, RadialGradient, Rect, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PAINT } from '@/core/theme/paints';
import { GOLD_LINE } from '@/core/theme/tokens';

/** Folds of a robe, from the one behind to the one in front; each has a gold edge. */
const FOLDS = [
  { d: 'M0 96 C70 40 150 30 232 74 S352 128 400 88 V220 H0 Z', light: 0.16 },
  { d: 'M0 150 C92 84 176 104 252 138 S356 158 400 128 V220 H0 Z', light: 0.2 },
  { d: 'M0 176 C60 178 128 132 214 150 S340 206 400 178 V220 H0 Z', light: 0.26 },
];

const WARM_LIGHT = PAINT.peach;

/** Morning light above, the hem of a silk robe below. */
export function SilkBackdrop() {
  const { palette, isDark } = useSettings();
  const { width, height } = useWindowDimensions();
  const id = useId();
  const reach = Math.max(340, width * 0.55);
  const strength = isDark ? 1.5 : 1;
  return (
    <View style={[StyleSheet.absoluteFill, styles.frame]} aria-hidden>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <Defs>
          <RadialGradient id={`${id}dawn`} gradientUnits="userSpaceOnUse" cx={width / 2} cy={96} r={reach}>
            <Stop offset="0" stopColor={palette.primary} stopOpacity={0.24 * strength} />
            <Stop offset="0.5" stopColor={palette.primary} stopOpacity={0.09 * strength} />
            <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
          </RadialGradient>
          <RadialGradient
            id={`${id}warmth`}
            gradientUnits="userSpaceOnUse"
            cx={width}
            cy={height * 0.45}
            r={reach * 0.8}
          >
            <Stop offset="0" stopColor={WARM_LIGHT} stopOpacity={isDark ? 0.07 : 0.28} />
            <Stop offset="1" stopColor={WARM_LIGHT} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id}dawn)`} />
        <Rect width="100%" height="100%" fill={`url(#${id}warmth)`} />
      </Svg>
      <Svg width="100%" height="26%" viewBox="0 0 400 220" preserveAspectRatio="none" style={styles.hem}>
        <Defs>
          {FOLDS.map(({ light }, i) => (
            <LinearGradient key={light} id={`${id}fold${i}`} x1="0" y1="0" x2="0.2" y2="1">
              <Stop offset="0" stopColor={palette.primary} stopOpacity={light * strength} />
              <Stop offset="1" stopColor={palette.primary} stopOpacity={0.02} />
            </LinearGradient>
          ))}
        </Defs>
        {FOLDS.map(({ d, light }, i) => (
          <Path
            key={light}
            d={d}
            fill={`url(#${id}fold${i})`}
            stroke={GOLD_LINE}
            strokeOpacity={0.5}
            strokeWidth={0.8}
            vectorEffect="non-scaling-stroke"
          />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  hem: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
