import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { prefersStillness } from './motion';

const FOLD_MS = 220;

/** Opens to the height of what it holds, and closes again. Closed it holds nothing that could be reached. */
export function Unfolding({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [height] = useState(() => new Animated.Value(0));
  const [contentHeight, setContentHeight] = useState(0);
  const [isFolded, setIsFolded] = useState(!isOpen);
  if (isOpen && isFolded) setIsFolded(false);

  useEffect(() => {
    const move = Animated.timing(height, {
      toValue: isOpen ? contentHeight : 0,
      duration: prefersStillness() ? 0 : FOLD_MS,
      easing: Easing.out(Easing.cubic),
      // Heights are laid out, which no native driver does.
      useNativeDriver: false,
    });
    move.start(({ finished }) => finished && !isOpen && setIsFolded(true));
    return () => move.stop();
  }, [height, isOpen, contentHeight]);

  if (isFolded) return null;
  return (
    <Animated.View style={[styles.window, { height, pointerEvents: isOpen ? 'auto' : 'none' }]}>
      <View
        onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
        style={styles.content}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { position: 'absolute', top: 0, left: 0, right: 0 },
});
