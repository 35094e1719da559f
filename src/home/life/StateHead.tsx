import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';

/** What is told, and of whom. */
export const StateHead = ({ title, subtitle }: { title: string; subtitle?: string }) => (
  <View>
    <Text role="heading" size="heading" weight="700" style={styles.centred}>
      {title}
    </Text>
    {!!subtitle && (
      <Text size="detail" tone="sub" style={styles.centred}>
        {subtitle}
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({ centred: { textAlign: 'center' } });
