import { StyleSheet } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';

import { useFollowed } from './useFollowed';

type MeterProps = {
  /** Percent; what is more fills it. */
  value: number;
  color: string;
  delayMs?: number;
};

/** A share as a bar that fills slowly. The number stands beside it: this is only to be seen. */
export function Meter({ value, color, delayMs }: MeterProps) {
  const shown = useFollowed(Math.min(100, Math.max(0, value)), 800, delayMs);
  return <FillBar percent={shown} color={color} height={8} style={styles.bar} />;
}

const styles = StyleSheet.create({ bar: { flexGrow: 1, flexShrink: 1, minWidth: 20 } });
