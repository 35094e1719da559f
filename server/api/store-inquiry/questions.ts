import { numberOf, textsOf } from '@/core/requests/replyFields';
import type { Area } from '../../core/area';
import { cautionQuestionsFor } from '../../inquiry/cautions';
import { readRecord } from '../../inquiry/inquiryRecord';
import { nextQuestions } from '../../inquiry/nextQuestions';
import { storeOf } from '../../stores/storeSessions';

export default {
  'POST /'(call) {
    storeOf(call);
    const { round, covered, summary } = call.body;
    const record = readRecord(call.body);
    const next = nextQuestions({
      record,
      round: numberOf(round) ?? 1,
      covered: textsOf(covered),
      isCheck: !!summary,
    });
    if (summary || round !== 1) return next;
    return { ...next, questions: [...next.questions, ...cautionQuestionsFor(record)] };
  },
} satisfies Area;
