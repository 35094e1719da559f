/*
 * Shows one emotion's share as a line of words, a meter with a mark at the ideal, and the gap
 * between the two; it also draws the status chip that the detail card uses. The emotion's own
 * colour tints dot, number and meter, while the chip takes its colour from the status through
 * EMOTION_STATUSES.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import { ShareMeter } from '../ShareMeter';
import { signed } from './emotionConsultMessage';
import type { EmotionItem, EmotionStatus } from './emotionRecords';
import { EMOTION_STATUSES } from './emotionStatus';

/** Something stays to be seen of the smallest share. */
const LEAST_BAR = 2;

/** The share of an emotion beside what would be best. */
export function EmotionBarRow({ item }: { item: EmotionItem }) {
  const { t } = useSettings();
  const { name, organ, organElement, color, value, ideal, delta, status } = item;
  // The floor applies to the meter alone: a value of 1 is drawn as 2 but still reads 1%. The gap
  // is the item's own delta and is not worked out here; 5 reads +5, -3 reads -3, and 0 falls to
  // the words for no gap.
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text weight="700">{t(name)}</Text>
        <Text size="note" tone="sub" style={styles.fill}>
          {`${t(organ)} · ${t(organElement)}`}
        </Text>
        <Text size="body" weight="700" color={color}>
          {`${value}%`}
        </Text>
        <StatusChip status={status} />
      </View>
      <ShareMeter value={Math.max(LEAST_BAR, value)} color={color} mark={ideal} />
      <Text size="note" tone="sub">
        {`${t('理想')} ${ideal}% · ${delta ? tpl(t, '偏差 {n}', { n: signed(delta) }) : t('无偏差')}`}
      </Text>
    </View>
  );
}

export function StatusChip({ status, hasIcon }: { status: EmotionStatus; hasIcon?: boolean }) {
  const { palette, t } = useSettings();
  // The tone is a key of the palette: the ground needs it looked up and thinned to 12 percent,
  // while Icon and Text take the key itself.
  const { word, tone, icon } = EMOTION_STATUSES[status];
  return (
    <View style={[styles.chip, { backgroundColor: hexToRgba(palette[tone], 0.12) }]}>
      {hasIcon && <Icon name={icon} size={13} tone={tone} />}
      <Text size="note" weight="700" tone={tone}>
        {t(word)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  fill: { flex: 1 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
});
