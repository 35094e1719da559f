import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

import type { LuckToday } from './luckToday';

/** The verdict with its stars, or with a sign where the day has none. */
export function LuckLevelRow({ luck, size = 30 }: { luck: LuckToday['luck']; size?: number }) {
  const { t } = useSettings();
  const { level, levelColor, stars } = luck;
  return (
    <View accessible aria-label={`${t(level)} ${stars}/5`} style={styles.row}>
      <View style={styles.stars}>
        {stars > 0 ? (
          Array.from({ length: stars }, (_, index) => (
            <Icon key={index} name="star" size={size * 0.55} color={levelColor} />
          ))
        ) : (
          <Icon name={level === '慎' ? 'flash' : 'warning'} size={size * 0.7} color={levelColor} />
        )}
      </View>
      <Text size={size} weight="800" style={[styles.level, { color: levelColor }]}>
        {t(level)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  // In some languages the verdict needs a line of its own.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 11,
  },
  stars: { flexDirection: 'row', gap: 3 },
  level: { letterSpacing: 3, textAlign: 'center' },
});
