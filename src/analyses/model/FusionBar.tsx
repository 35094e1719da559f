import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import type { Talent } from './lifeModelRecords';
import { TALENT_DIMENSIONS } from './modelTables';

const talentNamed = (talent: Talent) => TALENT_DIMENSIONS.find(({ key }) => key === talent)!;

/** What heaven, earth and man bring to a whole. */
export function FusionBar({ parts }: { parts: readonly { dim: Talent; value: number }[] }) {
  const { palette, t } = useSettings();
  const upTo = (end: number) => parts.slice(0, end).reduce((sum, { value }) => sum + value, 0);
  const total = upTo(parts.length) || 1;
  // Rounded so that together they are the whole that stands above them.
  const points = parts.map((_, place) => Math.round(upTo(place + 1)) - Math.round(upTo(place)));
  return (
    <View style={styles.frame}>
      <View style={[styles.track, { backgroundColor: palette.border }]}>
        {parts.map(({ dim, value }) => (
          <View
            key={dim}
            style={{ width: `${(value / total) * 100}%`, backgroundColor: talentNamed(dim).color }}
          />
        ))}
      </View>
      <View style={styles.legend}>
        {parts.map(({ dim }, place) => (
          <View key={dim} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: talentNamed(dim).color }]} />
            <Text size="note" tone="sub">
              {`${t(talentNamed(dim).name)} ${points[place]}`}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 6 },
  track: { flexDirection: 'row', height: 10, borderRadius: 5, overflow: 'hidden' },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 7, height: 7, borderRadius: 4 },
});
