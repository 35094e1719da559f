import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { hexToRgba } from '@/core/theme/skins';

import { Text } from './Text';
import { Touch } from './Touch';

type ChipProps = { label: string; selected: boolean; onPress: () => void };

/** One of several short choices; a row of them wraps. */
export function Chip({ label, selected, onPress }: ChipProps) {
  const { palette } = useSettings();
  const colors = selected
    ? { backgroundColor: palette.primaryLight, borderColor: palette.primary }
    : { backgroundColor: palette.card, borderColor: hexToRgba(palette.dim, 0.45) };
  return (
    <Touch
      role="checkbox"
      aria-label={label}
      aria-checked={selected}
      onPress={onPress}
      style={styles.surface}
    >
      <View style={[styles.chip, colors]}>
        <Text size={14} weight={selected ? '600' : '400'} tone={selected ? 'primaryDeep' : 'sub'}>
          {label}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
  surface: { minHeight: 44, justifyContent: 'center' },
  chip: { paddingVertical: 6, paddingHorizontal: 14, borderRadius: 20, borderWidth: 1 },
});
