import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { Bar } from '../findings/Bar';
import { FindingCard } from '../findings/FindingCard';
import { FindingTag, FindingTags } from '../findings/FindingTags';
import { PulseFindings, ZangfuTags } from '../findings/PulseFindings';
import { PULSE_RECORDS } from '../pulse/pulseApi';
import type { PulseDiagnosisRecord } from '../pulse/pulseRecord';
import { DiagnosisRecordsScreen } from './DiagnosisRecordsScreen';
import { RecordHero } from './DetailModal';
import type { RecordsKind } from './recordsKind';
import { feltAt, pulseIn } from '../pulse/pulseRecord';

const PULSE: RecordsKind<PulseDiagnosisRecord> = {
  title: zh('切 · 脉象记录'),
  icon: 'pulse-outline',
  source: PULSE_RECORDS,
  route: '/pulse-diagnosis',
  none: {
    title: zh('暂无脉诊测量记录'),
    text: zh('完成一次「切 · 脉象」测量后，辨证结果将自动留存于此'),
  },
  latest: {
    label: zh('最近脉象'),
    of: ({ primaryPulse }, t) => pulseIn(t, primaryPulse),
  },
  rowOf: (record, t) => ({
    badge: record.primaryPulse,
    title: `${pulseIn(t, record.primaryPulse)} · ${t(record.syndrome)}`,
    meta: `${feltAt(t, record)} · ${tpl(t, '心率 {rate}', { rate: record.heartRate })}`,
  }),
  Detail: PulseDetail,
};

export const PulseDiagnosisRecordsScreen = () => <DiagnosisRecordsScreen kind={PULSE} />;

function PulseDetail({ record }: { record: PulseDiagnosisRecord }) {
  const { t } = useSettings();
  const { primaryPulse, syndrome, combinedSyndrome } = record;
  return (
    <>
      <RecordHero
        record={record}
        badge={primaryPulse}
        title={`${pulseIn(t, primaryPulse)} · ${t(syndrome)}`}
        text={`${tpl(t, '置信度 {pct}%', { pct: Math.round(record.primaryConfidence * 100) })} · ${feltAt(t, record)}`}
      />
      <FindingCard icon="document-text-outline" title={t('辨证结论')}>
        <Text size="body">{record.conclusion}</Text>
        {combinedSyndrome && (
          <FindingTags>
            <FindingTag text={tpl(t, '复合脉 {name}', { name: combinedSyndrome.syndrome })} />
          </FindingTags>
        )}
        <ZangfuTags zangfu={record.zangfu} />
      </FindingCard>
      <PulseFindings
        record={record}
        renderPulse={({ name, score }) => (
          <Bar key={name} name={pulseIn(t, name)} value={score} highlight={name === primaryPulse} />
        )}
      />
    </>
  );
}
