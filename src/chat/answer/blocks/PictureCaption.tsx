import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

import { useRichPalette } from '../richPalette';

export function PictureCaption({ icon, text }: { icon: IconName; text: string }) {
  const colors = useRichPalette();
  return (
    <View style={styles.caption}>
      <Icon name={icon} size={12} color={colors.primary} />
      <Text size="note" color={colors.secondary} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 5 },
  text: { flexShrink: 1 },
});
