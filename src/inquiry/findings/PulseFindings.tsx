import type { ReactElement } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { tpl } from '@/i18n/tpl';

import type { PulseDiagnosisRecord } from '../pulse/pulseRecord';
import { FindingCard, FindingLines } from './FindingCard';
import { FindingTag, FindingTags } from './FindingTags';
import { PulseFeatureCells } from './PulseFeatureCells';

/** Where the pulse points to, what of it, and which pulses say so. */
export function ZangfuTags({ zangfu }: Pick<PulseDiagnosisRecord, 'zangfu'>) {
  const { t } = useSettings();
  if (!zangfu) return null;
  return (
    <FindingTags>
      <FindingTag text={tpl(t, '病位 {name}', { name: zangfu.primary })} />
      {!!zangfu.secondary && <FindingTag text={tpl(t, '兼及 {name}', { name: zangfu.secondary })} />}
      {zangfu.pulseRelated?.map((name) => (
        <FindingTag key={name} isSoft text={tpl(t, '脉应 {name}', { name })} />
      ))}
    </FindingTags>
  );
}

type PulseFindingsProps = {
  record: PulseDiagnosisRecord;
  /** Draws how likely one pulse is, from 0 to 1. */
  renderPulse: (item: { name: string; score: number }) => ReactElement;
};

/** The likeliest pulses, what the pulse was like, and what does good. */
export function PulseFindings({ record, renderPulse }: PulseFindingsProps) {
  const { t } = useSettings();
  const { topPulses, features, recommendations } = record;
  return (
    <>
      {!!topPulses?.length && (
        <FindingCard
          icon="stats-chart-outline"
          title={tpl(t, '脉象辨识（Top {n}）', { n: topPulses.length })}
        >
          {topPulses.map(renderPulse)}
        </FindingCard>
      )}
      {features && (
        <FindingCard icon="pulse-outline" title={t('脉象特征')}>
          <PulseFeatureCells record={record} />
        </FindingCard>
      )}
      {!!recommendations?.length && (
        <FindingCard icon="leaf-outline" title={t('调养建议')}>
          <FindingLines texts={recommendations} />
        </FindingCard>
      )}
    </>
  );
}
