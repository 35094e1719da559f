import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { MetricFigures } from '../cards/MetricFigures';
import { MetricPanel } from '../cards/MetricPanel';
import { fmtSpan } from './sleepFigures';

type SleepOverviewCardProps = {
  asleepMin: number | null;
  /** The ring does not tell them yet. */
  napMin?: number | null;
  wakeCount?: number;
};

export function SleepOverviewCard({ asleepMin, napMin, wakeCount }: SleepOverviewCardProps) {
  const { t } = useSettings();
  const naps = t('小睡由戒指固件识别，暂未提供');
  return (
    <MetricPanel icon="moon" title={t('睡眠概况')}>
      <MetricFigures
        size="heading"
        figures={[
          { caption: t('总睡眠'), value: fmtSpan(asleepMin, t), icons: ['moon'] },
          {
            caption: t('小睡'),
            value: fmtSpan(napMin, t),
            icons: ['sunny'],
            isMissing: napMin === undefined || napMin === null,
          },
        ]}
      />
      <Text size="note" tone="sub">
        {wakeCount === undefined ? naps : `${tpl(t, '夜醒 {n} 次', { n: wakeCount })} · ${naps}`}
      </Text>
    </MetricPanel>
  );
}
