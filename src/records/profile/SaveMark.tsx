import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type SaveMarkProps = {
  isSaved: boolean;
  /** Missing while there is nothing to save. */
  onSave?: () => Promise<unknown>;
};

/** Saves the page, and for a moment says that it is saved. */
export function SaveMark({ isSaved, onSave }: SaveMarkProps) {
  const { palette, t } = useSettings();
  const saving = useWrite(async () => onSave?.());
  if (isSaved) {
    return (
      <View style={styles.mark}>
        <Icon name="checkmark-circle" size={18} tone="safe" />
        <Announced size="body" weight="600" tone="safe">
          {t('已保存')}
        </Announced>
      </View>
    );
  }
  return (
    <Touch
      aria-busy={saving.isBusy}
      disabled={saving.isBusy || !onSave}
      onPress={saving.run}
      style={styles.mark}
    >
      {saving.isBusy ? (
        <ActivityIndicator size="small" color={palette.primaryDeep} />
      ) : (
        <Icon name="save-outline" size={18} tone="primaryDeep" />
      )}
      <Text size="body" weight="600" tone="primaryDeep">
        {t('保存')}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  mark: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
});
