import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

type ProgressBarProps = {
  percent: number;
  label: string;
  /** A level's bar is never quite empty: the way has begun. */
  least?: number;
  color?: string;
  height?: number;
};

export function ProgressBar({ percent, label, least = 2, color, height = 8 }: ProgressBarProps) {
  const { palette } = useSettings();
  const filled = Math.min(100, Math.max(least, percent));
  return (
    <View
      role="progressbar"
      accessible
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(Math.min(100, percent))}
      style={[styles.track, { height, borderRadius: height / 2, backgroundColor: palette.primaryLight }]}
    >
      <View
        style={{
          width: `${filled}%`,
          height,
          borderRadius: height / 2,
          backgroundColor: color ?? palette.primary,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ track: { overflow: 'hidden' } });
