import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba, inkOf } from '@/core/theme/skins';
import { T } from '@/core/theme/tokens';
import { momentInList } from '@/i18n/dayInFigures';

import { fmtRelative } from '../findings/recordTime';
import { scoreBand } from '../findings/scoreBand';
import type { DiagnosisRecord, RecordsKind } from './recordsKind';

const SCORE_COLORS = { excellent: T.success, good: T.gold, fair: T.warning, poor: T.danger };

type RecordRowProps = {
  record: DiagnosisRecord;
  text: ReturnType<RecordsKind<DiagnosisRecord>['rowOf']>;
  isFirst: boolean;
  isLast: boolean;
  onPress: () => void;
};

/** One line of the card that all records share. */
export function RecordRow({ record, text, isFirst, isLast, onPress }: RecordRowProps) {
  const { palette, isDark, t } = useSettings();
  const { measuredAt, healthScore, healthLevel } = record;
  const color = text.color ?? palette.primary;
  return (
    <Touch
      onPress={onPress}
      style={[
        styles.row,
        { backgroundColor: palette.card, borderColor: palette.border },
        isFirst && styles.first,
        isLast && styles.last,
      ]}
    >
      <View style={[styles.badge, { backgroundColor: hexToRgba(color, 0.1) }]}>
        <SealWord word={text.badge} size={18} room={40} color={inkOf(color, isDark)} />
      </View>
      <View
        style={[
          styles.content,
          !isLast && { borderBottomWidth: StyleSheet.hairlineWidth },
          { borderColor: palette.border },
        ]}
      >
        <View style={styles.words}>
          <Text weight="600">{text.title}</Text>
          <Text size="note" tone="sub">
            {text.meta}
          </Text>
          <Text size="note" tone="sub">
            {`${fmtRelative(measuredAt, t)} · ${momentInList(measuredAt)}`}
          </Text>
        </View>
        <View style={styles.score}>
          <Text size="heading" weight="700" color={SCORE_COLORS[scoreBand(healthScore)]}>
            {healthScore}
          </Text>
          <Text size="mark" tone="sub">
            {t(healthLevel)}
          </Text>
        </View>
        <Icon name="chevron-forward" size={15} tone="dim" />
      </View>
    </Touch>
  );
}

const RADIUS = 20;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingStart: 14,
    borderLeftWidth: 1,
    borderRightWidth: 1,
  },
  first: { borderTopWidth: 1, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  last: { borderBottomWidth: 1, borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  badge: {
    width: 46 * REACH,
    height: 46 * REACH,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 13,
    paddingEnd: 12,
  },
  words: { flex: 1, gap: 1 },
  score: { alignItems: 'center' },
});
