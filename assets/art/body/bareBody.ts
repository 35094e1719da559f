import { handFlesh } from './hand.ts';
import type { Limb } from './surfaces.ts';
import { SIDES, type ArmBones, type Bones, type LegBones } from './skeleton.ts';
import { add, between, cross, direction, place, sub, times, unit, type Frame, type Vec } from './space.ts';
import { tube } from './tube.ts';

/** The unclothed trunk with the neck. */
export function trunkFlesh({ pelvis, chest, arms }: Bones): Limb[] {
  const c = (x: number, y: number, z: number) => place(chest, [x, y, z]);
  const p = (x: number, y: number, z: number) => place(pelvis, [x, y, z]);
  const limbs: Limb[] = [
    ...tube(
      [
        [c(0, 2.5, -1.2), 13.4, 0.66],
        [c(0, -3, -0.8), 13.3, 0.68],
        [between(c(0, -12, -0.4), p(0, 18, -0.4), 0.5), 12, 0.7],
        [p(0, 11, -0.2), 11.6, 0.72],
        [p(0, 4, -0.4), 13.2, 0.7],
        [p(0, -3, -0.8), 14.6, 0.66],
      ],
      { along: chest.z },
    ),
    ...tube([
      [c(0, 14, -3), 6.2],
      [c(0, 19, -1.8), 5],
      [c(0, 27, 0), 4.7],
    ]),
  ];
  for (const [side, s] of SIDES) {
    const { shoulder } = arms[side];
    limbs.push(
      // From the neck to the shoulder
      ...tube(
        [
          [c(s * 2, 19.4, -3.4), 3.2],
          [c(s * 7, 16.6, -3.4), 3.5],
          [between(c(s * 11, 14.5, -2.6), shoulder, 0.5), 3.6],
        ],
        { melt: 4 },
      ),
      // Breast and back muscle
      { from: c(s * 5.6, 4.5, 3.6), to: between(c(s * 9, 8, 2.5), shoulder, 0.3), thick: [5, 3.6], melt: 3 },
      { from: c(s * 9, 6.5, -4.6), to: c(s * 8, -1.5, -4.2), thick: [4.4, 3.6], melt: 3.5 },
      // Collar bone and shoulder blade
      {
        from: c(s * 1.8, 14.6, 3.6),
        to: between(c(s * 8, 15.6, 2.2), shoulder, 0.6),
        thick: [0.7, 0.7],
        melt: 2.4,
      },
      { from: c(s * 7.4, 13.5, -6.7), to: c(s * 7.9, 4.2, -8.3), thick: [0.9, 1.1], melt: 3.4 },
      // Buttock
      { from: p(s * 6.4, -4, -4.6), to: p(s * 6.8, -8, -4.4), thick: [6.6, 6], melt: 3.5 },
    );
  }
  limbs.push(
    // The groove of the spine and the navel
    { from: c(0, 12, -11.6), to: c(0, -10, -10.8), thick: [1.4, 1.4], melt: 3.4, hollow: true },
    { from: c(0, -10, -10.8), to: p(0, 5, -10.4), thick: [1.4, 1.4], melt: 3.4, hollow: true },
    { from: p(0, 9, 8.6), to: p(0, 9, 8.6), thick: [0.7, 0.7], melt: 1.2, hollow: true },
  );
  return limbs;
}

export function armFlesh({ shoulder, elbow, wrist, hand }: ArmBones): Limb[] {
  const fore = unit(sub(wrist, elbow));
  const thumbSide = direction(hand.frame, [hand.side, 0, 0]);
  const upper = (part: number) => between(shoulder, elbow, part);
  const lower = (part: number, out = 0) => add(between(elbow, wrist, part), times(thumbSide, out));
  return [
    ...tube(
      [
        [upper(0.02), 4.9],
        [upper(0.2), 4.9],
        [upper(0.42), 4.3],
        [upper(0.7), 3.9],
        [upper(1), 3.5],
      ],
      { melt: 4 },
    ),
    ...tube(
      [
        [lower(0), 3.5, 1],
        [lower(0.16, 0.35), 4, 0.98],
        [lower(0.32, 0.35), 3.9, 0.95],
        [lower(0.55, 0.1), 3.3, 0.9],
        [lower(0.8), 2.8, 0.8],
        [lower(1), 2.65, 0.72],
      ],
      { along: hand.frame.z, melt: 1 },
    ),
    // The bone at the outer wrist
    {
      from: add(add(wrist, times(fore, -1.7)), direction(hand.frame, [-hand.side * 1.75, 0, 0.9])),
      to: add(add(wrist, times(fore, -2.6)), direction(hand.frame, [-hand.side * 1.6, 0, 0.6])),
      thick: [0.8, 0.8],
      melt: 1.2,
    },
    // Two tendons on the palm's side
    ...[0.05, 1].map((x): Limb => {
      const at = (y: number, z: number) =>
        add(between(wrist, elbow, y), direction(hand.frame, [x * hand.side, 0, z]));
      return { from: at(0.03, -1.72), to: at(0.36, -2), thick: [0.36, 0.1], melt: 0.9 };
    }),
    ...handFlesh(hand),
  ];
}

/** Places along a leg: inwards and to the front of the line between the joints. */
export function legAxes({ hip, knee, ankle, foot }: LegBones, side: 1 | -1) {
  const outwards = direction(foot, [-side, 0, 0]);
  const axes = (from: Vec, to: Vec) => {
    const down = unit(sub(to, from));
    const front = unit(times(cross(down, outwards), side));
    const inwards = times(cross(front, down), -side);
    return (part: number, x = 0, z = 0) =>
      add(between(from, to, part), add(times(inwards, x), times(front, z)));
  };
  return { thigh: axes(hip, knee), shin: axes(knee, ankle) };
}

export function legFlesh(bones: LegBones, side: 1 | -1): Limb[] {
  const { thigh, shin } = legAxes(bones, side);
  const f = ([x, y, z]: Vec) => place(bones.foot, [x * side, y, z]);
  return [
    ...tube(
      [
        [thigh(-0.04, -0.2), 8.2],
        [thigh(0.16, 0.2), 8.4],
        [thigh(0.4, 0.2, 0.4), 7.6],
        [thigh(0.68, 0.1, 0.3), 6.3],
        [thigh(0.9), 5.3],
        [thigh(1), 5],
      ],
      { melt: 4 },
    ),
    ...tube(
      [
        [shin(0), 5],
        [shin(0.1, 0, -0.3), 4.9],
        [shin(0.24, 0.1, -1), 5.3],
        [shin(0.38, 0.2, -1), 5.1],
        [shin(0.56, 0.2, -0.6), 4.1],
        [shin(0.76, 0.1, -0.3), 3.1],
        [shin(0.9), 2.75],
        [shin(1), 2.8],
      ],
      { melt: 0.8 },
    ),
    // Knee cap with its tendon, the edge of the shin bone, both heads of the calf, the heel's tendon
    { from: shin(-0.06, 0, 3.4), to: shin(0, 0, 3.3), thick: [2.2, 2.1], melt: 1.6 },
    { from: shin(0.02, 0, 3.6), to: shin(0.12, 0, 3), thick: [1, 1.2], melt: 1.8 },
    { from: shin(0.14, 0.6, 2.6), to: shin(0.85, 1.2, 0.9), thick: [1.3, 1.3], melt: 2.2 },
    { from: shin(0.16, 2, -2.4), to: shin(0.4, 1.9, -2.4), thick: [3.1, 2.9], melt: 1.8 },
    { from: shin(0.16, -2, -2.3), to: shin(0.33, -1.9, -2.3), thick: [2.9, 2.7], melt: 1.8 },
    { from: shin(0.72, 0, -2.5), to: shin(1.06, 0, -3.7), thick: [1.1, 1.1], melt: 2 },
    ...footFlesh(bones.foot, side),
    // Inner and outer ankle
    { from: f(INNER_ANKLE), to: f([2.25, 0.2, 1.8]), thick: [1.1, 0.9], melt: 1.5 },
    { from: f(OUTER_ANKLE), to: f([-2.25, -0.6, 0.8]), thick: [1.05, 0.9], melt: 1.5 },
    // The hollows between them and the heel's tendon
    { from: f([3.1, -2.2, 0.2]), to: f([3, -2.3, 2.6]), thick: [0.9, 0.8], melt: 1.8, hollow: true },
    { from: f([-3.1, -2.9, -0.4]), to: f([-3, -2.6, 2.4]), thick: [0.9, 0.8], melt: 1.8, hollow: true },
  ];
}

/** Root, ball and tip of each toe, from the big one outwards; x inwards, y to the toes, z up from the ankle. */
const TOES: readonly (readonly [root: Vec, ball: Vec, tip: Vec])[] = [
  [
    [1.3, 5.2, -3.2],
    [2.9, 12, -5.9],
    [2.5, 17.2, -6.45],
  ],
  [
    [0.5, 5.6, -2.7],
    [0.9, 12.7, -5.8],
    [0.8, 17.1, -6.6],
  ],
  [
    [-0.2, 5.4, -2.9],
    [-0.7, 12.2, -5.95],
    [-0.7, 16, -6.65],
  ],
  [
    [-0.9, 4.9, -3.4],
    [-2.2, 11.2, -6.1],
    [-2.2, 14.6, -6.7],
  ],
  [
    [-1.7, 4, -4.2],
    [-3.5, 9.8, -6.2],
    [-3.5, 12.9, -6.75],
  ],
];
const TOE_THICK = [1.25, 0.85, 0.8, 0.76, 0.75];

export const INNER_ANKLE: Vec = [2.45, 0.2, 0.3];
export const OUTER_ANKLE: Vec = [-2.45, -1, -0.7];

export function footFlesh(foot: Frame, side: 1 | -1): Limb[] {
  const f = ([x, y, z]: Vec) => place(foot, [x * side, y, z]);
  const limbs: Limb[] = [
    { from: f([0, -2.2, -3.2]), to: f([0, -3.4, -4.9]), thick: [2.7, 2.65], melt: 2.2 },
    { from: f([0, 0, -1.4]), to: f([0.5, 5.4, -3.2]), thick: [2.7, 2.4], melt: 3 },
    { from: f([1.7, 2.6, -3]), to: f([-1.8, 2.2, -3.9]), thick: [2, 1.9], melt: 3 },
    // Outer edge of the sole
    { from: f([-1, -3, -5.7]), to: f([-2.4, 7, -6.1]), thick: [1.7, 1.4], melt: 2.4 },
  ];
  TOES.forEach(([root, ball, tip], i) => {
    const r = TOE_THICK[i]!;
    const joint = add(between(ball, tip, 0.52), [0, 0, 0.35]);
    limbs.push(
      { from: f(root), to: f(ball), thick: [1.9, i ? 1.3 : 1.6], melt: 2 },
      { from: f(ball), to: f(joint), thick: [r * 1.12, r], melt: 0.9 },
      { from: f(joint), to: f(tip), thick: [r, r * 0.92], melt: 0.35 },
    );
  });
  // The bones of the back of the foot show between shallow grooves.
  TOES.slice(1, 3).forEach(([root, ball], i) => {
    const [innerRoot, innerBall] = TOES[i]!;
    const above = (a: Vec, b: Vec, by: number) => f(add(between(a, b, 0.5), [0, 0, by]));
    const from = between(above(root, innerRoot, 2.9), above(ball, innerBall, 2.3), 0.45);
    limbs.push({ from, to: above(ball, innerBall, 1.9), thick: [0.2, 0.4], melt: 1.5, hollow: true });
  });
  return limbs;
}
