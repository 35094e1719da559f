import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';

import { entryIn } from '@/almanac/entryIn';
import { calorieSummaryOf } from '@/body/calories/caloriesApi';
import { EXERCISE_SUMMARY } from '@/body/exercise/exerciseApi';
import { getLatestRingSteps, subscribeRingSteps } from '@/body/exercise/ringSteps';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { unknownText, useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { useToday } from '@/core/screen/presence/useClock';
import { Text } from '@/core/screen/Text';
import { MENSTRUAL_PREDICTION } from '@/cycle/cycleApi';
import { timeOfDay } from '@/i18n/timeOfDay';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';
import { subscribeHeartMoment } from '@/ring/heart/heartMoments';

import { CardFoot, DoorCard, Figures } from '../look/cardParts';

import { HEART_SUMMARY } from './heartBondsApi';

const NONE = '--';

/** What was eaten and used today. */
export function CalorieCard() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { data, error } = useResource(calorieSummaryOf(useToday()));
  return (
    <DoorCard icon="flame-outline" title={t('每日热量')} onOpen={router.to('/calorie')}>
      {data ? (
        <>
          <Figures
            items={[
              { label: t('剩余缺口'), value: data.targetKcal ? String(data.remaining) : NONE },
              { label: t('摄入'), value: String(data.intakeKcal) },
              { label: t('消耗'), value: data.burned ? String(data.burned) : NONE },
            ]}
          />
          <CardFoot
            text={
              data.profileReady ? t('记录每日摄入，查看代谢与营养缺口') : t('完善身高体重后可计算基础代谢')
            }
          />
        </>
      ) : (
        <CardFoot
          text={t(data === undefined ? unknownText({ error }) : '暂无今日记录，点击前往记录摄入与代谢')}
        />
      )}
    </DoorCard>
  );
}

export function ExerciseCard() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { data } = useResource(EXERCISE_SUMMARY);
  return (
    <DoorCard icon="bicycle-outline" title={t('运动记录')} onOpen={router.to('/exercise')}>
      <Figures
        items={[
          {
            label: t('本周时长'),
            value: data ? tpl(t, '{n} 分钟', { n: Math.round(data.weekSec / 60) }) : NONE,
          },
          { label: t('累计距离'), value: data ? `${data.totalKm.toFixed(2)} km` : NONE },
          {
            label: t('累计消耗'),
            value: data ? tpl(t, '{n} 千卡', { n: data.totalKcal.toFixed(0) }) : NONE,
          },
        ]}
      />
      <CardFoot
        text={
          data?.count
            ? tpl(t, '已记录 {n} 次运动 · 点击开始新记录', { n: data.count })
            : t('支持跑步/骑行/球类等 9 大类运动计时记录')
        }
      />
      <StepsCard />
    </DoorCard>
  );
}

/** What the ring has counted, as long as it tells. */
function StepsCard() {
  const { palette, t } = useSettings();
  const steps = useSyncExternalStore(subscribeRingSteps, getLatestRingSteps, getLatestRingSteps)?.steps;
  return (
    <View style={[styles.steps, { backgroundColor: palette.primaryLight }]}>
      <Icon name="footsteps-outline" size={16} tone="primary" />
      <Text size="detail" style={styles.fill}>
        {t('戒指步数')}
      </Text>
      <Text weight="700">{steps ?? NONE}</Text>
    </View>
  );
}

/** How often the heart beat faster today. */
export function HeartMomentsCard() {
  const { t } = useSettings();
  const { data } = useResource(HEART_SUMMARY);
  useEffect(() => subscribeHeartMoment(() => void markStale(HEART_SUMMARY)), []);
  return (
    <DoorCard icon="heart-outline" title={t('心动时刻')}>
      <View style={styles.count}>
        <Text size="display" weight="300" tone="primaryDeep" style={styles.large}>
          {data?.todayCount ?? NONE}
        </Text>
        <Text size="detail" tone="sub" style={styles.fill}>
          {t('次（今日）')}
        </Text>
        {data?.lastAt && (
          <Text size="detail" tone="sub">
            {`${t('最近')} ${timeOfDay(new Date(data.lastAt))}`}
          </Text>
        )}
      </View>
      <Text size="note" tone="sub">
        {t(
          '按你近 10 分钟的心率与 HRV 相对变化判断，静息时更准；本功能是情感记录，不用于疾病诊断，也不代表他人心意。',
        )}
      </Text>
    </DoorCard>
  );
}

const MENSTRUAL_PHASE_NAMES: Record<string, string | undefined> = zh({
  menstrual: '行经期',
  follicular: '卵泡期',
  ovulation: '排卵期',
  luteal: '黄体期',
});

export function MenstrualCard() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { data, error } = useResource(MENSTRUAL_PREDICTION);
  const { cycleDay, phase, daysUntilNext, nextStart, lateNote } = data ?? {};
  return (
    <DoorCard icon="flower-outline" title={t('女性健康 · 经期管理')} onOpen={router.to('/menstrual')}>
      <Figures
        items={[
          { label: t('周期第几天'), value: String(cycleDay ?? NONE) },
          { label: t('所处阶段'), value: phase ? t(entryIn(MENSTRUAL_PHASE_NAMES, phase) ?? phase) : NONE },
          {
            label: t('距下次经行'),
            value: typeof daysUntilNext === 'number' ? tpl(t, '{n} 天', { n: daysUntilNext }) : NONE,
          },
        ]}
      />
      <CardFoot
        text={
          lateNote ??
          (nextStart
            ? `${t('下次预计')} ${nextStart}`
            : t(data === undefined ? unknownText({ error }) : '还没有记录，先记一次经期开始吧'))
        }
      />
    </DoorCard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  steps: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  count: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  large: { lineHeight: 38 },
});
