import { StyleSheet, View } from 'react-native';

import { Text } from '@/core/screen/Text';
import { PaletteScope } from '@/core/theme/PaletteScope';

import { PAINT } from '../theme/paints';
import { hexToRgba } from '../theme/skins';
import { readingsAt, type ChartSeries } from './chartSeries';

type ChartTipProps = {
  time: string;
  series: readonly ChartSeries[];
  index: number;
  /** The finger's place in the chart. */
  at: { x: number; y: number };
  room: { width: number; height: number };
};

/** What the finger points at, above it and within the chart. */
export function ChartTip({ time, series, index, at, room }: ChartTipProps) {
  const beside = at.x <= room.width / 2 ? { left: at.x - 46 } : { right: room.width - at.x - 46 };
  const [[side, distance]] = Object.entries(beside);
  const top = Math.max(2, Math.min(room.height - 52, at.y - 56));
  return (
    <View style={[styles.tip, { top, [side]: Math.max(0, distance) }]}>
      <PaletteScope dark={{}}>
        <Text size="mark" tone="sub">
          {time}
        </Text>
        {readingsAt(series, index).map((reading, place) => (
          <View key={series[place].name} style={styles.row}>
            <View style={[styles.dot, { backgroundColor: series[place].color }]} />
            <Text size="note" weight="600" style={styles.reading}>
              {reading}
            </Text>
          </View>
        ))}
      </PaletteScope>
    </View>
  );
}

const styles = StyleSheet.create({
  tip: {
    position: 'absolute',
    minWidth: 92,
    maxWidth: 180,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 10,
    backgroundColor: hexToRgba(PAINT.midnight, 0.92),
    pointerEvents: 'none',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 7, height: 7, borderRadius: 4 },
  reading: { flexShrink: 1 },
});
