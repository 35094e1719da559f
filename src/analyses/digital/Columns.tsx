import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { breakInEqualShares } from '@/core/screen/text/longWords';
import { dayLabel } from '@/i18n/dayInFigures';

type Column = {
  label: string;
  /** Shown above a single bar. */ value?: number;
  bars: { share: number; color: string }[];
};

/** Upright bars beside each other, each a share of the height in percent. */
export function Columns({ columns }: { columns: readonly Column[] }) {
  const { fontScale } = useSettings();
  const isTight = breakInEqualShares(
    columns.map(({ label }) => dayLabel(label)),
    fontScale,
  );
  return (
    <View style={[styles.columns, LEFT_TO_RIGHT]}>
      {columns.map(({ label, value, bars }, index) => (
        <View key={index} style={styles.column}>
          {value !== undefined && (
            <Text size="mark" weight="600" numberOfLines={1}>
              {value}
            </Text>
          )}
          <View style={styles.room}>
            {bars.map(({ share, color }) => (
              <View
                key={color}
                style={[styles.bar, { height: `${Math.min(100, share)}%`, backgroundColor: color }]}
              />
            ))}
          </View>
          <Text
            size="mark"
            tone="sub"
            numberOfLines={1}
            style={[styles.label, isTight && styles.longLabel, isTight && index % 2 > 0 && styles.unseen]}
          >
            {dayLabel(label)}
          </Text>
        </View>
      ))}
    </View>
  );
}

const GAP = 4;

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: GAP },
  column: { flex: 1, alignItems: 'center', gap: 4 },
  room: {
    width: '100%',
    height: 110,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 1,
  },
  /** The name of one of twelve hours takes the gap as well. */
  label: { marginHorizontal: -GAP / 2 },
  // Where names are long, every other one is seen and has its neighbour's room.
  longLabel: { marginHorizontal: -14, maxWidth: 60 },
  unseen: { opacity: 0 },
  bar: { flex: 1, maxWidth: 14, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
});
