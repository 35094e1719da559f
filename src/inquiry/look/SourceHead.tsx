import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { SourceTag } from './SourceTag';

/** The title of a card, and where its data come from. */
export function SourceHead({ title, source, color }: { title: string; source?: string; color?: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.head}>
      <Text role="heading" size="heading" weight="700" style={styles.title}>
        {t(title)}
      </Text>
      {source && color && <SourceTag label={source} color={color} />}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginBottom: 4 },
  title: { flexGrow: 1, flexShrink: 1 },
});
