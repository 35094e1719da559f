import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { prefersStillness } from '@/core/screen/motion/motion';
import { PictureView } from '@/core/screen/PictureView';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

type AnimatedDigitalHumanProps = {
  source: number;
  /** May make the figure smaller than it would be, never larger. */
  style?: StyleProp<ViewStyle>;
  /** Opens the life archive unless given. */
  onPress?: () => void;
  onLongPress?: () => void;
};

/** The height of a figure's picture for its width. */
const TALL = 1.432;
/** Where the breath holds the figure upright. */
const UPRIGHT = 2 / 7;

/** The user's figure: it breathes, and answers a tap. */
export function AnimatedDigitalHuman({ source, style, onPress, onLongPress }: AnimatedDigitalHumanProps) {
  const { t } = useSettings();
  const toArchive = useSafeRouter().to('/life-archive');
  const { width: windowWidth } = useWindowDimensions();
  const [breath] = useState(() => new Animated.Value(UPRIGHT));
  useEffect(() => {
    if (prefersStillness()) return;
    const loop = Animated.loop(Animated.sequence([halfBreath(breath, 1), halfBreath(breath, 0)]));
    loop.start();
    return () => loop.stop();
  }, [breath]);

  const between = (from: number, to: number) =>
    breath.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  const sway = breath.interpolate({ inputRange: [0, 1], outputRange: ['-2deg', '5deg'] });

  const given = StyleSheet.flatten(style);
  const widest = Math.round(Math.min(116, windowWidth * 0.28));
  const size = {
    width: smallerOf(given?.width, widest),
    height: smallerOf(given?.height, Math.round(widest * TALL)),
  };
  return (
    <Pressable
      role="button"
      aria-label={t('数字人，点击可以更换形象或查看生命档案')}
      delayLongPress={420}
      onPressIn={toArchive.prepare}
      onPress={onPress ?? toArchive}
      onLongPress={onLongPress}
      style={({ pressed }) => [style, styles.button, size, pressed && styles.pressed]}
    >
      <Animated.View
        style={[styles.figure, { transform: [{ rotate: sway }, { translateY: between(0, -3) }] }]}
      >
        <PictureView source={source} contentFit="contain" style={styles.figure} />
        <Animated.View
          style={[styles.spark, { opacity: between(0.05, 0.5), transform: [{ scale: between(0.7, 1.35) }] }]}
        />
      </Animated.View>
    </Pressable>
  );
}

const halfBreath = (breath: Animated.Value, toValue: number) =>
  Animated.timing(breath, {
    toValue,
    duration: 1250,
    easing: Easing.inOut(Easing.sin),
    useNativeDriver: Platform.OS !== 'web',
  });

const smallerOf = (wanted: unknown, largest: number) =>
  typeof wanted === 'number' && wanted > 0 ? Math.min(wanted, largest) : largest;

type TaijiGlyphProps = { size?: number; color?: string; bg?: string };

export function TaijiGlyph({ size = 22, color = PAINT.midnight, bg = WHITE }: TaijiGlyphProps) {
  return (
    <Svg width={size} height={size} viewBox="0 0 100 100">
      <Circle cx={50} cy={50} r={47} fill={bg} />
      <Path d="M50 3A47 47 0 0 0 50 97Z" fill={color} />
      <Circle cx={50} cy={26.5} r={23.5} fill={bg} />
      <Circle cx={50} cy={73.5} r={23.5} fill={color} />
      <Circle cx={50} cy={26.5} r={6.5} fill={color} />
      <Circle cx={50} cy={73.5} r={6.5} fill={bg} />
      <Circle cx={50} cy={50} r={47} fill="none" stroke={color} strokeWidth={4} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  button: { zIndex: 3 },
  pressed: { opacity: 0.85 },
  figure: { width: '100%', height: '100%' },
  // On the light that every figure has beside its head.
  spark: {
    position: 'absolute',
    left: '15%',
    top: '23.5%',
    width: '10%',
    height: '7.5%',
    borderRadius: 999,
    backgroundColor: hexToRgba(WHITE, 0.85),
    pointerEvents: 'none',
  },
});
