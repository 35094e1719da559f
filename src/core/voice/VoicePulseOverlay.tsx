import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useId, useState } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { prefersStillness } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { PAINT } from '../theme/paints';
import { hexToRgba } from '../theme/skins';
import { zh } from '@/i18n/zh';

import { WHITE, BRAND } from '../theme/tokens';
import type { HoldState } from './HoldArea';

const SENDING = BRAND;
const CANCELLING = PAINT.scarlet;
const GLOW_SIZE = 400;
const BARS = Array.from({ length: 30 }, (_, index) => index);
const BAR_HEIGHT = 36;

const HINTS = zh({ recording: '松开发送，上移取消', cancel: '松开取消', tapped: '点击完成并发送' });

/** Light and sound waves at the bottom of the screen while somebody speaks. */
export function VoicePulseOverlay({ hold }: { hold: Exclude<HoldState, 'idle'> }) {
  const { t } = useSettings();
  const color = hold === 'cancel' ? CANCELLING : SENDING;
  return (
    <View style={styles.overlay}>
      <Glow key={color} color={color} />
      {/* Dense where the composer lies, so that the hint can be read. */}
      <LinearGradient
        colors={[hexToRgba(color, 0), hexToRgba(color, 0.55), hexToRgba(color, 0.96), color]}
        locations={[0, 0.32, 0.62, 1]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.bars}>
        {BARS.map((index) => (
          <Bar key={`${color}${index}`} index={index} />
        ))}
      </View>
      <Text size="body" weight="600" style={styles.hint}>
        {t(HINTS[hold])}
      </Text>
    </View>
  );
}

function Glow({ color }: { color: string }) {
  const id = useId();
  const [opacity] = useState(() => new Animated.Value(0.7));
  const [scale] = useState(() => new Animated.Value(1));
  useLoop(() => Animated.sequence([move(opacity, 1, 600), move(opacity, 0.6, 500)]));
  useLoop(() => Animated.sequence([move(scale, 1.08, 500), move(scale, 0.95, 400)]));
  return (
    <Animated.View style={[styles.glow, { opacity, transform: [{ scale }] }]}>
      <Svg width={GLOW_SIZE} height={GLOW_SIZE}>
        <Defs>
          <RadialGradient id={id}>
            <Stop offset="0" stopColor={color} stopOpacity={0.35} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={GLOW_SIZE / 2} cy={GLOW_SIZE / 2} r={GLOW_SIZE / 2} fill={`url(#${id})`} />
      </Svg>
    </Animated.View>
  );
}

/** Each bar has its own breath, so that the row never moves as one. */
function Bar({ index }: { index: number }) {
  const [level] = useState(() => new Animated.Value(0.15));
  useLoop(() => {
    const [high, low, rise, fall] = Array.from({ length: 4 }, Math.random);
    return Animated.sequence([
      Animated.delay(index * 40),
      move(level, 0.3 + 0.7 * high, 200 + 200 * rise),
      move(level, 0.1 + 0.3 * low, 150 + 200 * fall),
    ]);
  });
  const scaleY = level.interpolate({ inputRange: [0, 1], outputRange: [4 / BAR_HEIGHT, 1] });
  return <Animated.View style={[styles.bar, { transform: [{ scaleY }] }]} />;
}

const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });

/** Repeats a movement for as long as the component is there. */
function useLoop(movement: () => Animated.CompositeAnimation) {
  const [loop] = useState(() => Animated.loop(movement()));
  useEffect(() => {
    if (prefersStillness()) return;
    loop.start();
    return () => loop.stop();
  }, [loop]);
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 220,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
    paddingBottom: 32,
    pointerEvents: 'none',
  },
  glow: { position: 'absolute', bottom: 100 - GLOW_SIZE / 2 },
  bars: { flexDirection: 'row', alignItems: 'center', gap: 3, height: BAR_HEIGHT },
  bar: { width: 3, height: BAR_HEIGHT, borderRadius: 1.5, backgroundColor: WHITE },
  hint: { color: WHITE },
});
