import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

/** Short words that say what something holds; nothing happens on a press. */
export function Chips({ labels }: { labels: readonly string[] }) {
  const { palette } = useSettings();
  if (!labels.length) return null;
  return (
    <View style={styles.chips}>
      {labels.map((label) => (
        <View key={label} style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
          <Text size="note" weight="600" tone="primaryDeep">
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: { paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12 },
});
