import { StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

/** What to take care of with an oil, in the service's words. */
export const OilCaution = ({ children }: { children: string }) => (
  <View style={styles.line}>
    <Icon name="alert-circle-outline" size={14} tone="danger" />
    <Text size="note" style={styles.words}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 5 },
  words: { flex: 1 },
});
