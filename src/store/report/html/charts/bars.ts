import { clamp, round1 } from '../../model/scale';
import { markup, type Insert, type Markup } from '../markup';
import { darken, lighten } from './colors';

interface BarList {
  items: readonly { label: string; value: number; color: string; level?: string }[];
  max?: number;
  unit?: Insert;
  /** Values marked on every track. */
  zones?: readonly number[];
}

export function barList({ items, max = 100, unit, zones = [] }: BarList): Markup {
  const marks = zones.map((zone) => markup`<i style="width:${round1((zone / max) * 100)}%"></i>`);
  return markup`
    <div class="ch-bars">${items.map(({ label, value, color, level }) => {
      const fill = `width:${round1(clamp((value / max) * 100, 2, 100))}%;background:linear-gradient(90deg,${color},${darken(color, 0.14)})`;
      return markup`
        <div class="ch-bar-r">
          <span class="ch-bar-k" style="color:${darken(color, 0.1)}">${label}</span>
          <span class="ch-bar-t">${marks}<b style="${fill}"></b></span>
          <span class="ch-bar-v" style="color:${darken(color, 0.08)}">${Math.round(value)}${unit}</span>
          ${level && markup`<span class="ch-bar-l" style="${chipColors(color)}">${level}</span>`}
        </div>`;
    })}</div>`;
}

const chipColors = (color: string) =>
  `color:${color};border-color:${lighten(color, 0.58)};background:${lighten(color, 0.92)}`;

interface ScaleBar {
  value: number;
  max?: number;
  /** Colours at even distances, from left to right. */
  stops?: readonly string[];
  ticks?: readonly number[];
  zones?: readonly { to: number; label: string }[];
}

const SCALE_COLORS = ['#B23A2E', '#D9822B', '#C9A227', '#4C8C6F', '#2F7E8C', '#3E5A78'];

export function scaleBar({ value, max = 100, stops = SCALE_COLORS, ticks, zones = [] }: ScaleBar): Markup {
  const marks = ticks ?? [0, 1, 2, 3, 4, 5].map((i) => Math.round((max * i) / 5));
  const left = (at: number) => `left:${round1((at / max) * 100)}%`;
  return markup`
    <div class="ch-scale">
      <div class="ch-scale-ticks">${marks.map((tick) => markup`<i style="${left(tick)}">${tick}</i>`)}</div>
      <div class="ch-scale-bar" style="background:linear-gradient(90deg,${stops.join(',')})"></div>
      <div class="ch-scale-pin" style="${left(clamp(value, 0, max))}"><b>${Math.round(value)}</b></div>
      <div class="ch-scale-zones">${zones.map(
        (zone) => markup`<span style="${left(zone.to)}">${zone.label}</span>`,
      )}</div>
    </div>`;
}
