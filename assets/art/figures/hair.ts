import { backwards, between, both, brush, fill, points, shape, stroke, type Line } from './pen.ts';
import { edge, type Studio } from './studio.ts';

/** Hair is drawn in the field of the face: the crown of the head is at -84. */
export const hairPaint = (s: Studio, isGrey?: boolean): string =>
  isGrey
    ? s.linear([-40, -90], [50, 130], [0, '#FFFFFF'], [0.5, '#EDEFF7'], [1, '#BCC1D8'])
    : s.linear([-30, -90], [40, 70], [0, '#6450A0'], [0.35, '#382B68'], [1, '#1B1335']);

/** Single hairs that catch the light. */
export const strands = (lines: readonly Line[], isGrey?: boolean, width = 1.5): string =>
  lines.map((line) => fill(brush(line, width, 0.4), isGrey ? '#9297B8' : '#A897E4', 0.44)).join('');

export type HairFrame = 'parted' | 'back';

/** How hair frames the face. */
export const hair = (s: Studio, frame: HairFrame, isGrey?: boolean): string =>
  (frame === 'parted' ? parted : combedBack)(s, isGrey);

/** Parted in the middle and drawn over the ears. */
function parted(s: Studio, isGrey?: boolean): string {
  const inner = points('0 -58, -17 -50, -35 -31, -43.5 -6, -48 26');
  const outer = points('-48 26, -57 4, -60 -28, -47 -62, -22 -80, 0 -84');
  const paint = hairPaint(s, isGrey);
  const lines = [0.22, 0.46, 0.7].map((part) => between(inner, backwards(outer), part));
  return both((own) => fill(shape(own(inner), own(outer)), paint) + strands(lines.map(own), isGrey));
}

/** From a clear forehead up to the knot. */
function combedBack(s: Studio, isGrey?: boolean): string {
  const hairline = points('0 -46, -13 -49, -26 -46, -36 -34, -40 -20, -42 -6, -48 14');
  const outer = points('-48 14, -54 -6, -56 -32, -45 -62, -23 -79, 0 -83');
  const lines: Line[] = [
    points('-8 -50, -7 -66, -2 -82'),
    points('-22 -49, -18 -66, -5 -81'),
    points('-35 -38, -34 -58, -12 -79'),
    points('-42 -18, -47 -46, -22 -75'),
    points('-46 4, -52 -24, -40 -62'),
  ];
  const paint = hairPaint(s, isGrey);
  return both((own) => fill(shape(own(hairline), own(outer)), paint) + strands(lines.map(own), isGrey));
}

type Knot = { r?: number; y?: number; isGrey?: boolean };

/** Hair gathered on top. */
export const knot = (s: Studio, { r = 22, y = -104, isGrey }: Knot = {}): string =>
  `<ellipse cx="0" cy="${y}" rx="${r}" ry="${0.86 * r}" fill="${hairPaint(s, isGrey)}"/>${strands(
    [-0.5, 0, 0.5].map((x): Line => [
      [x * r, y + 0.7 * r],
      [1.7 * x * r, y],
      [0.6 * x * r, y - 0.75 * r],
    ]),
    isGrey,
  )}`;

/** What holds a knot or a crown. */
export const pin = (s: Studio, y: number, half = 44): string =>
  stroke(`M${-half} ${y}H${half}`, s.gold, 3.4) +
  `<circle cx="${half + 2}" cy="${y}" r="4.4" fill="${s.gold}"/>`;

/** Long hair behind the neck. */
export const longHair = (s: Studio, isGrey?: boolean): string =>
  fill(
    'M0 -84C-50 -84 -66 -40 -63 0C-61 40 -66 76 -64 120H64C66 76 61 40 63 0C66 -40 50 -84 0 -84Z',
    hairPaint(s, isGrey),
  );

/** Locks that fall over the chest. */
export function tresses(s: Studio, reach: number, isGrey?: boolean): string {
  const lock: Line = [
    [50, -24],
    [59, 40],
    [61, 116],
    [48, reach],
  ];
  const gleam: Line = [
    [50, 10],
    [60, 70],
    [62, 130],
    [50, reach - 8],
  ];
  const paint = hairPaint(s, isGrey);
  return both((own) => fill(brush(own(lock), 27, 0.46), paint) + strands([own(gleam)], isGrey, 2));
}

/** A band around the forehead. */
export function headband(s: Studio, paint: string): string {
  const upper = points('-51 -33, -30 -57, 0 -63, 30 -57, 51 -33');
  const lower = points('52 -20, 30 -42, 0 -48, -30 -42, -52 -20');
  return fill(shape(upper, lower), paint) + edge(s, upper, 2) + edge(s, lower, 2);
}
