import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { inReadersClock } from '@/i18n/timeOfDay';

import { Labelled } from './Labelled';

export type PickFieldProps = Omit<ComponentProps<typeof Labelled>, 'children'> & {
  /** Empty while nothing was chosen. */
  value: string;
  placeholder?: string;
  icon: IconName;
  /** Opens what it is chosen with. */
  onPress: () => void;
};

/** What is chosen elsewhere, such as with wheels: nobody can misspell it. */
export function PickField({ value, placeholder, icon, onPress, ...label }: PickFieldProps) {
  const { palette, t } = useSettings();
  const words = value ? inReadersClock(value) : (placeholder ?? t('请选择'));
  return (
    <Labelled {...label}>
      <Touch
        aria-label={`${label.label} ${words}`}
        onPress={onPress}
        style={[
          styles.frame,
          {
            backgroundColor: palette.card,
            borderColor: label.error ? palette.danger : hexToRgba(palette.dim, 0.45),
          },
        ]}
      >
        <Text tone={value ? 'text' : 'dim'} style={styles.words}>
          {words}
        </Text>
        <Icon name={icon} tone="sub" />
      </Touch>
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
