import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { useBackLeaves } from '@/core/screen/layers/useBackLeaves';
import { glide } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { GOLD_LINE } from '@/core/theme/tokens';

import type { CultivationSettings } from '../cultivationSettings';

import { TitleRow, WeekdayRow } from './CalendarHeader';
import { useDrag } from './useDrag';

const BEGINS_AT = 8;
const COUNTS_FROM = 40;
const COMES_FROM = 60;

type FullMonthProps = {
  caption: string;
  settings: CultivationSettings;
  onMenu: () => void;
  onFold: () => void;
  children: ReactNode;
  legend: ReactNode;
};

/** The month on a page of its own; it folds when it is swiped up. */
export function FullMonth({ caption, settings, onMenu, onFold, children, legend }: FullMonthProps) {
  const { t } = useSettings();
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => glide(presence, 1, 240), [presence]);
  useBackLeaves(onFold);

  const handlers = useDrag({ begins: ({ dx, dy }) => dy < -BEGINS_AT && -dy > Math.abs(dx) }, ({ dy }) => {
    if (dy < -COUNTS_FROM) onFold();
  });
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-COMES_FROM, 0] });
  return (
    <Animated.View style={[styles.page, { opacity: presence, transform: [{ translateY }] }]} {...handlers}>
      <TitleRow caption={caption} onMenu={onMenu} />
      <WeekdayRow settings={settings} hasNumbers={settings.showWeekNumber} />
      {children}
      {legend}
      <Touch aria-label={t('上滑收起')} onPress={onFold} style={styles.foot}>
        <View style={styles.button}>
          <Icon name="chevron-up" size={18} tone="primaryDeep" />
        </View>
        <Text size="note" tone="sub">
          {t('上滑收起')}
        </Text>
      </Touch>
    </Animated.View>
  );
}

/** What the page needs below its weeks. */
export const FOLD_H = 64;

const styles = StyleSheet.create({
  page: { flex: 1, userSelect: 'none' },
  foot: { height: FOLD_H, alignSelf: 'center', alignItems: 'center', justifyContent: 'center', gap: 2 },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
