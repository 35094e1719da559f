import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { glide } from '@/core/screen/motion/motion';
import { useIsRtl } from '@/core/screen/text/readingDirection';

import { useSwipe } from './useSwipe';

type AsideProps = { isAside: boolean; width: number; onOpenSwipe: () => void; children: ReactNode };

/** The page beside the drawer, which pushes it away as it comes. */
export function Aside({ isAside, width, onOpenSwipe, children }: AsideProps) {
  const inwards = useIsRtl() ? -1 : 1;
  const [shift] = useState(() => new Animated.Value(0));
  const openSwipe = useSwipe(inwards, onOpenSwipe);
  useEffect(
    () => glide(shift, isAside ? inwards * width : 0, isAside ? 260 : 200),
    [shift, isAside, inwards, width],
  );
  return (
    <Animated.View {...openSwipe} style={[styles.fill, { transform: [{ translateX: shift }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
