import { curve } from './tube.ts';

type Rgb = readonly [number, number, number];
/** A material from its shade to its light. */
export type Ramp = readonly (readonly [light: number, colour: Rgb])[];

const rgb = (hex: string): Rgb => {
  const value = parseInt(hex.slice(1), 16);
  return [value >> 16, (value >> 8) & 255, value & 255];
};
export const ramp = (...stops: readonly [number, string][]): Ramp => stops.map(([at, hex]) => [at, rgb(hex)]);

export const mix = (a: Rgb, b: Rgb, part: number): Rgb => [
  a[0] + (b[0] - a[0]) * part,
  a[1] + (b[1] - a[1]) * part,
  a[2] + (b[2] - a[2]) * part,
];

export function shade(material: Ramp, light: number): Rgb {
  const next = material.findIndex(([at]) => at >= light);
  if (next < 0) return material.at(-1)![1];
  if (!next) return material[0]![1];
  const [from, dark] = material[next - 1]!;
  const [to, bright] = material[next]!;
  return mix(dark, bright, (light - from) / (to - from));
}

/** From 0 at `from` to 1 at `to`, slow at both ends. */
export const step = (from: number, to: number, value: number) => {
  const part = Math.min(1, Math.max(0, (value - from) / (to - from)));
  return part * part * (3 - 2 * part);
};

/** How much ink a line leaves at a distance from its middle. */
export const ink = (distance: number, width: number, soft = 0.05) =>
  1 - step(width / 2 - soft, width / 2 + soft, distance);

/** The distance of a flat point to a broken line. */
export function toLine(x: number, y: number, line: readonly (readonly [number, number])[]): number {
  let best = Infinity;
  for (let i = 1; i < line.length; i++) {
    const [ax, ay] = line[i - 1]!;
    const bx = line[i]![0] - ax;
    const by = line[i]![1] - ay;
    const part = Math.min(1, Math.max(0, ((x - ax) * bx + (y - ay) * by) / (bx * bx + by * by)));
    best = Math.min(best, Math.sqrt((x - ax - bx * part) ** 2 + (y - ay - by * part) ** 2));
  }
  return best;
}

/** A smooth curve through a few points, as a line of many. */
export function curved(
  points: readonly (readonly [number, number])[],
  fine = 6,
): (readonly [number, number])[] {
  const line: (readonly [number, number])[] = [];
  for (let i = 0; i + 1 < points.length; i++) {
    const [a, b, c, d] = [
      points[Math.max(0, i - 1)]!,
      points[i]!,
      points[i + 1]!,
      points[Math.min(points.length - 1, i + 2)]!,
    ];
    for (let n = 0; n < fine; n++)
      line.push([0, 1].map((k) => curve(a[k]!, b[k]!, c[k]!, d[k]!, n / fine)) as [number, number]);
  }
  return [...line, points.at(-1)!];
}

export const PORCELAIN = ramp(
  [0, '#7A62DC'],
  [0.3, '#A898F2'],
  [0.62, '#D6CCFD'],
  [0.85, '#EFEAFF'],
  [1, '#FBF9FF'],
);
export const GOLD = ramp([0, '#A97B2C'], [0.5, '#E3BF6C'], [1, '#FBE7B4']);
export const SKIN = ramp(
  [0, '#B98468'],
  [0.35, '#DDB79B'],
  [0.65, '#F6DCC6'],
  [0.9, '#FFF1E4'],
  [1, '#FFF8F0'],
);
