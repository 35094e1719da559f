import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { HEADER_END } from './ConstitutionHeader';

export const NAV_BAR_HEIGHT = 56;

type ConstitutionNavBarProps = { scroll: Animated.Value; title: string; onMore: () => void };

/** Over the page: it takes on a ground and the type's name once the header has gone. */
export function ConstitutionNavBar({ scroll, title, onMore }: ConstitutionNavBarProps) {
  const { t, fs } = useSettings();
  const router = useSafeRouter();
  const { top } = useSafeAreaInsets();
  const along = (inputRange: number[], outputRange: number[]) =>
    scroll.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.ground, { opacity: along([0, 250, 330], [0, 0.92, 1]) }]}
      />
      <RoundButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />
      <Animated.Text
        numberOfLines={1}
        style={[styles.title, { fontSize: fs(16), opacity: along([270, 340], [0, 1]) }]}
      >
        {title}
      </Animated.Text>
      <RoundButton icon="ellipsis-vertical" label={t('更多功能')} onPress={onMore} />
    </View>
  );
}

type RoundButtonProps = { icon: IconName; label: string; onPress: () => void };

const RoundButton = ({ icon, label, onPress }: RoundButtonProps) => (
  <Touch aria-label={label} onPress={onPress} style={styles.round}>
    <Icon name={icon} size={21} color={WHITE} />
  </Touch>
);

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  ground: { backgroundColor: HEADER_END, pointerEvents: 'none' },
  title: { flex: 1, color: WHITE, fontWeight: '700', textAlign: 'center', pointerEvents: 'none' },
  round: {
    width: 44,
    height: 44,
    marginVertical: (NAV_BAR_HEIGHT - 44) / 2,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: hexToRgba(WHITE, 0.12),
  },
});
