import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

export function SectionTitle({ text, right }: { text: string; right?: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.bar} />
      <ConsoleText role="heading" weight="700" style={styles.text}>
        {text}
      </ConsoleText>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 9 * REACH, marginTop: 8 * REACH },
  bar: { width: 3 * REACH, height: 14 * REACH, borderRadius: 2, backgroundColor: MK.purple },
  text: { flex: 1 },
});
