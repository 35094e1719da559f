import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { breathe, prefersStillness } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';

/** Stands where the answer's first words will be. */
export function Thinking({ doing }: { doing?: string }) {
  const { t } = useSettings();
  const words = doing ?? t('正在思考中');
  const [breath] = useState(() => new Animated.Value(0));
  useEffect(() => breathe(breath), [breath]);
  const opacity = breath.interpolate({ inputRange: [0, 1], outputRange: [0.55, 1] });
  return (
    <View accessible role="progressbar" aria-label={words} style={styles.row}>
      <ThinkingSpinner />
      <Animated.View style={[styles.words, { opacity }]}>
        <Text size="body" tone="sub">
          {words}
        </Text>
      </Animated.View>
    </View>
  );
}

const TURN_MS = 1600;
const SIZE = 22;

/** A thread of light that goes round. */
function ThinkingSpinner() {
  const { palette } = useSettings();
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return;
    const round = Animated.timing(turn, {
      toValue: 1,
      duration: TURN_MS,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    });
    const turning = Animated.loop(round);
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Svg width={SIZE} height={SIZE} viewBox="0 0 22 22">
        <Defs>
          <LinearGradient id="thread" x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor={palette.primary} />
            <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        <Circle cx={11} cy={11} r={9} fill="none" stroke={palette.primaryLight} strokeWidth={2} />
        <Circle
          cx={11}
          cy={11}
          r={9}
          fill="none"
          stroke="url(#thread)"
          strokeWidth={2}
          strokeLinecap="round"
          strokeDasharray="30 60"
        />
        <Circle cx={11} cy={11} r={2.2} fill={palette.primary} />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  words: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 28 },
});
