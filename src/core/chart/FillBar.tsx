import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';

type FillBarProps = {
  /** What lies beyond 0 and 100 leaves it empty or fills it. */
  percent: number;
  /** Shown where there is less, so that a beginning can be seen. */
  least?: number;
  color?: string;
  /** The colour of what is still empty. */
  track?: string;
  height?: number;
  /** What fills, where nothing beside the bar says how far. */
  label?: string;
  /** Its place on the page. */
  style?: StyleProp<ViewStyle>;
};

/** A share as a bar that fills from its start. */
export function FillBar({ percent, least = 0, color, track, height = 6, label, style }: FillBarProps) {
  const { palette } = useSettings();
  const share = Math.min(100, Math.max(0, percent)) || 0;
  const round = { height, borderRadius: height / 2 };
  const spoken = label
    ? ({
        role: 'progressbar',
        accessible: true,
        'aria-label': label,
        'aria-valuemin': 0,
        'aria-valuemax': 100,
        'aria-valuenow': Math.round(share),
      } as const)
    : { 'aria-hidden': true };
  return (
    <View
      {...spoken}
      style={[round, { overflow: 'hidden', backgroundColor: track ?? palette.primaryLight }, style]}
    >
      <View
        style={[round, { width: `${Math.max(least, share)}%`, backgroundColor: color ?? palette.primary }]}
      />
    </View>
  );
}
