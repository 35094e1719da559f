import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { glide, prefersStillness } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { TYPE } from '@/core/theme/type';

import { CAPTURE_GUIDE, type CaptureKind } from '../observing';
import { LEGIBLE } from '../../look/night';
import { useVirozaCall } from '../virozaCall';

const YELLOW = PAINT.lemon;

const FRAMES: Record<CaptureKind, { width: number; height: number; borderRadius?: number }> = {
  face: { width: 240, height: 300 },
  tongue: { width: 220, height: 220 },
  hand: { width: 240, height: 240 },
  eye: { width: 270, height: 150 },
  hair: { width: 280, height: 160 },
  posture: { width: 190, height: 410, borderRadius: 72 },
};
/** For the words below the frame, on two lines. */
const GUIDE = 64;

/** Where somebody should be in the picture, while the mirror is about to look and looks. */
export function LookFrame({ room }: { room: number }) {
  const { t } = useSettings();
  const { stage, captureKind, captureCountdown } = useVirozaCall();
  const { width, height, borderRadius = 22 } = FRAMES[captureKind];
  // Where the words above and below leave little room, the frame keeps its shape.
  const fit = Math.min(1, Math.max(0.4, (room - GUIDE) / height));
  const size = { width: width * fit, height: height * fit };
  const isObserving = stage === 'observing';
  return (
    <View style={styles.place}>
      <View style={[styles.frame, size]}>
        {(['tl', 'tr', 'bl', 'br'] as const).map((position) => (
          <FrameCorner key={position} position={position} radius={borderRadius * fit} />
        ))}
        {isObserving && <ScanBeam height={size.height} />}
        {!isObserving && captureCountdown !== null && (
          <CountdownNumber key={captureCountdown} left={captureCountdown} />
        )}
      </View>
      <Announced weight="600" style={styles.guide}>
        {t(isObserving ? '魔镜正在仔细端详…' : CAPTURE_GUIDE[captureKind])}
      </Announced>
    </View>
  );
}

const CORNERS = {
  tl: { top: 0, left: 0, borderTopWidth: 3, borderLeftWidth: 3 },
  tr: { top: 0, right: 0, borderTopWidth: 3, borderRightWidth: 3 },
  bl: { bottom: 0, left: 0, borderBottomWidth: 3, borderLeftWidth: 3 },
  br: { bottom: 0, right: 0, borderBottomWidth: 3, borderRightWidth: 3 },
};

const ROUNDED = {
  tl: 'borderTopLeftRadius',
  tr: 'borderTopRightRadius',
  bl: 'borderBottomLeftRadius',
  br: 'borderBottomRightRadius',
};

const FrameCorner = ({ position, radius }: { position: keyof typeof CORNERS; radius: number }) => (
  <View style={[styles.corner, CORNERS[position], { [ROUNDED[position]]: radius }]} />
);

function CountdownNumber({ left }: { left: number }) {
  const [scale] = useState(() => new Animated.Value(1.45));
  useEffect(() => glide(scale, 1, 420), [scale]);
  return (
    <Animated.View style={{ transform: [{ scale }] }}>
      <Text
        role="timer"
        size={1.5 * TYPE.figure}
        weight="700"
        maxFontSizeMultiplier={1}
        style={styles.number}
      >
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

const BEAM = [hexToRgba(PAINT.lemon, 0), hexToRgba(PAINT.lemon, 0.55), hexToRgba(PAINT.lemon, 0)] as const;

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 16 },
  frame: { alignItems: 'center', justifyContent: 'center' },
  corner: { position: 'absolute', width: '20%', aspectRatio: 1, borderColor: YELLOW },
  number: { color: YELLOW, ...LEGIBLE },
  beam: { position: 'absolute', top: 0, width: '88%', height: 26 },
  guide: { textAlign: 'center', ...LEGIBLE },
});
