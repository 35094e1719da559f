import { StyleSheet } from 'react-native';

/** What the drawings of the practices share. */
export const vizStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  words: { flex: 1, minWidth: 0, gap: 2 },
  picture: { borderRadius: 18, overflow: 'hidden', backgroundColor: '#F1EDFE' },
  /** On what is light by day and by night. */
  dark: { color: '#2D1B69', lineHeight: 14 },
});
