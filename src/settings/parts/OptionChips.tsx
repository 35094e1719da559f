import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { accentFillOf, skinOf } from '@/core/theme/skins';

import type { Option } from './options';

type OptionChipsProps<Key extends string> = {
  /** What is chosen, to screen readers. */
  label: string;
  options: readonly Option<Key>[];
  value: Key;
  onChange: (key: Key) => void;
};

/** One of a few short words; they wrap. */
export function OptionChips<Key extends string>({ label, options, value, onChange }: OptionChipsProps<Key>) {
  const { palette, prefs, t } = useSettings();
  const [, accent] = accentFillOf(skinOf(prefs.skin));
  return (
    <View role="radiogroup" aria-label={label} style={styles.chips}>
      {options.map((option) => {
        const isChosen = option.key === value;
        return (
          <Touch
            key={option.key}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChange(option.key)}
            style={styles.surface}
          >
            <View style={[styles.chip, { backgroundColor: isChosen ? accent : palette.primaryLight }]}>
              <Text size={13} weight="600" tone="sub" style={isChosen && styles.chosen}>
                {t(option.label)}
              </Text>
            </View>
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  surface: { minHeight: 44, justifyContent: 'center' },
  chip: { paddingVertical: 7, paddingHorizontal: 14, borderRadius: 18 },
  chosen: { color: '#FFFFFF' },
});
