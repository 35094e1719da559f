import { useEffect, useRef, type ComponentRef } from 'react';
import { View } from 'react-native';

import { prefersStillness } from '@/core/screen/motion/motion';

import type { BreathPoses, BreathingProps } from './breath';

/** The browser moves it by itself: a mirror that runs for weeks spends no script on it. */
export function Breathing({ breath, style, children }: BreathingProps) {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (prefersStillness()) return;
    const element = view.current as unknown as HTMLElement;
    const animation = element.animate([keyframeOf(breath.from), keyframeOf(breath.to)], {
      duration: breath.halfMs,
      iterations: Infinity,
      direction: 'alternate',
      easing: 'ease-in-out',
    });
    return () => animation.cancel();
  }, [breath]);

  const { opacity = 1, scale = 1, scaleY = 1 } = breath.from;
  return (
    <View ref={view} style={[style, { opacity, transform: [{ scale }, { scaleY }] }]}>
      {children}
    </View>
  );
}

const keyframeOf = ({ opacity = 1, scale = 1, scaleY = 1 }: BreathPoses['from']): Keyframe => ({
  opacity,
  transform: `scale(${scale}) scaleY(${scaleY})`,
});
