import { View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Group } from '@/core/screen/settingsKit';
import { tpl } from '@/i18n/tpl';

import { CycleFact, Hint, cycleStyles as parts } from './cycleParts';
import type { MenstrualPrediction } from './cycleRecords';

/** What her notes let expect. */
export function CycleForecast({ prediction }: { prediction: MenstrualPrediction | null }) {
  const { t } = useSettings();
  const { fertileWindow, ovulation, safePeriod, averageCycleLength, averagePeriodLength } = prediction ?? {};
  const span = (days: MenstrualPrediction['safePeriod']) =>
    days ? `${days.from} ${t('至')} ${days.to}` : '--';
  const mean = (length: number | null | undefined) =>
    length ? tpl(t, '{n} 天', { n: length }) : t('暂无足够数据');
  return (
    <Group title={t('周期预测')}>
      <View style={parts.content}>
        <CycleFact label={t('易孕窗口')} value={span(fertileWindow)} />
        <CycleFact label={t('排卵日')} value={ovulation || '--'} />
        <CycleFact label={t('安全期')} value={span(safePeriod)} />
        <CycleFact label={t('平均周期')} value={mean(averageCycleLength)} />
        <CycleFact label={t('平均行经')} value={mean(averagePeriodLength)} />
        <Hint text={t('预测仅供参考，不能作为避孕依据')} />
      </View>
    </Group>
  );
}
