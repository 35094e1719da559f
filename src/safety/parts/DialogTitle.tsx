import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';

type DialogTitleProps = { title: string; isDanger?: boolean; onClose: () => void };

export function DialogTitle({ title, isDanger, onClose }: DialogTitleProps) {
  const { t } = useSettings();
  return (
    <View style={styles.head}>
      <Text
        role="heading"
        size="heading"
        weight="700"
        tone={isDanger ? 'danger' : 'text'}
        style={styles.title}
      >
        {title}
      </Text>
      <IconButton icon="close" label={t('关闭')} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
});
