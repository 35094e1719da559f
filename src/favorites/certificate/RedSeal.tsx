import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';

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
    backgroundColor: '#A63A2B',
    transform: [{ rotate: '-5deg' }],
  },
  edge: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: 'rgba(255, 246, 228, 0.6)',
  },
  text: { color: '#FFF6E4', textAlign: 'center' },
});
