import type { WwqDiagnosticReport } from '@/inquiry/dimension/wwqReport';
import type { Dimension, Examined } from './dimensions';
import { pair } from './pairs';
import { syndromeNamed } from './syndromes';

const DISCLAIMER = pair(
  '以上由记录按规则整理，仅供参考，不构成医疗诊断。',
  'Put together from your records by rule. For reference only, not a medical diagnosis.',
);
const DOCTOR = pair(
  '不适持续两周，或突然加重，请去医院',
  'See a doctor if discomfort lasts two weeks or suddenly grows',
);

const STATEMENTS = {
  measured: pair(
    '心率来自戒指实测，脉形由它推出。',
    'The ring measured the heart rate; the shape of the pulse follows from it.',
  ),
  'self-reported': pair(
    '依据你当时的自述和录下的音量，本机不分析音色。',
    'It rests on what you said of yourself and on how loud you spoke.',
  ),
  derived: pair(
    '照片已存下，本机不识别画面；征象按档案里的体质列出，请对着镜子核一核。',
    'The photo is kept, but nobody looked at it: the signs are those usual for your constitution. Compare them with the mirror.',
  ),
  uncollected: pair('这一天没有采集，不作判断。', 'Nothing was collected on this day, so nothing is judged.'),
};

/** What one examination says; without one, that there is nothing to say. */
export function reportOn(dimension: Dimension, examined: Examined | undefined): WwqDiagnosticReport {
  const { limits, retest } = dimension;
  const { findings = [], missing = [], origin = 'uncollected', confidence = 0 } = examined ?? {};
  const { statement, coldHeat, xuShi, yinYang, today, longTerm } = syndromeNamed(examined?.syndrome ?? '');
  const named = (isMeant: (origin: string) => boolean) =>
    findings
      .filter((one) => isMeant(one.origin))
      .map(({ label }) => (typeof label === 'string' ? label : label.zh));
  const measured = named((one) => one === 'measured');
  const isCollected = origin !== 'uncollected';
  return {
    dataQuality: {
      origin,
      coverage: measured.length / Math.max(1, findings.length + missing.length),
      qualityScore: confidence,
      statement: STATEMENTS[origin],
      measuredFields: measured,
      derivedFields: [...new Set(named((one) => one === 'derived'))],
      missingFields: missing,
    },
    findings,
    pattern: {
      primary: origin === 'derived' ? statement : (examined?.current ?? statement),
      confidence,
      certainty: confidence >= 0.7 ? 'high' : confidence >= 0.5 ? 'medium' : 'low',
      secondary: [],
      basis: pair('按单项检查的规则得出，没有参考其他检查。', 'By the rules of this one examination alone.'),
    },
    evidence: findings.map(({ label, value, origin: of }) => ({
      label: pair(`${inChinese(label)}：${inChinese(value)}`, `${inEnglish(label)}: ${inEnglish(value)}`),
      weight: of === 'measured' ? 0.6 : of === 'self-reported' ? 0.4 : 0.2,
      direction: of === 'derived' ? 'neutral' : 'supports',
      origin: of,
    })),
    syndrome: { statement, coldHeat, xuShi, yinYang },
    needsFourExams: limits,
    recommendations: {
      today: isCollected ? [today] : [],
      longTerm: isCollected ? [longTerm] : [],
      retest: [retest],
      medical: [DOCTOR],
    },
    disclaimer: DISCLAIMER,
  };
}

type Text = string | { zh: string; en: string };
const inChinese = (text: Text) => (typeof text === 'string' ? text : text.zh);
const inEnglish = (text: Text) => (typeof text === 'string' ? text : text.en);
