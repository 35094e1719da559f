import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

/** Stays at the lower edge while the page scrolls: the amount, and the way on. */
export function BuyBar({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.bar,
        { backgroundColor: palette.card, borderColor: palette.border, paddingBottom: Math.max(12, bottom) },
      ]}
    >
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 12, paddingHorizontal: 16, borderTopWidth: StyleSheet.hairlineWidth },
  row: {
    width: '100%',
    maxWidth: CONTENT_MAX_W - 32,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
  },
});
