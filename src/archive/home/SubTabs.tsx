import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { type IconName } from '@/core/screen/Icon';
import { LineTabs } from '@/core/screen/press/LineTabs';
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
  const { t } = useSettings();
  return (
    <LineTabs
      tabs={SUB_TABS}
      nameOf={({ label }) => t(label)}
      iconOf={({ icon }) => icon}
      isChosen={({ key }) => key === active}
      onChoose={({ key }) => onChange(key)}
      testIDOf={({ key }) => `sub-tab-${key}`}
      style={styles.menu}
    />
  );
}

const styles = StyleSheet.create({
  menu: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingTop: 6,
    paddingHorizontal: 6,
  },
});
