import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

/** Names where a piece of data comes from. Its colour is one of `DATA_SOURCE_COLORS`, or another "#" colour of six digits. */
export function SourceTag({ label, color }: { label: string; color: string }) {
  const { t } = useSettings();
  return (
    <View style={[styles.tag, { borderColor: color, backgroundColor: hexToRgba(color, 0.16) }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text size="mark">{t(label)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    borderWidth: 1,
  },
  dot: { width: 5, height: 5, borderRadius: 3 },
});
