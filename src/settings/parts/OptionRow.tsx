import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type OptionRowProps = { label: string; desc?: string; chosen: boolean; last: boolean; onPress: () => void };

/** One of a list from which one is chosen, in a `Group`. */
export function OptionRow({ label, desc, chosen, last, onPress }: OptionRowProps) {
  const { palette } = useSettings();
  return (
    <Touch
      role="radio"
      aria-checked={chosen}
      onPress={onPress}
      style={[
        styles.row,
        !last && { borderBottomWidth: StyleSheet.hairlineWidth, borderColor: palette.border },
      ]}
    >
      <View style={styles.words}>
        <Text weight={chosen ? '700' : '400'} tone={chosen ? 'primaryDeep' : 'text'}>
          {label}
        </Text>
        {!!desc && (
          <Text size="note" tone="sub">
            {desc}
          </Text>
        )}
      </View>
      {chosen && <Icon name="checkmark" tone="primaryDeep" />}
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 11,
  },
  // A language that runs the other way begins where the others do.
  words: { flex: 1, gap: 2, alignItems: 'flex-start' },
});
