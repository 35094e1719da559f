import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { dayLabel } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

import { ChartDrawing } from './ChartDrawing';
import { isReading, latestReading } from './chartSeries';

type ArchiveLineChartProps = Omit<ComponentProps<typeof ChartDrawing>, 'room'> & {
  /** Of every series that has none of its own. */
  unit?: string;
};

/** How values went over a period. Where nothing was measured, nothing is drawn. */
export function ArchiveLineChart({ nowIndex = -1, unit = '', ...chart }: ArchiveLineChartProps) {
  const { t } = useSettings();
  const [room, setRoom] = useState(0);
  const labels = chart.labels.map(dayLabel);
  const series = chart.series.map((one) => ({ ...one, unit: one.unit ?? unit }));
  const filled = series.filter(({ values }) => values.some(isReading));
  if (!labels.length || !filled.length) return null;

  const now = nowIndex >= 0 && nowIndex < labels.length ? nowIndex : undefined;
  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <View style={styles.legend}>
        {series.map((one) => (
          <View key={one.name} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: one.color }]} />
            <Text size={12} tone="sub">
              {`${one.name} ${latestReading(one, now) ?? '--'}${one.unit}`}
            </Text>
          </View>
        ))}
      </View>
      {room > 0 && <ChartDrawing {...chart} labels={labels} series={series} nowIndex={now} room={room} />}
      <View style={styles.legend}>
        {filled.map(({ name, values, unit, extremes }) => {
          const readings = values.filter(isReading);
          const [most, least] = extremes ?? [Math.max(...readings), Math.min(...readings)];
          return (
            <Text key={name} size={11} tone="sub">
              {(series.length > 1 ? `${name} ` : '') +
                tpl(t, '最高 {most} · 最低 {least}', { most: `${most}${unit}`, least: `${least}${unit}` })}
            </Text>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { gap: 6 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 2 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
