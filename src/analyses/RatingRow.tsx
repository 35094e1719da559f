import { StyleSheet, View } from 'react-native';

import { ratingColor } from '@/archive/look/ScoreBadge';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

/** How good a score is, in a word. */
export function RatingRow({ rating }: { rating: string }) {
  const { t } = useSettings();
  return (
    <View style={styles.row}>
      <Text size="detail" tone="sub" style={styles.label}>
        {t('评级')}
      </Text>
      <ColorBadge color={ratingColor(rating)} text={t(rating)} />
    </View>
  );
}

export const ColorBadge = ({ color, text }: { color: string; text: string }) => (
  <View style={[styles.badge, { borderColor: color, backgroundColor: hexToRgba(color, 0.12) }]}>
    <Text size="note" weight="700" color={color}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  badge: { paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12, borderWidth: 1 },
});
