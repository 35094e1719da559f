import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { prefersStillness } from '@/core/screen/motion/motion';
import { REACH } from '@/core/theme/responsive';
import { MK } from '@/store/kit/consolePalette';

const CORNERS = [
  { top: 0, left: 0, borderTopWidth: 3, borderLeftWidth: 3, borderTopLeftRadius: 22 },
  { top: 0, right: 0, borderTopWidth: 3, borderRightWidth: 3, borderTopRightRadius: 22 },
  { bottom: 0, left: 0, borderBottomWidth: 3, borderLeftWidth: 3, borderBottomLeftRadius: 22 },
  { bottom: 0, right: 0, borderBottomWidth: 3, borderRightWidth: 3, borderBottomRightRadius: 22 },
];

type CaptureFrameProps = { width: number; height: number; children: ReactNode };

/** Four corners, and a beam of light that goes up and down between them. */
export const CaptureFrame = ({ width, height, children }: CaptureFrameProps) => (
  <View style={{ width, height }}>
    {CORNERS.map((corner, index) => (
      <View key={index} style={[styles.corner, corner]} />
    ))}
    <ScanBeam height={height} />
    {children}
  </View>
);

function ScanBeam({ height }: { height: number }) {
  const [sweep] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return;
    const way = (toValue: number) =>
      Animated.timing(sweep, {
        toValue,
        duration: 1400,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
      });
    const loop = Animated.loop(Animated.sequence([way(1), way(0)]));
    loop.start();
    return () => loop.stop();
  }, [sweep]);
  const translateY = sweep.interpolate({ inputRange: [0, 1], outputRange: [0.05 * height, 0.86 * height] });
  return <Animated.View style={[styles.beam, { transform: [{ translateY }] }]} />;
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', width: 44 * REACH, height: 44 * REACH, borderColor: MK.purple },
  beam: {
    position: 'absolute',
    top: 0,
    left: '6%',
    right: '6%',
    height: 2,
    borderRadius: 1,
    backgroundColor: MK.gold,
    opacity: 0.75,
  },
});
