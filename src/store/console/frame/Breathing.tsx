import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { prefersStillness } from '@/core/screen/motion/motion';

import type { BreathingProps } from './breath';

/** Swings its content slowly between two poses. */
export function Breathing({ breath, style, children }: BreathingProps) {
  const [swing] = useState(() => new Animated.Value(0));
  const { from, to, halfMs } = breath;

  useEffect(() => {
    if (prefersStillness()) return;
    const half = (toValue: number) =>
      Animated.timing(swing, {
        toValue,
        duration: halfMs,
        easing: Easing.inOut(Easing.sin),
        useNativeDriver: true,
      });
    const loop = Animated.loop(Animated.sequence([half(1), half(0)]));
    loop.start();
    return () => loop.stop();
  }, [swing, halfMs]);

  const between = (part: keyof typeof from) =>
    swing.interpolate({ inputRange: [0, 1], outputRange: [from[part] ?? 1, to[part] ?? 1] });
  return (
    <Animated.View
      style={[
        style,
        {
          opacity: between('opacity'),
          transform: [{ scale: between('scale') }, { scaleY: between('scaleY') }],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
