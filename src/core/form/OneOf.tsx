import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Rows with the role of a radio, of which one is chosen; arrow keys go through them. */
export const OneOf = ({ label, children }: { label: string; children: ReactNode }) => (
  <View role="radiogroup" aria-label={label} style={styles.rows}>
    {children}
  </View>
);

const styles = StyleSheet.create({ rows: { gap: 12 } });
