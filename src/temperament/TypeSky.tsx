import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { breathe } from '@/core/screen/motion/motion';
import { WHITE } from '@/core/theme/tokens';

const STARS = Array.from({ length: 16 }, (_, i) => ({
  left: `${(61 * i + 13) % 100}%` as const,
  top: `${(37 * i + 7) % 88}%` as const,
  width: 1.6 + ((7 * i) % 3),
  height: 1.6 + ((7 * i) % 3),
  opacity: 0.25 + ((13 * i) % 60) / 100,
}));

/** Small stars over all of their place, always the same ones. */
export const StarDots = () => (
  <View aria-hidden style={[StyleSheet.absoluteFill, styles.still]}>
    {STARS.map((star) => (
      <View key={star.top + star.left} style={[styles.star, star]} />
    ))}
  </View>
);

export const RINGS_SIZE = 292;

/** Thin rings around a figure. */
export const ThinRings = () => (
  <Svg width={RINGS_SIZE} height={RINGS_SIZE} viewBox="-146 -146 292 292" aria-hidden style={styles.rings}>
    {[292, 252, 212, 172].map((diameter) => (
      <Circle
        key={diameter}
        r={diameter / 2 - 0.5}
        fill="none"
        stroke="#FFFFFF"
        strokeOpacity={0.13}
        strokeWidth={1}
      />
    ))}
  </Svg>
);

/** A value that swings between 0 and 1 as long as the screen lives. */
export function useBreath(halfMs: number): Animated.Value {
  const [breath] = useState(() => new Animated.Value(0));
  useEffect(() => breathe(breath, halfMs), [breath, halfMs]);
  return breath;
}

const styles = StyleSheet.create({
  still: { pointerEvents: 'none' },
  star: { position: 'absolute', borderRadius: 3, backgroundColor: WHITE },
  rings: { position: 'absolute' },
});
