import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import '../press/choiceKeys';
import { useIsRtl } from '../text/readingDirection';

/**
 * A browser needs nothing of what a phone does, and is spared a megabyte at the start. But there every style
 * learns from its surroundings on which side lines begin.
 */
export const PhoneRoot = ({ children }: { children: ReactNode }) => (
  <View {...{ dir: useIsRtl() ? 'rtl' : 'ltr' }} style={styles.root}>
    {children}
  </View>
);

const styles = StyleSheet.create({ root: { display: 'contents' } });
