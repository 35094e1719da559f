import { markup, trusted, type Insert, type Markup } from '../markup';

const FONT = '-apple-system,PingFang SC,Noto Sans CJK SC,Microsoft YaHei,sans-serif';

export interface Point {
  x: number;
  y: number;
}

export const short = (value: number) => Math.round(value * 100) / 100;

/** One SVG element; attributes without a value are left out. */
export function shape(
  name: string,
  attributes: Readonly<Record<string, string | number | undefined>>,
  content?: Insert,
): Markup {
  const written = Object.entries(attributes).map(
    ([key, value]) =>
      value !== undefined && markup` ${key}="${typeof value === 'number' ? short(value) : value}"`,
  );
  return markup`<${trusted(name)}${written}>${content}</${trusted(name)}>`;
}

/** Degrees: 0 is to the right, 90 below, -90 above. */
export function pointAt(cx: number, cy: number, radius: number, degrees: number): Point {
  const angle = (degrees * Math.PI) / 180;
  return { x: cx + radius * Math.cos(angle), y: cy + radius * Math.sin(angle) };
}

const pair = ({ x, y }: Point) => `${short(x)} ${short(y)}`;

/** A line through the points. */
export const linePath = (points: readonly Point[]) => `M${points.map(pair).join('L')}`;
export const closedPath = (points: readonly Point[]) => `${linePath(points)}Z`;

/** Clockwise from one angle to the other. */
export function arcPath(cx: number, cy: number, radius: number, from: number, to: number): string {
  const large = Math.abs(to - from) > 180 ? 1 : 0;
  const r = short(radius);
  return `M${pair(pointAt(cx, cy, radius, from))}A${r} ${r} 0 ${large} 1 ${pair(pointAt(cx, cy, radius, to))}`;
}

/** A chart as wide as its place; a narrow screen keeps its type legible by `--width`. */
export const chartSvg = (width: number, height: number, content: Insert, style = ''): Markup =>
  shape(
    'svg',
    {
      viewBox: `0 0 ${short(width)} ${short(height)}`,
      width: '100%',
      role: 'img',
      'font-family': FONT,
      style: `--width:${short(width)};${style}`,
    },
    content,
  );

interface Label extends Point {
  size: number;
  color: string;
  weight?: number;
  anchor?: 'start' | 'middle' | 'end';
  opacity?: number;
  /** Keeps lines behind the text away from it. */
  halo?: boolean;
  className?: string;
}

export const label = (
  text: string | number,
  { x, y, size, color, weight, anchor, opacity, halo, className }: Label,
): Markup =>
  shape(
    'text',
    {
      class: className,
      x,
      y,
      'text-anchor': anchor ?? 'middle',
      'font-size': size,
      'font-weight': weight,
      fill: color,
      opacity,
      ...(halo && { stroke: '#fff', 'stroke-width': 3, 'paint-order': 'stroke' }),
    },
    text,
  );
