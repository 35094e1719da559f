import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { inReadersFigures, dayLabel } from '@/i18n/dayInFigures';
import { tpl } from '@/i18n/tpl';

import { ChartDrawing } from './ChartDrawing';
import { boundsOf, isReading, latestReading, PLOT_FOOT, PLOT_TOP, type ChartSeries } from './chartSeries';

type ArchiveLineChartProps = Omit<ComponentProps<typeof ChartDrawing>, 'room' | 'height'> & {
  height?: number;
  /** The page names the highest and the lowest by itself. */
  hasOwnFigures?: boolean;
  /** Of every series that has none of its own. */
  unit?: string;
};

/** How values went over a period. Where nothing was measured, nothing is drawn. */
export function ArchiveLineChart({
  nowIndex = -1,
  unit = '',
  height: asked = 168,
  hasOwnFigures = false,
  ...chart
}: ArchiveLineChartProps) {
  const { t, fs } = useSettings();
  const boundsWidth = fs(BOUNDS_W);
  const [room, setRoom] = useState(0);
  const labels = chart.labels.map(dayLabel);
  const series = chart.series.map((one) => ({ ...one, unit: one.unit ?? unit }));
  const filled = series.filter(({ values }) => values.some(isReading));
  if (!labels.length || !filled.length) return null;

  const height = Math.max(asked, 120);
  const now = nowIndex >= 0 && nowIndex < labels.length ? nowIndex : undefined;
  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
      <View style={styles.legend}>
        {series.map((one) => (
          <View key={one.name} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: one.color }]} />
            <Text size="note" tone="sub" style={styles.name}>
              {`${one.name} ${inReadersFigures(latestReading(one, now) ?? '--')}${one.unit}`}
            </Text>
          </View>
        ))}
      </View>
      {room > 0 && (
        <View style={styles.drawing}>
          <Bounds series={series} height={height} width={boundsWidth} />
          <ChartDrawing {...chart} {...{ labels, series, height }} nowIndex={now} room={room - boundsWidth} />
        </View>
      )}
      {!hasOwnFigures && (
        <View style={styles.legend}>
          {filled.map(({ name, values, unit, extremes }) => {
            const readings = values.filter(isReading);
            const [most, least] = extremes ?? [Math.max(...readings), Math.min(...readings)];
            return (
              <Text key={name} size="mark" tone="sub">
                {(series.length > 1 ? `${name} ` : '') +
                  tpl(t, '最高 {most} · 最低 {least}', {
                    most: `${inReadersFigures(most)}${unit}`,
                    least: `${inReadersFigures(least)}${unit}`,
                  })}
              </Text>
            );
          })}
        </View>
      )}
    </View>
  );
}

const BOUNDS_W = 28;

type BoundsProps = { series: readonly ChartSeries[]; height: number; width: number };

/** The figures at the upper and the lower line. They stay while a long chart turns. */
function Bounds({ series, height, width }: BoundsProps) {
  const { lower, upper } = boundsOf(series);
  return (
    <View aria-hidden style={[styles.bounds, { height, width }]}>
      {[upper, lower].map((bound) => (
        <Text key={bound} size="mark" tone="sub" style={styles.bound}>
          {Number(bound.toFixed(1))}
        </Text>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  drawing: { flexDirection: 'row' },
  bounds: {
    justifyContent: 'space-between',
    paddingTop: PLOT_TOP - 6,
    paddingBottom: PLOT_FOOT - 6,
  },
  bound: { lineHeight: 12 },

  chart: { gap: 6 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 14, rowGap: 2 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
