import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { TaskDetail, TaskVizSpec } from '../cultivationTask';
import { fmt, str } from '../day/detailText';

const MOST_BARS = 5;

const numberIn = (value: unknown) => Number(value) || 0;

/** A practice in a figure and up to five bars. */
export function SpecSummary({ viz, detail }: { viz: TaskVizSpec; detail: TaskDetail }) {
  const { t, palette } = useSettings();
  const { type, primary } = viz;
  const title = str(viz.title).trim();
  const series = Array.isArray(viz.series) ? (viz.series as NonNullable<TaskVizSpec['series']>) : [];
  if (!title && !primary && !series.length) return null;
  const most = Math.max(0, ...series.map(({ value }) => numberIn(value))) || 1;
  const basis = fmt(detail.basis, String).trim();
  return (
    <View style={styles.frame}>
      <View style={styles.head}>
        <Text weight="700" numberOfLines={1} style={styles.title}>
          {title || type}
        </Text>
        {primary && (
          <View style={[styles.chip, { backgroundColor: palette.primaryLight }]}>
            <Text size="note" tone="sub">{`${primary.label ?? ''} `}</Text>
            <Text size="heading" weight="700" tone="primaryDeep">
              {primary.value}
            </Text>
            <Text size="note" tone="sub">
              {primary.unit}
            </Text>
          </View>
        )}
      </View>
      {series.slice(0, MOST_BARS).map(({ label, value, unit = '' }, index) => (
        <View key={index} style={styles.bar}>
          <Text size="note" numberOfLines={1} style={styles.label}>
            {label}
          </Text>
          <View style={[styles.track, { backgroundColor: palette.primaryLight }]}>
            <View
              style={[styles.fill, { width: `${Math.max(4, Math.round((numberIn(value) / most) * 100))}%` }]}
            >
              <AccentFill />
            </View>
          </View>
          <Text size="note" weight="600" style={styles.value}>{`${numberIn(value)}${unit}`}</Text>
        </View>
      ))}
      {!!basis && (
        <Text size="note" tone="sub" numberOfLines={2}>
          {tpl(t, '依据：{basis}', { basis })}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
  chip: {
    flexDirection: 'row',
    alignItems: 'baseline',
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 14,
  },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { width: 64 },
  track: { flex: 1, height: 8, borderRadius: 4, overflow: 'hidden' },
  fill: { height: 8, borderRadius: 4, overflow: 'hidden' },
  value: { minWidth: 40, textAlign: 'right' },
});
