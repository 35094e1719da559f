import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { asClock } from '@/almanac/clock';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { GOLD_LINE } from '@/core/theme/tokens';

import { TARGET_SECONDS } from './vitalCheckup';

const SIZE = 232;
const WIDTH = 12;
const RADIUS = (SIZE - WIDTH) / 2 - 8;
const LENGTH = 2 * Math.PI * RADIUS;

/** How long the checkup has lasted, on the way to its two minutes. */
export function ProgressRing({ seconds }: { seconds: number }) {
  const { palette, t } = useSettings();
  const part = Math.min(1, seconds / TARGET_SECONDS);
  const middle = SIZE / 2;
  const circle = { cx: middle, cy: middle, fill: 'none' };
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill}>
        <Circle {...circle} r={middle - 2} stroke={GOLD_LINE} strokeWidth={1} opacity={0.6} />
        <Circle {...circle} r={RADIUS} stroke={palette.primaryLight} strokeWidth={WIDTH} />
        <Circle
          {...circle}
          r={RADIUS}
          stroke={palette.primary}
          strokeWidth={WIDTH}
          strokeLinecap="round"
          strokeDasharray={`${part * LENGTH} ${LENGTH}`}
          transform={`rotate(-90 ${middle} ${middle})`}
          opacity={part ? 1 : 0}
        />
      </Svg>
      <Text role="timer" size="figure" weight="700" style={styles.time}>
        {asClock(seconds)}
      </Text>
      <Text size="detail" tone="sub">
        {part < 1 ? t('目标 2 分钟') : t('已完成目标时长')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  time: { fontVariant: ['tabular-nums'] },
});
