import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { blendHex } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';
import { useFollowed } from '@/reckoning/look/useFollowed';

type RingProgressProps = { /** From 0 to 100. */ score: number; size?: number; strokeWidth?: number };

/** A score as a ring that closes. */
export function RingProgress({ score, size = 120, strokeWidth = 10 }: RingProgressProps) {
  const { palette } = useSettings();
  const id = useId();
  const share = useFollowed(score, 1200) / 100;
  const radius = (size - strokeWidth) / 2;
  const round = 2 * Math.PI * radius;
  return (
    <View style={[styles.ring, { width: size, height: size }]}>
      <Svg
        aria-hidden
        width={size}
        height={size}
        viewBox={`${-size / 2} ${-size / 2} ${size} ${size}`}
        style={StyleSheet.absoluteFill}
      >
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={palette.primary} />
            <Stop offset="1" stopColor={blendHex(palette.primary, WHITE, 0.36)} />
          </LinearGradient>
        </Defs>
        <Circle r={radius} fill="none" stroke={palette.primaryLight} strokeWidth={strokeWidth} />
        {share > 0 && (
          <Circle
            r={radius}
            fill="none"
            stroke={`url(#${id})`}
            strokeWidth={strokeWidth}
            strokeLinecap="round"
            strokeDasharray={`${share * round} ${round}`}
            transform="rotate(-90)"
          />
        )}
        <Circle
          r={radius - strokeWidth}
          fill="none"
          stroke={GOLD_LINE}
          strokeOpacity={0.7}
          strokeWidth={0.8}
        />
      </Svg>
      <Text size={size * 0.3} weight="700" tone="primaryDeep">
        {score}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ ring: { alignItems: 'center', justifyContent: 'center' } });
