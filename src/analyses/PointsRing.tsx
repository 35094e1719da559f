import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { Text, useTypeSize } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

const SIZE = 104;
const RADIUS = 46;
const ROUND = 2 * Math.PI * RADIUS;

/** A score of a hundred. */
export function PointsRing({ value, color, label }: { value: number | null; color: string; label: string }) {
  const typeSize = useTypeSize();
  const share = Math.min(100, Math.max(0, value ?? 0)) / 100;
  return (
    <View accessible aria-label={`${label} ${value ?? '--'}`} style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <Circle
          cx={SIZE / 2}
          cy={SIZE / 2}
          r={RADIUS}
          fill="none"
          stroke={hexToRgba(color, 0.14)}
          strokeWidth={7}
        />
        <Circle
          cx={SIZE / 2}
          cy={SIZE / 2}
          r={RADIUS}
          fill="none"
          stroke={color}
          strokeWidth={7}
          strokeLinecap={share ? 'round' : 'butt'}
          strokeDasharray={`${share * ROUND} ${ROUND}`}
          transform={`rotate(-90 ${SIZE / 2} ${SIZE / 2})`}
        />
      </Svg>
      <Text size="display" weight="600" color={color} style={{ lineHeight: typeSize(31) }}>
        {value ?? '--'}
      </Text>
      <Text size="mark" tone="sub" numberOfLines={2} style={[styles.label, { lineHeight: typeSize(13) }]}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  label: { maxWidth: 76, textAlign: 'center' },
});
