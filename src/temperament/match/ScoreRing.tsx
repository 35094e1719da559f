/*
 * Draws a score as an arc over a faint full circle, with the number and its caption in the middle.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';

const SIDE = 168;
/**
 * Half the stroke of 10 lies outside the radius: 79 + 5 = 84, exactly half of SIDE, so the ring
 * touches the edge unclipped.
 */
const RADIUS = 79;
/**
 * The circumference, about 496. A score of 75 gives a dash of about 372, and the gap of a full
 * LENGTH keeps a second dash from appearing.
 */
const LENGTH = 2 * Math.PI * RADIUS;

/** How well two people go together. */
export function ScoreRing({ score }: { score: number }) {
  const { t, palette } = useSettings();
  // Clamped for both arc and number, so 120 reads as 100. At 0 the arc is skipped, since its round
  // caps could still leave a dot.
  const shown = Math.min(100, Math.max(0, score));
  // Shared by track and arc so that they coincide. The arc is turned by -90 degrees because a
  // circle's stroke starts at three o'clock.
  const ring = { cx: SIDE / 2, cy: SIDE / 2, r: RADIUS, fill: 'none', strokeWidth: 10 };
  return (
    <View style={styles.ring}>
      <Svg width={SIDE} height={SIDE} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={hexToRgba(palette.primary, 0.18)} />
        {shown > 0 && (
          <Circle
            {...ring}
            stroke={palette.primary}
            strokeLinecap="round"
            strokeDasharray={[(LENGTH * shown) / 100, LENGTH]}
            transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
          />
        )}
      </Svg>
      <Text size="figure" weight="800">
        {shown}
      </Text>
      <Text size="detail" tone="sub">
        {t('气质匹配度')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
});
