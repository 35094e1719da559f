import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import type { Talent } from './lifeModelRecords';
import { TALENT_DIMENSIONS } from './modelTables';

const talentNamed = (talent: Talent) => TALENT_DIMENSIONS.find(({ key }) => key === talent)!;

/** What heaven, earth and man bring to a whole. */
export function FusionBar({ parts }: { parts: readonly { dim: Talent; value: number }[] }) {
  const { palette, t } = useSettings();
  const total = parts.reduce((sum, { value }) => sum + value, 0) || 1;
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
        {parts.map(({ dim, value }) => (
          <View key={dim} style={styles.entry}>
            <View style={[styles.dot, { backgroundColor: talentNamed(dim).color }]} />
            <Text size={12} tone="sub">
              {`${t(talentNamed(dim).name)} ${Math.round(value)}`}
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
