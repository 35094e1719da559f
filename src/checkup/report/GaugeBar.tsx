import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';

import type { VitalReportItem } from './checkupReport';

/** A segment without a proper width is as wide as one percent. */
const weightOf = (width: unknown) => (Number(width) > 0 ? Number(width) : 1);

/** Where a value lies between low and high. */
export function GaugeBar({ gauge }: { gauge: NonNullable<VitalReportItem['gauge']> }) {
  const { palette } = useSettings();
  const percent = Number.isFinite(gauge.percent) ? gauge.percent : 50;
  return (
    <View aria-hidden style={[styles.gauge, LEFT_TO_RIGHT]}>
      <View style={styles.bar}>
        {gauge.segments.map(({ color, width }, index) => (
          <View key={index} style={{ flex: weightOf(width), backgroundColor: color }} />
        ))}
      </View>
      <View
        style={[
          styles.pointer,
          { left: `${Math.min(98, Math.max(2, percent))}%`, borderColor: palette.text },
          { backgroundColor: palette.card },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { height: 18, justifyContent: 'center' },
  bar: { flexDirection: 'row', height: 8, borderRadius: 4, overflow: 'hidden', gap: 2 },
  pointer: { position: 'absolute', width: 14, height: 14, marginLeft: -7, borderRadius: 7, borderWidth: 3 },
});
