import type { ReportMetrics } from '../../model/metrics';
import type { FiveElement } from '@/almanac/fiveElements';
import type { ReportDoc } from '../../model/reportDoc';
import { CH } from '../charts/colors';
import type { GaugeLevel } from '../charts/semiGauge';
import { markup, type Markup } from '../markup';

export const GOOD_FROM = 70;

const LIFE_LEVELS: readonly GaugeLevel[] = [
  { label: '待调', from: 0, to: 39 },
  { label: '偏弱', from: 40, to: 54 },
  { label: '尚可', from: 55, to: 69 },
  { label: '良好', from: GOOD_FROM, to: 84 },
  { label: '充沛', from: 85, to: 100 },
];

export const scoreLevelOf = (levels: readonly GaugeLevel[], value: number): string =>
  (levels.find(({ to }) => value < to + 1) ?? levels[levels.length - 1]).label;

export const lifeGauge = ({ life }: ReportMetrics) => ({
  value: life,
  levels: LIFE_LEVELS,
  levelText: scoreLevelOf(LIFE_LEVELS, life),
  color: CH.brand,
});

export const vitalParts = ({ jing, qi, shen }: ReportMetrics) => [
  { name: '精', value: jing, color: CH.brand, about: '先天之本' },
  { name: '气', value: qi, color: CH.teal, about: '气机运行' },
  { name: '神', value: shen, color: CH.gold, about: '心神统摄' },
];

export const lifeFormula = ({ jing, qi, shen }: ReportMetrics): string =>
  `精 ${jing}×40% ＋ 气 ${qi}×35% ＋ 神 ${shen}×25%`;

export const vitalSource = ({ vital }: ReportDoc): string =>
  vital ? '取自本次辨证评分。' : '按证型与体质推断，非实测值。';

const ELEMENTS: readonly FiveElement[] = ['木', '火', '土', '金', '水'];

/** Each element's part of the birth chart, in percent. */
export const elementShares = ({ e5, eTotal }: ReportMetrics) =>
  ELEMENTS.map((element) => ({
    element,
    color: CH.wuxing[element],
    share: ((e5[element] ?? 0) / eTotal) * 100,
  }));

export const talentAxes = ({ tian, di, ren }: ReportMetrics) => [
  { label: '天', value: tian },
  { label: '地', value: di },
  { label: '人', value: ren },
];

export function talentRows(metrics: ReportMetrics, renNote = ''): Markup {
  const bases = [
    metrics.tianBasis,
    metrics.diBasis,
    `望诊完整度 ${Math.round(metrics.cover * 100)}%${renNote}`,
  ];
  return markup`
    <div class="ch-side-txt sum-talent-txt">${talentAxes(metrics).map(
      ({ label, value }, i) =>
        markup`<div class="sum-talent-r"><span>${label}</span><b>${value}</b><i>${bases[i]}</i></div>`,
    )}</div>`;
}
