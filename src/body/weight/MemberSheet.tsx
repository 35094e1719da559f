import { StyleSheet, View } from 'react-native';

import { OneOf } from '@/core/form/OneOf';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useConsultProfiles } from '@/core/profiles/useConsultProfiles';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type MemberSheetProps = {
  open: boolean;
  chosen: string;
  onClose: () => void;
  onChoose: (name: string) => void;
};

/** Whose records are shown, and kept. */
export function MemberSheet({ open, chosen, onClose, onChoose }: MemberSheetProps) {
  const { palette, t } = useSettings();
  const { profiles } = useConsultProfiles();
  return (
    <Sheet open={open} title={t('选择档案成员')} onClose={onClose}>
      <OneOf label={t('选择档案成员')}>
        {profiles.map(({ id, name, tag, icon }) => (
          <Touch
            key={id}
            role="radio"
            aria-checked={name === chosen}
            onPress={() => onChoose(name)}
            style={[styles.row, { borderColor: palette.border }]}
          >
            <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
              <Icon name={icon} size={18} tone="primaryDeep" />
            </View>
            <View style={styles.words}>
              <Text weight="600">{t(name)}</Text>
              <Text size="detail" tone="sub">
                {t(tag)}
              </Text>
            </View>
            {name === chosen && <Icon name="checkmark-circle" tone="primaryDeep" />}
          </Touch>
        ))}
      </OneOf>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderRadius: 18, borderWidth: 1 },
  tile: { width: 38, height: 38, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
});
