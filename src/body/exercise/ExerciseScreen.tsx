import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { twoDigits } from '@/almanac/clock';
import { showAlert } from '@/core/dialogs/showAlert';
import { showToast } from '@/core/dialogs/toast';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrites } from '@/core/requests/useWrites';
import { Announced } from '@/core/screen/Announced';
import { Icon } from '@/core/screen/Icon';
import { Loaded } from '@/core/screen/Loaded';
import { Further } from '@/core/screen/frame/Further';
import { AccentFill } from '@/core/screen/marks/AccentFill';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { TitledCard } from '../TitledCard';
import { deleteWorkout, EXERCISE_SUMMARY, WORKOUTS } from './exerciseApi';
import type { ExerciseSummary, ListedWorkout } from './exerciseRecord';
import { readLeftWorkouts } from './leftWorkout';
import { CategoryBlock, SportChips } from './SportCatalogue';
import { findSport, SPORT_CATEGORIES } from './sports';
import { awake, secondsOf, type Workout } from './workout';

const SPORT_COUNT = SPORT_CATEGORIES.flatMap(({ sports }) => sports).length;

/** All workouts together, what there is to do, and what was done last. */
export function ExerciseScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const summary = useResource(EXERCISE_SUMMARY);
  const workouts = useResource(WORKOUTS);
  const [openCategory, setOpenCategory] = useState<string | null>(null);
  const [isPicking, setIsPicking] = useState(false);
  const left = useLeftWorkouts(workouts.data);

  const handlePickSport = (sportKey: string) => {
    setIsPicking(false);
    router.push('/exercise-session', { sportKey });
  };
  const removals = useWrites({
    stale: [WORKOUTS],
    onFailure: (reason) => showToast({ kind: 'error', title: t(reason) }),
  });
  const handleDelete = (id: string) => {
    const erase = () => removals.run(id, () => deleteWorkout(id), zh('删除失败，请稍后重试'));
    showAlert(t('删除记录'), t('确定删除这条运动记录吗？'), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void erase() },
    ]);
  };
  return (
    <Screen>
      <PageHeader title={t('运动记录')} />
      <View style={styles.page}>
        <SummaryCard summary={summary.data} />
        {left.map((workout) => (
          <StartEntry
            key={workout.sportKey}
            title={t('继续未完成的运动')}
            text={`${t(findSport(workout.sportKey)?.sport.name ?? '')} · ${fmtDuration(secondsOf(workout, workout.awakeAt), t)}`}
            onPress={() => handlePickSport(workout.sportKey)}
          />
        ))}
        {!left.some(({ runsSince }) => runsSince !== null) && (
          <StartEntry
            title={t('开始运动')}
            text={t('选择运动类型，计时记录你的每一次锻炼')}
            onPress={() => setIsPicking(true)}
          />
        )}
        <TitledCard
          title={t('运动类型')}
          aside={tpl(t, '{n} 大类 · {m} 种运动', { n: SPORT_CATEGORIES.length, m: SPORT_COUNT })}
        >
          {SPORT_CATEGORIES.map((category) => (
            <CategoryBlock
              key={category.key}
              category={category}
              isOpen={category.key === openCategory}
              onToggle={() => setOpenCategory(category.key === openCategory ? null : category.key)}
              onPick={handlePickSport}
            />
          ))}
        </TitledCard>
        <Further>
          <TitledCard
            title={t('最近运动')}
            aside={workouts.data && tpl(t, '{n} 条', { n: workouts.data.length })}
          >
            <Loaded resource={workouts} empty={<NoWorkouts />}>
              {(list) =>
                list.map((workout) => (
                  <WorkoutCard key={workout.id} workout={workout} onRemove={() => handleDelete(workout.id)} />
                ))
              }
            </Loaded>
            {removals.busyKeys.size > 0 && (
              <Announced size="detail" tone="sub" style={styles.centred}>
                {t('正在删除...')}
              </Announced>
            )}
          </TitledCard>
        </Further>
      </View>
      <Sheet open={isPicking} title={t('选择运动类型')} onClose={() => setIsPicking(false)}>
        {SPORT_CATEGORIES.map(({ key, name, icon, sports }) => (
          <View key={key} style={styles.group}>
            <View style={styles.line}>
              <Icon name={icon} size={17} tone="primaryDeep" />
              <Text weight="700">{t(name)}</Text>
            </View>
            <SportChips sports={sports} onPick={handlePickSport} />
          </View>
        ))}
      </Sheet>
    </Screen>
  );
}

/** Those that a reload or the phone has interrupted, and those that could not be saved. */
function useLeftWorkouts(saved: readonly ListedWorkout[] | undefined): readonly Workout[] {
  const [left, setLeft] = useState<readonly Workout[]>([]);
  const isFocused = useIsFocused();
  useEffect(() => {
    // As long as it will be when it goes on.
    if (isFocused)
      void readLeftWorkouts().then((all) => setLeft(all.map((workout) => awake(workout, Date.now()))));
  }, [isFocused, saved]);
  return left;
}

function fmtDuration(seconds: number, t: Translate): string {
  const minutes = Math.round(seconds / 60);
  if (minutes < 60) return tpl(t, '{m}分钟', { m: minutes });
  return tpl(t, '{h}时{m}分', { h: Math.floor(minutes / 60), m: minutes % 60 });
}

/** Whole minutes, of at least two digits. */
const fmtClock = (seconds: number): string => twoDigits(seconds / 60);

function SummaryCard({ summary }: { summary: ExerciseSummary | undefined }) {
  const { t } = useSettings();
  const figures = [
    [t('总时长'), summary && fmtDuration(summary.totalSec, t)],
    [t('总公里'), summary?.totalKm.toFixed(2)],
    [t('总千卡'), summary?.totalKcal.toFixed(0)],
  ];
  return (
    <TitledCard title={t('累计运动')} aside={tpl(t, '{n} 次', { n: summary?.count ?? '--' })}>
      <View style={styles.line}>
        {figures.map(([label, value]) => (
          <View key={label} style={styles.total}>
            <Text size="heading" weight="700" style={styles.centred}>
              {value ?? '--'}
            </Text>
            <Text size="note" tone="sub">
              {label}
            </Text>
          </View>
        ))}
      </View>
      <Text size="detail" tone="sub" style={styles.centred}>
        {tpl(t, '本周运动 {dur}', { dur: summary ? fmtDuration(summary.weekSec, t) : '--' })}
      </Text>
    </TitledCard>
  );
}

function StartEntry({ title, text, onPress }: { title: string; text: string; onPress: () => void }) {
  return (
    <Touch onPress={onPress} style={styles.start}>
      <AccentFill />
      <View style={styles.words}>
        <Text size="heading" weight="700" style={styles.white}>
          {title}
        </Text>
        <Text size="detail" style={styles.white}>
          {text}
        </Text>
      </View>
      <Icon name="play-circle" size={40} color={WHITE} />
    </Touch>
  );
}

function NoWorkouts() {
  const { t } = useSettings();
  return (
    <Notice
      icon="fitness-outline"
      title={t('暂无运动记录')}
      text={t('点击上方「开始运动」，记录你的第一次锻炼')}
    />
  );
}

function WorkoutCard({ workout, onRemove }: { workout: ListedWorkout; onRemove: () => void }) {
  const { palette, t } = useSettings();
  const { sportKey, sportName, startedAt, source, durationSec, distanceKm, calories, avgHeartRate } = workout;
  const figures = [
    [fmtClock(durationSec), t('分钟')],
    ...(distanceKm ? [[distanceKm.toFixed(2), t('公里')]] : []),
    [calories.toFixed(1), t('千卡')],
    ...(avgHeartRate ? [[String(avgHeartRate), t('次/分')]] : []),
  ];
  return (
    <View style={[styles.workout, { borderColor: palette.border }]}>
      <View style={styles.line}>
        <View style={[styles.tile, { backgroundColor: palette.primaryLight }]}>
          <Icon name={findSport(sportKey)?.sport.icon ?? 'fitness'} size={18} tone="primaryDeep" />
        </View>
        <View style={styles.words}>
          <Text weight="600">{t(sportName)}</Text>
          <Text size="note" tone="sub">
            {`${startedAt} · ${t(source)}`}
          </Text>
        </View>
        <Touch aria-label={`${t('删除记录')} ${startedAt}`} onPress={onRemove} style={styles.remove}>
          <Icon name="trash-outline" size={18} tone="dim" />
        </Touch>
      </View>
      <View style={styles.line}>
        {figures.map(([value, unit]) => (
          <View key={unit} style={styles.figure}>
            <Text weight="700">{value}</Text>
            <Text size="note" tone="sub">
              {unit}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', gap: 14, paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1 },
  // The longest takes the most room.
  total: { flexGrow: 1, flexShrink: 1, alignItems: 'center' },
  figure: { flex: 1, alignItems: 'center' },
  centred: { textAlign: 'center' },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 88,
    padding: 18,
    borderRadius: 24,
    overflow: 'hidden',
  },
  white: { color: WHITE },
  group: { gap: 6 },
  workout: { gap: 10, paddingTop: 12, borderTopWidth: StyleSheet.hairlineWidth },
  tile: { width: 38, height: 38, borderRadius: 13, alignItems: 'center', justifyContent: 'center' },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
