import { useState, type ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import { DateSheet } from './DateSheet';
import { Labelled } from './Labelled';

type DateFieldProps = Omit<ComponentProps<typeof Labelled>, 'children'> & {
  /** Such as "2026-03-08"; empty while no day was chosen. */
  value: string;
  placeholder?: string;
  years?: readonly [first: number, last: number];
  onChange: (date: string) => void;
};

/** A day, chosen with wheels: nobody can misspell it. */
export function DateField({ value, placeholder, years, onChange, ...label }: DateFieldProps) {
  const { palette, t } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const words = value || (placeholder ?? t('请选择'));
  return (
    <Labelled {...label}>
      <Touch
        aria-label={`${label.label} ${words}`}
        onPress={() => setIsOpen(true)}
        style={[
          styles.frame,
          {
            backgroundColor: palette.card,
            borderColor: label.error ? palette.danger : hexToRgba(palette.dim, 0.45),
          },
        ]}
      >
        <Text size={16} tone={value ? 'text' : 'dim'} style={styles.words}>
          {words}
        </Text>
        <Icon name="calendar-outline" tone="sub" />
      </Touch>
      <DateSheet
        open={isOpen}
        title={label.label}
        date={value}
        years={years}
        onClose={() => setIsOpen(false)}
        onChoose={(date) => {
          setIsOpen(false);
          onChange(date);
        }}
      />
    </Labelled>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 50 * REACH,
    paddingHorizontal: 14 * REACH,
    borderWidth: 1.5,
    borderRadius: 16 * REACH,
  },
  words: { flex: 1 },
});
