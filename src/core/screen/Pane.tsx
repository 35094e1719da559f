import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

/** Things that belong together, on a card of the page. */
export function Pane({ children }: { children: ReactNode }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.panel, { backgroundColor: palette.card, borderColor: palette.border }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 14, padding: 18, borderRadius: 20, borderWidth: 1 },
});
