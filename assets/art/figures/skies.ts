import type { Form } from './halo.ts';
import { brush, disc, fill, placed, points, ring, shape, stroke, type Line, type Point } from './pen.ts';
import { edge, type Studio } from './studio.ts';

/** Where the light of a landscape stands, in the field of a figure. */
const LIGHT_AT = 340;

/** Stars of uneven size, always the same ones. */
export const stars = (s: Studio, count: number): string =>
  Array.from({ length: count }, (_, i) => {
    const [x, y] = [-350 + ((i * 197 + 41) % 700), 20 + ((i * 131 + 67) % 620)];
    return `<g opacity="${0.35 + ((i * 37) % 60) / 100}">${disc(x, y, 1.4 + (i % 4) * 0.8, i % 5 ? '#FFFFFF' : s.gold)}</g>`;
  }).join('');

const around = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => placed(0, 0, draw(i), { turn: (i * 360) / count })).join('');

/** What moves in the sky tells the form, as the gold behind a figure's head does. */
const SIGNS: Record<Form, (s: Studio) => string> = {
  /** The sovereign: a full orb within rings of pearls. */
  Jun: (s) =>
    placed(
      0,
      LIGHT_AT,
      disc(
        0,
        0,
        214,
        s.radial([-50, -60], 300, [0, '#FFFDF2', 0.9], [0.6, s.cloth.light, 0.6], [1, s.cloth.mid, 0.35]),
      ) +
        ring(214, s.gold, 2.4) +
        ring(262, s.gold, 1.4, 0.8) +
        ring(286, s.gold, 3, 0.55) +
        around(24, (i) => disc(0, -262, i % 2 ? 3.4 : 6.4, s.gold)) +
        around(48, () => stroke('M0 -300V-316', '#E8C877', 1.6, 0.6)),
    ),
  /** The mountain: peaks that rise out of the mist before a broad ring. */
  Yue: (s) => {
    const peak = (line: Line, top: number, light: number) =>
      fill(
        shape(line),
        s.down(
          top,
          top + 460,
          [0, s.cloth.pale, light],
          [0.3, s.cloth.light, 0.8 * light],
          [1, s.cloth.mid, 0],
        ),
      ) + edge(s, line.slice(1, -1), 2);
    return (
      placed(
        0,
        LIGHT_AT,
        disc(
          0,
          0,
          230,
          s.radial([0, 0], 230, [0, '#FFFFFF', 0.9], [0.7, s.cloth.light, 0.45], [1, s.cloth.light, 0.1]),
        ) +
          ring(238, s.gold, 9, 0.5) +
          ring(250, s.gold, 1.5),
      ) +
      peak(points('-420 900, -330 560, -262 420, -214 400, -176 470, -120 620, 20 900'), 400, 0.7) +
      peak(points('-10 900, 120 620, 186 488, 232 452, 280 500, 340 640, 430 900'), 450, 0.75) +
      peak(points('-270 960, -136 620, -70 380, -14 262, 34 250, 82 356, 130 560, 290 960'), 250, 0.95)
    );
  },
  /** The deep: rings that widen as on still water, and the light sunk in their midst. */
  Yuan: (s) =>
    disc(
      0,
      LIGHT_AT,
      92,
      s.radial([0, LIGHT_AT], 92, [0, '#FFFFFF', 0.95], [0.5, s.cloth.light, 0.7], [1, s.cloth.light, 0]),
    ) +
    Array.from({ length: 11 }, (_, i) => {
      const r = 96 + 44 * i;
      return `<ellipse cx="0" cy="${LIGHT_AT + 16 * i}" rx="${r}" ry="${(0.62 + 0.02 * i) * r}" fill="none" stroke="${i % 3 ? s.cloth.light : s.gold}" stroke-width="${3.4 - 0.2 * i}" opacity="${0.95 - 0.07 * i}"/>`;
    }).join(''),
  /** Thunder: rays, and light that forks its way down. */
  Lei: (s) => {
    const forks: readonly (readonly [string, number])[] = [
      ['-210 -20, -168 92, -226 150, -150 268, -214 352, -142 470, -196 590, -164 700', 9],
      ['-226 150, -282 214, -262 286, -334 372', 5],
      ['-214 352, -268 420, -250 480, -306 560', 4],
      ['-150 268, -92 330, -108 386, -58 440', 4],
      ['250 -20, 204 80, 262 140, 196 236, 246 330, 208 420', 7],
      ['262 140, 322 196, 304 262, 352 330', 4],
      ['196 236, 140 286, 152 342, 104 388', 3.4],
    ];
    const path = (text: string) => `M${text.replaceAll(', ', 'L')}`;
    return (
      placed(
        0,
        LIGHT_AT,
        disc(
          0,
          0,
          150,
          s.radial([0, 0], 150, [0, '#FFFFFF', 0.8], [0.6, s.cloth.light, 0.4], [1, s.cloth.mid, 0.2]),
        ) +
          ring(152, s.gold, 2.4) +
          around(48, (i) =>
            stroke(`M0 -172V${i % 2 ? -214 : -272 - 60 * (i % 3)}`, s.gold, i % 2 ? 1.6 : 2.6, 0.7),
          ),
      ) +
      forks
        .map(
          ([line, width]) =>
            `<g filter="${s.blur(7)}">${stroke(path(line), s.cloth.light, 2.6 * width, 0.75)}</g>${stroke(path(line), '#FFFFFF', 0.55 * width)}`,
        )
        .join('')
    );
  },
  /** Wind: long breaths across the sky that end in a curl. */
  Feng: (s) => {
    const breath = (y: number, reach: number, rise: number, curl: number, side: 1 | -1) =>
      [0, 1, 2, 3].map((i) => {
        const [end, r] = [reach - 14 * i, curl - 11 * i];
        const round = Array.from({ length: 12 }, (_, k): Point => {
          const [turn, near] = [-0.5 * Math.PI + (k * 1.6 * Math.PI) / 11, 1 - 0.045 * k];
          return [end + r * near * Math.cos(turn), y - rise + curl + r * near * Math.sin(turn)];
        });
        const line: Line = [
          [-400, y + 30 + 11 * i],
          [-230, y - 22 + 11 * i],
          [-60, y + 16 + 11 * i],
          [end - 110, y - rise + 20 + 11 * i],
          ...round,
        ].map(([x, at]): Point => [side * x, at]);
        return fill(brush(line, 7 - i, 0.6), i % 2 ? s.gold : s.cloth.pale, 0.9 - 0.14 * i);
      });
    return (
      disc(
        0,
        LIGHT_AT,
        170,
        s.radial([0, LIGHT_AT], 170, [0, '#FFFFFF', 0.8], [0.6, s.cloth.light, 0.4], [1, s.cloth.light, 0]),
      ) +
      [
        breath(190, 196, 60, 64, 1),
        breath(330, 250, 30, 46, -1),
        breath(560, 214, 40, 70, 1),
        breath(690, 150, 30, 52, -1),
      ]
        .flat()
        .join('')
    );
  },
};

export const sky = (s: Studio, form: Form): string => stars(s, 70) + SIGNS[form](s);
