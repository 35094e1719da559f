import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

/** Says within a card why there is nothing in it yet. */
export const EmptyLine = ({ icon, text }: { icon: IconName; text: string }) => (
  <View style={styles.empty}>
    <Icon name={icon} size={26} tone="dim" />
    <Text size="detail" tone="sub" style={styles.centred}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 8, paddingVertical: 14, paddingHorizontal: 8 },
  centred: { textAlign: 'center' },
});
