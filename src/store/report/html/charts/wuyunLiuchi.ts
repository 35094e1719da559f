import { fmtDate } from '@/almanac/calendarDays';
import type { FiveElement } from '@/almanac/fiveElements';
import { buildLiuchiModel, buildWuyunModel } from '@/almanac/movementsAndQi';
import { yearGanzhiOf } from '@/almanac/pillars';
import type { SkyNow } from '@/store/customers/sky/skyService';
import { isCounted } from '../../model/metrics';
import type { ReportBazi, ReportDoc } from '../../model/reportDoc';
import { note } from '../elements';
import { markup, type Insert, type Markup } from '../markup';
import { liuchiChartSvg, wuyunChartSvg } from './yearRings';

const ELEMENTS = {
  木: { color: '#3D9A50', organ: '肝胆' },
  火: { color: '#E05545', organ: '心小肠' },
  土: { color: '#D9A441', organ: '脾胃' },
  金: { color: '#B08D57', organ: '肺大肠' },
  水: { color: '#4A6FA5', organ: '肾膀胱' },
} as const satisfies Record<FiveElement, { color: string; organ: string }>;

function elementsBar(counts: ReportDoc['elements5']): Markup {
  const rows = Object.entries(ELEMENTS).map(([element, look]) => ({
    ...look,
    element,
    count: counts[element as FiveElement] ?? 0,
  }));
  const total = rows.reduce((sum, { count }) => sum + count, 0) || 1;
  const counted = isCounted(total);
  return markup`
    <div class="wx">
      <div class="wx-h">八字五行分布（${counted ? '本机排盘，含月令加权' : '取自 APP 档案'}）</div>
      ${rows.map(({ element, color, organ, count }) => {
        const percent = Math.round((count / total) * 100);
        return markup`
          <div class="wx-r">
            <span class="wx-k" style="color:${color}">${element}</span>
            <span class="wx-t"><i style="width:${Math.max(2, percent)}%;background:${color}"></i></span>
            <span class="wx-v">${counted && `${count} `}<em>${percent}%</em></span>
            <span class="wx-o">${organ}</span>
          </div>`;
      })}
    </div>`;
}

const pillarTable = ({ year, month, day, hour, term, ...chart }: ReportBazi): Markup => markup`
  <table class="dt wt-pillars">
    <thead><tr><th>四柱</th><th>年柱</th><th>月柱</th><th>日柱</th><th>时柱</th></tr></thead>
    <tbody>
      <tr>
        <td class="dt-k">干支</td><td class="wt-pillar">${year}</td><td>${month}</td><td>${day}</td><td>${hour}</td>
      </tr>
      <tr>
        <td class="dt-k">日主</td>
        <td colspan="4">
          ${chart.dayMaster}（${chart.dayMasterElement}）· 五行${chart.dominant}偏旺、${chart.weakest}偏弱
          ${term && ` · 生于${term}`}
        </td>
      </tr>
    </tbody>
  </table>`;

function yearCards(year: string, now: Date): Markup {
  const { suiYunElement, suiYunText } = buildWuyunModel(year, now);
  const { siTian, zaiQuan } = buildLiuchiModel(year, now);
  const cards = [
    { k: '岁运', v: suiYunText, about: `年干 ${year[0]} 主 ${suiYunElement}运` },
    { k: '司天', v: siTian, about: `年支 ${year[1]} 所主 · 上半年` },
    { k: '在泉', v: zaiQuan, about: '与司天相对 · 下半年' },
    { k: '当前岁运', v: yearGanzhiOf(now), about: '报告生成年 · 仅作对照' },
  ];
  return markup`<div class="yq-grid">${cards.map(
    ({ k, v, about }) =>
      markup`<div class="yq"><span class="yq-k">${k}</span><b>${v}</b><i>${about}</i></div>`,
  )}</div>`;
}

const skyRow = ({ temp, humidity, text }: SkyNow): Markup => markup`
  <div class="sky-row">
    <span>气温 ${temp}℃</span>
    ${humidity !== null && markup`<span>湿度 ${humidity}%</span>`}
    ${text && markup`<span>${text}</span>`}
  </div>`;

/** The birth chart with the five movements and six qi of its year; `now` marks the step in force. */
export function wuyunLiuchiBlock({
  bazi,
  elements5,
  sky,
  now,
}: Pick<ReportDoc, 'bazi' | 'elements5' | 'sky'> & { now: Date }): Insert {
  if (!bazi?.year)
    return note(
      '本次未取得出生时刻与排盘，天文运气一章不展开；请店员补齐出生日期与时刻（或在澄岚 APP 补齐并授权），重出报告即可呈现。',
    );
  const { year } = bazi;
  return [
    pillarTable(bazi),
    elementsBar(elements5),
    markup`
      <div class="wy-grid">
        <figure class="wy-fig">
          ${wuyunChartSvg(year, now)}
          <figcaption><b>五运图</b> · 年柱 ${year}<span>外环主/客运，内圈五运次序，朱印标太少</span></figcaption>
        </figure>
        <figure class="wy-fig">
          ${liuchiChartSvg(year, now)}
          <figcaption><b>六气图</b> · 年柱 ${year}<span>外环客气，中环主气，中央司天在泉</span></figcaption>
        </figure>
      </div>`,
    markup`
      <p class="wy-note">
        图中红点为报告生成时（${fmtDate(now)}）所在的运/气步；两张图均按档案真实年柱 <b>${year}</b> 推算，不是示例盘。
      </p>`,
    yearCards(year, now),
    sky && skyRow(sky),
    note(
      '岁运看年干、司天看在泉看年支，为《素问》运气七篇的常规推法；气象为报告生成时的联网实况，仅作当下参考，不构成对个体的预测。',
    ),
  ];
}
