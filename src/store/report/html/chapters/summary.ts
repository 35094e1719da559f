import { isCounted, metricsOf, weightedLife, type ReportMetrics } from '../../model/metrics';
import { isChild } from '../../model/ageOfLife';
import type { ReportDoc } from '../../model/reportDoc';
import { byUrgency } from '../../model/risks';
import { lifeOrigin } from '../../wording/lifeState';
import { CHILD_PLAN } from '../../wording/practices';
import { TENDENCY_NOTE } from '../../wording/tendencies';
import { untoldNote } from '../../wording/untold';
import { barList } from '../charts/bars';
import { chartCard, statStrip } from '../charts/cards';
import { CH } from '../charts/colors';
import { icon } from '../charts/icons';
import { cols } from '../charts/plots';
import { radar } from '../charts/radar';
import { donut, ring } from '../charts/rings';
import { semiGauge } from '../charts/semiGauge';
import { markup, type Markup } from '../markup';
import { isJudged, planChapter } from './basis';
import { LAYER_PLAN } from './layerPlan';
import { besideFigure, inPairs } from './layout';
import {
  elementShares,
  lifeFormula,
  lifeGauge,
  talentAxes,
  talentRows,
  vitalParts,
  vitalSource,
} from './lifeScores';
import { tendencyBar } from './tendencies';

/** The whole visit on one sheet, which it must not outgrow. */
export function summaryHtml(doc: ReportDoc): Markup {
  const { overview, special } = doc;
  const metrics = metricsOf(doc);
  const judged = isJudged(doc);
  const untold = untoldNote(doc);
  const elements = elementCard(doc, metrics);
  const tendencies = tendencyCard(doc);
  const state = [overview.chief, overview.pattern, overview.constitution].filter(Boolean).join('；');
  const lead = state
    ? `${doc.analysis.source === '推导' ? '按出生日期推算：' : ''}${state}`
    : '本次尚未完成四诊探询，先给出已取得的内容与通用的养生安排。';
  return markup`
    <section class="page summary-page" data-ch="壹">
      <h2 class="page-h">壹　报告概述</h2>
      <p class="sum-lead">${lead}</p>
      ${isChild(doc.meta) && markup`<p class="sum-untold">${CHILD_PLAN}</p>`}
      ${untold && markup`<p class="sum-untold">${untold}</p>`}
      ${judged && vitalCard(doc, metrics)}
      ${inPairs([judged && talentCard(metrics), elements || tendencies])}
      ${
        special.score !== null &&
        markup`
          <p class="sum-special">
            ${icon('shield', 11, CH.gold)}专科评估：灵境指数 <b>${special.score}</b>
            ${special.level && ` · ${special.level}`}（满分 ${special.max}）
          </p>`
      }
      ${overview.advice && markup`<p class="sum-advice">${overview.advice}</p>`}
      ${planCard(doc)}
      ${elements && tendencies}
      <p class="sum-foot">
        ${
          isChild(doc.meta)
            ? '本页为概要，每一项的依据见后文各章。'
            : '本页为概要。每一项的依据、具体做法与禁忌见后文各章；执行周期以各章「周期」标注为准。'
        }
        ${judged && `精气神${vitalSource(doc)}`}
      </p>
    </section>`;
}

function vitalCard(doc: ReportDoc, metrics: ReportMetrics): Markup {
  const origin = lifeOrigin(doc);
  return markup`
    <div class="sum-vital">
      <div class="sum-vital-fig">${semiGauge({ ...lifeGauge(metrics), width: 236 })}</div>
      <div class="sum-vital-txt">
        <div class="sum-vital-h">${icon('spark', 12, CH.gold)}精气神三分量</div>
        <div class="sum-rings">${vitalParts(metrics).map(({ name, value, color, about }) =>
          ring({ value, size: 74, color, label: name, sub: about }),
        )}</div>
        <p class="sum-vital-n">
          生命指数 ＝ ${lifeFormula(metrics)} ＝ <b>${weightedLife(metrics)}</b>${origin && `（${origin}）`}
        </p>
      </div>
    </div>`;
}

const talentCard = (metrics: ReportMetrics): Markup =>
  chartCard(
    '三才 · 天时 / 地利 / 人和',
    besideFigure(radar({ axes: talentAxes(metrics), size: 176 }), 176, talentRows(metrics)),
    { icon: 'target' },
  );

const EVEN_SHARE = 20;

/** The strongest and the weakest are called so in the text. */
function balanceOf(share: number, { most, least }: { most: number; least: number }) {
  if (share >= Math.min(most, 35)) return '偏旺';
  return share <= Math.max(least, 8) ? '偏弱' : '平和';
}

function elementCard(doc: ReportDoc, metrics: ReportMetrics): Markup | false {
  if (!doc.bazi || metrics.eTotal === 0) return false;
  const { dominant, weakest } = doc.bazi;
  const shares = elementShares(metrics).map((one) => ({ ...one, share: Math.round(one.share) }));
  const shareOf = (element: string) => shares.find((one) => one.element === element)!.share;
  const named = (k: string, element: string) => {
    const { share, color } = shares.find((one) => one.element === element)!;
    return { k, v: `${element} ${share}%`, color };
  };
  const deviation = shares.reduce((sum, { share }) => sum + Math.abs(share - EVEN_SHARE), 0) / 2;
  return chartCard(
    '八字五行分布',
    [
      cols({
        items: shares.map(({ element, share, color }) => ({
          label: element,
          value: share,
          color,
          note: balanceOf(share, { most: shareOf(dominant), least: shareOf(weakest) }),
        })),
        max: 100,
        height: 120,
        refLine: { value: EVEN_SHARE, label: '均衡线 20%' },
      }),
      statStrip([
        named('最旺', dominant),
        named('最弱', weakest),
        { k: '偏离度', v: `${Math.round(deviation)}%`, color: CH.brand },
        { k: '均衡线', v: `${EVEN_SHARE}%`, color: CH.sub },
      ]),
    ],
    {
      icon: 'leaf',
      color: CH.wuxing.木,
      note: `${isCounted(metrics.eTotal) ? '按四柱天干地支计数' : '取自 APP 档案'}；偏旺宜泄、偏弱宜补，落到${planChapter(doc)}。`,
    },
  );
}

function planCard(doc: ReportDoc): Markup | false {
  const layers = doc.wellness6.filter(({ items }) => items.length > 0);
  if (layers.length === 0) return false;
  const chart = donut({
    items: layers.map(({ title, items }) => ({
      label: title,
      value: items.length,
      color: LAYER_PLAN[title].color,
    })),
    size: 116,
    center: layers.reduce((sum, { items }) => sum + items.length, 0),
    centerSub: '项',
  });
  const rows = layers.map(
    ({ title, items: [first] }) => markup`
      <div class="sum-six-r">
        <span class="sum-six-k">${title}</span>
        <span class="sum-six-v">${first.name}</span>
        <span class="sum-six-d">${first.practiceTime || (first.durationMin > 0 && `${first.durationMin} 分钟`)}</span>
      </div>`,
  );
  return chartCard(
    isChild(doc.meta) ? '养生六维 · 调养的方向' : '养生六维 · 本周期先做这些',
    besideFigure(chart, 116, markup`<div class="ch-side-txt sum-six">${rows}</div>`),
    {
      icon: 'leaf',
      color: CH.teal,
      note: isChild(doc.meta)
        ? '每类只列一个方向；怎么做，请先问过儿科或中医师。'
        : `每类只列首要一项；完整明细与禁忌见${planChapter(doc)}。`,
    },
  );
}

function tendencyCard({ probDiseases, probSymptoms }: ReportDoc): Markup | false {
  // What somebody has comes before what their birth makes likely; without the one the other is not urgent.
  if (probSymptoms.length === 0) return false;
  const first = [...probSymptoms, ...byUrgency(probDiseases)].slice(0, 3);
  return chartCard(`最需先管的${'一两三'[first.length - 1]}项`, barList({ items: first.map(tendencyBar) }), {
    icon: 'alert',
    color: CH.red,
    note: TENDENCY_NOTE,
  });
}
