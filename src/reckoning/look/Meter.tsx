import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

import { useFollowed } from './useFollowed';

type MeterProps = {
  /** Percent; what is more fills it. */
  value: number;
  color: string;
  height?: number;
  delayMs?: number;
};

/** A share as a bar that fills. The number stands beside it: this is only to be seen. */
export function Meter({ value, color, height = 8, delayMs }: MeterProps) {
  const { palette } = useSettings();
  const shown = useFollowed(Math.min(100, Math.max(0, value)), 800, delayMs);
  return (
    <View
      aria-hidden
      style={[styles.track, { height, borderRadius: height / 2, backgroundColor: palette.primaryLight }]}
    >
      <View style={{ width: `${shown}%`, height, borderRadius: height / 2, backgroundColor: color }} />
    </View>
  );
}

const styles = StyleSheet.create({ track: { flexGrow: 1, flexShrink: 1, minWidth: 20, overflow: 'hidden' } });
