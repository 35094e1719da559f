import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { inReadersClock } from '@/i18n/timeOfDay';

import { MetricPanel } from './MetricPanel';

/** What a day comes to, in words: for every metric, under a title of its own. */
export function StressAnalysisCard({ text, title }: { text: string; title?: string }) {
  const { t } = useSettings();
  return (
    <MetricPanel icon="analytics" title={title ?? t('压力分析')}>
      <Text size="body">{inReadersClock(text)}</Text>
    </MetricPanel>
  );
}
