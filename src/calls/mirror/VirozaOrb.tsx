import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { prefersStillness } from '@/core/screen/motion/motion';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';

import type { VirozaStage } from './stages';

type Light = { color: string; motion: 'pulse' | 'spin' | 'breath' };

const GREEN: Light = { color: PAINT.meadow, motion: 'pulse' };
const YELLOW: Light = { color: PAINT.lemon, motion: 'spin' };
const PURPLE: Light = { color: PAINT.amethyst, motion: 'breath' };

const LIGHTS: Record<VirozaStage, Light> = {
  boot: PURPLE,
  speaking: GREEN,
  await_capture: PURPLE,
  observing: YELLOW,
  idle: PURPLE,
  listening: PURPLE,
  thinking: YELLOW,
};

/** What the mirror does, to be seen without reading. */
export function VirozaOrb({ stage, size = 46 }: { stage: VirozaStage; size?: number }) {
  const { color, motion } = LIGHTS[stage];
  const [scale] = useState(() => new Animated.Value(1));
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return;
    const loop = Animated.loop(MOTIONS[motion]({ scale, turn }));
    loop.start();
    return () => loop.stop();
  }, [motion, scale, turn]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  const core = size * 0.3;
  return (
    <Animated.View
      aria-hidden
      style={[
        styles.orb,
        { width: size, height: size, borderRadius: size / 2, borderColor: color },
        { boxShadow: `0 0 ${size * 0.5}px ${color}66, inset 0 0 ${size * 0.3}px ${color}40` },
        { transform: [{ scale }, { rotate }] },
      ]}
    >
      {/* A turn can only be seen by something that is not in the middle. */}
      <View style={[styles.spark, { backgroundColor: color }]} />
      <View
        style={{ width: core, height: core, borderRadius: core / 2, backgroundColor: color, opacity: 0.9 }}
      />
    </Animated.View>
  );
}

type Values = { scale: Animated.Value; turn: Animated.Value };

const useNativeDriver = Platform.OS !== 'web';

const swing = (scale: Animated.Value, toValue: number, duration: number, easing: [out: Ease, back: Ease]) =>
  Animated.sequence([
    Animated.timing(scale, { toValue, duration, easing: easing[0], useNativeDriver }),
    Animated.timing(scale, { toValue: 1, duration, easing: easing[1], useNativeDriver }),
  ]);
type Ease = (part: number) => number;

const SINE = Easing.inOut(Easing.sin);

const MOTIONS: Record<Light['motion'], (values: Values) => Animated.CompositeAnimation> = {
  pulse: ({ scale }) => swing(scale, 1.22, 300, [Easing.out(Easing.quad), Easing.in(Easing.quad)]),
  breath: ({ scale }) => swing(scale, 1.1, 1200, [SINE, SINE]),
  spin({ turn }) {
    turn.setValue(0);
    return Animated.timing(turn, { toValue: 1, duration: 1600, easing: Easing.linear, useNativeDriver });
  },
};

const styles = StyleSheet.create({
  orb: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    backgroundColor: hexToRgba(PAINT.midnight, 0.72),
  },
  spark: { position: 'absolute', top: '8%', width: 5, height: 5, borderRadius: 3 },
});
