import { useState } from 'react';

import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { unitIn } from '@/i18n/units';
import { zh } from '@/i18n/zh';
import { hasAnyVital, type SleepVitals } from '@/ring/sync/sleepVitals';

import { MetricFigures } from '../cards/MetricFigures';
import { MetricPanel } from '../cards/MetricPanel';

type Tab = {
  key: 'heartRate' | 'bloodOxygen' | 'temperature' | 'hrv';
  label: string;
  average: string;
  range: string;
  unit: string;
  decimals: 0 | 1;
};

const TABS: readonly Tab[] = zh([
  { key: 'heartRate', label: '心率', average: '平均心率', range: '心率范围', unit: 'bpm', decimals: 0 },
  { key: 'bloodOxygen', label: '血氧', average: '平均血氧', range: '血氧范围', unit: '%', decimals: 1 },
  { key: 'temperature', label: '体温', average: '平均体温', range: '体温范围', unit: '℃', decimals: 1 },
  { key: 'hrv', label: 'HRV', average: '平均 HRV', range: 'HRV 范围', unit: 'ms', decimals: 0 },
]);

const isThere = (value: number | null | undefined): value is number => Number.isFinite(value);

/** What the ring read during a night, one vital sign at a time. */
export function SleepVitalsCard({ vitals }: { vitals: SleepVitals | null }) {
  const { t, resolvedLanguage } = useSettings();
  const [chosen, setChosen] = useState<Tab>(TABS[0]);
  const { avg, min, max, n } = vitals?.[chosen.key] ?? { avg: null, min: null, max: null, n: 0 };
  const hasSamples = hasAnyVital(vitals);
  const unit = unitIn(chosen.unit, resolvedLanguage);
  const told = (value: number | null) => (isThere(value) ? value.toFixed(chosen.decimals) : '--');
  const hasRange = isThere(min) && isThere(max);

  return (
    <MetricPanel
      icon="pulse"
      title={t('睡眠体征分析')}
      aside={
        hasSamples && (
          <Text size="note" tone="sub">
            {tpl(t, '本夜 {n} 条样本', { n: vitals?.sampleCount ?? 0 })}
          </Text>
        )
      }
    >
      <Segments
        areTabs
        options={TABS}
        nameOf={({ label }) => t(label)}
        isChosen={(tab) => tab === chosen}
        onChoose={setChosen}
      />
      <MetricFigures
        figures={[
          {
            caption: t(chosen.average),
            value: told(avg),
            unit: isThere(avg) ? unit : undefined,
            isMissing: !isThere(avg),
          },
          {
            caption: t(chosen.range),
            value: hasRange ? `${told(min)}–${told(max)}` : '--',
            unit: isThere(min) ? unit : undefined,
            isMissing: !isThere(min),
          },
        ]}
      />
      <Text size="note" tone="sub">
        {!hasSamples
          ? t('本夜无体征样本，佩戴戒指入睡后下次同步自动记录')
          : n > 0
            ? tpl(t, '本夜 {n} 个有效样本 · 不含白天数据', { n })
            : t('该页签本夜无有效样本')}
      </Text>
    </MetricPanel>
  );
}
