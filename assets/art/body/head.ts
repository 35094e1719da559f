import type { Limb } from './surfaces.ts';
import { curved, ink, step, toLine } from './paint.ts';
import { inside, place, times, type Frame, type Vec } from './space.ts';
import { tube } from './tube.ts';

/** The head stands on the lowest bone of the neck: x to the person's left, y up, z forward. */
export function headFlesh(head: Frame): Limb[] {
  const h = (x: number, y: number, z: number): Vec => place(head, [x, y, z]);
  const both = (make: (s: 1 | -1) => Limb[]) => [...make(1), ...make(-1)];
  return [
    { from: h(0, 16.1, 0.1), to: h(0, 16.5, 0.3), thick: [7.6, 7.6], flat: [head.z, 1.2], melt: 3 },
    // Face down to the chin
    ...tube(
      [
        [h(0, 15, 3), 6.5, 0.98],
        [h(0, 11.4, 3.6), 5.8, 0.98],
        [h(0, 8, 4.9), 4, 1],
        [h(0, 5.9, 6.2), 2.5, 1.1],
      ],
      { along: head.x, melt: 2 },
    ),
    ...both((s) => [
      // Jaw and cheek
      { from: h(s * 4.5, 9.8, 1.4), to: h(s * 1.2, 5.6, 6.2), thick: [1.3, 1.3], melt: 2.4 },
      { from: h(s * 3.6, 11, 5.7), to: h(s * 4.9, 11.8, 4), thick: [1.9, 1.6], melt: 2.6 },
      { from: h(s * 3, 8.6, 5), to: h(s * 3.4, 9.6, 4.8), thick: [2.2, 2.3], melt: 3 },
    ]),
    { from: h(0, 5.6, 7.9), to: h(0, 5.2, 7.7), thick: [1.25, 1.2], melt: 2 },
    { from: h(0, 9.2, 6.4), to: h(0, 7.6, 6.4), thick: [2.3, 2.2], melt: 1.6 },
    // Eyes: the hollow and the closed lid
    ...both((s) => [
      { from: h(s * 2.5, 13.2, 11), to: h(s * 3.9, 13.1, 10.4), thick: [1.3, 1.2], melt: 2.4, hollow: true },
      { from: h(s * 2.9, 12.8, 7.35), to: h(s * 3.5, 12.8, 7.2), thick: [1.3, 1.3], melt: 0.9 },
    ]),
    // Nose
    { from: h(0, 13.8, 8.9), to: h(0, 10.5, 10.3), thick: [0.55, 0.8], melt: 1.3 },
    ...both((s) => [
      { from: h(s * 0.7, 10.1, 9.6), to: h(s * 0.95, 10.1, 9.2), thick: [0.6, 0.6], melt: 0.8 },
    ]),
    // Lips
    ...tube(
      [
        [h(-2.2, 7.85, 7.9), 0.2],
        [h(-0.8, 8.2, 8.95), 0.42],
        [h(0, 8.1, 9.15), 0.42],
        [h(0.8, 8.2, 8.95), 0.42],
        [h(2.2, 7.85, 7.9), 0.2],
      ],
      { melt: 0.7 },
    ),
    ...tube(
      [
        [h(-2, 7.7, 7.95), 0.2],
        [h(0, 7.2, 8.95), 0.6],
        [h(2, 7.7, 7.95), 0.2],
      ],
      { melt: 0.6 },
    ),
    ...both((s) => earFlesh(h, s, head)),
  ];
}

const earFlesh = (h: (x: number, y: number, z: number) => Vec, s: 1 | -1, head: Frame): Limb[] => [
  {
    from: h(s * 7, 13.2, -0.5),
    to: h(s * 6.9, 11, -0.1),
    thick: [1.6, 1.1],
    flat: [times(head.x, s), 0.35],
    melt: 0.8,
  },
  ...tube(
    [
      [h(s * 7.1, 12.2, 1.1), 0.38],
      [h(s * 7.5, 14.3, 0.8), 0.42],
      [h(s * 7.9, 14.9, -0.7), 0.42],
      [h(s * 7.9, 13.4, -1.8), 0.42],
      [h(s * 7.4, 11.2, -1), 0.45],
      [h(s * 6.9, 9.8, 0.3), 0.55],
    ],
    { melt: 0.5 },
  ),
];

const EYE = curved([
  [1.7, 12.5],
  [2.3, 12.12],
  [3.1, 11.98],
  [3.9, 12.15],
  [4.6, 12.6],
]);
const BROW = curved([
  [1.6, 14.5],
  [2.5, 14.95],
  [3.7, 15],
  [4.9, 14.5],
]);
const MOUTH = curved([
  [0, 7.7],
  [1.1, 7.72],
  [2.1, 7.95],
]);

/** The lines of a calm face with closed eyes: how much ink lies at a place. */
export function faceInk(head: Frame, at: Vec): Record<'eye' | 'brow' | 'mouth' | 'lips', number> {
  const [x, y, z] = inside(head, at);
  if (z < 3) return { eye: 0, brow: 0, mouth: 0, lips: 0 };
  const side = Math.abs(x);
  return {
    eye: ink(toLine(side, y, EYE), 0.26, 0.07),
    brow: ink(toLine(side, y, BROW), 0.24, 0.1),
    mouth: ink(toLine(side, y, MOUTH), 0.2, 0.08),
    lips: step(1.15, 0.7, Math.hypot(x / 2.3, (y - 7.65) / 0.85)),
  };
}
