import { StyleSheet, View } from 'react-native';

import { useLabel } from '@/core/form/Labelled';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { accentFillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

type TwoLineChoicesProps<Option> = {
  options: readonly Option[];
  /** The word and what it means, as source texts. */
  linesOf: (option: Option) => readonly [name: string, meaning: string];
  isChosen: (option: Option) => boolean;
  onChoose: (option: Option) => void;
};

/** Words that need a second one to be understood; one is chosen. */
export function TwoLineChoices<Option>({
  options,
  linesOf,
  isChosen,
  onChoose,
}: TwoLineChoicesProps<Option>) {
  const { palette, t } = useSettings();
  const [, accent] = accentFillOf(palette.primary);
  return (
    <View role="radiogroup" aria-label={useLabel()} style={styles.choices}>
      {options.map((option) => {
        const [name, meaning] = linesOf(option);
        const color = isChosen(option) && styles.chosen;
        return (
          <Touch
            key={name}
            role="radio"
            aria-checked={isChosen(option)}
            onPress={() => onChoose(option)}
            style={[styles.chip, { backgroundColor: isChosen(option) ? accent : palette.primaryLight }]}
          >
            <Text weight="700" style={[styles.centred, color]}>
              {t(name)}
            </Text>
            <Text size="note" tone="sub" style={[styles.centred, color]}>
              {t(meaning)}
            </Text>
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 * REACH },
  chip: {
    flexGrow: 1,
    flexBasis: '30%',
    minHeight: 56 * REACH,
    justifyContent: 'center',
    paddingVertical: 8 * REACH,
    paddingHorizontal: 4 * REACH,
    borderRadius: 16 * REACH,
  },
  centred: { textAlign: 'center' },
  chosen: { color: WHITE },
});
