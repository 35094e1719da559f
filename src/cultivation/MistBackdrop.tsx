import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, RadialGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';

/** Ridges from far to near in a box of 400 by 800, each with the strength of its mist. */
const RIDGES = [
  {
    path: 'M0 470C50 430 84 380 126 392S196 452 236 424S318 330 356 352S390 392 400 386V640H0Z',
    strength: 0.1,
  },
  { path: 'M0 548C44 520 78 486 122 500S206 560 252 536S336 470 400 508V720H0Z', strength: 0.1 },
  { path: 'M0 640C70 606 120 590 176 612S290 664 400 606V800H0Z', strength: 0.12 },
];

/** Mountains in the mist and the light above them: the place of practice. */
export function MistBackdrop() {
  const { palette, isDark } = useSettings();
  const id = useId();
  const light = isDark ? palette.primary : WHITE;
  return (
    <View aria-hidden style={styles.frame}>
      <Svg width="100%" height="100%" viewBox="0 0 400 800" preserveAspectRatio="xMidYMid slice">
        <Defs>
          <RadialGradient id={`${id}light`} cx="50%" cy="50%" r="50%">
            <Stop offset="0" stopColor={light} stopOpacity={isDark ? 0.3 : 1} />
            <Stop offset="0.4" stopColor={light} stopOpacity={isDark ? 0.12 : 0.5} />
            <Stop offset="1" stopColor={light} stopOpacity={0} />
          </RadialGradient>
          {RIDGES.map(({ strength }, index) => (
            <LinearGradient key={index} id={`${id}${index}`} x1="0" y1="0" x2="0" y2="1">
              <Stop offset="0" stopColor={palette.primary} stopOpacity={strength} />
              <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
            </LinearGradient>
          ))}
        </Defs>
        <Circle cx={292} cy={300} r={210} fill={`url(#${id}light)`} />
        <Circle
          cx={292}
          cy={300}
          r={46}
          fill="none"
          stroke={GOLD_LINE}
          strokeOpacity={0.4}
          strokeWidth={0.8}
        />
        {RIDGES.map(({ path }, index) => (
          <Path key={index} d={path} fill={`url(#${id}${index})`} />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
