import { clamp } from '../../model/scale';
import { markup, type Insert, type Markup } from '../markup';
import { CH, ramp } from './colors';
import { arcPath, chartSvg, label, linePath, pointAt, shape } from './drawing';

export interface GaugeLevel {
  label: string;
  from: number;
  to: number;
}

interface SemiGauge {
  value: number;
  /** Rising, without gaps. */
  levels: readonly GaugeLevel[];
  color: string;
  max?: number;
  width?: number;
  /** The current level's name, unless given. */
  levelText?: string;
  unit?: string;
  caption?: Insert;
}

/** A half ring of levels with a pointer, and the value in its middle. */
export function semiGauge(options: SemiGauge): Markup {
  const { value, levels, color, max = 100, width: w = 210, unit = '分', caption } = options;
  const height = 0.68 * w;
  const cx = w / 2;
  const cy = 0.76 * height;
  const radius = 0.345 * w;
  const thickness = 0.082 * w;
  const angleOf = (at: number) => 180 + (at / max) * 180;
  const current = levels.findIndex(({ from, to }) => from <= value && value <= to);
  const levelText = options.levelText ?? levels[current]?.label ?? '';

  const angle = angleOf(clamp(value, 0, max));
  const shades = ramp(color, levels.length);
  const bands = levels.map(({ from, to }, i) =>
    shape('path', {
      d: arcPath(cx, cy, radius, angleOf(from) - 0.5, angleOf(to) + 0.5),
      fill: 'none',
      stroke: shades[i],
      'stroke-width': i === current ? thickness : 0.78 * thickness,
      opacity: i === current ? 1 : 0.58,
    }),
  );
  const names = levels.map(({ label: name, from, to }, i) => {
    const own = i === current;
    const middle = (angleOf(from) + angleOf(to)) / 2;
    const onBand = pointAt(cx, cy, radius, middle);
    // The current level's name makes way for the pointer.
    const aside = own && Math.abs(middle - angle) < 11 ? angle + (middle < angle ? -11 : 11) : middle;
    // Neighbours stand at different heights, so that long names do not touch.
    const outside = pointAt(cx, cy, radius + thickness / 2 + (i % 2 === 0 ? 0.05 : 0.085) * w, aside);
    return [
      label(i, {
        x: onBand.x,
        y: onBand.y + 0.019 * w,
        size: 0.048 * w,
        weight: 700,
        // The lightest bands would swallow white.
        color: i < 0.4 * levels.length ? color : '#fff',
        opacity: own ? 1 : 0.86,
      }),
      label(name, {
        x: outside.x,
        y: outside.y + 2.4,
        size: 0.0355 * w,
        weight: own ? 700 : 400,
        color: own ? color : CH.mute,
      }),
    ];
  });

  const knob = pointAt(cx, cy, radius + 1.32 * thickness, angle);
  const pointer = [
    shape('path', {
      d: linePath([pointAt(cx, cy, radius + 0.68 * thickness, angle), knob]),
      stroke: color,
      'stroke-width': 0.012 * w,
      'stroke-linecap': 'round',
      opacity: 0.9,
    }),
    shape('circle', {
      cx: knob.x,
      cy: knob.y,
      r: 0.019 * w,
      fill: '#fff',
      stroke: color,
      'stroke-width': 0.009 * w,
    }),
  ];

  const pillWidth = Math.max(0.24 * w, levelText.length * 0.048 * w + 0.07 * w);
  const pill = [
    shape('rect', {
      x: cx - pillWidth / 2,
      y: cy + 0.034 * w,
      width: pillWidth,
      height: 0.072 * w,
      rx: 0.0375 * w,
      fill: color,
    }),
    label(levelText, { x: cx, y: cy + 0.085 * w, size: 0.041 * w, weight: 700, color: '#fff' }),
  ];
  const end = { y: cy + 0.9 * thickness, size: 0.033 * w, color: CH.mute };

  return markup`
    <div class="ch-gauge" style="width:${w}px">
      ${chartSvg(w, height, [
        bands,
        names,
        pointer,
        label(value, { x: cx, y: cy - 0.052 * w, size: 0.165 * w, weight: 700, color }),
        label(unit, { x: cx, y: cy + 0.008 * w, size: 0.041 * w, color: CH.mute }),
        levelText !== '' && pill,
        label(0, { ...end, x: cx - radius }),
        label(max, { ...end, x: cx + radius }),
      ])}
      ${caption && markup`<p class="ch-gcap">${caption}</p>`}
    </div>`;
}
