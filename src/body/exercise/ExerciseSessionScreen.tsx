import { LinearGradient } from 'expo-linear-gradient';
import { usePreventRemove } from 'expo-router';
import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { FOLLOWS_WHEN_LOCKED } from '@/core/devices/whereabouts';
import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { PageNotice } from '@/core/screen/Notice';
import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Screen } from '@/core/screen/Screen';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import type { Palette } from '@/core/theme/palettes';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { GOLD_LINE, WHITE, BRAND } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { LATEST_BODY } from '../weight/bodyRecordsApi';
import { findSport, USUAL_WEIGHT_KG } from './sports';
import { WorkoutFigures } from './WorkoutFigures';
import { createWorkoutSession, LEAST_SECONDS } from './workoutSession';

/** The same by day and by night: it is read at arm's length, in the sun and in the gym. */
const NIGHT: Partial<Palette> = {
  bg: PAINT.midnight,
  card: PAINT.dusk,
  primary: PAINT.amethyst,
  primaryDeep: PAINT.hyacinth,
};

/** Times one workout of the sport that was chosen, and keeps it. */
export function ExerciseSessionScreen() {
  const { sportKey } = useSafeSearchParams<'/exercise-session'>();
  const found = findSport(sportKey);
  return (
    <PaletteScope dark={NIGHT}>
      <Screen backgroundColor={NIGHT.bg} statusBarStyle="light">
        {found ? <Session key={sportKey} found={found} /> : <NoSport />}
      </Screen>
    </PaletteScope>
  );
}

function NoSport() {
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <PageNotice icon="fitness-outline" title={t('未找到运动类型')}>
      <Button kind="quiet" label={t('返回')} onPress={() => router.dismissTo('/exercise')} />
    </PageNotice>
  );
}

function Session({ found }: { found: NonNullable<ReturnType<typeof findSport>> }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { sport } = found;
  const title = useScreenTitle(t(sport.name));
  const [session] = useState(() => createWorkoutSession(found));
  const { workout, seconds, heartRate, isKept, isSaving, hasFailed, isOver } = useStore(session.state);
  const [isAsking, setIsAsking] = useState(false);
  const body = useResource(LATEST_BODY);
  const weightKg = body.data && body.data.weight > 0 ? body.data.weight : USUAL_WEIGHT_KG;
  const isRunning = workout.runsSince !== null;
  useStayAwake();

  useEffect(() => session.open(), [session]);
  useEffect(() => {
    if (!isRunning) return;
    const ticking = setInterval(session.tick, 500);
    const tracking = new AbortController();
    if (sport.gps) session.track(tracking.signal);
    return () => {
      clearInterval(ticking);
      tracking.abort();
    };
  }, [isRunning, session, sport]);

  const isShort = seconds < LEAST_SECONDS;
  // One that is being saved, or could not be, is still there after the way back, if the phone had room for it.
  const waitsToBeSaved = isKept && (isSaving || hasFailed);
  const wouldBeLost = workout.startedAt !== null && !isOver && !waitsToBeSaved;
  const letGo = usePreventRemove(wouldBeLost, () => setIsAsking(true));
  const handleExit = () => router.dismissTo('/exercise');
  const handleGiveUp = () => {
    session.giveUp();
    letGo();
    handleExit();
  };
  const handleFinish = async () => {
    setIsAsking(false);
    if (!(await session.save(weightKg))) return;
    letGo();
    handleExit();
  };
  return (
    <View style={styles.page}>
      <LinearGradient colors={[PAINT.nightIris, PAINT.midnight]} style={styles.sky} />
      <View style={styles.head}>
        <IconButton icon="close" label={t('关闭')} onPress={handleExit} />
        <Text {...title} size="heading" weight="700" style={styles.title}>
          {t(sport.name)}
        </Text>
        <SourceBadge isOutdoor={sport.gps} isFixed={workout.isFixed} />
      </View>
      {workout.startedAt === null ? (
        <View style={styles.ready}>
          <Icon name={sport.icon} size={72} tone="primaryDeep" />
          <Text size="title" weight="700">
            {t(sport.name)}
          </Text>
          <Text size="body" tone="sub" style={styles.centred}>
            {sport.gps ? t('户外运动将使用 GPS 记录轨迹距离') : t('室内运动按强度估算消耗')}
          </Text>
          {sport.gps && !FOLLOWS_WHEN_LOCKED && (
            <Text size="body" tone="sub" style={styles.centred}>
              {t('锁屏或离开这一页时记不到路程，请让屏幕亮着')}
            </Text>
          )}
          <Touch aria-label={t('点击开始计时')} onPress={session.start} style={styles.go}>
            <Text size="figure" weight="700" style={styles.goText}>
              GO
            </Text>
          </Touch>
          <Text size="body" tone="sub">
            {t('点击开始计时')}
          </Text>
        </View>
      ) : (
        <>
          <WorkoutFigures
            workout={workout}
            sport={sport}
            seconds={seconds}
            heartRate={heartRate}
            weightKg={weightKg}
            isPaused={!isRunning && !isSaving}
          />
          <View style={styles.controls}>
            <Touch
              aria-label={isRunning ? t('暂停') : t('继续')}
              disabled={isSaving}
              onPress={isRunning ? session.pause : session.resume}
              style={[styles.round, styles.pause]}
            >
              <Icon name={isRunning ? 'pause' : 'play'} size={34} color={WHITE} />
            </Touch>
            <Touch
              aria-label={t('结束')}
              aria-busy={isSaving}
              disabled={isSaving}
              onPress={() => (isShort ? setIsAsking(true) : void handleFinish())}
              style={[styles.round, styles.stop]}
            >
              {isSaving ? <ActivityIndicator color={WHITE} /> : <Icon name="stop" size={34} color={WHITE} />}
            </Touch>
          </View>
          <Announced
            isStanding
            isUrgent={hasFailed}
            size="detail"
            tone={hasFailed ? 'danger' : 'sub'}
            style={styles.centred}
          >
            {hasFailed
              ? t('运动没有保存。记录还在这里，联网后再点结束即可')
              : isRunning
                ? t('左暂停 · 右结束并保存')
                : t('左继续 · 右结束并保存')}
          </Announced>
        </>
      )}
      <Sheet
        open={isAsking}
        title={isShort ? t('运动量不足') : t('运动还没有保存')}
        onClose={() => setIsAsking(false)}
      >
        <Text tone="sub">
          {isShort ? t('现在退出将不会保存此次记录（不足 1 分钟）') : t('现在退出将不会保存此次记录')}
        </Text>
        <Button label={t('继续运动')} onPress={() => setIsAsking(false)} />
        {!isShort && <Button kind="quiet" label={t('结束并保存')} onPress={() => void handleFinish()} />}
        <Button kind="quiet" label={t('立即退出')} onPress={handleGiveUp} />
      </Sheet>
    </View>
  );
}

const SOURCES = zh({
  gps: { text: 'GPS', color: PAINT.teal },
  reckoned: { text: '估算', color: PAINT.sun },
  indoor: { text: '室内', color: PAINT.silver },
});

/** Where the distance comes from. */
function SourceBadge({ isOutdoor, isFixed }: { isOutdoor: boolean; isFixed: boolean }) {
  const { palette, t } = useSettings();
  const { text, color } = SOURCES[!isOutdoor ? 'indoor' : isFixed ? 'gps' : 'reckoned'];
  return (
    <View style={[styles.badge, { borderColor: palette.border }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text size="note" weight="600">
        {t(text)}
      </Text>
    </View>
  );
}

const ROUND = 84;

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  sky: { ...StyleSheet.absoluteFill, bottom: -100 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  title: { flex: 1, textAlign: 'center' },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 14,
    borderWidth: 1,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  ready: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 14, padding: 24 },
  centred: { textAlign: 'center' },
  go: {
    width: 150,
    height: 150,
    marginTop: 28,
    borderRadius: 75,
    borderWidth: 2,
    borderColor: GOLD_LINE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BRAND,
    boxShadow: '0 0 60px rgba(124, 92, 255, 0.55)',
  },
  goText: { color: WHITE, letterSpacing: 2 },
  controls: { flexDirection: 'row', justifyContent: 'center', gap: 44, marginTop: 20, marginBottom: 14 },
  round: {
    width: ROUND,
    height: ROUND,
    borderRadius: ROUND / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pause: { backgroundColor: BRAND },
  stop: { backgroundColor: PAINT.cinnabar },
});
