import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { prefersStillness } from '@/core/screen/motion/motion';
import { WHITE } from '@/core/theme/tokens';

const ROUND_MS = 2100;
const RINGS = [0, 1, 2];

/** Waves that go out from the phone as long as it searches. */
export function RadarRings({ size }: { size: number }) {
  const { palette } = useSettings();
  const [waves] = useState(() => RINGS.map(() => new Animated.Value(0)));

  useEffect(() => {
    if (prefersStillness()) {
      waves.forEach((wave, ring) => wave.setValue(ring / RINGS.length));
      return;
    }
    const going = waves.map((wave, ring) => {
      const once = Animated.timing(wave, {
        toValue: 1,
        duration: ROUND_MS,
        easing: Easing.out(Easing.quad),
        useNativeDriver: Platform.OS !== 'web',
      });
      const start = setTimeout(() => Animated.loop(once).start(), (ring * ROUND_MS) / RINGS.length);
      return () => {
        clearTimeout(start);
        wave.stopAnimation();
      };
    });
    return () => going.forEach((stop) => stop());
  }, [waves]);

  return (
    <View aria-hidden style={[styles.radar, { width: size, height: size }]}>
      {waves.map((wave, ring) => (
        <Animated.View
          key={ring}
          style={[
            StyleSheet.absoluteFill,
            styles.ring,
            { borderRadius: size / 2, borderColor: palette.primary },
            {
              opacity: wave.interpolate({ inputRange: [0, 1], outputRange: [0.55, 0] }),
              transform: [{ scale: wave.interpolate({ inputRange: [0, 1], outputRange: [0.35, 1.1] }) }],
            },
          ]}
        />
      ))}
      <View style={[styles.centre, { backgroundColor: palette.primary }]}>
        <Icon name="bluetooth" size={22} color={WHITE} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  radar: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  ring: { borderWidth: 2 },
  // What is searched for lies over the middle; the glyph stands at its lower edge.
  centre: {
    width: 46,
    height: 46,
    borderRadius: 23,
    marginTop: 92,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
});
