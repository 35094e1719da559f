import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { isReading } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Text } from '@/core/screen/Text';
import { T } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';
import { getLastRingSyncFailure } from '@/ring/sync/ringSync';

import { FootNote, MetricPanel } from '../cards/MetricPanel';
import { WakeCorrectionCard } from '../corrections/WakeCorrectionCard';
import { cnDayKeyLocal } from '../corrections/wakeTime';
import { sleepVitalsResource } from '../metricApi';
import type { MetricCard, MetricRange } from '../metricCard';
import { RANGE_LABELS } from '../metricPeriods';
import { SleepOverviewCard } from './SleepOverviewCard';
import { SleepScoreHero } from './SleepScoreHero';
import { SleepStageBand } from './SleepStageBand';
import { SleepVitalsCard } from './SleepVitalsCard';
import { asleepMinutes } from './sleepFigures';

type SleepPageProps = {
  card: MetricCard;
  range: MetricRange;
  day: string;
  /** The user's own night: this phone's ring has seen it, and they know when they woke. */
  isOwn: boolean;
};

/** One night in full, or how the nights went. */
export const SleepPage = ({ card, range, day, isOwn }: SleepPageProps) =>
  range === 'day' ? (
    <SleepNight card={card} day={day} isOwn={isOwn} />
  ) : (
    <SleepTrend card={card} range={range} />
  );

function SleepNight({ card, day, isOwn }: Omit<SleepPageProps, 'range'>) {
  const { t } = useSettings();
  const vitals = useResource(sleepVitalsResource(day), { enabled: isOwn }).data ?? null;
  const { sleepQuality, sleepSession } = card;
  const hasStages = !!sleepSession?.stages?.length;
  const endAt = sleepSession?.endAt ?? 0;
  return (
    <>
      {sleepQuality && <SleepScoreHero data={sleepQuality} />}
      {sleepQuality && isOwn && (
        <WakeCorrectionCard quality={sleepQuality} day={endAt > 0 ? cnDayKeyLocal(endAt) : day} />
      )}
      <MetricPanel
        icon="bar-chart"
        title={tpl(t, '{name}（{more}）', { name: t('睡眠分期'), more: t('真实时间轴') })}
      >
        {hasStages ? (
          <SleepStageBand session={sleepSession} t={t} />
        ) : (
          <NoStages isMissing={isOwn && !sleepSession} />
        )}
      </MetricPanel>
      {(sleepQuality || hasStages) && (
        <SleepOverviewCard
          asleepMin={sleepQuality ? Math.round(sleepQuality.totalHours * 60) : asleepMinutes(sleepSession!)}
          napMin={null}
          wakeCount={sleepQuality?.wakeCount}
        />
      )}
      {isOwn && <SleepVitalsCard vitals={vitals} />}
    </>
  );
}

function NoStages({ isMissing }: { isMissing: boolean }) {
  const { t } = useSettings();
  const failure = isMissing ? getLastRingSyncFailure() : null;
  return (
    <>
      <Text weight="600">{t('暂无睡眠分期数据')}</Text>
      <Text size={13} tone="sub">
        {t('佩戴曜衡戒指入睡，同步后将自动生成分期色带')}
      </Text>
      {failure && (
        <Text size={12} tone="dim">
          {`${t('最近一次自动同步未成功')}: ${failure.stage}${failure.message ? ` — ${failure.message}` : ''}`}
        </Text>
      )}
    </>
  );
}

function SleepTrend({ card, range }: Pick<SleepPageProps, 'card' | 'range'>) {
  const { t } = useSettings();
  const labels = card.trends?.[range]?.labels ?? [];
  const series = (card.multiSeries?.[range] ?? []).map((one) => ({
    ...one,
    name: t(one.name),
    color: one.color ?? T.gold,
    unit: 'h',
  }));
  const isMeasured = labels.length > 0 && series.some(({ values }) => values.some(isReading));
  return (
    <MetricPanel
      icon="trending-up"
      title={tpl(t, '{name}（{more}）', { name: t('睡眠趋势'), more: t(RANGE_LABELS[range]) })}
    >
      {isMeasured ? (
        <>
          <ArchiveLineChart labels={labels} series={series} interactive showDots={labels.length <= 12} />
          <FootNote text={t('按住图表拖动可查看各晚数值')} />
          <FootNote text={t(card.trendStats)} />
          <FootNote text={t('仅展示有实测的夜晚，缺测日不插值、不补零。')} />
        </>
      ) : (
        <>
          <Text weight="600">{t('所选时段暂无连续实测睡眠记录')}</Text>
          <Text size={13} tone="sub">
            {t('连续佩戴并同步后，此处自动生成真实多晚趋势')}
          </Text>
        </>
      )}
    </MetricPanel>
  );
}
