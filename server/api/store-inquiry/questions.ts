import { numberOf, textsOf } from '@/core/requests/replyFields';
import type { Area } from '../../core/area';
import { readRecord } from '../../inquiry/inquiryRecord';
import { nextQuestions } from '../../inquiry/nextQuestions';
import { storeOf } from '../../stores/storeSessions';

export default {
  'POST /'(call) {
    storeOf(call);
    const { round, covered, summary } = call.body;
    return nextQuestions({
      record: readRecord(call.body),
      round: numberOf(round) ?? 1,
      covered: textsOf(covered),
      isCheck: !!summary,
    });
  },
} satisfies Area;
