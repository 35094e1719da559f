import { createContext, use, type ReactNode } from 'react';
import { StyleSheet, Text as Stretch, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Text } from '@/core/screen/Text';
import { inkOf } from '@/core/theme/skins';

type LabelledProps = {
  label: string;
  /** Stands at the end of the label's line. */
  aside?: ReactNode;
  /** The form cannot be sent without it. */
  required?: boolean;
  /** Explains what belongs here; line by line. */
  hint?: string;
  /** What is wrong with the answer. */
  error?: string;
  children: ReactNode;
};

const LabelAround = createContext('');

/** The name of a control to screen readers: its own, else that of the `Labelled` around it. */
export const useLabel = (own?: string) => {
  const around = use(LabelAround);
  return own ?? around;
};

/** What a control asks for, above it; what helps or hinders, below. */
export function Labelled({ label, aside, required, hint, error, children }: LabelledProps) {
  const { palette, isDark } = useSettings();
  return (
    <View style={styles.frame}>
      <View style={styles.head}>
        <Text size="detail" weight="600" tone="sub" style={styles.label}>
          {label}
          {required && <Stretch style={{ color: inkOf(palette.danger, isDark) }}> *</Stretch>}
        </Text>
        {aside}
      </View>
      <LabelAround value={label}>{children}</LabelAround>
      {!!error && (
        <Announced size="detail" tone="danger" style={styles.note}>
          {error}
        </Announced>
      )}
      {!!hint && (
        <Text size="note" tone="sub" style={styles.note}>
          {hint}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 6 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 4,
  },
  label: { flexShrink: 1 },
  note: { alignSelf: 'flex-start', marginHorizontal: 4 },
});
