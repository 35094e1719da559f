import { clamp } from '../../model/scale';
import type { Markup } from '../markup';
import { CH, lighten } from './colors';
import { chartSvg, closedPath, label, linePath, pointAt, shape } from './drawing';

interface Radar {
  /** The first points up, the others follow clockwise. */
  axes: readonly { label: string; value: number; color?: string }[];
  max?: number;
  size?: number;
  color?: string;
  /** The calm range, from low to high. */
  band?: readonly [number, number];
  /** The value from which it takes attention. */
  guard?: number;
  showValue?: boolean;
}

export function radar(options: Radar): Markup {
  const { axes, max = 100, size = 260, color = CH.brand, band, guard, showValue } = options;
  const center = { x: size / 2, y: size / 2 + 2 };
  const radius = 0.345 * size;
  const angles = axes.map((_, i) => -90 + (i * 360) / axes.length);
  const onAxis = (i: number, distance: number) => pointAt(center.x, center.y, distance, angles[i]);
  const vertices = axes.map(({ value }, i) => onAxis(i, (clamp(value, 0, max) / max) * radius));
  const ringAt = (value: number) => closedPath(axes.map((_, i) => onAxis(i, (value / max) * radius)));

  const grid = [0.25, 0.5, 0.75, 1].map((part) =>
    shape('path', {
      d: ringAt(part * max),
      fill: 'none',
      stroke: part === 1 ? lighten(CH.line, 0.1) : CH.hair,
      'stroke-width': part === 1 ? 1 : 0.8,
    }),
  );
  const calm =
    band &&
    shape('path', {
      d: ringAt(band[1]) + ringAt(band[0]),
      fill: lighten(CH.teal, 0.5),
      'fill-opacity': 0.45,
      'fill-rule': 'evenodd',
    });
  const spokes = axes.map((_, i) =>
    shape('path', { d: linePath([center, onAxis(i, radius)]), stroke: CH.hair, 'stroke-width': 0.8 }),
  );
  const warning =
    guard !== undefined &&
    shape('path', {
      d: ringAt(guard),
      fill: 'none',
      stroke: lighten(CH.red, 0.45),
      'stroke-width': 1,
      'stroke-dasharray': '3 2.6',
    });
  const ground = shape('path', { d: closedPath(vertices), fill: lighten(color, 0.82), 'fill-opacity': 0.92 });
  const outline = shape('path', {
    d: closedPath(vertices),
    fill: 'none',
    stroke: color,
    'stroke-width': 1.7,
    'stroke-linejoin': 'round',
  });
  const dots = vertices.map(({ x, y }, i) =>
    shape('circle', {
      cx: x,
      cy: y,
      r: 2.6,
      fill: '#fff',
      stroke: axes[i].color ?? color,
      'stroke-width': 1.5,
    }),
  );

  const names = axes.map((axis, i) => {
    const { x: cos, y: sin } = pointAt(0, 0, 1, angles[i]);
    const anchor = Math.abs(cos) < 0.25 ? 'middle' : cos > 0 ? 'start' : 'end';
    const shift = sin < -0.5 ? -2 : sin > 0.5 ? 7 : 3;
    const name = onAxis(i, radius + 10);
    const value = onAxis(i, radius + 15);
    return [
      label(axis.label, { x: name.x, y: name.y + shift, size: 9, weight: 600, color: CH.sub, anchor }),
      showValue &&
        label(Math.round(axis.value), {
          x: value.x,
          y: value.y + shift + (sin > 0.5 ? 9.6 : -9),
          size: 8.4,
          weight: 700,
          color: axis.color ?? color,
          anchor,
        }),
    ];
  });

  return chartSvg(
    size,
    size,
    [grid, ground, calm, spokes, warning, outline, dots, names],
    'overflow:visible',
  );
}
