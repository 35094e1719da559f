import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

export type SubTab = 'person' | 'geography' | 'astronomy';

const SUB_TABS: readonly { key: SubTab; icon: IconName; label: string }[] = zh([
  { key: 'person', icon: 'person-outline', label: '心身人事' },
  { key: 'geography', icon: 'earth-outline', label: '地理水土' },
  { key: 'astronomy', icon: 'planet-outline', label: '天文运气' },
]);

/** The tab that a link names; without one the archive opens on the sky. */
export const subTabOf = (name: string | undefined): SubTab =>
  SUB_TABS.find(({ key }) => key === name)?.key ?? 'astronomy';

export function SubTabMenu({ active, onChange }: { active: SubTab; onChange: (tab: SubTab) => void }) {
  const { palette, t } = useSettings();
  return (
    <View role="tablist" style={styles.menu}>
      {SUB_TABS.map(({ key, icon, label }) => {
        const isActive = key === active;
        return (
          <Touch
            key={key}
            testID={`sub-tab-${key}`}
            role="tab"
            aria-selected={isActive}
            onPress={() => onChange(key)}
            style={styles.tab}
          >
            <View style={styles.label}>
              <Icon name={icon} size={16} tone={isActive ? 'text' : 'sub'} />
              <Text
                size={14}
                weight={isActive ? '700' : '400'}
                tone={isActive ? 'text' : 'sub'}
                numberOfLines={2}
                style={styles.words}
              >
                {t(label)}
              </Text>
            </View>
            <View style={[styles.line, isActive && { backgroundColor: palette.primary }]} />
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  menu: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    paddingTop: 6,
    paddingHorizontal: 6,
  },
  tab: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  label: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 5 },
  words: { flexShrink: 1, lineHeight: undefined, textAlign: 'center' },
  line: { width: 26, height: 3, borderRadius: 2 },
});
