import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { GOLD_LINE } from '@/core/theme/tokens';

import { Text } from '../Text';
import { breathe, glide } from './motion';

/** Something is on its way: a light that breathes, and what it is where that takes longer. */
export function Breath({ words }: { words?: string }) {
  const { palette, t } = useSettings();
  const [breath] = useState(() => new Animated.Value(0));
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => breathe(breath), [breath]);
  useEffect(() => {
    // Most loads are over before anyone needs to be told.
    const patience = setTimeout(() => glide(presence, 1, 500), 200);
    return () => clearTimeout(patience);
  }, [presence]);

  const scale = breath.interpolate({ inputRange: [0, 1], outputRange: [0.82, 1.08] });
  const opacity = breath.interpolate({ inputRange: [0, 1], outputRange: [0.55, 1] });
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={words ?? t('加载中…')}
      style={[styles.breath, { opacity: presence }]}
    >
      <View>
        <Animated.View style={{ opacity, transform: [{ scale }] }}>
          <Svg width={120} height={120} viewBox="0 0 120 120">
            <Defs>
              <RadialGradient id="breath" cx="50%" cy="50%" r="50%">
                <Stop offset="0" stopColor={palette.primary} stopOpacity={0.5} />
                <Stop offset="0.55" stopColor={palette.primary} stopOpacity={0.16} />
                <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
              </RadialGradient>
            </Defs>
            <Circle cx={60} cy={60} r={60} fill="url(#breath)" />
          </Svg>
        </Animated.View>
        <Svg width={120} height={120} viewBox="0 0 120 120" style={StyleSheet.absoluteFill}>
          <Circle cx={60} cy={60} r={30} fill="none" stroke={GOLD_LINE} strokeWidth={1} opacity={0.8} />
          <Circle cx={60} cy={60} r={5} fill={palette.primary} />
        </Svg>
      </View>
      {words && (
        <Text size="body" tone="sub" style={styles.words}>
          {words}
        </Text>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  breath: { flexGrow: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center' },
  words: { marginTop: 16, textAlign: 'center' },
});
