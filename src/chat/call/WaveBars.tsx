import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { glide, prefersStillness } from '@/core/screen/motion/motion';

const BARS = [0, 1, 2, 3, 4];
const [LOWEST, HIGHEST] = [8, 34];

type WaveBarsProps = {
  isActive: boolean;
  color: string;
  /** From 0.2 to 1; the bars are as high as a voice is loud. */ level?: number;
};

export function WaveBars({ isActive, color, level = 1 }: WaveBarsProps) {
  const [loudness] = useState(() => new Animated.Value(level));
  useEffect(() => glide(loudness, level, 150), [loudness, level]);
  return (
    <View aria-hidden style={styles.bars}>
      {BARS.map((index) => (
        <Bar key={index} index={index} isActive={isActive} color={color} loudness={loudness} />
      ))}
    </View>
  );
}

type BarProps = { index: number; isActive: boolean; color: string; loudness: Animated.Value };

function Bar({ index, isActive, color, loudness }: BarProps) {
  const [swing] = useState(() => new Animated.Value(0.3));
  useEffect(() => {
    if (!isActive || prefersStillness()) return;
    const half = (toValue: number) =>
      Animated.timing(swing, {
        toValue,
        duration: 320 + 90 * index,
        easing: Easing.inOut(Easing.sin),
        useNativeDriver: Platform.OS !== 'web',
      });
    const loop = Animated.loop(Animated.sequence([half(1), half(0.3)]));
    loop.start();
    return () => loop.stop();
  }, [swing, index, isActive]);
  const scaleY = Animated.multiply(swing, loudness).interpolate({
    inputRange: [0.06, 1],
    outputRange: [LOWEST / HIGHEST, 1],
  });
  return <Animated.View style={[styles.bar, { backgroundColor: color, transform: [{ scaleY }] }]} />;
}

const styles = StyleSheet.create({
  bars: { flexDirection: 'row', alignItems: 'center', gap: 6, height: HIGHEST },
  bar: { width: 5, height: HIGHEST, borderRadius: 2.5 },
});
