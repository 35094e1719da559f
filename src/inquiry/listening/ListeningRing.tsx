import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { prefersStillness } from '@/core/screen/motion/motion';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE } from '@/core/theme/tokens';

/** Around the circle goes a wave; both swell. */
const WAVE = 1.4;
const SWELL = 1.15;
const PULSE_MS = 600;

/** A microphone that is open. */
export function ListeningRing({ size = 120 }: { size?: number }) {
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
  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, SWELL] });
  const fade = pulse.interpolate({ inputRange: [0, 1], outputRange: [0.9, 0.35] });
  const wave = { borderColor: GOLD_LINE, backgroundColor: hexToRgba(palette.primary, 0.12) };
  const round = (side: number) => ({ width: side, height: side, borderRadius: side / 2 });
  return (
    <View aria-hidden style={[styles.place, round(size * WAVE * SWELL)]}>
      <Animated.View
        style={[styles.wave, round(size * WAVE), wave, { opacity: fade, transform: [{ scale }] }]}
      />
      <Animated.View style={[styles.circle, round(size), { transform: [{ scale }] }]}>
        <AccentFill />
        <Icon name="mic" size={size * 0.37} color={WHITE} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  wave: { position: 'absolute', borderWidth: 1 },
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
