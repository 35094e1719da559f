import type { Element } from './cloth.ts';
import { both, disc, fill, points, shape, stroke, through, type Line, type Point } from './pen.ts';
import { leaf } from './plants.ts';
import { edge, type Studio } from './studio.ts';

/** Land under a wavy line, the lighter the nearer it is. */
function hills(s: Studio, y: number, high: number, count: number, light: number): string {
  const ridge = Array.from({ length: 2 * count + 1 }, (_, i): Point => [
    -380 + (380 * i) / count,
    y + (i % 2 ? -high : high) + 12 * (i % 3),
  ]);
  const paint = s.down(700, 1080, [0, s.cloth.mid, 0.5 * light], [1, s.cloth.light, light]);
  return fill(shape(ridge, points('380 1100, -380 1100')), paint) + edge(s, ridge, 1.6);
}

const bamboo = (s: Studio, x: number, top: number, bow: number, side: number) => {
  const { mid } = s.cloth;
  const stem: Line = [
    [side * x, 1080],
    [side * (x - 0.4 * bow), 700],
    [side * (x - bow), top],
  ];
  const joints = [980, 860, 740, 620, 500].map((y) => disc(side * (x - (bow * (1080 - y)) / 900), y, 6, mid));
  const leaves = [0, 1, 2, 3, 4].map((i) =>
    leaf(side * (x - bow), top + 30 + 74 * i, mid, { turn: side * (i % 2 ? 110 : -130), size: 1.9 }),
  );
  return stroke(through(stem), mid, 7) + joints.join('') + leaves.join('');
};

const CLOUD = 'M-150 26C-130 -2 -100 0 -88 6C-84 -30 -36 -44 -12 -18C6 -44 58 -36 62 2C90 -10 124 0 140 26';

/** Where each element is at home. */
const LANDS: Record<Element, (s: Studio) => string> = {
  earth: (s) =>
    [820, 880, 940, 1000].map((y, i) => hills(s, y, 34 - 5 * i, 2 + (i % 2), 0.3 + 0.16 * i)).join(''),
  wood: (s) =>
    both((_, side) =>
      [
        { x: 300, top: 330, bow: 14 },
        { x: 250, top: 420, bow: 26 },
        { x: 336, top: 510, bow: 6 },
      ]
        .map(({ x, top, bow }, i) => `<g opacity="${0.7 - 0.16 * i}">${bamboo(s, x, top, bow, side)}</g>`)
        .join(''),
    ) + hills(s, 980, 18, 2, 0.6),
  fire: (s) =>
    [
      { x: -250, y: 800, scale: 1.1 },
      { x: 240, y: 870, scale: 1.25 },
      { x: -190, y: 950, scale: 1.3 },
      { x: 170, y: 1010, scale: 1.5 },
    ]
      .map(
        ({ x, y, scale }) =>
          `<g transform="translate(${x} ${y}) scale(${scale})">${fill(`${CLOUD}Z`, s.down(-40, 26, [0, s.cloth.light, 0.55], [1, s.cloth.mid, 0.05]))}${stroke(CLOUD, s.gold, 1.5, 0.8)}</g>`,
      )
      .join(''),
  metal: (s) =>
    [
      'M-380 900L-270 700L-200 800L-110 900L0 960L130 880L220 740L300 820L380 760',
      'M-380 960L-300 880L-190 960L0 1010L180 970L290 860L380 940',
    ]
      .map(
        (peaks, i) =>
          fill(
            `${peaks}V1100H-380Z`,
            s.down(700, 1080, [0, s.cloth.mid, 0.5], [1, s.cloth.light, 0.6 + 0.2 * i]),
          ) + stroke(peaks, s.gold, 1.6),
      )
      .join(''),
  water: (s) =>
    Array.from({ length: 35 }, (_, i) => {
      const row = Math.floor(i / 7);
      const [x, y] = [-390 + 130 * (i % 7) + 65 * (row % 2), 880 + 46 * row];
      const rings = [62, 46, 30, 14].map((r, k) =>
        disc(x, y, r, k % 2 ? s.cloth.deep : s.cloth.mid, s.gold, 1.3),
      );
      return `<g opacity="${0.3 + 0.09 * row}">${rings.join('')}</g>`;
    }).join(''),
};

/** The ground of a card, in the field of a figure. What is in the sky stands behind the land. */
export function scenery(s: Studio, element: Element, inSky = ''): string {
  const { mid, deep, shade, lining } = s.cloth;
  const sky = s.down(0, 1080, [0, lining], [0.35, shade], [0.8, deep], [1, mid]);
  const light = s.radial([0, 300], 430, [0, mid, 0.85], [0.5, deep, 0.5], [1, deep, 0]);
  return fill('M-360 -240H360V1080H-360Z', sky) + disc(0, 300, 430, light) + inSky + LANDS[element](s);
}
