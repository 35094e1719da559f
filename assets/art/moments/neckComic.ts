import { disc, fill, placed, stroke, through } from '../figures/pen.ts';
import type { Studio } from '../figures/studio.ts';
import { WIDE, type Scene } from './places.ts';

const INK = '#3B2A55';
const PANEL = 400;

/** Somebody at a desk, the more bent the larger `bow` is. */
const clerk = (bow: number, eyes: string, arms: string) =>
  fill(
    `M-70 130C-74 40 ${-46 + bow * 0.3} -10 ${bow * 0.5} -24C${46 + bow * 0.6} -12 76 50 72 130Z`,
    '#8F7AE0',
  ) +
  stroke(
    through([
      [0, -14],
      [bow * 0.7, -46],
      [bow, -70],
    ]),
    '#F0C8A8',
    26,
  ) +
  disc(bow, -104, 52, '#FADFCB') +
  fill(
    `M${bow - 54} -106C${bow - 60} -176 ${bow + 60} -176 ${bow + 54} -106C${bow + 34} -132 ${bow - 30} -134 ${bow - 54} -106Z`,
    '#2A2140',
  ) +
  placed(bow, -100, eyes) +
  arms;

const OPEN = disc(-18, 0, 5, INK) + disc(18, 0, 5, INK) + stroke('M-10 22C-4 28 4 28 10 22', INK, 4);
const SHUT = stroke('M-26 0C-20 6 -14 6 -10 0M10 0C14 6 20 6 26 0M-8 24H8', INK, 4);
const GLAD = stroke('M-26 2C-20 -8 -14 -8 -10 2M10 2C14 -8 20 -8 26 2M-14 18C-6 32 6 32 14 18', INK, 4);

/** The neck itself: three bones with a will of their own. */
const neck = (mood: string, arms = '') =>
  [0, 1, 2]
    .map(
      (i) =>
        fill(
          `M-44 ${-34 * i}C-50 ${-30 - 34 * i} 50 ${-30 - 34 * i} 44 ${-34 * i}C40 ${4 - 34 * i} -40 ${4 - 34 * i} -44 ${-34 * i}Z`,
          '#FFF6E4',
        ) +
        stroke(
          `M-44 ${-34 * i}C-50 ${-30 - 34 * i} 50 ${-30 - 34 * i} 44 ${-34 * i}C40 ${4 - 34 * i} -40 ${4 - 34 * i} -44 ${-34 * i}Z`,
          INK,
          4,
        ),
    )
    .join('') +
  placed(0, -52, mood, { scale: 0.7 }) +
  arms;

const desk =
  fill('M-190 130H190V152H-190Z', '#B58A5C') +
  fill('M70 130V58H168V130Z', '#4A4152') +
  stroke('M82 70H156V118H82Z', '#BFD8F2', 3);

const bubble = (x: number, y: number, inside: string) =>
  placed(
    x,
    y,
    fill('M-70 -46H70C84 -46 84 40 70 40H-10L-34 66L-36 40H-70C-84 40 -84 -46 -70 -46Z', '#FFFFFF') +
      stroke('M-70 -46H70C84 -46 84 40 70 40H-10L-34 66L-36 40H-70C-84 40 -84 -46 -70 -46Z', INK, 4) +
      inside,
  );

const chair = stroke('M-20 30H20M-14 30V-2H14V30M-14 8H14', INK, 4);
const stretch =
  disc(0, -26, 8, INK) + stroke('M0 -16V12M0 -10L-22 -30M0 -10L22 -30M0 12L-12 32M0 12L12 32', INK, 5);

const PANELS = [
  // It has a wish.
  desk + clerk(34, OPEN, '') + placed(-128, 128, neck(OPEN), { scale: 0.9 }) + bubble(-96, -110, stretch),
  // He hears nothing.
  desk +
    clerk(
      52,
      SHUT,
      stroke('M-4 -112C-2 -176 106 -176 108 -112', '#E8862E', 9) +
        disc(-2, -104, 15, '#E8862E') +
        disc(106, -104, 15, '#E8862E'),
    ) +
    placed(-128, 128, neck(OPEN), { scale: 0.9 }) +
    bubble(-96, -110, stretch),
  // It goes on strike.
  desk +
    clerk(72, SHUT, stroke('M118 -170L138 -190M124 -140L152 -144M104 -188L110 -214', '#D2503B', 7)) +
    placed(-128, 128, neck(SHUT, stroke('M-46 -40L-70 -74M46 -40L70 -74', INK, 5)), { scale: 0.9 }) +
    placed(
      -128,
      -30,
      fill('M-56 -40H56V32H-56Z', '#D2503B') +
        stroke('M-22 -22L22 16M22 -22L-22 16', '#FFFFFF', 9) +
        stroke('M0 32V64', INK, 6),
    ),
  // He stands up.
  placed(
    0,
    0,
    clerk(
      0,
      GLAD,
      stroke('M-58 20L-118 -92M58 20L118 -92', '#8F7AE0', 30) +
        disc(-122, -104, 16, '#FADFCB') +
        disc(122, -104, 16, '#FADFCB'),
    ),
  ) +
    placed(-140, 150, neck(GLAD), { scale: 0.7 }) +
    placed(142, 112, chair, { scale: 1.3 }),
];

const GROUNDS = ['#FFF1D9', '#E9F3FB', '#FFE3DC', '#E6F5E6'];

/** Four pictures about somebody and his neck. */
export const NECK_COMIC: Scene = {
  width: WIDE,
  height: WIDE,
  draw: (s: Studio) =>
    fill(`M0 0H${WIDE}V${WIDE}H0Z`, '#FFFDF8') +
    PANELS.map((drawing, i) => {
      const [x, y] = [34 + (i % 2) * (PANEL + 32), 34 + Math.floor(i / 2) * (PANEL + 32)];
      const frame = `M${x} ${y}H${x + PANEL}V${y + PANEL}H${x}Z`;
      return `<g clip-path="${s.clip(frame)}">${fill(frame, GROUNDS[i]!)}${placed(x + PANEL / 2, y + 236, drawing)}</g>${stroke(frame, INK, 5)}`;
    }).join(''),
};
