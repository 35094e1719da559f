import { brush, disc, fill, placed, ring, stroke, type Point } from './pen.ts';
import type { Studio } from './studio.ts';

export type Form = keyof typeof LINES;

const around = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => placed(0, 0, draw(i), { turn: (i * 360) / count })).join('');

/** The gold behind a head tells the form. */
const LINES = {
  /** The sovereign: whole rings, set with pearls. */
  Jun: (s: Studio) =>
    ring(150, s.gold, 2.2) + ring(162, s.gold, 1.4) + around(12, () => disc(0, -156, 4.4, s.gold)),
  /** The mountain: one broad band. */
  Yue: (s: Studio) => ring(156, s.gold, 11, 0.55) + ring(163, s.gold, 1.6) + ring(149, s.gold, 1.6),
  /** The deep: rings that widen as on still water. */
  Yuan: (s: Studio) =>
    [134, 156, 180, 206].map((r, i) => ring(r, s.gold, 2.4 - 0.5 * i, 1 - 0.2 * i)).join(''),
  /** Thunder: rays, long and short. */
  Lei: (s: Studio) =>
    ring(138, s.gold, 2) +
    around(32, (i) => stroke(`M0 -148V${i % 2 ? -160 : -186}`, '#E8C877', i % 2 ? 1.6 : 2.4)),
  /** Wind: open curls. */
  Feng: (s: Studio) =>
    [
      { from: 150, to: 330, r: 146, grows: 30 },
      { from: 205, to: 395, r: 172, grows: 16 },
      { from: -20, to: 84, r: 140, grows: 26 },
    ]
      .map(({ from, to, r, grows }) => {
        const curl = Array.from({ length: 9 }, (_, i): Point => {
          const angle = ((from + ((to - from) * i) / 8) * Math.PI) / 180;
          const reach = r + (grows * i) / 8;
          return [reach * Math.cos(angle), reach * Math.sin(angle)];
        });
        return fill(brush(curl, 4.4, 0.6), s.gold);
      })
      .join(''),
};

export function halo(s: Studio, form: Form): string {
  const light = s.radial(
    [0, 0],
    215,
    [0, '#FFFFFF', 0.95],
    [0.45, '#FFFDF6', 0.6],
    [0.72, s.cloth.light, 0.24],
    [1, s.cloth.light, 0],
  );
  return `${disc(0, 0, 215, light)}<g opacity=".85">${LINES[form](s)}</g>`;
}
