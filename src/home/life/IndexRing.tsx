import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

const SIZE = 104;
const RADIUS = 47;
const ROUND = 2 * Math.PI * RADIUS;

/** A number from 0 to 100 as the light that has gone round. */
export function IndexRing({ value, level }: { value: number | undefined; level: string }) {
  const { palette, isDark } = useSettings();
  const id = useId();
  const share = Math.min(1, Math.max(0, (value ?? 0) / 100));
  const angle = 2 * Math.PI * share;
  return (
    <View style={styles.ring}>
      <Svg
        width={SIZE}
        height={SIZE}
        viewBox={`${-SIZE / 2} ${-SIZE / 2} ${SIZE} ${SIZE}`}
        style={StyleSheet.absoluteFill}
      >
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={palette.primary} />
            <Stop offset="1" stopColor={isDark ? '#D6C8FF' : '#B9A4FF'} />
          </LinearGradient>
        </Defs>
        <Circle r={RADIUS} fill="none" stroke={GOLD_LINE} strokeOpacity={0.55} strokeWidth={1} />
        {share > 0 && (
          <>
            <Circle
              r={RADIUS}
              fill="none"
              stroke={`url(#${id})`}
              strokeWidth={5}
              strokeLinecap="round"
              strokeDasharray={`${share * ROUND} ${ROUND}`}
              transform="rotate(-90)"
            />
            <Circle
              cx={RADIUS * Math.sin(angle)}
              cy={-RADIUS * Math.cos(angle)}
              r={3.2}
              fill={GOLD_LINE}
              stroke="#FFFFFF"
              strokeWidth={1.4}
            />
          </>
        )}
      </Svg>
      <Text size={SIZE / 3} weight="300" style={styles.value}>
        {value ?? '--'}
      </Text>
      {!!level && (
        <Text size="mark" tone="sub" style={styles.level}>
          {level}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  value: { lineHeight: 42, letterSpacing: -0.5 },
  // Within the ring, where it is narrower than in its middle.
  level: { maxWidth: 60, lineHeight: 15, textAlign: 'center' },
});
