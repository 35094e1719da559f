import { usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { prefersStillness } from '@/core/screen/motion/motion';
import { FloatingGround } from '@/core/screen/press/FloatingGround';
import { Text } from '@/core/screen/Text';
import { useIsRtl } from '@/core/screen/text/readingDirection';
import { Touch } from '@/core/screen/Touch';

import { PAINT } from '../theme/paints';
import { hexToRgba } from '../theme/skins';
import { WHITE, BRAND } from '../theme/tokens';
import { useAudioPlayer } from './AudioPlayerProvider';
import { CARD, FloatingPlace, HANDLE, UNFOLDED, type EdgeFold } from './floatingPlace';

const TABS = ['/', '/chat', '/life-archive', '/cultivation', '/profile'];
const TAB_BAR = 66;
const TURN_MS = 9000;

/** What plays stays within reach on every screen but the music's own, which has a player. */
export function MiniPlayerBar() {
  const path = usePathname();
  const insets = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const isIdle = useAudioPlayer(({ current }) => !current);
  const [{ isFolded, side }, setFold] = useState(UNFOLDED);
  const [place] = useState(() => new FloatingPlace(setFold));

  const top = insets.top + 8;
  const bottom = (TABS.includes(path) ? TAB_BAR : 12) + insets.bottom;
  useEffect(() => place.setRoom({ width, height, top, bottom }), [place, width, height, top, bottom]);

  if (isIdle || path === '/healing-music') return null;
  const { cardDrag, handleDrag, position } = place;
  return (
    <FloatingGround>
      <Animated.View
        {...(isFolded ? handleDrag : cardDrag)}
        style={[styles.floating, { transform: position.getTranslateTransform() }]}
      >
        {isFolded ? <Handle side={side} onPress={() => place.unfold()} /> : <Card />}
      </Animated.View>
    </FloatingGround>
  );
}

function Card() {
  const { palette, t } = useSettings();
  const router = useSafeRouter();
  const current = useAudioPlayer((player) => player.current);
  const isPlaying = useAudioPlayer((player) => player.isPlaying);
  const busy = useAudioPlayer((player) => player.busy);
  const playOrToggle = useAudioPlayer((player) => player.playOrToggle);
  const stopAndClear = useAudioPlayer((player) => player.stopAndClear);
  if (!current) return null;
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Touch aria-label={t('打开疗愈音乐')} onPress={router.to('/healing-music')} style={styles.top}>
        <Disc isTurning={isPlaying} />
        <Text size="mark" weight="600" numberOfLines={1} maxFontSizeMultiplier={1.1} style={styles.title}>
          {current.title}
        </Text>
      </Touch>
      <View style={[styles.buttons, { borderColor: palette.border }]}>
        <Touch
          aria-label={t(isPlaying ? '暂停' : '播放')}
          disabled={busy}
          hitSlop={6}
          onPress={() => playOrToggle(current)}
          style={styles.button}
        >
          <Icon name={isPlaying ? 'pause' : 'play'} size={18} color={palette.primary} />
        </Touch>
        <View style={[styles.divider, { backgroundColor: palette.border }]} />
        <Touch aria-label={t('停止播放')} hitSlop={6} onPress={stopAndClear} style={styles.button}>
          <Icon name="close" size={18} tone="sub" />
        </Touch>
      </View>
    </View>
  );
}

function Disc({ isTurning }: { isTurning: boolean }) {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isTurning || prefersStillness()) return;
    turn.setValue(0);
    const useNativeDriver = Platform.OS !== 'web';
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: TURN_MS, easing: Easing.linear, useNativeDriver }),
    );
    turning.start();
    return () => turning.stop();
  }, [isTurning, turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={[styles.disc, { transform: [{ rotate }] }]}>
      <View style={[styles.groove, styles.outer]} />
      <View style={[styles.groove, styles.inner]} />
      <View style={styles.glint} />
      <View style={styles.hole} />
    </Animated.View>
  );
}

function Handle({ side, onPress }: { side: EdgeFold['side']; onPress: () => void }) {
  const { palette, t } = useSettings();
  const isPlaying = useAudioPlayer((player) => player.isPlaying);
  const isLeft = side === 'left';
  const isRtl = useIsRtl();
  return (
    <Touch
      aria-label={t('展开播放器')}
      hitSlop={{ left: 20, right: 20 }}
      onPress={onPress}
      style={[styles.handle, isLeft ? styles.onLeft : styles.onRight, { backgroundColor: palette.primary }]}
    >
      {isPlaying && <View style={styles.dot} />}
      {/* Into the screen: where people read from the right, the icon itself turns. */}
      <Icon name={isLeft !== isRtl ? 'chevron-forward' : 'chevron-back'} size={16} color={WHITE} />
    </Touch>
  );
}

const middle = { position: 'absolute', alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  floating: { position: 'absolute', left: 0, top: 0 },
  card: {
    ...CARD,
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    boxShadow: '0 8px 28px rgba(60, 34, 140, 0.24)',
  },
  top: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, paddingHorizontal: 8 },
  title: { maxWidth: '100%' },
  disc: {
    width: 46,
    height: 46,
    borderRadius: 23,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BRAND,
    experimental_backgroundImage: 'linear-gradient(135deg, #9A7BFF, #4B2BC4)',
  },
  groove: { ...middle, borderWidth: 1, borderColor: hexToRgba(WHITE, 0.28) },
  outer: { width: 37, height: 37, borderRadius: 19 },
  inner: { width: 27, height: 27, borderRadius: 14 },
  glint: {
    position: 'absolute',
    top: 5,
    width: 3,
    height: 8,
    borderRadius: 2,
    backgroundColor: hexToRgba(PAINT.butter, 0.9),
  },
  hole: { width: 10, height: 10, borderRadius: 5, backgroundColor: PAINT.cream },
  buttons: {
    height: 38,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  button: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  divider: { width: StyleSheet.hairlineWidth, height: 18 },
  handle: {
    ...HANDLE,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    boxShadow: '0 4px 16px rgba(60, 34, 140, 0.3)',
  },
  onLeft: { borderTopRightRadius: 14, borderBottomRightRadius: 14 },
  onRight: { borderTopLeftRadius: 14, borderBottomLeftRadius: 14 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: PAINT.butter },
});
