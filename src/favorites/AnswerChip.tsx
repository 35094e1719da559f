import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

/** Marks what the assistant has written. */
export function AnswerChip({ label }: { label: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
      <Icon name="sparkles" size={12} tone="primaryDeep" />
      <Text size="note" weight="600" tone="primaryDeep">
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 3,
    paddingHorizontal: 9,
    borderRadius: 12,
  },
});
