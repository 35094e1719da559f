import { StyleSheet } from 'react-native';

import { Text, type TextProps } from './Text';

/** What the look of a place tells by itself, for whoever only hears it. */
export const OnlyHeard = (text: TextProps) => <Text {...text} style={styles.unseen} />;

const styles = StyleSheet.create({
  // iOS passes over what is wholly transparent.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.02 },
});
