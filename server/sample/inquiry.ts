import { inquiriesOf } from '../archive/inquiries';
import { reportOf, type FullAnalysis } from '../archive/inquiryReport';
import { noteExamination } from '../archive/scores/lifeScores';
import { analyze } from '../inquiry/analysis';
import { daysAgo, type Sample } from '../household/fillSamples';

const FINDINGS = { findings: ['舌淡，边有齿痕', '面色萎黄，光泽略少'], visionNote: '自然光下拍摄' };

const fill: Sample = ({ records, userId }) => {
  const answers = [
    { q: '到了下午，你的精神通常怎样？', a: '乏力，想坐着' },
    { q: '一年里感冒几次？', a: '易感冒，气短' },
  ];
  const signs = FINDINGS.findings.map((text) => ({ slot: '', k: text, f: text, t: '' }));
  const record = { customerId: userId, gender: '女', note: '', signs, answers };
  const analysis = analyze(record, new Date()) as FullAnalysis;
  const { constitution, constitution25Key: typeKey, jing, qi, shen } = analysis;
  const report = reportOf(analysis, FINDINGS);
  const own = records.of(userId);
  const at = daysAgo(12, '21:10');
  inquiriesOf(own).put({ constitution, typeKey, report }, { at });
  noteExamination(own, { jing: jing.score, qi: qi.score, shen: shen.score }, new Date(at));
};

export default fill;
