import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { REACH } from '@/core/theme/responsive';
import { MK } from '@/store/kit/consolePalette';

/** What the panel leads to, in reach however far its content has been scrolled. */
export function ActionBar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return <View style={[styles.bar, { paddingBottom: bottom + 16 * REACH }]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 12 * REACH,
    paddingTop: 12 * REACH,
    paddingHorizontal: 22 * REACH,
    borderTopWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.ink3,
  },
});
