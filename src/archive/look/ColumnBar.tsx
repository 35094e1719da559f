import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

/** A share of a hundred that stands upright; what lies outside fills it or leaves it empty. */
export function ColumnBar({ value, color }: { value: number; color: string }) {
  const { palette } = useSettings();
  const height = `${Math.min(100, Math.max(0, value))}%` as const;
  return (
    <View style={[styles.track, { backgroundColor: palette.border }]}>
      <View style={[styles.fill, { height, backgroundColor: color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: { width: 14, height: 72, borderRadius: 7, justifyContent: 'flex-end', overflow: 'hidden' },
  fill: { borderRadius: 7 },
});
