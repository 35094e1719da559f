/*
 * Shows shares of stress as a ring with a legend beside it. Each share becomes a full circle of
 * which one dash is visible, turned so that it begins where the previous share ends. The ring is
 * hidden from screen readers, and the legend gives the same shares as text.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import type { BandShare } from '../statistics/bands';
import { MetricPanel } from './MetricPanel';

/**
 * The stroke lies half on either side of the radius: 50.5 + 7.5 = 58, exactly half of the box. A
 * larger radius or stroke would be cut off at the edge.
 */
const [BOX, RADIUS, STROKE] = [116, 50.5, 15];
/**
 * The circumference, about 317.3, turns a percentage into a length of dash.
 */
const AROUND = 2 * Math.PI * RADIUS;
const RING = { cx: BOX / 2, cy: BOX / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };

/** How the hours of a day share the bands of stress. */
export function StressDistributionCard({ buckets }: { buckets: readonly BandShare[] }) {
  const { t } = useSettings();
  return (
    <MetricPanel title={t('压力分布')}>
      <View style={styles.row}>
        <Svg width={BOX} height={BOX} aria-hidden>
          <Circle {...RING} stroke="#EFECE6" />
          {buckets.map(({ key, color, pct }, index) => {
            // Without this, the minimum length below would give an empty band a visible sliver.
            // Its legend entry stays.
            if (pct <= 0) return null;
            // A share of 25 gives a dash of about 79.3. The floor of 0.5 keeps a tiny share
            // visible, and the gap takes the rest of the circumference so that the dash appears
            // once.
            const length = Math.max(0.5, (pct / 100) * AROUND);
            // The sum of the earlier shares fixes the start of this one. A circle begins at three
            // o'clock, so the offset of a quarter turn moves the first arc to the top; with 25
            // before it the offset is 0 and the arc starts at the right.
            const before = buckets.slice(0, index).reduce((sum, share) => sum + share.pct, 0);
            return (
              <Circle
                key={key}
                {...RING}
                stroke={color}
                strokeDasharray={`${length} ${Math.max(0, AROUND - length)}`}
                strokeDashoffset={AROUND / 4 - (before / 100) * AROUND}
              />
            );
          })}
        </Svg>
        <View style={styles.legend}>
          {buckets.map(({ key, color, name, range, pct }) => (
            <View key={key} style={styles.entry}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text size="detail">{t(name)}</Text>
              <Text size="note" tone="sub" style={styles.range}>
                {range}
              </Text>
              <Text size="body" weight="700" color={color}>
                {`${pct}%`}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </MetricPanel>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  legend: { flex: 1, gap: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  range: { flex: 1 },
});
