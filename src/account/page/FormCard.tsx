import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

export function FormCard({ children }: { children: ReactNode }) {
  const { palette, isDark } = useSettings();
  return (
    <View
      style={[
        styles.card,
        {
          backgroundColor: hexToRgba(palette.card, 0.88),
          borderColor: isDark ? palette.border : WHITE,
        },
      ]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: 20,
    gap: 18,
    borderRadius: 28,
    borderWidth: 1,
    boxShadow: '0 16px 48px rgba(60, 34, 140, 0.10)',
  },
});
