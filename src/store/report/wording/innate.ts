import type { InnateImpact, ReportBazi, ReportDoc } from '../model/reportDoc';
import type { ReportTable } from './reportTable';

export const NO_CHART = '本次不排八字。';

/** Without a time of birth the chart was reckoned for noon, which says nothing about the hour. */
export const shownChart = ({ bazi, constitutionInsight }: ReportDoc): ReportBazi | null =>
  bazi && !constitutionInsight.impact.baziKnown ? { ...bazi, hour: '—' } : bazi;

export const pillarTable = ({ pillars }: InnateImpact): ReportTable => ({
  head: ['四柱', '年柱', '月柱', '日柱', '时柱'],
  rows: [{ cells: ['干支', ...pillars.map(({ ganZhi }) => ganZhi)] }],
  widths: [0.9, 1, 1, 1, 1],
});

export const dayMasterText = ({ dayMaster, dayElement, strength, xiYong, ji }: InnateImpact): string =>
  `日主${dayMaster}（${dayElement}）${strength && ` · 日主${strength}`}` +
  (xiYong.length > 0
    ? `；喜${xiYong.join('、')}，忌${ji.join('、') || '未取定'}。`
    : '；喜用神本次未取定（档案未给时本地不硬推）。');

/** In whole percent; yin is the rest. */
export const yangShare = ({ yang, yin }: { yang: number; yin: number }) =>
  Math.round((yang / (yang + yin || 1)) * 100);
