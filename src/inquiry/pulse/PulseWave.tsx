import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Svg, { Line, Polyline } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { prefersStillness } from '@/core/screen/motion/motion';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE } from '@/core/theme/tokens';

/** Points across one beat, and how long it takes to pass. */
const BEAT = 160;
const BEAT_MS = 2150;
const HEIGHT = 90;
const BASELINE = 76;

/** The beats on each side of the middle, and the one that passes it. */
const STRIP = 5 * BEAT;
const MIDDLE = 2 * BEAT;
const STEP = 4;

const wave = (angle: number, power: number) => Math.max(0, Math.sin(angle)) ** power;

/** How high the pulse stands at a place: the beat, and the two lower waves that follow it. */
function heightAt(x: number): number {
  const angle = (x / BEAT) * 2 * Math.PI;
  return BASELINE - 56 * wave(angle, 2) - 14 * wave(angle - 0.7, 4) - 8 * wave(angle - 1.6, 6);
}

const POINTS = Array.from({ length: STRIP / STEP + 1 }, (_, index) => index * STEP)
  .map((x) => `${x},${heightAt(x).toFixed(1)}`)
  .join(' ');

/** The parts of a beat at which the light on the wave is set anew. */
const PARTS = Array.from({ length: BEAT / STEP + 1 }, (_, index) => (index * STEP) / BEAT);

/** A pulse that passes by, with a light where it is being felt. It shows no reading. */
export function PulseWave() {
  const { palette } = useSettings();
  const [passing] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return;
    const moving = Animated.loop(
      Animated.timing(passing, {
        toValue: 1,
        duration: BEAT_MS,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    moving.start();
    return () => moving.stop();
  }, [passing]);

  const translateX = passing.interpolate({ inputRange: [0, 1], outputRange: [0, -BEAT] });
  const translateY = passing.interpolate({
    inputRange: PARTS,
    outputRange: PARTS.map((part) => heightAt(part * BEAT)),
  });
  const line = { points: POINTS, fill: 'none', stroke: palette.primary, strokeLinejoin: 'round' } as const;
  const clear = hexToRgba(palette.card, 0);
  return (
    <View aria-hidden style={[styles.window, LEFT_TO_RIGHT]}>
      <Animated.View style={[styles.strip, { transform: [{ translateX }] }]}>
        <Svg width={STRIP} height={HEIGHT}>
          <Line x1={0} x2={STRIP} y1={BASELINE} y2={BASELINE} stroke={GOLD_LINE} strokeWidth={0.6} />
          <Polyline {...line} strokeWidth={9} strokeOpacity={0.1} />
          <Polyline {...line} strokeWidth={2.4} />
        </Svg>
      </Animated.View>
      {/* What lies ahead is fainter than what was felt, and both ends fade. */}
      <LinearGradient
        colors={[palette.card, clear, clear, hexToRgba(palette.card, 0.62), palette.card]}
        locations={[0, 0.2, 0.5, 0.56, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View style={[styles.light, { transform: [{ translateY }] }]}>
        <View style={[styles.halo, { backgroundColor: hexToRgba(palette.primary, 0.18) }]} />
        <View style={[styles.core, { backgroundColor: palette.primary, borderColor: palette.card }]} />
      </Animated.View>
    </View>
  );
}

const HALO = 26;

const styles = StyleSheet.create({
  window: { width: '100%', maxWidth: 2 * MIDDLE, height: HEIGHT, alignSelf: 'center', overflow: 'hidden' },
  strip: { position: 'absolute', left: '50%', marginLeft: -MIDDLE, width: STRIP },
  light: {
    position: 'absolute',
    left: '50%',
    top: -HALO / 2,
    width: HALO,
    height: HALO,
    marginLeft: -HALO / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  halo: { position: 'absolute', width: HALO, height: HALO, borderRadius: HALO / 2 },
  core: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
});
