import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

/** What the music will be like. */
export function Facts({ scene, instrument, style }: { scene?: string; instrument?: string; style?: string }) {
  const { t, palette } = useSettings();
  const facts = [
    [t('场景'), t(scene ?? '静坐冥想')],
    [t('乐器'), t(instrument ?? '古琴')],
    [t('风格'), t(style ?? '古典')],
  ];
  return (
    <View style={styles.facts}>
      {facts.map(([name, value]) => (
        <View key={name} style={[styles.fact, { backgroundColor: palette.primaryLight }]}>
          <Text size="mark" tone="sub">
            {name}
          </Text>
          <Text size="detail" weight="600" style={styles.value}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { flexDirection: 'row', gap: 8 },
  fact: { flex: 1, alignItems: 'center', paddingVertical: 8, paddingHorizontal: 4, borderRadius: 12 },
  value: { textAlign: 'center' },
});
