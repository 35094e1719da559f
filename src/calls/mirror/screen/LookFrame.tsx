import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { glide, prefersStillness } from '@/core/screen/motion';
import { Text } from '@/core/screen/Text';

import { CAPTURES, type CaptureKind } from '../observing';
import { LEGIBLE } from '../../look/night';
import { useVirozaCall } from '../virozaCall';

const YELLOW = '#FFD93D';

const FRAMES: Record<CaptureKind, { width: number; height: number; borderRadius?: number }> = {
  face: { width: 240, height: 300 },
  tongue: { width: 220, height: 220 },
  hand: { width: 240, height: 240 },
  eye: { width: 270, height: 150 },
  hair: { width: 280, height: 160 },
  posture: { width: 190, height: 410, borderRadius: 72 },
};
/** What else wants to be seen above and below the frame. */
const AROUND = 430;

/** Where somebody should be in the picture, while the mirror is about to look and looks. */
export function LookFrame() {
  const { t } = useSettings();
  const { stage, captureKind, captureCountdown } = useVirozaCall();
  const { height: screenHeight } = useWindowDimensions();
  const { width, height, borderRadius = 22 } = FRAMES[captureKind];
  // A tall frame on a low screen keeps its shape.
  const fit = Math.min(1, Math.max(0.45, (screenHeight - AROUND) / height));
  const size = { width: width * fit, height: height * fit };
  const isObserving = stage === 'observing';
  return (
    <View style={styles.place}>
      <View style={[styles.frame, size]}>
        {CORNERS.map(([vertical, horizontal]) => (
          <View
            key={vertical + horizontal}
            style={[
              styles.corner,
              { [vertical]: 0, [horizontal]: 0 },
              {
                [`border${capital(vertical)}Width`]: 3,
                [`border${capital(horizontal)}Width`]: 3,
                [`border${capital(vertical)}${capital(horizontal)}Radius`]: borderRadius * fit,
              },
            ]}
          />
        ))}
        {isObserving && <ScanBeam height={size.height} />}
        {!isObserving && captureCountdown !== null && (
          <CountdownNumber key={captureCountdown} left={captureCountdown} />
        )}
      </View>
      <Text role="status" weight="600" style={styles.guide}>
        {t(isObserving ? '魔镜正在仔细端详…' : CAPTURES[captureKind].guide)}
      </Text>
    </View>
  );
}

const CORNERS = [
  ['top', 'left'],
  ['top', 'right'],
  ['bottom', 'left'],
  ['bottom', 'right'],
] as const;

const capital = (word: string) => word[0].toUpperCase() + word.slice(1);

function CountdownNumber({ left }: { left: number }) {
  const [scale] = useState(() => new Animated.Value(1.45));
  useEffect(() => glide(scale, 1, 420), [scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Text role="timer" size={72} weight="700" maxFontSizeMultiplier={1} style={styles.number}>
        {left}
      </Text>
    </Animated.View>
  );
}

/** A light that passes over what is being read. */
function ScanBeam({ height }: { height: number }) {
  const [way] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return;
    const pass = (toValue: number) =>
      Animated.timing(way, {
        toValue,
        duration: 1100,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
      });
    const loop = Animated.loop(Animated.sequence([pass(1), pass(0)]));
    loop.start();
    return () => loop.stop();
  }, [way]);
  const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [height * 0.04, height * 0.88] });
  return (
    <Animated.View style={[styles.beam, { transform: [{ translateY }] }]}>
      <LinearGradient colors={BEAM} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const BEAM = ['rgba(255, 217, 61, 0)', 'rgba(255, 217, 61, 0.55)', 'rgba(255, 217, 61, 0)'] as const;

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16 },
  frame: { alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', width: 42, height: 42, borderColor: YELLOW },
  number: { color: YELLOW, ...LEGIBLE },
  beam: { position: 'absolute', top: 0, width: '88%', height: 26 },
  guide: { textAlign: 'center', ...LEGIBLE },
});
