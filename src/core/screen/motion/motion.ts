import { AccessibilityInfo, Animated, Easing, Platform } from 'react-native';

const useNativeDriver = Platform.OS !== 'web';

let isReduced = false;
const follow = (reduced: boolean) => {
  isReduced = reduced;
};
void AccessibilityInfo.isReduceMotionEnabled()?.then(follow);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the system asks for less motion. */
export const prefersStillness = () => isReduced;

/** Moves a value slowly and without a bounce; at once where the system asks for less motion. */
export function glide(value: Animated.Value, toValue: number, duration: number, onEnd?: () => void): void {
  Animated.timing(value, {
    toValue,
    duration: isReduced ? 0 : duration,
    easing: Easing.out(Easing.cubic),
    useNativeDriver,
  }).start(({ finished }) => finished && onEnd?.());
}

/** Swings a value between 0 and 1, slowly like a breath. Returns what ends it. */
export function breathe(value: Animated.Value, duration = 2200): () => void {
  if (isReduced) return () => {};
  const half = (toValue: number) =>
    Animated.timing(value, { toValue, duration, easing: Easing.inOut(Easing.sin), useNativeDriver });
  const breath = Animated.loop(Animated.sequence([half(1), half(0)]));
  breath.start();
  return () => breath.stop();
}
