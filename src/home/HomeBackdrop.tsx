import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { PAINT } from '@/core/theme/paints';
import { useResponsive } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';

const WARM_LIGHT = PAINT.peach;

/** Morning light from behind the figure, and what it wakes in the room. */
export function HomeBackdrop() {
  const { palette, isDark } = useSettings();
  const { width, height, contentW, gutter } = useResponsive();
  const id = useId();
  const light = isDark ? palette.primary : WHITE;
  const reach = Math.max(360, contentW);
  const glows = [
    {
      cx: gutter + contentW * 0.82,
      cy: height * 0.17,
      r: reach * 0.6,
      color: light,
      strength: isDark ? 0.34 : 0.95,
    },
    { cx: gutter, cy: height * 0.34, r: reach * 0.75, color: palette.primary, strength: 0.14 },
    {
      cx: gutter + contentW,
      cy: height * 0.6,
      r: reach * 0.8,
      color: WARM_LIGHT,
      strength: isDark ? 0.07 : 0.32,
    },
    { cx: width / 2, cy: height, r: reach * 0.9, color: light, strength: isDark ? 0.12 : 0.9 },
  ];
  return (
    <View style={[StyleSheet.absoluteFill, styles.frame]} aria-hidden>
      <Svg width={width} height={height}>
        <Defs>
          {glows.map(({ cx, cy, r, color, strength }, index) => (
            <RadialGradient
              key={index}
              id={`${id}${index}`}
              gradientUnits="userSpaceOnUse"
              cx={cx}
              cy={cy}
              r={r}
            >
              <Stop offset="0" stopColor={color} stopOpacity={strength} />
              <Stop offset="0.5" stopColor={color} stopOpacity={strength * 0.38} />
              <Stop offset="1" stopColor={color} stopOpacity={0} />
            </RadialGradient>
          ))}
        </Defs>
        {glows.map((_, index) => (
          <Rect key={index} width={width} height={height} fill={`url(#${id}${index})`} />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden', pointerEvents: 'none' } });
