import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import type { PagesSource } from '@/core/requests/usePages';

import type { SmellIntensity, SmellOnset, SmellSource, SmellSymptom, SmellType } from './examinationWords';

/** Listening to a voice, or naming a smell. */
export type ExaminationType = 'voice' | 'smell';

/** What the app measured of a recording. Its levels, in decibels below the loudest, are there together or not at all. */
export type VoiceRecordingSummary = {
  /** 0 when nothing could be recorded. */
  durationSec: number;
  avgDb?: number;
  peakDb?: number;
};

export type VoiceMeasureRequest = {
  emotion: string;
  /** Characters a minute. */
  speakingRate?: number;
  soreThroat?: boolean;
  nasalCongestion?: boolean;
  respiratoryIssue?: boolean;
  /** Empty without a cough. */
  coughType?: string;
  recording?: VoiceRecordingSummary;
};

export type SmellMeasureRequest = {
  smellType: SmellType;
  intensity: SmellIntensity;
  source: SmellSource;
  onset: SmellOnset;
  symptoms: readonly SmellSymptom[];
};

/** What was found in a voice, or what was told of a smell. */
export type WenFeature = {
  /** Shares of a hundred, by tone. */
  energyDistribution?: Readonly<Record<string, number>> | null;
  wuyinDominant?: string | null;
  voiceQuality?: string | null;
  emotionalTone?: string | null;
  /** In hertz. */
  pitch?: number | null;
  speakingRate?: number | null;
  smellType?: string | null;
  source?: string | null;
  onset?: string | null;
  intensity?: number | null;
};

/** The latest voice and the latest smell read together. */
export type WenFusion = {
  /** `FUSED`, or "none" as long as one of the two is missing. */
  status: string;
  syndrome: string;
  yinYang?: string | null;
  xuShi?: string | null;
  recommendation?: string | null;
};

/** One diagnosis, as a measurement returns it and as it is kept. The service may leave out any list or map. */
export type WenDiagnosisResult = {
  id: string;
  type: ExaminationType;
  measuredAt: string;
  dominantZangfu: string;
  syndrome: string;
  healthScore: number;
  healthLevel: string;
  /** From 0 to 1. */
  confidence: number;
  /** From 0 to 1, by organ. */
  zangfuScores?: Readonly<Record<string, number>> | null;
  feature?: WenFeature | null;
  evidence?: readonly string[] | null;
  recommendations?: readonly string[] | null;
  fusion?: WenFusion | null;
};

const AREA = '/wen-diagnosis';
const WEN_RECORDS = ['wen-diagnosis'];

async function measure(path: string, body: VoiceMeasureRequest | SmellMeasureRequest) {
  const result = await callServer<WenDiagnosisResult | null>(`${AREA}/${path}`, { body });
  void markStale(WEN_RECORDS);
  return result;
}

/** The listening and smelling diagnoses of whoever is signed in; a measurement is kept as soon as it is answered. */
export const WenDiagnosisApi = {
  measureVoice: (request: VoiceMeasureRequest) => measure('voice-measure', request),
  measureSmell: (request: SmellMeasureRequest) => measure('smell-measure', request),

  latest: (type: ExaminationType) =>
    ownResource([...WEN_RECORDS, 'latest', type], () =>
      callServer<WenDiagnosisResult | null>(`${AREA}/latest`, { query: { type } }),
    ),

  /** The newest ones first. */
  history: (type: ExaminationType, limit: number) =>
    ownResource([...WEN_RECORDS, 'history', type, limit], async () => {
      const list = await callServer<readonly WenDiagnosisResult[] | null>(`${AREA}/history`, {
        query: { type, limit },
      });
      return Array.isArray(list) ? (list as readonly WenDiagnosisResult[]) : [];
    }),

  records: (type: ExaminationType, pageSize = 20): PagesSource<WenDiagnosisResult, WenRecordsPage> => ({
    key: [...WEN_RECORDS, 'records', type, pageSize],
    load: async (page) => {
      const query = { type, offset: page * pageSize, limit: pageSize };
      const reply = await callServer<RecordsReply | null>(`${AREA}/records`, { query });
      const items = reply?.list ?? [];
      return { items, hasMore: !!reply?.hasMore, total: reply?.total ?? items.length };
    },
    idOf: ({ id }) => id,
    isOwn: true,
  }),
};

type RecordsReply = { list?: readonly WenDiagnosisResult[] | null; total?: number; hasMore?: boolean };
export type WenRecordsPage = { items: readonly WenDiagnosisResult[]; hasMore: boolean; total: number };
