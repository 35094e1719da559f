import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

export const FindingTags = ({ children }: { children: ReactNode }) => (
  <View style={styles.tags}>{children}</View>
);

/** A short finding. A soft one only stands behind another. */
export function FindingTag({ text, isSoft = false }: { text: string; isSoft?: boolean }) {
  const { palette } = useSettings();
  const surface = isSoft
    ? { borderColor: palette.border }
    : { backgroundColor: palette.primaryLight, borderColor: 'transparent' };
  return (
    <View style={[styles.tag, surface]}>
      <Text size="note" weight={isSoft ? '400' : '600'} tone={isSoft ? 'primary' : 'primaryDeep'}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { flexShrink: 1, paddingVertical: 4, paddingHorizontal: 10, borderRadius: 12, borderWidth: 1 },
});
