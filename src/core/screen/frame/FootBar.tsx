import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

/** What there is to do on a page, side by side and always in reach; the page scrolls above it. */
export function FootBar({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={[
        styles.bar,
        {
          backgroundColor: palette.card,
          borderColor: palette.border,
          paddingBottom: Math.max(bottom, 8) + 4,
        },
      ]}
    >
      <View style={styles.row}>{children}</View>
    </View>
  );
}

/** One of several that share the row. */
export const FootShare = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <View testID={testID} style={styles.share}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingTop: 12, paddingHorizontal: 18, borderTopWidth: StyleSheet.hairlineWidth },
  // As wide as the column above it.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    maxWidth: CONTENT_MAX_W - 36,
    alignSelf: 'center',
  },
  share: { flex: 1 },
});
