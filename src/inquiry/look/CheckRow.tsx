import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

type CheckRowProps = {
  label: string;
  /** Shown as it is. */
  detail?: string;
  done: boolean;
  /** Of the detail. */
  color?: string;
};

/** What is there already, and what is still awaited. */
export function CheckRow({ label, detail, done, color }: CheckRowProps) {
  const { t } = useSettings();
  return (
    <View style={styles.row}>
      <Icon name={done ? 'checkmark-circle' : 'time-outline'} size={20} tone={done ? 'safe' : 'dim'} />
      <View style={styles.words}>
        <Text weight="600">{t(label)}</Text>
        {!!detail && (
          <Text size="detail" tone="sub" color={color}>
            {detail}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 4 },
  words: { flex: 1, gap: 2 },
});
