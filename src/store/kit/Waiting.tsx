import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';

import { MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

/** Something is on its way, and its name stands below. */
export const Waiting = ({ text }: { text: string }) => (
  <View style={styles.waiting}>
    <ActivityIndicator color={MK.purple} />
    <ConsoleText size="detail" tone="sub">
      {text}
    </ConsoleText>
  </View>
);

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', gap: 10 * REACH, paddingVertical: 24 * REACH },
});
