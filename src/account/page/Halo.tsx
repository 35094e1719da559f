import { useId, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { GOLD_LINE } from '@/core/theme/tokens';

/** The ring of light in which a page shows its sign. */
export function Halo({ size, children }: { size: number; children: ReactNode }) {
  const { palette, isDark } = useSettings();
  const id = useId();
  return (
    <View style={[styles.halo, { width: size, height: size }]} aria-hidden>
      <Svg viewBox="0 0 132 132" style={StyleSheet.absoluteFill}>
        <Defs>
          <RadialGradient id={id}>
            <Stop
              offset="0"
              stopColor={isDark ? palette.primary : '#FFFFFF'}
              stopOpacity={isDark ? 0.4 : 0.95}
            />
            <Stop offset="1" stopColor={isDark ? palette.primary : '#FFFFFF'} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={66} cy={66} r={66} fill={`url(#${id})`} />
        <Circle cx={66} cy={66} r={50} fill="none" stroke={GOLD_LINE} strokeWidth={0.9} />
        <Circle
          cx={66}
          cy={66}
          r={57}
          fill="none"
          stroke={GOLD_LINE}
          strokeOpacity={0.7}
          strokeWidth={1.2}
          strokeLinecap="round"
          strokeDasharray="0.1 6"
        />
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  halo: { alignItems: 'center', justifyContent: 'center' },
});
