import { useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { prefersStillness } from '@/core/screen/motion/motion';
import { useIsRtl } from '@/core/screen/text/readingDirection';

import { useDrag } from './useDrag';

export type Turn = -1 | 1;

type PagerProps = {
  /** Names the page in the middle; a new name puts that page in its place at once. */
  page: string;
  width: number;
  /** What the pages are, to screen readers. */
  label: string;
  onTurn: (turn: Turn) => void;
  /** The page `by` steps from the one in the middle. */
  children: (by: Turn | 0) => ReactNode;
};

const BEGINS_AT = 8;
const TURN_MS = 220;
/** Turns the page as half its width would. */
const FLING = 0.4;

/** Pages side by side, turned by a finger, a mouse or the arrow keys. The neighbours are drawn once somebody turns. */
export function Pager({ page, width, label, onTurn, children }: PagerProps) {
  const [offset] = useState(() => new Animated.Value(0));
  const [isTurning, setIsTurning] = useState(false);
  const isRtl = useIsRtl();
  const ahead = isRtl ? -1 : 1;

  useLayoutEffect(() => offset.setValue(0), [page, width, offset]);

  const glideTo = (toValue: number, onEnd: () => void) =>
    Animated.timing(offset, {
      toValue,
      duration: prefersStillness() ? 0 : TURN_MS,
      useNativeDriver: false,
    }).start(({ finished }) => finished && onEnd());
  const handlers = useDrag(
    {
      begins: ({ dx, dy }) => Math.abs(dx) > BEGINS_AT && Math.abs(dx) > 1.3 * Math.abs(dy),
      follow: ({ dx }) => {
        setIsTurning(true);
        offset.setValue(dx);
      },
    },
    ({ dx, vx }) => {
      const isFar = Math.abs(dx) > width / 2 || (Math.abs(vx) > FLING && vx * dx > 0);
      const side = dx < 0 ? -1 : 1;
      glideTo(isFar ? side * width : 0, () => {
        setIsTurning(false);
        if (isFar) onTurn((-side * ahead) as Turn);
      });
    },
  );

  return (
    <View
      role="group"
      aria-label={label}
      onKeyDown={({ nativeEvent: { key } }) => {
        if (key === 'ArrowLeft') onTurn(-ahead as Turn);
        if (key === 'ArrowRight') onTurn(ahead as Turn);
      }}
      style={[styles.frame, { width }]}
      {...handlers}
    >
      <Animated.View style={{ transform: [{ translateX: offset }] }}>
        {isTurning && <View style={[styles.side, { start: -width, width }]}>{children(-1)}</View>}
        <View style={{ width }}>{children(0)}</View>
        {isTurning && <View style={[styles.side, { start: width, width }]}>{children(1)}</View>}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', userSelect: 'none' },
  side: { position: 'absolute', top: 0 },
});
