import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

type TickRowProps = {
  label: string;
  desc?: string;
  isTicked: boolean;
  onPress: () => void;
  /** One of several instead of any number. */
  role?: 'checkbox' | 'radio';
  /** Stands beside the label. */
  children?: ReactNode;
};

/** Something that the user agrees to. */
export function TickRow({ label, desc, isTicked, onPress, role = 'checkbox', children }: TickRowProps) {
  const { palette } = useSettings();
  return (
    <Touch
      role={role}
      aria-checked={isTicked}
      onPress={onPress}
      style={[
        styles.row,
        { backgroundColor: palette.card, borderColor: isTicked ? palette.primary : palette.border },
      ]}
    >
      <View style={styles.words}>
        <View style={styles.line}>
          <Text weight="600" style={styles.label}>
            {label}
          </Text>
          {children}
        </View>
        {!!desc && (
          <Text size="detail" tone="sub">
            {desc}
          </Text>
        )}
      </View>
      <Icon
        name={isTicked ? 'checkmark-circle' : 'ellipse-outline'}
        size={24}
        tone={isTicked ? 'primary' : 'dim'}
      />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderRadius: 18,
  },
  words: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 1 },
});
