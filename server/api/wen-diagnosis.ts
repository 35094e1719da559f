import { fieldsOf, numberOf, textOf, textsOf } from '@/core/requests/replyFields';
import {
  EMOTIONS,
  MOST_SYMPTOMS,
  SMELL_INTENSITY_OPTIONS,
  SMELL_ONSETS,
  SMELL_SOURCES,
  SMELL_SYMPTOM_OPTIONS,
  SMELL_TYPES,
} from '@/inquiry/listening/examinationWords';
import type { VoiceRecordingSummary } from '@/inquiry/listening/wenDiagnosisApi';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { readSmell } from '../inquiry/smellReading';
import { readVoice } from '../inquiry/voiceReading';
import { keepReading, wenDiagnoses } from '../inquiry/wenRecords';

const LONGEST_PAGE = 100;

/** The one that was sent, or the first where it is none of them. */
const oneOf = <Word>(words: readonly Word[], sent: unknown, otherwise = words[0]): Word =>
  words.find((word) => word === sent) ?? otherwise;

const countOf = (sent: string | undefined, otherwise: number) => {
  const count = Math.floor(Number(sent ?? otherwise));
  return count >= 0 ? count : otherwise;
};

/** What a guest measures is answered and then forgotten. */
export default {
  'POST /voice-measure': ({ own, body }) =>
    keepReading(
      own,
      readVoice({
        emotion: oneOf(EMOTIONS, body.emotion),
        speakingRate: numberOf(body.speakingRate) ?? undefined,
        soreThroat: body.soreThroat === true,
        nasalCongestion: body.nasalCongestion === true,
        respiratoryIssue: body.respiratoryIssue === true,
        coughType: textOf(body.coughType),
        recording: recordingOf(body.recording),
      }),
    ),

  'POST /smell-measure'({ own, body }) {
    const smellType = SMELL_TYPES.find((type) => type === body.smellType) ?? refuse(400, '请选择气味类型');
    const intensities = SMELL_INTENSITY_OPTIONS.map(({ value }) => value);
    const told = textsOf(body.symptoms);
    const reading = readSmell({
      smellType,
      intensity: oneOf(intensities, body.intensity, 0.55),
      source: oneOf(SMELL_SOURCES, body.source),
      onset: oneOf(SMELL_ONSETS, body.onset),
      symptoms: SMELL_SYMPTOM_OPTIONS.filter((symptom) => told.includes(symptom)).slice(0, MOST_SYMPTOMS),
    });
    return keepReading(own, reading);
  },

  'GET /latest': ({ own, query }) => wenDiagnoses(own, query.type).at(0) ?? null,

  'GET /history': ({ own, query }) =>
    wenDiagnoses(own, query.type).slice(0, Math.min(LONGEST_PAGE, countOf(query.limit, 5))),

  'GET /records'({ own, query }) {
    const all = wenDiagnoses(own, query.type);
    const offset = countOf(query.offset, 0);
    const end = offset + Math.min(LONGEST_PAGE, countOf(query.limit, 20));
    return { list: all.slice(offset, end), total: all.length, hasMore: end < all.length };
  },
} satisfies Area;

function recordingOf(sent: unknown): VoiceRecordingSummary | undefined {
  const { durationSec, avgDb, peakDb } = fieldsOf(sent);
  const seconds = numberOf(durationSec);
  if (seconds === null) return undefined;
  const [average, peak] = [numberOf(avgDb), numberOf(peakDb)];
  return {
    durationSec: Math.max(0, Math.round(seconds)),
    ...(average !== null && peak !== null && { avgDb: average, peakDb: peak }),
  };
}
