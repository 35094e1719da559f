import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

/** What protects the user here. */
export function ShieldNote({ title, text }: { title?: string; text: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.note, { backgroundColor: palette.primaryLight }]}>
      <Icon name="shield-checkmark-outline" size={22} tone="primaryDeep" />
      <View style={styles.words}>
        {!!title && <Text weight="700">{title}</Text>}
        <Text size="detail" tone="sub">
          {text}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: 12, padding: 14, borderRadius: 18 },
  words: { flex: 1, gap: 2 },
});
