import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { REACH } from '@/core/theme/responsive';

import { MK } from './consolePalette';
import { ConsoleText } from './ConsoleText';

export function Empty({ icon, text }: { icon: IconName; text: string }) {
  return (
    <View style={styles.empty}>
      <Icon name={icon} size={34} color={MK.dim} />
      <ConsoleText size="body" tone="dim" style={styles.text}>
        {text}
      </ConsoleText>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 12 * REACH, paddingVertical: 48 * REACH, paddingHorizontal: 24 },
  text: { textAlign: 'center' },
});
