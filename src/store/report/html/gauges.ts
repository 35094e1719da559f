import { P } from '../content/palette';
import { clamp } from '../model/scale';
import type { ColorBand, EcgIndex, GaugeTick, RiskLevel, SleepLevel, Unrated } from '../model/reportDoc';
import {
  bandColorAt,
  bandWidths,
  GREY_BAND,
  isUnrated,
  levelTicks,
  riskMark,
  UNRATED,
} from '../wording/scales';
import { legible } from './charts/colors';
import { markup, type Markup } from './markup';

/** Keeps a marker of this width, centred on a place of the scale, inside the gauge. */
const placed = (percent: number, width: number) =>
  `left:min(max(0px,${percent.toFixed(2)}% - ${width / 2}px),100% - ${width}px)`;

const bandsHtml = (bands: readonly ColorBand[], grey = false) =>
  bandWidths(bands).map(
    (width, i) => markup`<i style="flex:${width};background:${grey ? GREY_BAND : bands[i].color}"></i>`,
  );

const ticksHtml = (ticks: readonly GaugeTick[], percentOf: (at: number) => number) =>
  ticks.map(({ at, text }) => markup`<u class="tick" style="${placed(percentOf(at), 28)}">${text}</u>`);

const pill = (text: string | number, percent: number, width: number, color: string) =>
  markup`<b class="pill" style="background:${legible(color)};${placed(percent, width)}">${text}</b>`;

interface LevelScale {
  /** Null where the visit has none. */
  value: number | null;
  max: number;
  bands: readonly ColorBand[];
  legend: readonly SleepLevel[];
  level: string;
}

export function levelScale({ value, max, bands, legend, level }: LevelScale): Markup {
  const fraction = clamp((value ?? 0) / max, 0, 1);
  const color = value === null ? P.mute : bandColorAt(bands, fraction);
  return markup`
    <div class="gauge">
      <div class="level-head">当前等级：<b style="color:${legible(color)}">${level}</b>
        ${value !== null && markup`<span class="level-score">（${value} 分）</span>`}
      </div>
      <div class="bar-area">
        ${value !== null && pill(value, fraction * 100, 44, color)}
        <div class="bar" style="top:34px">${bandsHtml(bands, value === null)}</div>
        ${ticksHtml(levelTicks(bands, max), (at) => (at / max) * 100)}
      </div>
      <div class="legend">${legend.map(
        (row) =>
          markup`<span class="lg"><i style="background:${row.color}"></i>${row.range} <em>${row.label}</em></span>`,
      )}</div>
    </div>`;
}

type MetricScale = Pick<EcgIndex, 'min' | 'max' | 'bands' | 'ticks' | 'tone' | 'judgment' | 'note'> & {
  /** Null where the visit has none. */
  value: number | null;
};

export function metricGauge({ min, max, value, bands, ticks, tone, judgment, note }: MetricScale): Markup {
  const percentOf = (at: number) => ((at - min) / (max - min || 1)) * 100;
  const percent = clamp(percentOf(value ?? min), 0, 100);
  return markup`
    <div class="gauge">
      <div class="judge" style="color:${legible(tone)}">指标判断：${judgment}</div>
      <div class="bar-area">
        ${
          value === null
            ? markup`<span class="empty">未采集</span>`
            : pill(value.toFixed(1), percent, 48, bandColorAt(bands, percent / 100))
        }
        <div class="bar" style="top:32px">${bandsHtml(bands)}</div>
        ${ticksHtml(ticks, percentOf)}
      </div>
      <p class="note">${note}</p>
    </div>`;
}

interface RiskScale {
  level: RiskLevel | Unrated;
  bands: readonly ColorBand[];
  note: string;
}

export function riskGauge({ level, bands, note }: RiskScale): Markup {
  const mark = isUnrated(level) ? null : riskMark(level, bands);
  return markup`
    <div class="gauge">
      <div class="judge" style="color:${mark ? legible(mark.color) : P.mute}">风险等级：${level}</div>
      <div class="bar-area risk">
        <div class="bar" style="top:18px">${bandsHtml(bands, !mark)}</div>
        ${
          mark
            ? markup`
                <b class="thumb" style="background:${mark.color};${placed(mark.middle * 100, 24)}"></b>
                <u class="tick cur" style="${placed(mark.middle * 100, 28)};top:36px">当前</u>`
            : markup`<span class="empty" style="top:18px">${UNRATED[level]}</span>`
        }
      </div>
      <p class="note">${note}</p>
    </div>`;
}
