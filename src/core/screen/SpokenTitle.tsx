import { StyleSheet } from 'react-native';

import { useScreenTitle } from './presence/useScreenTitle';
import { Text } from './Text';

/** The title of a screen whose look says enough by itself: it is heard, and not seen. */
export const SpokenTitle = ({ children }: { children: string }) => (
  <Text {...useScreenTitle(children)} style={styles.unseen}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  // iOS passes over what is wholly transparent.
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0.02 },
});
