import { clamp } from '../../model/scale';
import type { Insert, Markup } from '../markup';
import { CH, darken, lighten } from './colors';
import { chartSvg, closedPath, label, linePath, shape, short } from './drawing';

/** Room for the numbers of the scale. */
const LEFT = 24;

const lineAcross = (y: number, right: number, stroke: string, width: number, dashes?: string) =>
  shape('path', {
    d: `M${LEFT} ${short(y)}H${short(right)}`,
    stroke,
    'stroke-width': width,
    'stroke-dasharray': dashes,
  });

/** The values of the scale from its top to its base, each with a line. */
const scaleLines = (values: readonly number[], yOf: (value: number) => number, right: number) =>
  values.map((value, i) => {
    const base = i === values.length - 1;
    return [
      lineAcross(yOf(value), right, base ? CH.line : CH.hair, base ? 1 : 0.8),
      label(Math.round(value), { x: LEFT - 4, y: yOf(value) + 3, size: 7.8, color: CH.mute, anchor: 'end' }),
    ];
  });

interface Cols {
  items: readonly { label: string; value: number; color?: string; note?: string }[];
  /** The largest value, unless given. */
  max?: number;
  width?: number;
  height?: number;
  /** How many steps the scale has; by default as many as keep its numbers whole. */
  grid?: number;
  /** The widest that a column gets. */
  gap?: number;
  labels?: boolean;
  refLine?: { value: number; label: string; color?: string };
}

export function cols(options: Cols): Markup {
  const { items, width = 340, height = 132, gap = 30, labels = true, refLine } = options;
  const max = options.max ?? Math.max(1, ...items.map(({ value }) => value));
  const grid = options.grid ?? [4, 5, 3].find((steps) => max % steps === 0) ?? 1;
  const top = 14;
  const bottom = height - 26;
  const right = width - 8;
  const labelRoom = refLine ? 50 : 0;
  const slot = (right - labelRoom - LEFT) / Math.max(items.length, 1);
  const breadth = Math.min(gap, 0.56 * slot);
  const yOf = (value: number) => bottom - (clamp(value, 0, max) / max) * (bottom - top);

  const scale = Array.from({ length: grid + 1 }, (_, i) => max - (max * i) / grid);
  const columns = items.map(({ label: name, value, color = CH.brand, note }, i) => {
    const x = LEFT + (i + 0.5) * slot;
    const y = Math.min(yOf(value), bottom - 1);
    return [
      shape('rect', { x: x - breadth / 2, y, width: breadth, height: bottom - y, rx: 1.6, fill: color }),
      labels && label(value, { x, y: y - 3, size: 9, weight: 700, color: darken(color, 0.12), halo: true }),
      label(name, { x, y: bottom + 12, size: 9.4, color: CH.sub }),
      note && label(note, { x, y: bottom + 23, size: 8.6, color: CH.mute, className: 'aside' }),
    ];
  });

  return chartSvg(width, height, [
    scaleLines(scale, yOf, right),
    refLine && referenceLine(refLine, yOf(refLine.value), right),
    columns,
  ]);
}

const referenceLine = (
  { label: text, color = CH.red }: NonNullable<Cols['refLine']>,
  y: number,
  right: number,
): Insert => [
  lineAcross(y, right, color, 1, '3.4 2.4'),
  label(text, { x: right, y: y < 26 ? y + 9 : y - 3, size: 7.8, color, anchor: 'end' }),
];

interface Line {
  values: readonly number[];
  width?: number;
  height?: number;
  /** The largest value, unless given. */
  max?: number;
  min?: number;
  color?: string;
  /** The normal range, from low to high. */
  band?: readonly [number, number];
  /** Fills the ground below the line. */
  area?: boolean;
  markIndex?: number;
  markText?: string;
  xLabels?: readonly string[];
}

export function line(options: Line): Markup {
  const { values, width = 340, height = 120, min = 0, color = CH.teal, band, area, xLabels = [] } = options;
  const { markIndex = -1, markText = '' } = options;
  const max = options.max ?? Math.max(1, ...values);
  const top = 10;
  const bottom = height - (xLabels.length > 0 ? 22 : 10);
  const right = width - 10;
  const yOf = (value: number) =>
    bottom - ((clamp(value, min, max) - min) / Math.max(0.000001, max - min)) * (bottom - top);
  const xOf = (i: number) => LEFT + ((right - LEFT) * i) / Math.max(1, values.length - 1);
  const points = values.map((value, i) => ({ x: xOf(i), y: yOf(value) }));

  const scale = [0, 1, 2, 3, 4].map((k) => max - ((max - min) * k) / 4);
  const normal =
    band &&
    shape('rect', {
      x: LEFT,
      y: yOf(band[1]),
      width: right - LEFT,
      height: yOf(band[0]) - yOf(band[1]),
      fill: lighten(CH.teal, 0.88),
    });
  const ground =
    area &&
    shape('path', {
      d: closedPath([...points, { x: xOf(values.length - 1), y: bottom }, { x: LEFT, y: bottom }]),
      fill: lighten(color, 0.86),
    });
  const curve = shape('path', {
    d: linePath(points),
    fill: 'none',
    stroke: color,
    'stroke-width': 1.7,
    'stroke-linejoin': 'round',
    'stroke-linecap': 'round',
  });
  const dots = points.map(({ x, y }) =>
    shape('circle', { cx: x, cy: y, r: 2, fill: '#fff', stroke: color, 'stroke-width': 1.3 }),
  );
  const mark = markIndex in values && [
    shape('path', {
      d: `M${short(xOf(markIndex))} ${top}V${bottom}`,
      stroke: CH.red,
      'stroke-width': 1,
      'stroke-dasharray': '3 2.4',
    }),
    label(markText, { x: xOf(markIndex), y: top - 3, size: 7.8, weight: 700, color: CH.red }),
  ];
  const step = xLabels.length > 14 ? 2 : 1;
  const names = xLabels.map(
    (text, i) => i % step === 0 && label(text, { x: xOf(i), y: height - 6, size: 8.2, color: CH.sub }),
  );

  return chartSvg(width, height, [scaleLines(scale, yOf, right), normal, ground, curve, dots, mark, names]);
}
