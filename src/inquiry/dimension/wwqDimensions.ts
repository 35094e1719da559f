import type { useSafeRouter } from '@/core/navigation/safeRouter';
import type { ResourceSource } from '@/core/requests/resource';
import type { IconName } from '@/core/screen/Icon';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { WenDiagnosisApi, type WenDiagnosisResult } from '../listening/wenDiagnosisApi';
import { pulseHistory } from '../pulse/pulseApi';
import type { DiagnosisRecord } from '../records/recordsKind';
import { pulseIn } from '../pulse/pulseRecord';

/** By dimension, what the camera photographs for it. */
export const WWQ_CAMERA_PARTS: ReadonlyMap<string, string> = new Map([
  ['qise', 'face'],
  ['shexiang', 'tongue'],
  ['yanxiang', 'eye'],
  ['shouxiang', 'hand'],
  ['taitai', 'posture'],
]);

/** What each of these photos is called. */
export const WANG_PART_LABELS: ReadonlyMap<string, string> = new Map(
  Object.entries(zh({ face: '面象', tongue: '舌象', eye: '眼象', hand: '手象', posture: '体态' })),
);

type Router = ReturnType<typeof useSafeRouter>;
type OpenMeasuring = (router: Router) => void;

/** Where a dimension is measured that no photo shows. */
const WWQ_MEASURE_TARGETS: ReadonlyMap<string, OpenMeasuring> = new Map<string, OpenMeasuring>([
  ['shengyin', (router) => router.push('/wen-diagnosis', { type: 'voice' })],
  ['qiwei', (router) => router.push('/wen-diagnosis', { type: 'smell' })],
  ['maixiang', (router) => router.push('/pulse-diagnosis')],
]);

export function openMeasuring(key: string, router: Router) {
  const mode = WWQ_CAMERA_PARTS.get(key);
  const open = WWQ_MEASURE_TARGETS.get(key);
  if (mode) router.push('/camera', { mode });
  else if (open) open(router);
  else router.push('/vital-checkup');
}

/** One diagnosis as a line. */
export type DiagnosisHistoryRow = {
  id: string;
  measuredAt: string;
  title: string;
  score: number;
  level: string;
};

export type DiagnosisSource = {
  title: string;
  icon: IconName;
  records: '/wen-voice-records' | '/wen-smell-records' | '/pulse-diagnosis-records';
  history: ResourceSource<readonly DiagnosisHistoryRow[]>;
};

const SHOWN = 3;

const asRows = <R extends DiagnosisRecord>(
  source: ResourceSource<readonly R[]>,
  titleOf: (record: R) => string,
): DiagnosisSource['history'] => ({
  ...source,
  key: [...source.key, 'rows'],
  load: async () =>
    (await source.load()).map((record) => ({
      id: record.id,
      measuredAt: record.measuredAt,
      title: titleOf(record),
      score: record.healthScore,
      level: record.healthLevel,
    })),
});

const wenTitle = ({ dominantZangfu, syndrome }: WenDiagnosisResult) =>
  `${tg(dominantZangfu)} · ${tg(syndrome)}`;

/** Where the diagnoses of a dimension are listed. */
export const WWQ_DIAGNOSIS_SOURCES: ReadonlyMap<string, DiagnosisSource> = new Map(
  Object.entries<DiagnosisSource>({
    shengyin: {
      title: zh('声音辨证记录'),
      icon: 'mic-outline',
      records: '/wen-voice-records',
      history: asRows(WenDiagnosisApi.history('voice', SHOWN), wenTitle),
    },
    qiwei: {
      title: zh('气味辨证记录'),
      icon: 'flower-outline',
      records: '/wen-smell-records',
      history: asRows(WenDiagnosisApi.history('smell', SHOWN), wenTitle),
    },
    maixiang: {
      title: zh('脉象辨证记录'),
      icon: 'pulse-outline',
      records: '/pulse-diagnosis-records',
      history: asRows(
        pulseHistory(SHOWN),
        ({ primaryPulse: pulse, syndrome }) => `${pulseIn(tg, pulse)} · ${tg(syndrome)}`,
      ),
    },
  }),
);
