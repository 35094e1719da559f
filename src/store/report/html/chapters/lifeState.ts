import { BANDS_SLEEP } from '../../content/palette';
import { isCounted, metricsOf, type ReportMetrics } from '../../model/metrics';
import type { ReportDoc } from '../../model/reportDoc';
import {
  lifeNote,
  missingTable,
  NO_LIFE_SCORES,
  overviewFacts,
  riskTable,
  stateOrigin,
} from '../../wording/lifeState';
import { chartCard, statStrip } from '../charts/cards';
import { CH } from '../charts/colors';
import { icon } from '../charts/icons';
import { cols } from '../charts/plots';
import { radar } from '../charts/radar';
import { semiGauge } from '../charts/semiGauge';
import { body, note } from '../elements';
import { levelScale } from '../gauges';
import { markup, type Insert, type Markup } from '../markup';
import { reportTable } from '../tables';
import { isJudged } from './basis';
import type { HtmlPart } from './parts';
import { besideFigure, inPairs } from './layout';
import {
  elementShares,
  GOOD_FROM,
  lifeFormula,
  lifeGauge,
  talentAxes,
  talentRows,
  vitalParts,
  vitalSource,
} from './lifeScores';

export function lifeStateHtml(doc: ReportDoc, part: HtmlPart): Insert {
  const special = part('专科健康评估', () => specialAssessment(doc));
  const state = [part('健康状态评估概述', () => assessment(doc)), special];
  return [
    part('生命状态总述'),
    part('生命状态量化', () => lifeBlock(doc)),
    // Alone on the next sheet the short last section would look lost.
    special ? markup`<div>${state}</div>` : state,
  ];
}

function lifeBlock(doc: ReportDoc): Markup {
  const { geo } = doc;
  const metrics = metricsOf(doc);
  const judged = isJudged(doc);
  const cards = [
    judged && lifeCard(metrics),
    judged && talentCard(metrics),
    judged && vitalCard(doc, metrics),
    metrics.eTotal > 0 && elementRadar(metrics),
  ];
  return markup`
    <div class="life-wrap">
      ${!judged && [body(NO_LIFE_SCORES), reportTable(missingTable(doc))]}
      ${inPairs(cards)}
      ${geo && placeLine(geo)}
      ${judged && note(lifeNote(doc))}
      ${judged && metrics.score === null && note('灵境指数未生成，生命指数按精气神加权给出。')}
    </div>`;
}

const lifeCard = (metrics: ReportMetrics): Markup =>
  chartCard('生命指数 LVI', semiGauge({ ...lifeGauge(metrics), width: 208, caption: lifeFormula(metrics) }), {
    icon: 'pulse',
    right: `${metrics.life} / 100`,
  });

const talentCard = (metrics: ReportMetrics): Markup =>
  chartCard(
    '三才评分依据',
    besideFigure(
      radar({ axes: talentAxes(metrics), size: 168, color: CH.teal }),
      168,
      talentRows(metrics, ' · 按证型与体质折算'),
    ),
    { icon: 'mountain', color: CH.teal },
  );

function vitalCard(doc: ReportDoc, metrics: ReportMetrics): Markup {
  const parts = vitalParts(metrics);
  const values = parts.map(({ value }) => value);
  const [most, least] = [Math.max(...values), Math.min(...values)];
  const named = (value: number) => `${parts.find((one) => one.value === value)!.name} ${value}`;
  const mean = values.reduce((sum, value) => sum + value, 0) / values.length;
  return chartCard(
    '精气神三分量',
    [
      markup`<div style="max-width:380px;margin:0 auto">${cols({
        items: parts.map(({ name, value, color, about }) => ({ label: name, value, color, note: about })),
        max: 100,
        height: 118,
        refLine: { value: GOOD_FROM, label: `同龄参考 ${GOOD_FROM}` },
      })}</div>`,
      statStrip([
        { k: '最高', v: named(most), color: CH.teal },
        { k: '最低', v: named(least), color: CH.gold },
        { k: '极差', v: most - least, color: CH.brand },
        { k: '均值', v: Math.round(mean), color: CH.sub },
      ]),
      markup`<p class="ch-note" style="margin-top:6px">三分量看的是「储备够不够、气机顺不顺、心神稳不稳」。极差越大，说明三项里有一项在拖后腿，后文的方案会按最短的那块补。参考线取「良好」的起点，各年龄同一条。</p>`,
    ],
    { icon: 'spark', note: vitalSource(doc) },
  );
}

function elementRadar(metrics: ReportMetrics): Markup {
  const shares = elementShares(metrics);
  const chart = radar({
    axes: shares.map(({ element, share, color }) => ({
      label: `${element} ${Math.round(share)}%`,
      value: Math.round(share),
      color,
    })),
    size: 190,
    max: Math.max(40, Math.ceil(Math.max(...shares.map(({ share }) => share)) / 10) * 10),
    band: [12, 28],
    color: CH.wuxing.土,
  });
  return chartCard('八字五行雷达', markup`<div class="radar-wrap">${chart}</div>`, {
    icon: 'leaf',
    color: CH.wuxing.木,
    note: `木火土金水${isCounted(metrics.eTotal) ? '按四柱计数占比' : '占比取自 APP 档案'}；落在内环偏弱、越出外环偏旺，偏旺宜泄、偏弱宜补。`,
  });
}

function placeLine({ place, region, elevation, climate, waterSoil }: NonNullable<ReportDoc['geo']>): Markup {
  const isNew = region && !region.includes(place.split(/[\s·]/)[0]);
  return markup`
    <div class="geo-row">
      <span class="geo-k">${icon('mountain', 11, CH.teal)}地域水土（联网）</span>
      <span>${place}${isNew && ` · ${region}`}</span>
      <span>海拔 ${Math.round(elevation)} m</span>
      <span>${climate}</span>
      <span>${waterSoil}</span>
    </div>`;
}

function assessment(doc: ReportDoc): Insert {
  const { intro, advice } = doc.overview;
  const facts = overviewFacts(doc);
  const risks = riskTable(doc);
  const origin = stateOrigin(doc);
  return [
    origin && body(origin),
    facts.length > 0 &&
      markup`<div class="chief">${facts.map(
        ({ label, value }) => markup`<div><span>${label}</span><b>${value}</b></div>`,
      )}</div>`,
    intro && body(intro),
    risks && reportTable(risks),
    body(advice),
  ];
}

const specialAssessment = ({ special }: ReportDoc): Insert => [
  levelScale({
    value: special.score,
    max: special.max,
    bands: BANDS_SLEEP,
    legend: special.levels,
    level: special.level,
  }),
  body([markup`<b>等级说明：</b>`, special.note]),
];
