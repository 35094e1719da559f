import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { momentInList } from '@/i18n/dayInFigures';

import { pointsRow } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { TintedIcon } from '../look/SolidIcon';
import type { FubaoLedgerEntry } from '../pointsApi';
import { getSourceMeta } from './entrySources';

/** The amount with its sign, and the colours of coming and going. */
export const signedAmount = ({ type, amount }: FubaoLedgerEntry) =>
  type === 'income'
    ? { text: `+${amount}`, ink: POINTS_COLORS.goldInk, tint: POINTS_COLORS.gold }
    : { text: `-${amount}`, ink: POINTS_COLORS.spent, tint: POINTS_COLORS.spent };

export function EntryRow({ entry, onPress }: { entry: FubaoLedgerEntry; onPress: () => void }) {
  const { palette, t } = useSettings();
  const { label, icon } = getSourceMeta(entry.source);
  const { text, ink, tint } = signedAmount(entry);
  return (
    <Touch
      onPress={onPress}
      style={[pointsRow, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      <TintedIcon name={icon} color={tint} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Text size="heading" weight="700" color={ink}>
            {text}
          </Text>
          <Text size="detail" weight="600" style={styles.words}>
            {t(label)}
          </Text>
        </View>
        <Text size="note" tone="sub">
          {t(entry.description || label)}
        </Text>
      </View>
      <Text size="note" tone="sub">
        {momentInList(entry.created_at)}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
});
