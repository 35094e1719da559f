import { BANDS_RISK4 } from '../../content/palette';
import { DISEASE_LEAD } from '../../content/paragraphs';
import type { ReportDoc, RiskLevel, RiskProbability } from '../../model/reportDoc';
import { riskGrounds, symptomRows, TENDENCY_INTRO, tendencyLists } from '../../wording/tendencies';
import { barList } from '../charts/bars';
import { chartCard } from '../charts/cards';
import { CH } from '../charts/colors';
import { iconBadge } from '../charts/icons';
import { body, small, sub } from '../elements';
import { riskGauge } from '../gauges';
import { markup, type Insert } from '../markup';
import { kvTable } from '../tables';
import type { HtmlPart } from './parts';
import { inPairs } from './layout';

export const tendencyHtml = (doc: ReportDoc, part: HtmlPart): Insert => [
  part('易患倾向提醒'),
  part('主要身体症状', () => kvTable(symptomRows(doc.signs.symptom))),
  part('疾病风险', () => diseases(doc)),
  part('易患症状与疾病倾向预警', () => tendencies(doc)),
];

const diseases = ({ signs }: ReportDoc): Insert => [
  body(DISEASE_LEAD),
  signs.diseases.map(
    (disease, i) => markup`
      <div class="disease">
        <div class="disease-n">(${i + 1}) ${disease.name}</div>
        ${body(disease.text)}
        ${riskGauge({ level: disease.level, bands: BANDS_RISK4, note: riskGrounds(disease) })}
      </div>`,
  ),
];

const tendencies = (doc: ReportDoc): Insert => {
  const [before, name, after] = TENDENCY_INTRO;
  return [
    body([before, markup`<b>${name}</b>`, after]),
    tendencyLists(doc).map(({ title, rows }) => [sub(title), probHtml(rows)]),
    small([
      '以上为相对倾向，',
      markup`<b>不是临床发病率</b>`,
      '，也不代表一定会发生；用于把有限的调养精力放在最值得先动的地方。',
    ]),
  ];
};

const LEVEL_COLORS: Record<RiskLevel, string> = {
  高风险: CH.red,
  中风险: CH.gold,
  低风险: CH.wuxing.木,
  无风险: CH.wuxing.木,
};

/** Marked with the level that the whole report gives it. */
export const tendencyBar = ({ name, p, level }: RiskProbability) => ({
  label: name,
  value: p,
  color: LEVEL_COLORS[level],
  level: level.replace('风险', ''),
});

const probHtml = (rows: readonly RiskProbability[]): Insert => [
  chartCard(
    '倾向排序',
    barList({
      items: rows.map(tendencyBar),
    }),
    { icon: 'chart' },
  ),
  inPairs(
    rows.map(({ name, p, level, basis, watch }) => {
      const color = LEVEL_COLORS[level];
      return markup`
        <div class="prob">
          <div class="prob-h">
            <span class="prob-n">${iconBadge('alert', color, 18)}${name}</span>
            <span class="prob-p" style="color:${color}">${p}%</span>
          </div>
          <div class="prob-b">依据：${basis}</div>
          ${watch && markup`<div class="prob-w">建议：${watch}</div>`}
        </div>`;
    }),
  ),
];
