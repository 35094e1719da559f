import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { hexToRgba } from '@/core/theme/skins';
import { T } from '@/core/theme/tokens';
import { timeOfDay } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';

import { MetricPanel } from '../cards/MetricPanel';
import { measureDayKey, type MeasureHistoryRecord } from '../metricCard';
import { measureDayLabel, measureSourceLabel } from './measureLabels';

const FIRST = 3;

type MeasureHistoryCardProps = {
  records: readonly MeasureHistoryRecord[];
  /** Another instrument measures: the page's button takes down what it shows. */
  isByHand?: boolean;
  /** There are some of other days: nobody is asked for their first. */
  hasOthers?: boolean;
  onRemove: (record: MeasureHistoryRecord) => void;
};

/** Every measurement by its day, the newest first. */
export function MeasureHistoryCard({ records, isByHand, hasOthers, onRemove }: MeasureHistoryCardProps) {
  const { t } = useSettings();
  const [expanded, setExpanded] = useState(false);
  const sorted = [...records].sort((a, b) => Date.parse(b.measuredAt) - Date.parse(a.measuredAt));
  const shown = expanded ? sorted : sorted.slice(0, FIRST);
  const days = [...new Set(shown.map(({ measuredAt }) => measureDayKey(measuredAt)))];
  const count = records.length;
  return (
    <MetricPanel
      icon="time"
      title={t('测量记录')}
      aside={
        count > 0 && (
          <Text size="note" tone="sub">
            {tpl(t, '共 {n} 条', { n: count })}
          </Text>
        )
      }
    >
      {!count && (
        <Text size="body" tone="sub">
          {hasOthers
            ? t('这一天没有测量记录')
            : isByHand
              ? t('暂无测量记录，点击底部「录入读数」记下第一次')
              : t('暂无测量记录，点击底部「开始测量」获取首次实测数据')}
        </Text>
      )}
      {days.map((day) => (
        <MeasuredDay
          key={day}
          day={day}
          records={shown.filter(({ measuredAt }) => measureDayKey(measuredAt) === day)}
          onRemove={onRemove}
        />
      ))}
      {count > FIRST && (
        <Touch
          testID="measure-history-toggle"
          aria-expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          <Text size="detail" weight="600" tone="primaryDeep">
            {expanded ? t('收起') : tpl(t, '查看全部 {n} 条记录', { n: count })}
          </Text>
          <Icon name={expanded ? 'chevron-up' : 'chevron-down'} size={15} tone="primaryDeep" />
        </Touch>
      )}
    </MetricPanel>
  );
}

type MeasuredDayProps = Pick<MeasureHistoryCardProps, 'records' | 'onRemove'> & { day: string };

function MeasuredDay({ day, records, onRemove }: MeasuredDayProps) {
  const { t } = useSettings();
  return (
    <View style={styles.day}>
      <View style={styles.dayHead}>
        <View style={styles.mark} />
        <Text size="detail" weight="700">
          {measureDayLabel(day, t)}
        </Text>
        <Text size="note" tone="sub">
          {tpl(t, '{n} 条测量', { n: records.length })}
        </Text>
      </View>
      {records.map((record) => (
        <MeasureRow key={record.id} record={record} onRemove={() => onRemove(record)} />
      ))}
    </View>
  );
}

function MeasureRow({ record, onRemove }: { record: MeasureHistoryRecord; onRemove: () => void }) {
  const { t, palette } = useSettings();
  const { u } = useUnits();
  const { measuredAt, value, unit, level, levelText, isTyped } = record;
  const at = new Date(measuredAt);
  const isNormal = level === 'normal';
  return (
    <View style={[styles.row, { borderColor: palette.border }]}>
      <Text size="detail" tone="sub" style={styles.time}>
        {Number.isNaN(+at) ? '--' : timeOfDay(at)}
      </Text>
      <Text weight="700" style={styles.value}>
        {unit ? `${t(value)} ${u(unit)}` : t(value)}
      </Text>
      <View
        style={[
          styles.tag,
          { backgroundColor: isNormal ? hexToRgba(PAINT.lime, 0.15) : hexToRgba(PAINT.vermilion, 0.12) },
        ]}
      >
        <Text size="mark" weight="600" color={isNormal ? PAINT.moss : PAINT.cinnabar}>
          {t(levelText)}
        </Text>
      </View>
      {isTyped ? (
        <IconButton icon="trash-outline" tone="dim" label={`${t('删除')} ${value}`} onPress={onRemove} />
      ) : (
        <Text size="mark" tone="sub">
          {measureSourceLabel(record, t)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  day: { gap: 2 },
  dayHead: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 3, height: 13, borderRadius: 2, backgroundColor: T.gold },
  row: {
    minHeight: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  time: { minWidth: 42, flexShrink: 0 },
  value: { flex: 1 },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 9 },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
