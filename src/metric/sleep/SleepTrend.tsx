import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { isReading } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { T } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import { FootNote, MetricPanel } from '../cards/MetricPanel';
import type { MetricCard, MetricRange } from '../metricCard';
import { RANGE_LABELS } from '../metricPeriods';

/** How the nights of a longer time went. */
export function SleepTrend({ card, range }: { card: MetricCard; range: MetricRange }) {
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
          <Text size="detail" tone="sub">
            {t('连续佩戴并同步后，此处自动生成真实多晚趋势')}
          </Text>
        </>
      )}
    </MetricPanel>
  );
}
