import { metricsOf, weightedLife, type ReportMetrics } from '../../model/metrics';
import { isChild } from '../../model/ageOfLife';
import type { ReportDoc } from '../../model/reportDoc';
import { lifeOrigin } from '../../wording/lifeState';
import { CHILD_PLAN } from '../../wording/practices';
import { firstToCareFor, firstTitle, TENDENCY_NOTE } from '../../wording/tendencies';
import { unsureNotes } from '../../wording/untold';
import { barList } from '../charts/bars';
import { chartCard } from '../charts/cards';
import { CH } from '../charts/colors';
import { icon } from '../charts/icons';
import { donut, ring } from '../charts/rings';
import { semiGauge } from '../charts/semiGauge';
import { markup, type Markup } from '../markup';
import { isJudged, planChapter } from './basis';
import { LAYER_PLAN } from './layerPlan';
import { besideFigure } from './layout';
import { lifeFormula, lifeGauge, vitalParts, vitalSource } from './lifeScores';
import { pressingRows } from './pressing';
import { scoreCards } from './scoreCards';
import { tendencyBar } from './tendencies';

/** First what to do, on one sheet, which it must not outgrow. How the scores came about stands in the next chapter. */
export function summaryHtml(doc: ReportDoc): Markup {
  const { overview, special } = doc;
  const metrics = metricsOf(doc);
  const judged = isJudged(doc);
  const state = [overview.chief, overview.pattern, overview.constitution].filter(Boolean).join('；');
  const lead = state
    ? `${doc.analysis.source === '推导' ? '按出生日期推算：' : ''}${state}`
    : '本次尚未完成四诊探询，先给出已取得的内容与通用的养生安排。';
  return markup`
    <section class="page summary-page" data-ch="壹">
      <h2 class="page-h">壹　报告概述</h2>
      <p class="sum-lead">${lead}</p>
      ${isChild(doc.meta) && markup`<p class="sum-untold">${CHILD_PLAN}</p>`}
      ${unsureNotes(doc).map((note) => markup`<p class="sum-untold">${note}</p>`)}
      ${pressingCard(doc)}
      ${firstCard(doc)}
      ${overview.advice && markup`<p class="sum-advice">${overview.advice}</p>`}
      ${doc.pressing.length === 0 && planCard(doc)}
      ${judged && vitalCard(doc, metrics)}
      ${
        special.score !== null &&
        markup`
          <p class="sum-special">
            ${icon('shield', 11, CH.gold)}专科评估：灵境指数 <b>${special.score}</b>
            ${special.level && ` · ${special.level}`}（满分 ${special.max}）
          </p>`
      }
      ${judged && markup`<div class="if-room">${scoreCards(doc, metrics)}</div>`}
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

function firstCard(doc: ReportDoc): Markup | false {
  const { underCare, tendencies } = firstToCareFor(doc);
  if (underCare.length + tendencies.length === 0) return false;
  return chartCard(
    firstTitle(doc),
    [
      underCare.length > 0 &&
        markup`
          <div class="sum-first">${underCare.map(
            (name) => markup`<span class="sum-first-i"><b>${name}</b>按医嘱</span>`,
          )}</div>`,
      tendencies.length > 0 && barList({ items: tendencies.map(tendencyBar) }),
    ],
    {
      icon: 'alert',
      color: CH.red,
      note: [underCare.length > 0 && UNDER_CARE_NOTE, tendencies.length > 0 && TENDENCY_NOTE],
    },
  );
}

const UNDER_CARE_NOTE = '写着「按医嘱」的，用药和复查都照医生说的来，本报告的调养只作辅助。';

const pressingCard = (doc: ReportDoc): Markup | false =>
  doc.pressing.length > 0 &&
  markup`
    <div class="pressing">
      <b class="pressing-h">先处理这${doc.pressing.length > 1 ? '几' : '一'}项读数</b>
      ${pressingRows(doc)}
      <p>处理好、读数回到正常以后，再照后文的方案来；在那之前先不做导引、按揉和泡脚。</p>
    </div>`;
