/*
 * Runs past inquiries through the real analysis instead of storing finished results. For each one
 * the findings and answers are analysed as of their own date, the report is built from the
 * analysis, and both the inquiry and its three scores are stored under that date. The list runs
 * from oldest to latest, and so do the writes.
 */
import { inquiriesOf } from '../archive/inquiries';
import { reportOf, type FullAnalysis } from '../archive/inquiryReport';
import { noteExamination } from '../archive/scores/lifeScores';
import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { analyze } from '../inquiry/analysis';
import type { Profile } from '../archive/profile';
import { daysAgo, type Sample } from '../household/household';

/** What was seen and said each time, the latest last. */
const INQUIRIES = [
  {
    at: daysAgo(96, '20:35'),
    findings: ['舌质红，舌尖更明显：体内有热', '目周眼下淡青：睡得不少也觉得疲乏', '唇色偏淡：气血略虚'],
    answers: [
      { q: '最近睡得怎样？', a: '入睡慢，梦多' },
      { q: '一年里感冒几次？', a: '易感冒，气短' },
    ],
  },
  {
    at: daysAgo(47, '09:20'),
    findings: ['舌质颜色偏浅：舌淡多见于气血不足'],
    answers: [{ q: '到了下午，你的精神通常怎样？', a: '乏力，想坐着' }],
  },
  {
    at: daysAgo(12, '21:10'),
    findings: ['舌体边缘有齿痕：脾气虚，运化乏力', '面色萎黄，光泽略少：脾胃化生的气血不够用'],
    voiceFindings: ['闻诊·声音：主脏腑肺，证型肺气略虚', '闻诊·声音依据：语速每分钟约 100 字，偏慢'],
    smellFindings: ['闻诊·气味：香气（芬芳 / 甜香·口气·间歇·强度轻微）'],
    answers: [
      { q: '到了下午，你的精神通常怎样？', a: '乏力，想坐着' },
      { q: '一年里感冒几次？', a: '易感冒，气短' },
    ],
  },
];

const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const birth = parseBirthText(own.one<Profile>('profile').read()?.birth_time ?? '');
  // A chart needs the hour of birth. Without a stored birth text, or with one that lacks the time,
  // chart stays undefined and the analysis goes on without it.
  const chart = birth?.hasTime ? calcBazi(new Date(birth.iso)) : undefined;
  for (const { at, ...examined } of INQUIRIES) {
    const { answers } = examined;
    // Only findings become signs for the analysis; voiceFindings and smellFindings reach the
    // report alone, through examined.
    const signs = examined.findings.map((text) => ({ slot: '', k: text, f: text, t: '' }));
    const record = { customerId: userId, gender: '女', note: '', signs, answers, chart };
    const analysis = analyze(record, new Date(at)) as FullAnalysis;
    const { constitution, constitution25Key: typeKey, jing, qi, shen } = analysis;
    const report = reportOf(analysis, examined);
    inquiriesOf(own).put({ constitution, typeKey, report }, { at });
    noteExamination(own, { jing: jing.score, qi: qi.score, shen: shen.score }, new Date(at));
  }
};

export default fill;
