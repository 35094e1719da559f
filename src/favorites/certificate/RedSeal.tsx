import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';

/** Pressed by hand, and so never quite straight. */
export const RedSeal = ({ lines }: { lines: readonly string[] }) => (
  <View style={styles.seal}>
    <View style={styles.edge}>
      {lines.map((line, index) => (
        <Text
          key={index}
          size={index ? 'mark' : 'heading'}
          weight="700"
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.text}
        >
          {line}
        </Text>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  seal: {
    minWidth: 82,
    minHeight: 82,
    padding: 4,
    borderRadius: 8,
    backgroundColor: PAINT.seal,
    transform: [{ rotate: '-5deg' }],
  },
  edge: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: hexToRgba(PAINT.cream, 0.6),
  },
  text: { color: PAINT.cream, textAlign: 'center' },
});
