import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import type { LifeOverview } from './lifeOverview';
import { TREASURES } from './treasures';

/** 精, 气 and 神, a line each with its bar. */
export function TreasureRows({ treasures }: { treasures: LifeOverview['jingQiShen'] | undefined }) {
  const { palette, t } = useSettings();
  return (
    <View style={styles.rows}>
      {TREASURES.map((key) => {
        const state = treasures?.[key];
        if (!state) return null;
        return (
          <View key={key} style={styles.row}>
            <Text weight="600" style={styles.label}>
              {t(state.label ?? '')}
            </Text>
            <FillBar
              percent={state.value ?? 0}
              color={state.color}
              track={palette.border}
              style={styles.track}
            />
            <Text weight="600" color={state.color} style={styles.number}>
              {state.value}
            </Text>
            <Text size="detail" tone="sub">
              {t(state.level ?? '')}
            </Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { minWidth: 34 },
  track: { flex: 1 },
  number: { minWidth: 28, textAlign: 'right' },
});
