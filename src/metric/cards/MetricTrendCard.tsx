/*
 * Draws the chosen period of a metric as an interactive line chart with notes below. The curves
 * come from the card's multiSeries for that range, or else from the single trend that trendOf
 * finds. Labels without any reading still give a card, with a sentence in place of the chart and
 * its dragging hint.
 */
import { ArchiveLineChart } from '@/core/chart/ArchiveLineChart';
import { isReading } from '@/core/chart/chartSeries';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { T } from '@/core/theme/tokens';
import { tpl } from '@/i18n/tpl';

import type { MetricCard, MetricRange } from '../metricCard';
import { metricNameOf, RANGE_LABELS, scaleOf, trendOf } from '../metricPeriods';
import { FootNote, MetricPanel } from './MetricPanel';

type TrendCardProps = { card: MetricCard; range: MetricRange; day: string; nowIndex?: number };

/** How a metric went over the chosen period. */
export function MetricTrendCard({ card, range, day, nowIndex }: TrendCardProps) {
  const { t } = useSettings();
  const { labels, values, extremes } = trendOf(card, range);
  const name = t(metricNameOf(card));
  // The spread comes first so that the translated name and the colour override those of the
  // series; a series without a colour gets gold. Without multiSeries, the one curve also takes the
  // card's scale.
  const series = card.multiSeries?.[range]?.map((one) => ({
    ...one,
    name: t(one.name),
    color: one.color ?? T.gold,
  })) ?? [{ name, color: T.gold, values, extremes, ...scaleOf(card) }];
  // Without labels there is no axis to draw on, so the whole card is left out.
  if (!labels.length) return null;
  // One reading in one series is enough: a curve without readings does not hide another that has
  // some.
  const isMeasured = series.some((one) => one.values.some(isReading));
  return (
    <MetricPanel
      icon="trending-up"
      title={tpl(t, '{name}（{more}）', {
        name: tpl(t, '{name}分布趋势分析', { name }),
        more: t(RANGE_LABELS[range]),
      })}
    >
      {isMeasured ? (
        <>
          <ArchiveLineChart
            labels={labels}
            series={series}
            nowIndex={nowIndex}
            interactive
            trendRange={range}
            anchorDate={day}
          />
          <FootNote text={t('按住图表拖动可查看各时间点数值')} />
        </>
      ) : (
        <Text size="body" tone="sub">
          {t('这段时间没有实测数据')}
        </Text>
      )}
      <FootNote text={card.trendStats && t(card.trendStats)} />
    </MetricPanel>
  );
}
