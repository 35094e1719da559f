import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W, REACH } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';

import { FAVORITES_TABS, shortTabLabel, TAB_ICONS, type FavoritesTab } from './favoritesTabs';

type FavoritesTabBarProps = { chosen: FavoritesTab; onChoose: (tab: FavoritesTab) => void };

export function FavoritesTabBar({ chosen, onChoose }: FavoritesTabBarProps) {
  const { palette, resolvedLanguage } = useSettings();
  return (
    <View style={styles.frame}>
      <View
        role="tablist"
        style={[styles.bar, { backgroundColor: palette.card, borderColor: palette.border }]}
      >
        {FAVORITES_TABS.map((tab) => {
          const isChosen = tab === chosen;
          const color = isChosen ? WHITE : palette.sub;
          return (
            <Touch
              key={tab}
              role="tab"
              aria-selected={isChosen}
              onPress={() => onChoose(tab)}
              style={styles.tab}
            >
              {isChosen && <AccentFill />}
              <Icon name={TAB_ICONS[tab]} size={19} color={color} />
              <Text size="note" weight={isChosen ? '700' : '500'} numberOfLines={1} style={{ color }}>
                {shortTabLabel(resolvedLanguage, tab)}
              </Text>
            </Touch>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 18,
    paddingBottom: 12,
  },
  bar: { flexDirection: 'row', gap: 4, padding: 4, borderRadius: 20 * REACH, borderWidth: 1 },
  // A long name takes room from the short ones.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    minHeight: 54 * REACH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 16 * REACH,
    overflow: 'hidden',
  },
});
