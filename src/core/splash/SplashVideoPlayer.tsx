import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, AppState, StyleSheet } from 'react-native';

import { glide } from '@/core/screen/motion/motion';

import { PAINT } from '../theme/paints';
import { playSplash, releaseSplashPlayer, silenceSplash, SplashClip, watchSplash } from './splashClip';
import { useIsSplashPlaying } from './useIsSplashPlaying';

const LIMIT_MS = 9000;
const FADE_MS = 260;

/** The night that the clip begins with, and above it the clip as soon as it moves. Touches reach the app below. */
export function SplashVideoPlayer({ onFinish }: { onFinish: () => void }) {
  const [night] = useState(() => new Animated.Value(1));
  const [clip] = useState(() => new Animated.Value(0));
  const [isMoving, setIsMoving] = useState(false);
  const [isOver, setIsOver] = useState(false);

  const vanish = useEffectEvent(() => {
    releaseSplashPlayer();
    onFinish();
  });

  useEffect(() => {
    useIsSplashPlaying.setState(true);
    return () => useIsSplashPlaying.setState(false);
  }, []);

  useEffect(() => {
    if (isOver) {
      silenceSplash();
      glide(night, 0, FADE_MS, () => vanish());
      return;
    }
    const end = () => setIsOver(true);
    const limit = setTimeout(end, LIMIT_MS);
    const unwatch = watchSplash({ onMoving: () => setIsMoving(true), onOver: end });
    const foreground = AppState.addEventListener('change', (state) => {
      if (state === 'active') playSplash();
    });
    playSplash();
    return () => {
      clearTimeout(limit);
      unwatch();
      foreground.remove();
    };
  }, [isOver, night]);

  useEffect(() => {
    if (isMoving) glide(clip, 1, FADE_MS);
  }, [isMoving, clip]);

  return (
    <Animated.View style={[StyleSheet.absoluteFill, styles.night, { opacity: night }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: clip }]}>
        <SplashClip />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ night: { backgroundColor: PAINT.midnight, pointerEvents: 'none' } });
