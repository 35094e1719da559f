import { StyleSheet, View } from 'react-native';

import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';

type ChoicesProps<T extends string> = {
  label: string;
  /** Stands at the far end of the label. */
  hint?: string;
  options: readonly T[];
  nameOf?: (option: T) => string;
  isChosen: (option: T) => boolean;
  onChoose: (option: T) => void;
};

/** A few choices side by side, as high as the fields around them. */
export function ConsoleChoices<T extends string>({ label, hint, options, ...props }: ChoicesProps<T>) {
  const { nameOf = String, isChosen, onChoose } = props;
  return (
    <View style={styles.field}>
      <View style={styles.head}>
        <ConsoleText size={13} tone="sub">
          {label}
        </ConsoleText>
        <ConsoleText size={12} tone="dim">
          {hint}
        </ConsoleText>
      </View>
      <View role="radiogroup" aria-label={label} style={styles.options}>
        {options.map((option) => (
          <Touch
            key={option}
            role="radio"
            aria-checked={isChosen(option)}
            onPress={() => onChoose(option)}
            style={[styles.option, isChosen(option) && styles.chosen]}
          >
            <ConsoleText size={16} weight="600" tone={isChosen(option) ? 'text' : 'sub'}>
              {nameOf(option)}
            </ConsoleText>
          </Touch>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 6 * REACH },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  options: { flexDirection: 'row', padding: 3, borderRadius: 16 * REACH, backgroundColor: MK.card },
  option: {
    flex: 1,
    minHeight: 50 * REACH - 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14 * REACH,
  },
  chosen: { backgroundColor: 'rgba(183,156,255,0.22)' },
});
