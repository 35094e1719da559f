import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { ConsultProfile } from '@/core/profiles/consultProfiles';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import { KEEPS_FOCUS } from './fieldManners';

type ConsultRowProps = { chosen: ConsultProfile | undefined; onPick: () => void; onArchive: () => void };

/** Says whom the question is about, while one writes it. */
export function ConsultRow({ chosen, onPick, onArchive }: ConsultRowProps) {
  const { palette, t } = useSettings();
  const name = chosen?.isSelf ? t(chosen.name) : chosen?.name;
  return (
    <View {...KEEPS_FOCUS} style={styles.row}>
      <Touch onPress={onPick} style={styles.surface}>
        <View style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
          <Text size="detail" tone="primaryDeep" numberOfLines={1} style={styles.name}>
            {name ? `${t('为[')}${name}${t(']咨询')}` : t('不结合个人信息')}
          </Text>
          <Icon name="chevron-down" size={14} tone="primaryDeep" />
        </View>
      </Touch>
      <Touch onPress={onArchive} style={[styles.surface, styles.archive]}>
        <Icon name="document-text-outline" size={15} tone="sub" />
        <Text size="detail" tone="sub">
          {t('查看档案')}
        </Text>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 8,
  },
  surface: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 5,
    paddingStart: 12,
    paddingEnd: 8,
    borderRadius: 16,
  },
  name: { flexShrink: 1 },
  archive: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
