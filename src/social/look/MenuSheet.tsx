import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

export type MenuItem = { label: string; icon: IconName; run: () => void };

type MenuSheetProps = { open: boolean; title: string; items: readonly MenuItem[]; onClose: () => void };

/** What can be done with something; the last line does nothing. */
export function MenuSheet({ open, title, items, onClose }: MenuSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={title} onClose={onClose}>
      {[...items, { label: t('取消'), icon: 'close-outline' as const, run: () => {} }].map(
        ({ label, icon, run }) => (
          <Touch
            key={label}
            onPress={() => {
              onClose();
              run();
            }}
            style={styles.item}
          >
            <Icon name={icon} tone="primaryDeep" />
            <Text>{label}</Text>
          </Touch>
        ),
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 48 },
});
