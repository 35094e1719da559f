import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

const RADIUS = 27.5;
const ROUND = 2 * Math.PI * RADIUS;

type DiseaseRingProps = { label: string; /** Percent. */ pct: number | null; emptyText: string };

/** How much of somebody's inclinations one complaint is. */
export function DiseaseRing({ label, pct, emptyText }: DiseaseRingProps) {
  const { palette } = useSettings();
  const id = useId();
  const arc = (ROUND * Math.min(100, Math.max(0, pct ?? 0))) / 100;
  return (
    <View accessible aria-label={`${label} ${pct === null ? emptyText : `${pct}%`}`} style={styles.ring}>
      <Text size="note" numberOfLines={3} style={styles.label}>
        {label}
      </Text>
      <View style={styles.gauge}>
        <Svg width={62} height={62} viewBox="-31 -31 62 62" style={StyleSheet.absoluteFill}>
          <Defs>
            <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
              <Stop offset="0" stopColor="#A98FFF" />
              <Stop offset="1" stopColor="#6C4AD0" />
            </LinearGradient>
          </Defs>
          <Circle r={RADIUS} fill="none" stroke={palette.primaryLight} strokeWidth={7} />
          {arc > 0 && (
            <Circle
              r={RADIUS}
              fill="none"
              stroke={`url(#${id})`}
              strokeWidth={7}
              strokeLinecap="round"
              strokeDasharray={`${arc} ${ROUND}`}
              transform="rotate(-90)"
            />
          )}
        </Svg>
        <Text
          size={pct === null ? 'mark' : 'detail'}
          weight={pct === null ? '400' : '700'}
          tone={pct === null ? 'dim' : 'text'}
        >
          {pct === null ? emptyText : `${pct}%`}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // The rings stand on one line, however many lines their names take.
  ring: { width: 92, alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  label: { textAlign: 'center' },
  gauge: { width: 62, height: 62, alignItems: 'center', justifyContent: 'center' },
});
