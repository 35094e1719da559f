import { StyleSheet, View } from 'react-native';

import { Text, type TextProps } from '@/core/screen/Text';
import { VERSE } from '@/core/theme/verse';

/** Short sentences below each other, each with its mark; what is empty stays out. */
export function Points({ lines, ...text }: TextProps & { lines: readonly (string | false | undefined)[] }) {
  return (
    <View style={styles.points}>
      {lines.map(
        (line, index) =>
          !!line && (
            <View key={index} style={styles.point}>
              <Text size="body" tone="sub" {...text} aria-hidden>
                ·
              </Text>
              <Text size="body" tone="sub" {...text} style={styles.line}>
                {line}
              </Text>
            </View>
          ),
      )}
    </View>
  );
}

/** Words of the old books. */
export const Quotation = ({ children, centred }: { children: string; centred?: boolean }) => (
  <Text size="body" tone="sub" style={[VERSE, centred && styles.centred]}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  points: { gap: 5 },
  point: { flexDirection: 'row', gap: 7 },
  line: { flex: 1 },
  centred: { textAlign: 'center' },
});
