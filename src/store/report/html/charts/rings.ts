import { clamp } from '../../model/scale';
import { markup, type Markup } from '../markup';
import { CH, lighten } from './colors';
import { arcPath, chartSvg, label, pointAt, shape } from './drawing';

interface Donut {
  items: readonly { label: string; value: number; color: string }[];
  size?: number;
  thickness?: number;
  center?: string | number;
  centerSub?: string;
}

/** The parts and their legend carry numbers: in a grey print the colours look alike. */
export function donut({ items, size = 120, thickness = 15, center = '', centerSub = '' }: Donut): Markup {
  const middle = size / 2;
  const radius = (size - thickness) / 2 - 2;
  const total = items.reduce((sum, { value }) => sum + value, 0) || 1;
  const ring = { fill: 'none', 'stroke-width': thickness };
  let before = 0;
  const parts = items.map(({ value, color }, i) => {
    const from = -90 + (before / total) * 360;
    before += value;
    const to = -90 + (before / total) * 360;
    const number = pointAt(middle, middle, radius, (from + to) / 2);
    return (
      value > 0 && [
        shape('path', { ...ring, d: arcPath(middle, middle, radius, from + 1.1, to - 1.1), stroke: color }),
        label(i + 1, { x: number.x, y: number.y + 2.7, size: 7.6, weight: 700, color: '#fff' }),
      ]
    );
  });
  return markup`
    <div class="ch-donut" style="width:${size}px">
      ${chartSvg(size, size, [
        shape('circle', { ...ring, cx: middle, cy: middle, r: radius, stroke: CH.hair }),
        parts,
        label(center, { x: middle, y: middle + 2, size: 0.2 * size, weight: 700, color: CH.brand }),
        label(centerSub, { x: middle, y: middle + 0.15 * size, size: 0.085 * size, color: CH.mute }),
      ])}
      <div class="ch-donut-lg">${items.map(
        (item, i) => markup`<span><i style="background:${item.color}">${i + 1}</i>${item.label}</span>`,
      )}</div>
    </div>`;
}

interface Ring {
  /** In percent. */
  value: number;
  size?: number;
  color?: string;
  label?: string;
  sub?: string;
}

export function ring({ value, size = 76, color = CH.teal, label: name, sub }: Ring): Markup {
  const middle = size / 2;
  const width = 0.12 * size;
  const radius = (size - width) / 2 - 1;
  const percent = clamp(value, 0, 100);
  const length = 2 * Math.PI * radius;
  const circle = { cx: middle, cy: middle, r: radius, fill: 'none', 'stroke-width': width };
  return markup`
    <div class="ch-ring" style="width:${size}px">
      ${chartSvg(size, size, [
        shape('circle', { ...circle, stroke: lighten(color, 0.86) }),
        percent > 0 &&
          shape('circle', {
            ...circle,
            stroke: color,
            'stroke-linecap': 'round',
            'stroke-dasharray': `${((length * percent) / 100).toFixed(1)} ${length.toFixed(1)}`,
            transform: `rotate(-90 ${middle} ${middle})`,
          }),
        label(`${Math.round(percent)}%`, {
          x: middle,
          y: middle + 0.075 * size,
          size: (percent < 99.5 ? 0.25 : 0.22) * size,
          weight: 700,
          color,
        }),
      ])}
      ${name && markup`<b>${name}</b>`}${sub && markup`<i>${sub}</i>`}
    </div>`;
}
