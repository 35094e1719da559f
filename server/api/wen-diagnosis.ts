import { fieldsOf, numberOf, textOf } from '@/core/requests/replyFields';
import type { Area, Call } from '../core/area';
import { readVoice, type VoiceResult } from '../inquiry/voiceReading';

const resultsOf = ({ own }: Call) => own.many<VoiceResult>('wen-diagnoses');

export default {
  'POST /voice-measure'(call) {
    const { emotion, speakingRate, recording } = call.body;
    const result = readVoice({
      emotion: textOf(emotion) || '平静',
      speakingRate: numberOf(speakingRate) ?? undefined,
      durationSec: numberOf(fieldsOf(recording).durationSec) ?? 0,
    });
    const { created_at, updated_at, ...stored } = resultsOf(call).put(result);
    return { ...stored, measuredAt: created_at };
  },

  'GET /latest'(call) {
    const { type } = call.query;
    const latest = resultsOf(call)
      .list()
      .find((result) => !type || result.type === type);
    return latest && { ...latest, measuredAt: latest.created_at };
  },
} satisfies Area;
