import { StyleSheet, View } from 'react-native';

import { fmtHMS } from '@/almanac/clock';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text, useTypeSize } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { withUnit } from '@/i18n/units';

import { estimateCalories, type SportType } from './sports';
import { distanceOf, fmtPace, isReckoned, type Workout } from './workout';

type WorkoutFiguresProps = {
  workout: Workout;
  sport: SportType;
  seconds: number;
  heartRate: number | null;
  weightKg: number;
  isPaused: boolean;
};

/** How the workout goes, large enough to be read on the move. */
export function WorkoutFigures({
  workout,
  sport,
  seconds,
  heartRate,
  weightKg,
  isPaused,
}: WorkoutFiguresProps) {
  const { t, resolvedLanguage } = useSettings();
  const typeSize = useTypeSize();
  const distance = distanceOf(workout, sport, seconds);
  const speed = seconds ? distance / (seconds / 3600) : 0;
  return (
    <View style={styles.figures}>
      <View style={styles.large}>
        <Text size="figure" weight="700" style={[styles.digits, { lineHeight: typeSize(72) }]}>
          {fmtHMS(seconds)}
        </Text>
        <Text size="body" tone="sub">
          {t('运动时长')}
          {isPaused && t('（已暂停）')}
        </Text>
      </View>
      <View style={styles.large}>
        <Text size="figure" weight="700" style={[styles.digits, { lineHeight: typeSize(52) }]}>
          {distance.toFixed(2)}
        </Text>
        <Text size="body" tone="sub">
          {t('距离(公里)')}
          {isReckoned(workout, sport) && ` · ${t('估算')}`}
        </Text>
      </View>
      <View style={styles.tiles}>
        <Metric icon="heart" value={heartRate ?? '--'} label={t('心率(次/分)')} />
        <Metric
          icon="flame"
          value={estimateCalories(sport.met, weightKg, seconds).toFixed(1)}
          label={t('千卡')}
        />
        <Metric value={fmtPace(distance, seconds)} label={t('配速(/公里)')} />
        <Metric value={speed.toFixed(1)} label={t('速度(公里/时)')} />
        <Metric value={withUnit(weightKg, 'kg', resolvedLanguage)} label={t('体重基数')} />
      </View>
    </View>
  );
}

function Metric({ value, icon, label }: { value: string | number; icon?: IconName; label: string }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.tile, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View style={styles.value}>
        {icon && <Icon name={icon} size={14} tone="primaryDeep" />}
        <Text size="heading" weight="700" style={styles.digits}>
          {value}
        </Text>
      </View>
      <Text size="mark" tone="sub" style={styles.label}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  figures: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 18,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
  },
  large: { alignItems: 'center' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  tile: {
    flexBasis: '30%',
    flexGrow: 1,
    minWidth: 96,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 10,
    paddingHorizontal: 4,
    borderRadius: 16,
    borderWidth: 1,
  },
  value: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  digits: { fontVariant: ['tabular-nums'] },
  label: { textAlign: 'center' },
});
