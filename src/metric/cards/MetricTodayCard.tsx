/*
 * Shows today's entry in one of two forms: the type 'calendar' gives a single sentence, anything
 * else a grid of times and values. A missing note becomes empty text and missing points an empty
 * grid, so the titled panel is drawn either way.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useUnits } from '@/core/preferences/useUnits';
import { Text } from '@/core/screen/Text';

import type { MetricToday } from '../metricCard';
import { MetricPanel } from './MetricPanel';

/** Today so far: a line of the calendar, or its values at some hours. */
export function MetricTodayCard({ today }: { today: MetricToday }) {
  const { t, palette } = useSettings();
  // A grid value is made a string and translated before u sees it, so u works on the final
  // wording.
  const { u } = useUnits();
  return (
    <MetricPanel icon="today" title={t(today.title)}>
      {today.type === 'calendar' ? (
        <Text size="body">{t(today.calendarNote ?? '')}</Text>
      ) : (
        <View style={styles.grid}>
          {today.points?.map(({ time, value }) => (
            <View key={time} style={[styles.point, { backgroundColor: palette.primaryLight }]}>
              <Text size="note" tone="sub">
                {time}
              </Text>
              <Text size="body" weight="700" style={styles.value}>
                {u(t(String(value)))}
              </Text>
            </View>
          ))}
        </View>
      )}
    </MetricPanel>
  );
}

/**
 * A basis of 30% puts three points on a line: at a width of 300 they take 90 each and two gaps of
 * 8, 286 in all, and a fourth wraps. Growth then fills what is left of each line.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  point: { flexGrow: 1, flexBasis: '30%', alignItems: 'center', paddingVertical: 8, borderRadius: 12 },
  value: { textAlign: 'center' },
});
