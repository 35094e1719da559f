import type { WwqDiagnosticReport } from '@/inquiry/dimension/wwqReport';
import type { Dimension, Examined } from './dimensions';
import { pair } from './pairs';
import { syndromeNamed } from './syndromes';

const DISCLAIMER = pair('以上由记录按规则整理，仅供参考，不构成医疗诊断。');
const DOCTOR = pair('不适持续两周，或突然加重，请去医院');

const STATEMENTS = {
  measured: pair('心率来自戒指实测，脉形由它推出。'),
  'self-reported': pair('依据你当时的自述和录下的音量，本机不分析音色。'),
  derived: pair('照片已存下，本机不识别画面；征象按档案里的体质列出，请对着镜子核一核。'),
  uncollected: pair('这一天没有采集，不作判断。'),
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
      basis: pair('按单项检查的规则得出，没有参考其他检查。'),
    },
    evidence: findings.map(({ label, value, origin: of }) => ({
      label: pair(`${inChinese(label)}：${inChinese(value)}`, `${sayable(label)}：${sayable(value)}`),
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
const sayable = (text: Text) => (typeof text === 'string' ? text : text.en);
