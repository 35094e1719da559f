import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { AccentFill } from '@/core/screen/AccentFill';
import { Icon } from '@/core/screen/Icon';
import { prefersStillness } from '@/core/screen/motion';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE } from '@/core/theme/tokens';

const SIZE = 120;
const WAVE = 168;
const PULSE_MS = 600;

/** A microphone that is open. */
export function ListeningRing() {
  const { palette } = useSettings();
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return;
    const move = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: PULSE_MS,
        easing: Easing.inOut(Easing.sin),
        useNativeDriver: Platform.OS !== 'web',
      });
    const pulsing = Animated.loop(Animated.sequence([move(1), move(0)]));
    pulsing.start();
    return () => pulsing.stop();
  }, [pulse]);
  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.15] });
  const fade = pulse.interpolate({ inputRange: [0, 1], outputRange: [0.9, 0.35] });
  const wave = { borderColor: GOLD_LINE, backgroundColor: hexToRgba(palette.primary, 0.12) };
  return (
    <View aria-hidden style={styles.place}>
      <Animated.View style={[styles.wave, wave, { opacity: fade, transform: [{ scale }] }]} />
      <Animated.View style={[styles.circle, { transform: [{ scale }] }]}>
        <AccentFill />
        <Icon name="mic" size={44} color="#FFFFFF" />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: WAVE * 1.15, height: WAVE * 1.15, alignItems: 'center', justifyContent: 'center' },
  wave: { position: 'absolute', width: WAVE, height: WAVE, borderRadius: WAVE / 2, borderWidth: 1 },
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
});
