import { legAxes } from './bareBody.ts';
import { handFlesh } from './hand.ts';
import { faceInk, headFlesh } from './head.ts';
import { curved, GOLD, ink, mix, ramp, shade, SKIN, step, toLine, type Ramp } from './paint.ts';
import type { Paint, Piece } from './sculpt.ts';
import type { Limb } from './surfaces.ts';
import { SIDES, type Bones, type SideName } from './skeleton.ts';
import { across, add, between, dot, inside, length, place, sub, times, unit, type Vec } from './space.ts';
import { tube } from './tube.ts';

/** What a figure wears. */
export interface Costume {
  coat: Ramp;
  collar: Ramp;
  /** Sash, cuffs and shoes. */
  trim: Ramp;
  trousers: Ramp;
  hair: Ramp;
}

export const VIOLET: Costume = {
  coat: ramp([0, '#6E59CC'], [0.35, '#A997F2'], [0.65, '#CFC2FF'], [1, '#F6F2FF']),
  collar: ramp([0, '#A99BE4'], [0.5, '#E6DEFF'], [1, '#FFFFFF']),
  trim: ramp([0, '#33256F'], [0.5, '#5B45B5'], [1, '#7B66D2']),
  trousers: ramp([0, '#43319A'], [0.4, '#7A65D6'], [0.75, '#9C8AF0'], [1, '#B9A9FF']),
  hair: ramp([0, '#140E2A'], [0.5, '#2C2350'], [1, '#4D4180']),
};
const WHITE = [255, 255, 255] as const;
const FACE_LINES = [92, 68, 54] as const;
const LIPS = [181, 104, 90] as const;

/** A person in coat, sash and wide trousers, with the hair in a knot. */
export function robedFigure(bones: Bones, costume: Costume = VIOLET): Piece[] {
  const plain =
    (material: Ramp): Paint =>
    (_, light) =>
      shade(material, light);
  return [
    coat(bones, costume),
    ...SIDES.flatMap(([side]) => [
      sleeve(bones, side, costume),
      trouserLeg(bones, side, costume),
      { limbs: handFlesh(bones.arms[side].hand), paint: plain(SKIN) },
      { limbs: shoe(bones, side), paint: plain(costume.trim) },
    ]),
    face(bones),
    { limbs: hair(bones), paint: plain(costume.hair) },
    { limbs: hairpin(bones), paint: plain(GOLD) },
    { limbs: ribbons(bones), paint: plain(costume.trim) },
    { limbs: [buckle(bones)], paint: plain(GOLD) },
  ];
}

/** Lighter above than below, over the whole coat and its sleeves. */
const coatColour = ({ chest }: Bones, { coat }: Costume, at: Vec, light: number) =>
  shade(coat, light * (0.78 + 0.3 * step(-40, 18, inside(chest, at)[1])));

const OVER = curved([
  [-6.4, 22],
  [-4.6, 18],
  [-2, 12],
  [2.4, 4],
  [8, -8],
  [11, -19],
]);
const UNDER = curved([
  [6.4, 22],
  [4.6, 18],
  [2.6, 13],
  [0.2, 8.2],
]);

function coat(bones: Bones, costume: Costume): Piece {
  const { pelvis, chest, arms, legs } = bones;
  const c = (x: number, y: number, z: number) => place(chest, [x, y, z]);
  const p = (x: number, y: number, z: number) => place(pelvis, [x, y, z]);
  const end = [p(0, -17, 0), times(pelvis.y, -1)] as const;
  const limbs: Limb[] = tube(
    [
      [c(0, 3.5, -1.4), 13.8, 0.68],
      [c(0, -3, -0.8), 13.8, 0.7],
      [between(c(0, -12, -0.4), p(0, 18, -0.4), 0.5), 12.6, 0.74],
      [p(0, 10, -0.2), 12.2, 0.76],
      [p(0, 2, -0.6), 14.4, 0.78],
      [p(0, -8, -0.6), 16, 0.8],
      [p(0, -20, -0.6), 18, 0.8],
    ],
    { along: chest.z },
  ).map((limb) => ({ ...limb, end }));
  for (const [side, s] of SIDES) {
    const { shoulder, elbow } = arms[side];
    const { thigh } = legAxes(legs[side], s);
    limbs.push(
      ...tube(
        [
          [c(s * 2, 18.4, -3.2), 3.8],
          [c(s * 7, 16.6, -3.2), 4],
          [between(c(s * 11, 14.5, -2.6), shoulder, 0.6), 4.4],
        ],
        { melt: 4 },
      ),
      { from: shoulder, to: elbow, thick: [5.6, SLEEVE], melt: 4 },
      // The skirt lies over the thighs.
      { from: thigh(0), to: thigh(0.42), thick: [10, 10.6], melt: 5, end },
    );
  }
  return {
    limbs,
    paint: (at, light, facing) => {
      const cloth = coatColour(bones, costume, at, light);
      const [, height] = inside(pelvis, at);
      if (height > 6.5 && height < 12.5 && length(sub(at, pelvis.at)) < 24) {
        return mix(shade(costume.trim, light), shade(GOLD, light), ink(Math.abs(height - 11.6), 0.5, 0.12));
      }
      const [x, y, z] = inside(chest, at);
      if (height < 9 || Math.abs(x) > 13 || (z < 2 && dot(facing, chest.z) < 0.05)) return cloth;
      const over = toLine(x, y, OVER);
      const under = toLine(x, y, UNDER);
      const covered = ink(over, 3.4, 0.12);
      const band = Math.max(covered, ink(under, 3, 0.12));
      const thread = Math.max(
        ink(Math.abs(over - 1.7), 0.34, 0.12),
        (1 - covered) * ink(Math.abs(under - 1.5), 0.3, 0.12),
      );
      return mix(mix(cloth, shade(costume.collar, light), band), shade(GOLD, light), thread);
    },
  };
}

/** How wide a sleeve is at the elbow. */
const SLEEVE = 5.9;

/** The lower half of a sleeve; it hangs from the arm by its weight. */
function sleeve(bones: Bones, side: SideName, costume: Costume): Piece {
  const { elbow, wrist } = bones.arms[side];
  const along = unit(sub(wrist, elbow));
  const weight = sub([0, -1, 0], times(along, -along[1]));
  const aside = length(weight) > 0.05 ? across([along[2], 0, -along[0]], along) : undefined;
  const hanging = (part: number, by: number): Vec => add(between(elbow, wrist, part), times(weight, by));
  const cuff = between(elbow, wrist, 0.84);
  const limbs = tube(
    [
      [elbow, SLEEVE, 1],
      [hanging(0.5, 2.2), 7, 0.86],
      [hanging(1.1, 5), 9.4, 0.66],
    ],
    { along: aside },
  );
  return {
    limbs: limbs.map((limb) => ({ ...limb, end: [cuff, along] as const })),
    paint: (at, light) => {
      const before = dot(sub(cuff, at), along);
      if (before < 0.08) return shade(costume.trim, light * 0.9);
      const hem = ink(Math.abs(before - 0.55), 0.7, 0.12);
      return mix(coatColour(bones, costume, at, light), shade(GOLD, light), hem);
    },
  };
}

const FOLDS = [-4.6, 0.2, 4.4];

function trouserLeg({ legs }: Bones, side: SideName, costume: Costume): Piece {
  const { hip, knee, ankle, foot } = legs[side];
  const { thigh, shin } = legAxes(legs[side], side === 'left' ? 1 : -1);
  const hem = [shin(0.99), unit(sub(ankle, knee))] as const;
  const limbs = [
    ...tube([
      [thigh(0), 9],
      [thigh(0.5), 8.8],
      [thigh(1), 8],
    ]),
    ...tube([
      [shin(0), 8],
      [shin(0.35), 8.2],
      [shin(0.7), 8.8],
      [shin(1.1), 9.6],
    ]).map((limb) => ({ ...limb, end: hem })),
  ];
  return {
    limbs,
    paint: (at, light) => {
      const above = dot(sub(at, knee), sub(hip, ankle)) > 0;
      const down = unit(above ? sub(knee, hip) : sub(ankle, knee));
      const x = dot(sub(at, knee), across(foot.x, down));
      const fold = Math.max(...FOLDS.map((line) => ink(Math.abs(x - line), 0.34, 0.16)));
      // At a bent knee the cloth is smooth.
      const fromKnee = step(3, 13, Math.abs(dot(sub(at, knee), down)));
      return mix(shade(costume.trousers, light), WHITE, 0.36 * fold * fromKnee);
    },
  };
}

const face = ({ chest, head }: Bones): Piece => ({
  limbs: [
    { from: place(chest, [0, 14, -2.4]), to: place(head, [0, 8, 1.4]), thick: [5, 4.6] },
    ...headFlesh(head),
  ],
  paint: (at, light) => {
    const { eye, brow, mouth, lips } = faceInk(head, at);
    const skin = mix(shade(SKIN, light), LIPS, Math.max(mouth, lips * 0.25));
    return mix(skin, FACE_LINES, Math.max(eye, brow * 0.85));
  },
});

function hair({ head }: Bones): Limb[] {
  const h = (x: number, y: number, z: number) => place(head, [x, y, z]);
  const both = (make: (s: number) => Limb) => [make(1), make(-1)];
  return [
    { from: h(0, 16.4, -0.4), to: h(0, 16.8, -0.2), thick: [8.3, 8.3], flat: [head.z, 1.17] },
    // Face and ears stay free.
    ...both((s) => ({
      from: h(s * 2.6, 12, 9),
      to: h(s * 2.6, 9, 9),
      thick: [6.4, 7],
      flat: [head.z, 1.3],
      melt: 0.2,
      hollow: true,
    })),
    ...both((s) => ({
      from: h(s * 7.9, 12.6, 0),
      to: h(s * 9, 12.4, 0),
      thick: [2.7, 2.7],
      melt: 0.2,
      hollow: true,
    })),
    { from: h(0, 25.6, -1.6), to: h(0, 26.6, -1.8), thick: [3.6, 3.4], melt: 0.8 },
  ];
}

function hairpin({ head }: Bones): Limb[] {
  const h = (x: number) => place(head, [x, 25.2, -1.6]);
  return [
    { from: h(-5.6), to: h(5.6), thick: [0.34, 0.34] },
    { from: h(6), to: h(6), thick: [0.75, 0.75] },
  ];
}

const buckle = ({ pelvis }: Bones): Limb => {
  const at = place(pelvis, [0, 9.4, 9.3]);
  return { from: at, to: at, thick: [1.7, 1.7] };
};

/** The ends of the sash. */
const ribbons = ({ pelvis }: Bones): Limb[] =>
  [1, -1].map((s) => {
    const knot = place(pelvis, [s, 9.2, 9.8]);
    return { from: knot, to: add(knot, [s * 2.6, -15, 3.4]), thick: [1.1, 1.6], flat: [pelvis.z, 0.35] };
  });

function shoe({ legs }: Bones, side: SideName): Limb[] {
  const { foot } = legs[side];
  const f = (y: number, z: number) => place(foot, [0, y, z]);
  return [
    { from: f(-2.6, -4), to: f(-2.6, -4.2), thick: [3.4, 3.4] },
    { from: f(-1, -2.6), to: f(6, -4.2), thick: [3.6, 3.1], melt: 2 },
    { from: f(6, -4.8), to: f(14.6, -5.4), thick: [3.8, 2.6], flat: [foot.z, 0.72], melt: 3 },
  ];
}
