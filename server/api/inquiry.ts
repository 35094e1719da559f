import { ageAt } from '@/almanac/age';
import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { constitution25 } from '@/almanac/constitutions25';
import { numberOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { memberAsked } from '../archive/family';
import { gateFor } from '../advice/gate';
import { healthTold } from '../person/healthTold';
import { personOf, unfitOf } from '../person/person';
import { inquiriesOf, type Inquiry } from '../archive/inquiries';
import { reportOf, type FullAnalysis } from '../archive/inquiryReport';
import { personaFor } from '../reckoning/persona';
import { sayOfTypes } from '../archive/temperaments/sayOfTypes';
import type { Area, Call } from '../core/area';
import { speakerOf } from '../core/speaker';
import { refuse } from '../core/refuse';
import { analyze } from '../inquiry/analysis';
import { contextOf } from '../life/contextOf';
import type { InquiryRecord } from '../inquiry/inquiryRecord';
import { isTelling, NOTHING_TOLD } from '../inquiry/judge';
import { nextQuestions } from '../inquiry/nextQuestions';
import { SYNDROMES_IN_ENGLISH } from '../english/examinations';
import { QUESTIONS_IN_ENGLISH } from '../english/questions';
import { KEPT_REPORT_IN_ENGLISH } from '../english/report';
import { FINDINGS, SIGNS_IN_ENGLISH } from '../english/signs';
import { QUESTION_BANK } from '../inquiry/questionBank';
import type { Profile } from '../archive/profile';
import { tellOfReport } from '../archive/tellOfReport';
import { noteExamination } from '../archive/scores/lifeScores';
import { earn } from '../points/pointsBook';

export default {
  'GET /context'(call) {
    if (!call.header('x-session')) return { meta: { identity: 'anonymous' } };
    return contextOf(memberAsked(call), new Date(), speakerOf(call).say);
  },

  'DELETE /reports/:id': ({ mine, params }) => inquiriesOf(mine).remove(params.id),

  /** Only whose it is can read it. */
  'GET /reports/:id'(call) {
    const { typeKey, report } = inquiriesOf(call.mine).get(call.params.id);
    const type = constitution25(typeKey);
    return {
      report: toldTo(call, report),
      constitution: type
        ? personaFor(type, { gate: gateFor(personOf(call.own)), say: sayOfTypes(call) })
        : null,
    };
  },

  'POST /questions'(call) {
    const round = numberOf(call.body.round) ?? 1;
    const reply = nextQuestions({
      record: recordOf(call),
      round,
      covered: textsOf(call.body.covered),
      isCheck: false,
      isOnPhone: true,
    });
    return speakerOf(call, QUESTIONS_IN_ENGLISH).all(reply);
  },

  /** The report is kept, and so is what it says of the user's state. Out of nothing there is none. */
  'POST /analyze'(call) {
    const own = call.own;
    const record = recordOf(call);
    if (!isTelling(record)) return refuse(422, NOTHING_TOLD);
    const now = new Date();
    const analysis = analyze(record, now) as FullAnalysis;
    const answered = record.answers.map(({ a }) => a);
    const suggestions = gateFor(personOf(own, now), answered).fitting(analysis.suggestions, String);
    const { jing, qi, shen, constitution, constitution25Key: typeKey } = analysis;
    noteExamination(own, { jing: jing.score, qi: qi.score, shen: shen.score });
    earn(own, 'inquiry');
    const report = reportOf({ ...analysis, suggestions }, { ...call.body, answers: record.answers });
    const told = answered.filter((a) => unfitOf({}, [a]).bans.length > 0).join('；');
    const { id } = inquiriesOf(own).put({ constitution, typeKey, report, told });
    if (!own.isGuest) tellOfReport(own, '问诊报告已生成');
    const type = constitution25(typeKey);
    return {
      id,
      report: toldTo(call, report),
      constitution: type && personaFor(type, { gate: gateFor(personOf(own)), say: sayOfTypes(call) }),
    };
  },
} satisfies Area;

const toldTo = (call: Call, report: Inquiry['report']) => speakerOf(call, KEPT_REPORT_IN_ENGLISH).all(report);

/** Answers that tell nothing of the person. */
const UNTOLD = /^(不确定|不知道|说不清|跳过)?[。！]?$/;

/** The interview sends what was found in words; who the user is stands in their profile. */
function recordOf(call: Call): InquiryRecord {
  const { own, body } = call;
  const { gender = '', height, weight, birth_time: born = '' } = own.one<Profile>('profile').read() ?? {};
  const birth = parseBirthText(born);
  const signs = speakerOf(call, SIGNS_IN_ENGLISH);
  const found = [body.findings, body.voiceFindings, body.smellFindings]
    .flatMap(textsOf)
    .map((text) => signs.heard(text, FINDINGS) ?? text);
  return {
    customerId: born,
    gender,
    note: '',
    health: healthTold(own),
    age: birth ? ageAt(birth.iso, new Date()) : undefined,
    height: Number(height) || undefined,
    weight: Number(weight) || undefined,
    chart: birth?.hasTime ? calcBazi(new Date(birth.iso)) : undefined,
    // Each text is an aspect of its own.
    signs: found.map((text) => ({ slot: '', k: text, f: text, t: syndromesIn(call, text) })),
    answers: recordsOf(body.answers)
      .map(({ q, a }) => answerOf(call, { q: textOf(q), a: textOf(a).trim() }))
      .filter(({ a }) => !UNTOLD.test(a)),
  };
}

/** What a voice or a smell pointed to stands in a line of the app, in the reader's words. */
function syndromesIn(call: Call, line: string): string {
  const { say } = speakerOf(call);
  return Object.keys(SYNDROMES_IN_ENGLISH)
    .filter((name) => line.includes(say(name)))
    .join('，');
}

/** What was chosen, as the rules know it. Words of one's own stay. */
function answerOf(call: Call, { q, a }: InquiryRecord['answers'][number]): InquiryRecord['answers'][number] {
  const { heard } = speakerOf(call, QUESTIONS_IN_ENGLISH);
  const question = QUESTION_BANK.find(({ text }) => heard(q, [text]));
  return { q: question?.text ?? q, a: heard(a, question?.options ?? []) ?? a };
}
