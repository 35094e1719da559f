import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { glide } from '@/core/screen/motion/motion';

/** What can be pressed comes a moment after the picture; `rise` is how far from below. */
export function ComesIn({ rise = 0, children }: { rise?: number; children: ReactNode }) {
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const wait = setTimeout(() => glide(presence, 1, 420), 120);
    return () => clearTimeout(wait);
  }, [presence]);
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [rise, 0] });
  return <Animated.View style={{ opacity: presence, transform: [{ translateY }] }}>{children}</Animated.View>;
}
