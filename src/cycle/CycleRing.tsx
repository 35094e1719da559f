import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { dayNumberOf, parseDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useToday } from '@/core/screen/presence/useClock';
import { Text } from '@/core/screen/Text';
import type { Palette } from '@/core/theme/palettes';

import type { CyclePhase, MenstrualPrediction } from './cycleRecords';

export const PHASE_COLORS: Record<CyclePhase, keyof Palette> = {
  menstrual: 'danger',
  follicular: 'primary',
  ovulation: 'warning',
  luteal: 'safe',
};

const SIZE = 148;
const RADIUS = 66;
const USUAL_PERIOD = 5;

/** The present cycle, a dot a day, from the top on; the hollow one is today. */
function daysOf({ cycleDay, daysUntilNext, ovulation, averagePeriodLength }: MenstrualPrediction, now: Date) {
  if (!cycleDay || typeof daysUntilNext !== 'number' || !ovulation) return [];
  const length = cycleDay + Math.max(daysUntilNext, 1) - 1;
  const ovulationDay = cycleDay + dayNumberOf(parseDate(ovulation)) - dayNumberOf(now);
  return Array.from({ length }, (_, index): { phase: CyclePhase; isToday: boolean } => {
    const day = index + 1;
    const phase =
      day <= (averagePeriodLength || USUAL_PERIOD)
        ? 'menstrual'
        : day < ovulationDay - 1
          ? 'follicular'
          : day <= ovulationDay + 1
            ? 'ovulation'
            : 'luteal';
    return { phase, isToday: day === cycleDay };
  });
}

export function CycleRing({ prediction }: { prediction: MenstrualPrediction | null }) {
  const { palette, t } = useSettings();
  const days = daysOf(prediction ?? {}, parseDate(useToday()));
  return (
    <View style={styles.ring}>
      <Svg width={SIZE} height={SIZE} style={StyleSheet.absoluteFill} aria-hidden>
        {!days.length && (
          <Circle
            cx={SIZE / 2}
            cy={SIZE / 2}
            r={RADIUS}
            fill="none"
            stroke={palette.border}
            strokeWidth={2}
          />
        )}
        {days.map(({ phase, isToday }, index) => {
          const angle = (index / days.length) * 2 * Math.PI - Math.PI / 2;
          const color = palette[PHASE_COLORS[phase]];
          return (
            <Circle
              key={index}
              cx={SIZE / 2 + RADIUS * Math.cos(angle)}
              cy={SIZE / 2 + RADIUS * Math.sin(angle)}
              r={isToday ? 6 : Math.min(3.4, 100 / days.length)}
              fill={isToday ? palette.card : color}
              stroke={color}
              strokeWidth={isToday ? 3 : 0}
            />
          );
        })}
      </Svg>
      <Text size={SIZE / 4} weight="300" style={styles.day}>
        {prediction?.cycleDay ?? '--'}
      </Text>
      <Text size="mark" tone="sub" style={styles.caption}>
        {t('周期第几天')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  day: { lineHeight: 44 },
  caption: { maxWidth: 92, textAlign: 'center' },
});
