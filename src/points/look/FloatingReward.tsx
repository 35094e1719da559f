import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { glide, prefersStillness } from '@/core/screen/motion/motion';
import { WHITE } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { POINTS_COLORS } from './pointsColors';
import { SolidIcon } from './SolidIcon';

const RISING_MS = 1200;
const RISE = 80;

/** Points that were just earned rise over the screen and fade. Draw `floating` as the screen's last part. */
export function useFloatingReward() {
  const { t } = useSettings();
  const [rise] = useState(() => new Animated.Value(0));
  const [reward, setReward] = useState<number>();

  const playFloatAnimation = (points: number) => {
    setReward(points);
    rise.setValue(0);
    if (prefersStillness()) {
      rise.setValue(0.5);
      setTimeout(() => setReward(undefined), RISING_MS);
    } else glide(rise, 1, RISING_MS, () => setReward(undefined));
  };

  const floating = reward !== undefined && (
    <Animated.View
      style={[
        styles.pill,
        {
          opacity: rise.interpolate({ inputRange: [0, 0.2, 0.8, 1], outputRange: [0, 1, 1, 0] }),
          transform: [{ translateY: rise.interpolate({ inputRange: [0, 1], outputRange: [0, -RISE] }) }],
        },
      ]}
    >
      <SolidIcon name="envelope-open-text" size={18} color={POINTS_COLORS.gold} />
      <Announced size="heading" weight="700" color={POINTS_COLORS.goldInk}>
        {tpl(t, '+{n} 福气', { n: reward })}
      </Announced>
    </Animated.View>
  );
  return { floating, playFloatAnimation };
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    top: '35%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 22,
    borderRadius: 28,
    backgroundColor: WHITE,
    boxShadow: '0 10px 36px rgba(80, 50, 160, 0.25)',
    pointerEvents: 'none',
  },
});
