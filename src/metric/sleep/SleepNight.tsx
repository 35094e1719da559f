import { fmtDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { getLastRingSyncFailure } from '@/ring/sync/ringSync';

import { MetricPanel } from '../cards/MetricPanel';
import { WakeCorrectionCard } from '../corrections/WakeCorrectionCard';
import { sleepVitalsResource } from '../metricApi';
import type { MetricCard } from '../metricCard';
import { nightFigures } from './sleepFigures';
import { SleepOverviewCard } from './SleepOverviewCard';
import { SleepScoreHero } from './SleepScoreHero';
import { SleepStageBand } from './SleepStageBand';
import { SleepVitalsCard } from './SleepVitalsCard';

type SleepNightProps = {
  card: MetricCard;
  day: string;
  /** The user's own night: this phone's ring has seen it, and they know when they woke. */
  isOwn: boolean;
};

/** One night in full. */
export function SleepNight({ card, day, isOwn }: SleepNightProps) {
  const { t } = useSettings();
  const vitals = useResource(sleepVitalsResource(day), { enabled: isOwn }).data ?? null;
  const { sleepQuality, sleepSession } = card;
  const hasStages = !!sleepSession?.stages?.length;
  const endAt = sleepSession?.endAt ?? 0;
  // A night that its sleeper has let end before midnight still belongs to its morning.
  const wokeOn = endAt > 0 && !sleepQuality?.wakeCorrected ? fmtDate(new Date(endAt)) : day;
  return (
    <>
      {sleepQuality && <SleepScoreHero data={sleepQuality} />}
      {sleepQuality && isOwn && <WakeCorrectionCard quality={sleepQuality} day={wokeOn} />}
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
          asleepMin={
            sleepQuality
              ? Math.round(sleepQuality.totalHours * 60)
              : Math.round(nightFigures(sleepSession!).asleep / 60_000)
          }
          napMin={null}
          // The stages count them as well.
          wakeCount={hasStages ? undefined : sleepQuality?.wakeCount}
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
      <Text size="detail" tone="sub">
        {t('佩戴曜衡戒指入睡，同步后将自动生成分期色带')}
      </Text>
      {failure && (
        <Text size="note" tone="sub">
          {`${t('最近一次自动同步未成功')}: ${failure.stage}${failure.message ? ` — ${failure.message}` : ''}`}
        </Text>
      )}
    </>
  );
}
