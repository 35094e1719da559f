import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { constitution25 } from '@/almanac/constitutions25';
import { inquiriesOf } from '../archive/inquiries';
import { reportOf, type FullAnalysis } from '../archive/inquiryReport';
import { personaOf } from '../archive/persona';
import type { Area, Call } from '../core/area';
import { speakerOf } from '../assistant/talk/conversations';
import { analyze } from '../inquiry/analysis';
import type { InquiryRecord } from '../inquiry/inquiryRecord';
import { nextQuestions } from '../inquiry/nextQuestions';
import type { LifeState } from '../archive/lifeState';
import type { Profile } from '../archive/profile';
import type { OwnRecords } from '../core/records';

export default {
  'POST /questions': (call) =>
    nextQuestions({
      record: recordOf(speakerOf(call), call.body),
      round: Number(call.body.round) || 1,
      covered: textsOf(call.body.covered),
      isCheck: false,
    }),

  /** The report is kept, and so is what it says of the user's state. */
  'POST /analyze'(call) {
    const own = speakerOf(call);
    const analysis = analyze(recordOf(own, call.body), new Date()) as FullAnalysis;
    const { jing, qi, shen, constitution, constitution25Key: typeKey } = analysis;
    own.one<LifeState>('life-state').write({ jing: jing.score, qi: qi.score, shen: shen.score });
    const report = reportOf(analysis, call.body);
    const { id } = inquiriesOf(own).put({ constitution, typeKey, report });
    const type = constitution25(typeKey);
    return { id, report, constitution: type && personaOf(type) };
  },
} satisfies Area;

/** The interview sends what was found in words; who the user is stands in their profile. */
function recordOf(
  own: OwnRecords,
  { findings, voiceFindings, smellFindings, answers }: Call['body'],
): InquiryRecord {
  const { gender = '', height, weight, birth_time: born = '' } = own.one<Profile>('profile').read() ?? {};
  const birth = parseBirthText(born);
  const found = [findings, voiceFindings, smellFindings].flatMap(textsOf);
  return {
    customerId: born,
    gender,
    note: '',
    height: Number(height) || undefined,
    weight: Number(weight) || undefined,
    chart: birth?.hasTime ? calcBazi(new Date(birth.iso)) : undefined,
    // Each text is an aspect of its own.
    signs: found.map((text) => ({ slot: '', k: text, f: text, t: '' })),
    answers: recordsOf(answers).map(({ q, a }) => ({ q: textOf(q), a: textOf(a) })),
  };
}
