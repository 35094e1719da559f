import { StyleSheet, View } from 'react-native';

import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';

import type { BodyRecord } from './bodyRecord';

/** How the weight went over the period, weighing by weighing. */
export function WeightCurve({ records, range }: { records: readonly BodyRecord[]; range: ArchiveRange }) {
  const { palette, t } = useSettings();
  if (records.length < 2) return null;
  const inOrder = [...records].reverse();
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <ArchiveLineChart
        interactive
        labels={inOrder.map(({ date, time }) => (range === 'day' ? time : shortDay(date)))}
        series={[
          {
            name: t('体重'),
            color: palette.primary,
            values: inOrder.map(({ weight }) => weight),
            reach: { span: 4 },
          },
        ]}
        nowIndex={inOrder.length - 1}
        unit="kg"
      />
    </View>
  );
}

/** "2026年03月08日" as "3/8". */
const shortDay = (date: string) => date.split(/\D/).slice(1, 3).map(Number).join('/');

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, padding: 14, borderRadius: 20, borderWidth: 1 },
});
