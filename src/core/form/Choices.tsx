import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { accentFillOf } from '../theme/skins';

import { WHITE } from '../theme/tokens';
import { useLabel } from './Labelled';

export type ChoicesProps<Option> = {
  /** What is chosen, to screen readers; a `Labelled` around it says so by itself. */
  label?: string;
  options: readonly Option[];
  /** By default an option is its own name. */
  nameOf?: (option: Option) => string;
  isChosen: (option: Option) => boolean;
  onChoose: (option: Option) => void;
};

/** Short words to choose from; they wrap. Of `several`, a press also takes one back: see `toggled`. */
export function Choices<Option>({
  label,
  options,
  nameOf = String,
  isChosen,
  onChoose,
  several = false,
}: ChoicesProps<Option> & { several?: boolean }) {
  return (
    <View role={several ? 'group' : 'radiogroup'} aria-label={useLabel(label)} style={styles.choices}>
      {options.map((option) => (
        <ChoiceChip
          key={nameOf(option)}
          role={several ? 'checkbox' : 'radio'}
          name={nameOf(option)}
          isChosen={isChosen(option)}
          onPress={() => onChoose(option)}
        />
      ))}
    </View>
  );
}

type ChoiceChipProps = {
  role: 'checkbox' | 'radio' | 'tab';
  name: string;
  isChosen: boolean;
  onPress: () => void;
};

/** One word to choose, in a row of them. */
export function ChoiceChip({ role, name, isChosen, onPress }: ChoiceChipProps) {
  const { palette } = useSettings();
  const [, accent] = accentFillOf(palette.primary);
  const state = role === 'tab' ? { 'aria-selected': isChosen } : { 'aria-checked': isChosen };
  return (
    <Touch role={role} {...state} onPress={onPress} style={styles.surface}>
      <View style={[styles.chip, { backgroundColor: isChosen ? accent : palette.primaryLight }]}>
        <Text size="detail" weight="600" tone="sub" style={[styles.name, isChosen && styles.chosen]}>
          {name}
        </Text>
      </View>
    </Touch>
  );
}

/** The list without the entry if it holds it, else with it at the end. */
export const toggled = <Entry,>(list: readonly Entry[], entry: Entry): Entry[] =>
  list.includes(entry) ? list.filter((other) => other !== entry) : [...list, entry];

const styles = StyleSheet.create({
  choices: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 * REACH },
  // In large type the chips fill it: the padding keeps their rows apart.
  surface: {
    minWidth: 44 * REACH,
    minHeight: 44 * REACH,
    paddingVertical: 4 * REACH,
    justifyContent: 'center',
  },
  chip: { paddingVertical: 7 * REACH, paddingHorizontal: 14 * REACH, borderRadius: 18 * REACH },
  name: { textAlign: 'center' },
  chosen: { color: WHITE },
});
