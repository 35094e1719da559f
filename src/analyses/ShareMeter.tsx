import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

/** A share of a hundred that lies down; `mark` is where it would best end. */
export function ShareMeter({ value, color, mark }: { value: number; color?: string; mark?: number }) {
  const { palette } = useSettings();
  const within = (share: number) => `${Math.min(100, Math.max(0, share))}%` as const;
  return (
    <View style={styles.frame}>
      <View style={[styles.track, { backgroundColor: palette.border }]}>
        <View style={[styles.fill, { width: within(value), backgroundColor: color }]} />
      </View>
      {mark !== undefined && (
        <View style={[styles.mark, { insetInlineStart: within(mark), backgroundColor: palette.text }]} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { height: 14, justifyContent: 'center' },
  track: { height: 8, borderRadius: 4, overflow: 'hidden' },
  fill: { height: 8, borderRadius: 4 },
  mark: { position: 'absolute', width: 2, height: 14, borderRadius: 1 },
});
