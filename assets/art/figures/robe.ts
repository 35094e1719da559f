import { backwards, brush, fill, shape, stroke, through, type Line, type Point } from './pen.ts';
import { edge, type Studio } from './studio.ts';

/** Every posture has its neck, collar and belt at the same place, the middle of the body at x = 0. */
export const neck = (s: Studio): string =>
  fill(
    'M-25 284C-24 312 -25 330 -30 346C-14 372 14 372 30 346C25 330 24 312 25 284Z',
    s.down(290, 358, [0, '#D9A184'], [0.5, '#F0C8AE'], [1, '#FADCC8']),
  );

/** The wearer's left side lies on top, as a robe is closed by the living: seen from the front it reads like a "y". */
export function collar(s: Studio): string {
  const { mid, deep } = s.cloth;
  const above = (behindNeck: number, shoulder: number, belt: number): Line => {
    const span = shoulder - belt;
    return [
      [behindNeck, 332],
      [shoulder, 356],
      [shoulder - 0.14 * span, 389],
      [shoulder - 0.48 * span, 449],
      [belt, 512],
    ];
  };
  const below = (behindNeck: number, shoulder: number): Line => [
    [-behindNeck, 332],
    [-shoulder, 356],
    [15 - shoulder, 386],
    [46 - shoulder, 432],
  ];
  const [skin, white, outer] = [above(24, 29, -84), above(31, 43, -58), above(40, 62, -24)];
  const [skinBelow, whiteBelow, outerBelow] = [below(24, 29), below(31, 43), below(40, 62)];
  return [
    fill(shape(skinBelow, backwards(whiteBelow)), '#FFFFFF'),
    fill(shape(whiteBelow, backwards(outerBelow)), s.linear([-60, 350], [0, 430], [0, mid], [1, deep])),
    edge(s, outerBelow, 1.6),
    fill(shape(skin, backwards(white)), '#FFFFFF'),
    fill(shape(white, backwards(outer)), s.linear([60, 340], [-40, 512], [0, mid], [1, deep])),
    edge(s, white, 1.4),
    edge(s, outer, 2.2),
  ].join('');
}

export function belt(s: Studio, y: number, half: number, high = 42): string {
  const upper: Line = [
    [-half, y],
    [0, y + 12],
    [half, y],
  ];
  const lower: Line = [
    [half + 1, y + high],
    [0, y + high + 12],
    [-half - 1, y + high],
  ];
  const { shade, sash } = s.cloth;
  const lowered = (line: Line, by: number): Point[] => line.map(([x, at]) => [x, at + by]);
  return (
    fill(shape(upper, lower), s.across(-half, half, [0, shade], [0.5, sash], [1, shade])) +
    edge(s, lowered(upper, 5), 1.6) +
    edge(s, lowered(lower, -5), 1.6)
  );
}

/** Folds in turn of shade and light. */
export const creases = (s: Studio, lines: readonly Line[], width = 8): string =>
  lines
    .map((line, i) =>
      i % 2
        ? fill(brush(line, 0.5 * width, 0.6), '#FFFFFF', 0.5)
        : fill(brush(line, width, 0.6), s.cloth.deep, 0.32),
    )
    .join('');

/** Folds that run down a cloth between its two sides. */
export const folds = (s: Studio, left: Line, right: Line, places: readonly number[]): string =>
  creases(
    s,
    places.map((part) =>
      left.map(([x, y], i): Point => [x + (right[i][0] - x) * part, y + (right[i][1] - y) * part]),
    ),
    7,
  );

export interface Sleeve {
  /** From the shoulder along the outside to the tip. */
  outer: Line;
  /** From the tip up to the hand. */
  opening: Line;
  /** From the hand back under the arm. */
  under: Line;
  /** From the hand along the far edge of the opening to the tip. */
  lining: Line;
  creases: readonly Line[];
}

/** A wide sleeve, of which `own` may draw the mirror image. */
export function sleeve(s: Studio, cut: Sleeve, own: (line: Line) => Line = (line) => line): string {
  const { pale, light, mid, deep, shade, lining } = s.cloth;
  const [outer, opening, under] = [own(cut.outer), own(cut.opening), own(cut.under)];
  const whole = shape(outer, opening, under);
  const [top, tip] = [outer[0], outer[outer.length - 1]];
  const beyond: Point = [top[0] + (tip[0] - top[0]) * 1.2, top[1] + (tip[1] - top[1]) * 1.2];
  const outwards = Math.sign(tip[0]);
  const shadow = shape(
    under,
    backwards(under).map(([x, y]): Point => [x + 22 * outwards, y + 34]),
  );
  const seam = opening.map(([x, y]): Point => [x + 11 * outwards, y - 12]);
  return `<g filter="${s.blur(9)}" transform="translate(0 10)">${fill(whole, deep, 0.3)}</g>
${fill(shape(opening, own(cut.lining)), s.down(opening[opening.length - 1][1], tip[1], [0, lining], [1, shade]))}
${fill(whole, s.linear(top, beyond, [0, pale], [0.32, light], [0.72, mid], [1, deep]))}
<g clip-path="${s.clip(whole)}"><g filter="${s.blur(9)}">${fill(shadow, deep, 0.42)}</g>
${creases(s, cut.creases.map(own))}${stroke(through(opening), deep, 34, 0.9)}${edge(s, seam, 1.5)}</g>${edge(s, opening)}`;
}
