import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';

type FieldNotesProps = {
  /** Stands at the end of the label's line. */
  aside: ReactNode;
  /** Explain the field, one below the other. */
  notes?: string[];
  children: ReactNode;
};

/** Puts around a field what its owner has to know about it. */
export function FieldNotes({ aside, notes, children }: FieldNotesProps) {
  return (
    <View style={styles.frame}>
      {children}
      <View style={styles.aside}>{aside}</View>
      {notes?.map((note) => (
        <Text key={note} size={12} tone="sub" style={styles.note}>
          {note}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 6 },
  // A row, because rows turn round in languages that run right to left.
  aside: {
    position: 'absolute',
    top: 0,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: 4,
    pointerEvents: 'box-none',
  },
  note: { marginHorizontal: 4 },
});
