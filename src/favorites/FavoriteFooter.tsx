import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

/** Where one can go from something saved, always in reach. */
export function FavoriteFooter({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { borderColor: palette.border, paddingBottom: bottom + 12 }]}>
      <View style={styles.row}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  row: {
    flexDirection: 'row',
    gap: 10,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 18,
  },
});
