import { BANDS } from '@/hearing/danger/vitalBands';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { pulseModel } from '@/reckoning/engine/pulseModel';

import { PULSE_SPOT, pulseFindings, type PulseDiagnosisRecord } from './pulseRecord';

const LOCAL = 'local-';

/** It was reckoned on this phone and is kept nowhere. */
export const isLocalPulse = ({ id }: PulseDiagnosisRecord): boolean => id.startsWith(LOCAL);

/** What a heart rate alone says of the pulse, for when the service cannot be reached; nothing without one. */
export function buildLocalPulseRecord(
  heartRate: number | null,
  now = new Date(),
): PulseDiagnosisRecord | undefined {
  if (!heartRate || heartRate <= 0) return undefined;
  const pulse = pulseModel({
    rate: heartRate,
    strength: 0.6,
    tension: 0.5,
    regularity: 1,
    depth: PULSE_SPOT.depthPressure,
  });
  const [, is, say] = BANDS.heartRate.all.find(([below]) => heartRate < below)!;
  return {
    ...pulseFindings(pulse),
    id: `${LOCAL}${now.getTime()}`,
    measuredAt: now.toISOString(),
    position: PULSE_SPOT.position,
    combinedSyndrome: null,
    conclusion: tg('网络不通，结果由本机推演，没有保存。联网后请再测一次。'),
    recommendations: [
      ...(is === '正常' ? [] : [tg(say)]),
      tpl(tg, '脉象以{primary}为主，脏腑定位{organ}，建议结合望诊与问诊合参', {
        primary: pulse.top[0].name,
        organ: pulse.zangfu.primary,
      }),
      ...(is === '正常' ? [tg('保持规律作息与情绪平稳，避免过劳与熬夜，以养胃气')] : []),
      tg('本结果仅供参考，不构成医疗诊断；持续异常请及时就医'),
    ],
  };
}
