import { BANDS_RISK4 } from '../content/palette';
import { metricsOf, weightedLife } from '../model/metrics';
import type { ReportDoc, RiskLevel } from '../model/reportDoc';
import type { ReportTable } from './reportTable';

export const NO_LIFE_SCORES =
  '本次没有完成四诊探询，因此不给出生命指数与精气神分值。补上下面的内容后重新生成报告，就能看到你的生命状态。';

export function missingTable({ baziKnown, geo, shots, signs }: ReportDoc): ReportTable {
  const gains: [missing: boolean, what: string, gain: string][] = [
    [true, '四诊探询', '证型与体质、生命指数、精气神与五志评分'],
    [!baziKnown, '出生日期与时刻', '四柱五行、先天体质、头疗选穴与药食同源方'],
    [!geo, '现居地', '当地气候与水土对你的影响'],
    [shots.length === 0, '面、舌、手影像', '分区标注与逐项所见'],
    [signs.general.length === 0, '身高与体重', 'BMI 与标准体重'],
  ];
  return {
    head: ['补上', '报告会多出'],
    rows: gains.flatMap(([missing, what, gain]) => (missing ? [{ cells: [what, gain] }] : [])),
    widths: [1, 2.6],
  };
}

/** Said before a state that nobody examined; empty where it was. */
export const stateOrigin = ({ analysis }: ReportDoc): string =>
  analysis.source === '推导'
    ? '本次没有四诊探询，证型与体质按出生日期推算，不是检查所见；完成探询后重新生成报告，即以探询为准。'
    : '';

export const overviewFacts = ({ overview: { chief, pattern, constitution } }: ReportDoc) =>
  [
    { label: '主症', value: chief },
    { label: '证型', value: pattern },
    { label: '体质', value: constitution },
  ].filter(({ value }) => value);

const RISK_LEVELS: readonly RiskLevel[] = ['无风险', '低风险', '中风险', '高风险'];
const riskTone = (level: RiskLevel) => BANDS_RISK4[Math.max(0, RISK_LEVELS.indexOf(level) - 1)].color;

/** Left to the tendencies, which say more, where there are any. */
export const riskTable = ({ overview: { risks }, probDiseases }: ReportDoc): ReportTable | null =>
  risks.length > 0 && probDiseases.length === 0
    ? {
        head: ['潜在疾病', '风险等级'],
        rows: risks.map(({ name, level }) => ({ cells: [name, level], tones: { 1: riskTone(level) } })),
      }
    : null;

/** Whose life index it is, where it is not just the sum above it; empty where there is nothing to add. */
export function lifeOrigin(doc: ReportDoc): string {
  const life = doc.vital?.life;
  if (!life) return '';
  const isSum = life === weightedLife(metricsOf(doc));
  if (doc.constitutionInsight.impact.source === 'archive')
    return isSum ? `档案同值 ${life}` : `本次取档案值 ${life}`;
  return isSum ? '' : `本次探询给出 ${life}`;
}

export function lifeNote(doc: ReportDoc): string {
  const origin = lifeOrigin(doc);
  return `生命指数按精气神加权（精 40% / 气 35% / 神 25%），与澄岚 APP 生命档案同一口径${origin && `（${origin}）`}。三才为天 / 地 / 人三项独立评分，只作辅助解读，不参与生命指数计算。`;
}
