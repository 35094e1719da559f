import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { SolidIcon } from './SolidIcon';

/** A white sheet on the page. */
export function PointsCard({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }, style]}>
      {children}
    </View>
  );
}

/** A title over a part of the page, with a word or a figure at its end. */
export function PointsHead({ icon, title, aside }: { icon?: string; title: string; aside?: ReactNode }) {
  return (
    <View style={styles.head}>
      {icon && <SolidIcon name={icon} size={14} />}
      <Text role="heading" size="heading" weight="700" style={styles.title}>
        {title}
      </Text>
      {typeof aside === 'string' ? (
        <Text size="note" tone="sub">
          {aside}
        </Text>
      ) : (
        aside
      )}
    </View>
  );
}

/** How an entry of a long list stands on the page. */
export const pointsRow = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  minHeight: 68,
  marginBottom: 8,
  paddingVertical: 10,
  paddingHorizontal: 12,
  borderRadius: 18,
  borderWidth: 1,
} satisfies ViewStyle;

const styles = StyleSheet.create({
  card: {
    padding: 16,
    gap: 14,
    borderRadius: 22,
    borderWidth: 1,
    boxShadow: '0 6px 24px rgba(90, 60, 180, 0.06)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
