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
import type { VoiceRecordingSummary, WenDiagnosisResult } from '@/inquiry/listening/wenDiagnosisApi';
import { gateFor } from '../advice/gate';
import type { Area, Call } from '../core/area';
import { speakerOf } from '../core/speaker';
import { refuse } from '../core/refuse';
import { LISTENING_IN_ENGLISH } from '../english/listening';
import { syndromeNamed } from '../examinations/syndromes';
import { readSmell } from '../inquiry/smellReading';
import { readVoice } from '../inquiry/voiceReading';
import { keepReading, latestWen, wenPage } from '../inquiry/wenRecords';
import { personOf } from '../person/person';

/** The one that was sent, or the first where it is none of them. */
const oneOf = <Word>(words: readonly Word[], sent: unknown, otherwise = words[0]): Word =>
  words.find((word) => word === sent) ?? otherwise;

/** Its single words stay: the app knows them. */
function toldTo(call: Call) {
  const { isSource, say, all } = speakerOf(call, LISTENING_IN_ENGLISH);
  const { fitting } = gateFor(personOf(call.own));
  return (kept: WenDiagnosisResult): WenDiagnosisResult => {
    const result = { ...kept, recommendations: fitting(kept.recommendations ?? [], String) };
    if (isSource) return result;
    const { evidence, recommendations, fusion } = result;
    const { statement, yinYang, xuShi } = syndromeNamed(result.syndrome);
    return {
      ...result,
      evidence: all(evidence),
      recommendations: all(recommendations),
      fusion: fusion && {
        status: fusion.status,
        syndrome: fusion.syndrome && all(statement.zh),
        yinYang: fusion.yinYang && say(yinYang.zh),
        xuShi: fusion.xuShi && say(xuShi.zh),
      },
    };
  };
}

/** What a guest measures is answered and then forgotten. */
export default {
  'POST /voice-measure'(call) {
    const { own, body } = call;
    const reading = readVoice({
      emotion: oneOf(EMOTIONS, body.emotion),
      speakingRate: numberOf(body.speakingRate) ?? undefined,
      soreThroat: body.soreThroat === true,
      nasalCongestion: body.nasalCongestion === true,
      respiratoryIssue: body.respiratoryIssue === true,
      coughType: textOf(body.coughType),
      recording: recordingOf(body.recording),
    });
    return toldTo(call)(keepReading(own, reading));
  },

  'POST /smell-measure'(call) {
    const { own, body } = call;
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
    return toldTo(call)(keepReading(own, reading));
  },

  'GET /latest'(call) {
    const latest = latestWen(call.own, call.query.type);
    return latest ? toldTo(call)(latest) : null;
  },

  'GET /history': (call) => pageAsked(call).list,

  'GET /records': pageAsked,
} satisfies Area;

function pageAsked(call: Call) {
  const page = wenPage(call.own, call.query);
  return { ...page, list: page.list.map(toldTo(call)) };
}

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
