/**
 * Draws the nine photos of a sample visit, in the shape in which the mirror takes them:
 * node assets/art/drawSamplePhotos.ts
 */
import { writeFileSync } from 'node:fs';
import sharp from 'sharp';

import { ARM } from './body/bareViews.ts';
import { armFlesh } from './body/bareBody.ts';
import { handInk } from './body/hand.ts';
import { FIGURE, timeline } from './body/movement.ts';
import { TAIJI } from './body/moves/taiji.ts';
import { ink, mix, ramp, shade, SKIN, step } from './body/paint.ts';
import { picture, svg } from './body/picture.ts';
import { robedFigure } from './body/robe.ts';
import type { Piece, View } from './body/sculpt.ts';
import { bonesOf } from './body/skeleton.ts';
import { eyeFrom, place, turned, type Vec } from './body/space.ts';
import { tube } from './body/tube.ts';

const SIZE = 420;
const WIDTH = SIZE / 1.5;

const person = bonesOf(timeline(TAIJI.ex_taijiquan_01)(0), FIGURE);
const from = (degrees: number): Vec => turned([0, 0, 1], [0, 1, 0], degrees);
const portrait = (degrees: number) =>
  [robedFigure(person), { eye: eyeFrom(place(person.head, [0, 12, 1]), from(degrees)), width: 40 }] as const;

const FOLD = [176, 112, 88] as const;
const hand: Piece = {
  limbs: armFlesh(ARM),
  paint: (at, light, facing) => {
    const { fold, nail } = handInk(ARM.hand, at, facing);
    return mix(mix(shade(SKIN, light), [255, 232, 226], nail * 0.8), FOLD, fold * 0.55);
  },
};
const leftHand = (towards: number) =>
  [[hand], { eye: eyeFrom([-0.4, 11.5, 0], [0, 0, towards]), width: 33 }] as const;

const LIPS = ramp([0, '#8E4744'], [0.5, '#CF8580'], [1, '#EDB5AC']);
const TONGUE = ramp([0, '#8F4549'], [0.45, '#CF8084'], [0.8, '#E9A9A6'], [1, '#F6CFC9']);
const VEIN = [120, 88, 140] as const;

/** The open mouth with the tongue put out, or its tip raised. */
function mouth(isRaised: boolean) {
  const lips = Array.from({ length: 33 }, (_, i): [Vec, number] => {
    const angle = (i / 32) * 2 * Math.PI;
    const [x, y] = [Math.sin(angle), Math.cos(angle)];
    // The upper lip has its bow, the lower one is fuller.
    const bow = y > 0 ? 0.22 * Math.cos(3.2 * x) : 0;
    return [[2.7 * x, 1.95 * y + bow, -0.35 - 0.9 * x * x], 0.3 + 0.16 * Math.abs(y) + (y < 0 ? 0.08 : 0)];
  });
  const face: Piece = {
    limbs: [
      { from: [0, 0, -9], to: [0, -0.5, -9], thick: [8.8, 8.8] },
      ...tube(lips, { melt: 0.55 }),
      {
        from: [0, 0, 2],
        to: [0, 0, -6],
        thick: [1.9, 1.9],
        flat: [[1, 0, 0], 1.38],
        melt: 0.3,
        hollow: true,
      },
    ],
    paint: ([x, y], light) => {
      const out = Math.hypot(x / 2.7, y / 1.95);
      const skin = mix(shade(LIPS, light), shade(SKIN, light), step(1.14, 1.32, out));
      return mix([74, 26, 34], skin, step(0.72, 0.9, out));
    },
  };
  const tongue: Piece = {
    limbs: tube(
      isRaised
        ? [
            [[0, -1.2, -1.4], 1.9, 0.5],
            [[0, 0.2, -0.3], 1.75, 0.45],
            [[0, 1.5, 0.1], 1.25, 0.4],
          ]
        : [
            [[0, 0.6, -1.6], 1.9, 0.5],
            [[0, -0.9, 0], 1.95, 0.45],
            [[0, -2.7, 0.5], 1.85, 0.4],
            [[0, -3.9, 0.4], 1.3, 0.4],
          ],
      { along: [0, 0, 1], melt: 0.8 },
    ),
    paint: ([x, y], light) => {
      const skin = shade(TONGUE, light);
      if (isRaised) return mix(skin, VEIN, 0.7 * ink(Math.abs(Math.abs(x) - 0.62 + y * 0.08), 0.24, 0.1));
      const coating = 1 - step(0.5, 1.35, Math.abs(x) + Math.max(0, -2.4 - y) * 0.7);
      return mix(
        mix(skin, [248, 236, 226], 0.5 * coating),
        [168, 92, 96],
        0.35 * ink(Math.abs(x), 0.12, 0.08),
      );
    },
  };
  return [[face, tongue], { eye: eyeFrom([0, -1, 0], [0, 0.05, 1]), width: 13 }] as const;
}

const WALL = ['#F7F3EF', '#DDD3CB'];
const CHEEK = ['#FFF1E4', '#E8C6AD'];

async function photo(
  [pieces, view]: readonly [readonly Piece[], View],
  { isMirrored = false, behind = WALL } = {},
): Promise<string> {
  const wall = svg(
    SIZE,
    `<defs><linearGradient id="wall" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${behind[0]}"/><stop offset="1" stop-color="${behind[1]}"/></linearGradient></defs><rect width="${SIZE}" height="${SIZE}" fill="url(#wall)"/>`,
  );
  const body = await picture(pieces, view, SIZE).png().toBuffer();
  const whole = await sharp(wall)
    .composite([{ input: body }])
    .png()
    .toBuffer();
  const jpeg = await sharp(whole)
    .extract({ left: (SIZE - WIDTH) / 2, top: 0, width: WIDTH, height: SIZE })
    .flop(isMirrored)
    .jpeg({ quality: 80, mozjpeg: true })
    .toBuffer();
  return `data:image/jpeg;base64,${jpeg.toString('base64')}`;
}

const PHOTOS = {
  'face-left': await photo(portrait(48)),
  'face-front': await photo(portrait(0)),
  'face-right': await photo(portrait(-48)),
  'tongue-top': await photo(mouth(false), { behind: CHEEK }),
  'tongue-bottom': await photo(mouth(true), { behind: CHEEK }),
  'hand-left-palm': await photo(leftHand(1)),
  'hand-left-back': await photo(leftHand(-1)),
  'hand-right-palm': await photo(leftHand(1), { isMirrored: true }),
  'hand-right-back': await photo(leftHand(-1), { isMirrored: true }),
};

writeFileSync(
  `${import.meta.dirname}/../../src/store/report/fixtures/samplePhotos.ts`,
  `// Made by assets/art/drawSamplePhotos.ts.
export const SAMPLE_PHOTOS = {
${Object.entries(PHOTOS)
  .map(([slot, uri]) => `  '${slot}':\n    '${uri}',`)
  .join('\n')}
} as const;
`,
);
