import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { REACH } from '@/core/theme/responsive';

/** Short statements, one a line. They are translated already, or shown as they came. */
export function ReportLines({ texts }: { texts: readonly string[] }) {
  const { palette } = useSettings();
  return texts.map((text, index) => (
    <View key={index} style={styles.line}>
      <View style={[styles.dot, { backgroundColor: palette.primary }]} />
      <Text size="body" style={styles.fill}>
        {text}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8 },
  dot: { width: 5, height: 5, borderRadius: 3, marginTop: 8 * REACH },
  fill: { flex: 1 },
});
