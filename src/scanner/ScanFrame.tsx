import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { GOLD_LINE, WHITE, BLACK } from '@/core/theme/tokens';

const CORNERS = [
  { top: 0, left: 0, borderTopWidth: 3, borderLeftWidth: 3, borderTopLeftRadius: 18 },
  { top: 0, right: 0, borderTopWidth: 3, borderRightWidth: 3, borderTopRightRadius: 18 },
  { bottom: 0, left: 0, borderBottomWidth: 3, borderLeftWidth: 3, borderBottomLeftRadius: 18 },
  { bottom: 0, right: 0, borderBottomWidth: 3, borderRightWidth: 3, borderBottomRightRadius: 18 },
];

/** Where a code is held. */
export const ScanFrame = ({ hint }: { hint: string }) => (
  <View style={styles.place}>
    <View style={styles.frame}>
      {CORNERS.map((corner, index) => (
        <View key={index} style={[styles.corner, corner]} />
      ))}
      <View style={styles.line} />
    </View>
    <Text size="detail" style={styles.hint}>
      {hint}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center', gap: 18, marginBottom: 60 },
  frame: { width: 240, height: 240 },
  corner: { position: 'absolute', width: 34, height: 34, borderColor: WHITE },
  line: {
    position: 'absolute',
    top: 2,
    left: 20,
    right: 20,
    height: 2,
    borderRadius: 1,
    backgroundColor: GOLD_LINE,
  },
  hint: {
    maxWidth: 300,
    textAlign: 'center',
    textShadowColor: hexToRgba(BLACK, 0.6),
    textShadowRadius: 6,
  },
});
