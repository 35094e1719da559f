import { StyleSheet, View } from 'react-native';

import { FillBar } from '@/core/chart/FillBar';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

type BarProps = {
  name: string;
  /** From 0 to 1; what lies beyond fills the track or leaves it empty. */
  value: number;
  highlight?: boolean;
  color?: string;
  /** What stands at the end; by default the percentage as a number. */
  figure?: string;
};

/** A share among others, drawn and in figures. */
export function Bar({ name, value, highlight = false, color, figure }: BarProps) {
  const { palette } = useSettings();
  const percent = Math.min(100, Math.max(0, value * 100)) || 0;
  const fill = color ?? (highlight ? palette.primary : hexToRgba(palette.primary, 0.35));
  return (
    <View style={styles.row}>
      <Text
        size="detail"
        weight={highlight ? '700' : '400'}
        tone={highlight ? 'primary' : 'sub'}
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </Text>
      <FillBar percent={percent} color={fill} height={8} style={styles.track} />
      <Text
        size="detail"
        weight={highlight ? '700' : '400'}
        tone={highlight ? 'text' : 'sub'}
        style={styles.figure}
      >
        {figure ?? Math.round(percent)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { minWidth: 44, maxWidth: 120 },
  track: { flex: 1 },
  figure: { minWidth: 36, textAlign: 'right', fontVariant: ['tabular-nums'] },
});
