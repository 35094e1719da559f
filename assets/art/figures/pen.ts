export type Point = readonly [x: number, y: number];
export type Line = readonly Point[];

/** The points of a line, written as "0 344, 60 352". */
export const points = (text: string): Line =>
  text.split(', ').map((point) => point.split(' ').map(Number) as [number, number]);

const short = (value: number) => +value.toFixed(2);
const at = ([x, y]: Point) => `${short(x)} ${short(y)}`;

type Bend = readonly [from: Point, lead: Point, follow: Point, to: Point];

/** Leads a curve evenly through its points, however unevenly they stand. */
function bend(before: Point, from: Point, to: Point, after: Point): Bend {
  const gap = (a: Point, b: Point) => Math.max(1e-3, Math.hypot(b[0] - a[0], b[1] - a[1])) ** 0.5;
  const [a, b, c] = [gap(before, from), gap(from, to), gap(to, after)];
  const lead = (k: 0 | 1) =>
    (a * a * to[k] - b * b * before[k] + (2 * a * a + 3 * a * b + b * b) * from[k]) / (3 * a * (a + b));
  const follow = (k: 0 | 1) =>
    (c * c * from[k] - b * b * after[k] + (2 * c * c + 3 * c * b + b * b) * to[k]) / (3 * c * (c + b));
  return [from, [lead(0), lead(1)], [follow(0), follow(1)], to];
}

function bendsThrough(line: Line): Bend[] {
  const beyond = (end: Point, next: Point): Point => [2 * end[0] - next[0], 2 * end[1] - next[1]];
  return line.slice(1).map((to, i) => {
    const from = line[i];
    return bend(line[i - 1] ?? beyond(from, to), from, to, line[i + 2] ?? beyond(to, from));
  });
}

const draw = (bends: readonly Bend[]) =>
  bends.map(([, lead, follow, to]) => `C${at(lead)} ${at(follow)} ${at(to)}`).join('');

/** An open curve through its points. */
export const through = (line: Line): string => `M${at(line[0])}${draw(bendsThrough(line))}`;

/** A closed shape of several curves; where one ends and the next begins it has a corner. */
export const shape = (...sides: readonly Line[]): string =>
  `${sides.map((side, i) => `${i ? 'L' : 'M'}${at(side[0])}${draw(bendsThrough(side))}`).join('')}Z`;

/** Many points of the curve through a few. */
export function sampled(line: Line, fine = 10): Point[] {
  const curve = bendsThrough(line).flatMap(([a, b, c, d]) =>
    Array.from({ length: fine }, (_, i): Point => {
      const [t, s] = [i / fine, 1 - i / fine];
      const on = (k: 0 | 1) => s ** 3 * a[k] + 3 * s * s * t * b[k] + 3 * s * t * t * c[k] + t ** 3 * d[k];
      return [on(0), on(1)];
    }),
  );
  return [...curve, line[line.length - 1]];
}

/** A line as a brush leaves it: pointed at both ends, thickest where `swell` says. */
export function brush(line: Line, width: number, swell = 0.5): string {
  const curve = sampled(line);
  const last = curve.length - 1;
  const edges = curve.map(([x, y], i) => {
    const [ax, ay] = curve[Math.max(0, i - 1)];
    const [bx, by] = curve[Math.min(last, i + 1)];
    const length = Math.hypot(bx - ax, by - ay) || 1;
    const half = (width / 2) * Math.sin(Math.PI * (i / last) ** (Math.log(0.5) / Math.log(swell))) ** 0.75;
    const [dx, dy] = [(-(by - ay) / length) * half, ((bx - ax) / length) * half];
    return [
      [x + dx, y + dy],
      [x - dx, y - dy],
    ] as const;
  });
  const round = [...edges.map(([left]) => left), ...edges.map(([, right]) => right).reverse()];
  return `M${round.map(at).join('L')}Z`;
}

/** The line that runs between two others, nearer to the second the greater `part` is. */
export function between(first: Line, second: Line, part: number): Point[] {
  const [a, b] = [sampled(first, 24), sampled(second, 24)];
  return Array.from({ length: 9 }, (_, i): Point => {
    const [x, y] = a[Math.round((i / 8) * (a.length - 1))];
    const [tx, ty] = b[Math.round((i / 8) * (b.length - 1))];
    return [x + (tx - x) * part, y + (ty - y) * part];
  });
}

export const backwards = (line: Line): Point[] => [...line].reverse();
export const mirrored = (line: Line): Point[] => line.map(([x, y]) => [-x, y]);

/** Draws a part and its mirror image. `own` turns a line to the side that is being drawn. */
export const both = (part: (own: (line: Line) => Line, side: 1 | -1) => string): string =>
  part(mirrored, -1) + part((line) => line, 1);

export const fill = (path: string, paint: string, opacity = 1): string =>
  `<path d="${path}" fill="${paint}" opacity="${opacity}"/>`;

export const stroke = (path: string, paint: string, width: number, opacity = 1): string =>
  `<path d="${path}" fill="none" stroke="${paint}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" opacity="${opacity}"/>`;

/** A shape with a rim. */
export const rimmed = (path: string, paint: string, rim: string, width = 1.6): string =>
  fill(path, paint) + stroke(path, rim, width);

export const disc = (x: number, y: number, r: number, paint: string, rim = 'none', width = 2): string =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${r}" fill="${paint}" stroke="${rim}" stroke-width="${width}"/>`;

export const ring = (r: number, paint: string, width: number, opacity = 1): string =>
  `<circle r="${r}" fill="none" stroke="${paint}" stroke-width="${width}" opacity="${opacity}"/>`;

type Placing = { turn?: number; scale?: number };

export const placed = (
  x: number,
  y: number,
  content: string,
  { turn = 0, scale = 1 }: Placing = {},
): string =>
  `<g transform="translate(${short(x)} ${short(y)}) rotate(${short(turn)}) scale(${short(scale)})">${content}</g>`;
