import { hasManualEntry } from '@/checkup/metricTrust';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { MetricPanel } from '../cards/MetricPanel';
import type { MetricCard, MetricRange } from '../metricCard';
import { trendOf } from '../metricPeriods';

type NoRecordCardProps = { metric: string; card: MetricCard; range: MetricRange };

/** Says how values come about that no ring can sense, while there are none. */
export function NoRecordCard({ metric, card, range }: NoRecordCardProps) {
  const { t } = useSettings();
  const isBacked = card.manualBacked || hasManualEntry(metric);
  if (isBacked && trendOf(card, range).values.length > 0) return null;
  return (
    <MetricPanel icon="document-text" title={t('暂无实测记录')}>
      <Text size="body">{t('使用外部设备测量后，点击底部「录入读数」')}</Text>
      <Text size="note" tone="sub">
        {t('智能戒指无此项传感器；录入后按真实记录生成 日 / 周 / 月 / 年 趋势，不估算、不插值')}
      </Text>
    </MetricPanel>
  );
}
