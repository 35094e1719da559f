import { P } from '../../content/palette';
import type { ReportDoc, Wellness6Layer, WellnessLayerTitle } from '../../model/reportDoc';
import { isChild } from '../../model/ageOfLife';
import { REPORT_LINK_DAYS } from '../../wording/closing';
import {
  CHILD_DIRECTIONS,
  CHILD_PLAN,
  GENERAL_PLAN,
  PRESSING_FIRST,
  shownPlan,
} from '../../wording/practices';
import { chartCard, statStrip } from '../charts/cards';
import { CH } from '../charts/colors';
import { line } from '../charts/plots';
import { weekGrid } from '../charts/weekGrid';
import { body, note, small } from '../elements';
import { markup, type Insert, type Markup } from '../markup';
import type { ReportLinks } from '../reportLinks';
import { isShenLow } from './basis';
import { LAYER_PLAN, minutesOf } from './layerPlan';
import type { HtmlPart } from './parts';
import { practiceCard, starsOf } from './practiceCard';

export const wellnessHtml = (doc: ReportDoc, part: HtmlPart, links: ReportLinks): Insert => [
  part('养生方案', () =>
    isChild(doc.meta)
      ? [childNotice(CHILD_DIRECTIONS), layerMix(doc.wellness6)]
      : [
          doc.pressing.length > 0 && body(markup`<b>${PRESSING_FIRST}</b>`),
          body([
            !doc.baziKnown && GENERAL_PLAN,
            '六大层面指饮食搭配、生活起居、情志修养、武术导引、外治调理、呼吸吐纳。每一条都标了二级 / 三级类目，并给出可照做的步骤、配比、建议时段与禁忌；有示范视频的配「扫码看视频」。',
          ]),
          layerMix(doc.wellness6),
          layerCards(doc.wellness6),
          weekPlanCard(doc.wellness6),
          ziwuCard(isShenLow(doc)),
        ],
  ),
  shownPlan(doc).map((layer) =>
    part(layer.title, () => (isChild(doc.meta) ? directions(layer) : layerPlan(layer, links))),
  ),
  doc.wellness6.length > 0 && !isChild(doc.meta) && planCtaHtml(),
];

export const childNotice = (why: string): Insert => [body(markup`<b>${CHILD_PLAN}</b>`), body(why)];

/** "睡前 30 分钟流程": how long is written for grown-ups. */
const AMOUNT = /（[^（）\d]*\d[^）]*）| ?(?<!\d)\d+ ?(?:分钟|次) ?/g;

const directions = ({ items }: Wellness6Layer): Insert =>
  items.map(
    ({ name, effectLabel }) =>
      markup`<p class="li">· ${name.replace(AMOUNT, '')}${effectLabel && `（${effectLabel}）`}</p>`,
  );

function layerMix(layers: readonly Wellness6Layer[]): Markup {
  const total = layers.reduce((sum, { items }) => sum + items.length, 0);
  return markup`
    <div class="mix">
      <div class="mix-h">六类配比 · 共 ${total} 项</div>
      <div class="mix-bar">${layers.map(
        ({ title, items }) =>
          markup`<span style="width:${((items.length / (total || 1)) * 100).toFixed(1)}%;background:${LAYER_PLAN[title].color}"></span>`,
      )}</div>
      <div class="mix-lg">${layers.map(
        ({ title, items }) =>
          markup`<span class="mix-i"><i style="background:${LAYER_PLAN[title].color}"></i>${title} ${items.length}</span>`,
      )}</div>
    </div>`;
}

const strengthOf = (layer: Wellness6Layer) =>
  Math.min(100, layer.items.length * 22 + Math.min(40, minutesOf(layer) / 2));

/** As many layers as a beginner keeps up. */
const LAYERS_TO_START = 2;

function layerCards(layers: readonly Wellness6Layer[]): Insert {
  const strongest = [...layers].sort((a, b) => strengthOf(b) - strengthOf(a)).slice(0, LAYERS_TO_START);
  return [
    markup`
      <div class="lc-grid">${layers.map((layer) => {
        const { title, items } = layer;
        const { cycle, frequency } = LAYER_PLAN[title];
        const strength = Math.round(strengthOf(layer));
        const color = strongest.includes(layer) ? CH.red : P.teal;
        return markup`
          <div class="lc">
            <div class="lc-top"><span class="lc-t">${title}</span><span class="lc-n">${items.length} 项</span></div>
            <div class="lc-meta">
              <span>周期 ${cycle}</span><span>频次 ${frequency}</span><span>合计 ${minutesOf(layer) || '—'} 分钟</span>
            </div>
            <div class="bar-r">
              <span class="bar-l">执行强度</span>
              <span class="bar-t"><i style="width:${strength}%;background:${color}"></i></span>
              <span class="bar-v">${strength}</span>
            </div>
            <div class="lc-first">① ${items[0]?.name ?? '—'}${items[0]?.practiceTime && ` · ${items[0].practiceTime}`}</div>
          </div>`;
      })}</div>`,
    note(
      '周期为「一个调养周期」，到期看变化再定下一段；六大类同时开始容易半途而废，建议先抓本页标红的 1–2 类。',
    ),
  ];
}

const WEEK = ['一', '二', '三', '四', '五', '六', '日'];

/** The practice days of a layer, spread evenly over the week. */
function weekOf(title: WellnessLayerTitle): (number | null)[] {
  const { daysPerWeek, timesPerDay } = LAYER_PLAN[title];
  const cells: (number | null)[] = WEEK.map(() => null);
  for (let k = 0; k < daysPerWeek; k++)
    cells[Math.floor(((k + 0.5) * WEEK.length) / daysPerWeek)] = timesPerDay;
  return cells;
}

const weekPlan = (layers: readonly Wellness6Layer[]): Markup =>
  weekGrid(
    WEEK,
    layers.map(({ title }) => ({ label: title, color: LAYER_PLAN[title].color, cells: weekOf(title) })),
  );

const weekPlanCard = (layers: readonly Wellness6Layer[]): Markup =>
  chartCard('一周排布建议', weekPlan(layers), {
    icon: 'calendar',
    color: CH.teal,
    note: '格子里的数字是当天建议次数。六类同时铺开容易半途而废，先抓「执行强度」最高的 1–2 类。',
  });

/** The hours at which a double-hour begins are the odd ones. */
const TIDE = Array.from({ length: 24 }, (_, hour) => (hour % 2 ? 100 : 80));

/** The day's rhythm after the classics, the same for everyone; only the advice below it may be personal. */
const ziwuCard = (shenLow: boolean): Markup =>
  chartCard(
    '一日气血流注（子午流注·理论节律）',
    [
      line({
        values: TIDE,
        max: 100,
        width: 640,
        height: 112,
        color: CH.wuxing.土,
        area: true,
        markIndex: 11,
        markText: '午时 · 心当令',
        xLabels: TIDE.map((_, hour) => (hour % 3 ? '' : String(hour))),
      }),
      statStrip([
        { k: '寅时', v: '肺 3–5', color: CH.teal },
        { k: '辰巳', v: '脾胃 7–11', color: CH.wuxing.土 },
        { k: '午时', v: '心 11–13', color: CH.red },
        { k: '酉时', v: '肾 17–19', color: CH.wuxing.水 },
      ]),
      markup`
        <p class="ch-note" style="margin-top:6px">
          曲线是十二时辰当令节律的示意图（传统理论，非本次实测）。
          ${shenLow && '你本次「神」偏弱、心神不宁，'}午时（11–13 点）与戌时（19–21 点，心包）尽量安排静养，别在这两段做高强度的事。
        </p>`,
    ],
    { icon: 'clock', color: CH.gold },
  );

const TABOO_LENGTH = 26;

function shortText(text: string): string {
  const plain = text.replace(/\s+/g, ' ').trim();
  if (!plain) return '—';
  return plain.length > TABOO_LENGTH ? `${plain.slice(0, TABOO_LENGTH)}…` : plain;
}

const layerPlan = (layer: Wellness6Layer, links: ReportLinks): Insert => [
  small(layer.subtitle),
  layer.catalogLine && markup`<p class="w6-catalog">本类三级类目：${layer.catalogLine}</p>`,
  markup`
    <table class="w6-tbl">
      <colgroup>
        <col style="width:24%"><col style="width:16%"><col style="width:9%"><col style="width:13%"><col style="width:10%"><col>
      </colgroup>
      <thead>
        <tr><th>项目</th><th>时段</th><th>时长</th><th>负荷</th><th>功效</th><th>禁忌要点</th></tr>
      </thead>
      <tbody>${layer.items.map(
        (item) => markup`
          <tr>
            <td>${item.name}</td>
            <td>${item.practiceTime || '—'}</td>
            <td>${item.durationMin ? `${item.durationMin}′` : '—'}</td>
            <td class="w6-star">${starsOf(item) || '—'}</td>
            <td>${item.effectLabel || '—'}</td>
            <td>${shortText(item.taboo)}</td>
          </tr>`,
      )}</tbody>
    </table>`,
  layer.items.map((item, i) => practiceCard(item, { layer: layer.title, number: i + 1, links })),
];

const planCtaHtml = (): Markup => markup`
  <div class="plan-cta">
    <div class="plan-t">把这份方案变成每天照着做的计划</div>
    <div class="plan-b">用「澄岚 APP」在 ${REPORT_LINK_DAYS} 天内扫本报告封底的二维码，打开报告 → 保存至生命档案 → 点「生成每日计划」：按七天排好，放进「灵境」的日历，做到一项打一次卡。微信或相机扫码只能阅读报告，不会生成计划。</div>
  </div>`;
