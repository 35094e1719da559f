import { curved, ink, step, toLine } from './paint.ts';
import type { Limb } from './surfaces.ts';
import {
  across,
  add,
  between,
  cross,
  direction,
  dot,
  inside,
  place,
  sub,
  times,
  turned,
  unit,
  type Frame,
  type Vec,
} from './space.ts';

/** 1 on the person's left, -1 on the right; seen from the front the left side is at the picture's right. */
export type Side = 1 | -1;

/** The bend of the joints from palm to fingertip, in degrees, and how far the finger leans away from the middle. */
type Finger = readonly [knuckle: number, middle: number, tip: number, spread: number];
export interface Fingers {
  thumb: { out: number; across: number; bend: number };
  rest: readonly [index: Finger, middle: Finger, ring: Finger, little: Finger];
}

export const OPEN: Fingers = {
  thumb: { out: 37, across: 17, bend: 6 },
  rest: [
    [4, 8, 5, 4],
    [5, 9, 5, 0],
    [6, 10, 6, -4],
    [7, 11, 7, -9],
  ],
};

export const RELAXED: Fingers = {
  thumb: { out: 34, across: 24, bend: 14 },
  rest: [
    [10, 14, 8, 4],
    [12, 16, 9, 0],
    [14, 18, 10, -4],
    [16, 20, 11, -9],
  ],
};

const KNUCKLES: readonly Vec[] = [
  [2.55, 8.7, 0],
  [0.55, 9.05, 0.15],
  [-1.35, 8.55, 0.05],
  [-3.05, 7.6, -0.25],
];
const PHALANGES = [
  [4.3, 2.5, 1.75],
  [4.75, 2.95, 1.85],
  [4.45, 2.75, 1.85],
  [3.45, 2.05, 1.65],
] as const;
const FINGER_THICK = [0.88, 0.92, 0.86, 0.76] as const;

export interface HandBones {
  frame: Frame;
  side: Side;
  /** Knuckle, two joints and tip of index to little finger. */
  fingers: readonly (readonly Vec[])[];
  /** Root, knuckle, joint and tip. */
  thumb: readonly Vec[];
}

/** `frame` stands in the wrist: y towards the fingers, z out of the back of the hand. */
export function handBones(frame: Frame, side: Side, pose: Fingers): HandBones {
  const own = ([x, y, z]: Vec) => place(frame, [x * side, y, z]);
  const fingers = pose.rest.map(([knuckle, middle, tip, spread], i) => {
    const lean = direction(frame, [side * Math.sin((spread * Math.PI) / 180), 1, 0]);
    const hinge = cross(unit(lean), frame.z);
    let along = unit(lean);
    const joints = [own(KNUCKLES[i]!)];
    [knuckle, middle, tip].forEach((bend, part) => {
      along = turned(along, hinge, -bend);
      joints.push(add(joints[part]!, times(along, PHALANGES[i]![part]!)));
    });
    return joints;
  });
  const { out, across, bend } = pose.thumb;
  const rad = Math.PI / 180;
  const flat: Vec = [Math.sin(out * rad), Math.cos(out * rad), 0];
  let along = unit(direction(frame, [side * flat[0], flat[1], -Math.sin(across * rad)]));
  const hinge = unit(direction(frame, [side * 0.35, -0.2, 1]));
  const thumb = [own([1.7, 1.7, -0.7])];
  for (const [length, turn] of [
    [4.4, 0],
    [3.3, bend * 0.6],
    [2.5, bend],
  ] as const) {
    along = turned(along, hinge, side * turn);
    thumb.push(add(thumb.at(-1)!, times(along, length)));
  }
  return { frame, side, fingers, thumb };
}

export function handFlesh({ frame, side, fingers, thumb }: HandBones): Limb[] {
  const own = ([x, y, z]: Vec) => place(frame, [x * side, y, z]);
  const limbs: Limb[] = [
    { from: own([0, -1.5, 0]), to: own([0, 0.6, 0]), thick: [2.75, 2.7], flat: [frame.z, 0.66], melt: 1 },
  ];
  KNUCKLES.forEach((knuckle, i) => {
    limbs.push({ from: own([knuckle[0] * 0.42, 0.9, 0]), to: own(knuckle), thick: [1.5, 1.05], melt: 1.1 });
  });
  limbs.push(
    {
      from: own([0.2, 3.4, -0.7]),
      to: own([-0.2, 7, -0.55]),
      thick: [2.1, 2.6],
      flat: [frame.z, 0.5],
      melt: 1.2,
    },
    { from: own([2.1, 2.2, -1]), to: between(thumb[0]!, thumb[1]!, 0.8), thick: [1.55, 1.35], melt: 1.3 },
    { from: own([-2.2, 1.6, -0.75]), to: own([-2.75, 5.6, -0.75]), thick: [1.45, 1.15], melt: 1.3 },
  );
  fingers.forEach((joints, i) => {
    const r = FINGER_THICK[i]!;
    limbs.push(
      { from: joints[0]!, to: joints[1]!, thick: [r * 1.08, r * 0.95], melt: 0.7 },
      { from: joints[1]!, to: joints[2]!, thick: [r * 0.97, r * 0.84], melt: 0.3 },
      { from: joints[2]!, to: joints[3]!, thick: [r * 0.86, r * 0.7], melt: 0.3 },
    );
  });
  limbs.push(
    { from: thumb[0]!, to: thumb[1]!, thick: [1.4, 1.2], melt: 1.2 },
    { from: thumb[1]!, to: thumb[2]!, thick: [1.15, 1], melt: 0.5 },
    { from: thumb[2]!, to: thumb[3]!, thick: [1.02, 0.78], melt: 0.3 },
  );
  return limbs;
}

/** Folds of the palm: the lines of feeling, of mind and of life, and of the wrist. */
const FOLDS = [
  curved([
    [-3.9, 7.1],
    [-2, 7.7],
    [0, 8.4],
    [1.5, 9.8],
  ]),
  curved([
    [3.2, 7],
    [1.4, 6.9],
    [-0.8, 6.1],
    [-2.8, 4.6],
  ]),
  curved([
    [3.2, 7.2],
    [1.9, 6.5],
    [0.9, 4.8],
    [0.6, 2.6],
    [1, 0.9],
  ]),
  curved([
    [-2.1, -0.2],
    [0, -0.45],
    [2.1, -0.2],
  ]),
];

/** How much of a fold or of a nail lies at a place on the skin. */
export function handInk(
  { frame, side, fingers, thumb }: HandBones,
  at: Vec,
  facing: Vec,
): { fold: number; nail: number } {
  const [aside, height] = inside(frame, at);
  const palmwards = dot(facing, frame.z) < -0.2;
  let fold = 0;
  if (palmwards && height < 10.4) {
    fold = Math.max(...FOLDS.map((line) => ink(toLine(aside * side, height, line), 0.14, 0.1)));
  }
  let nail = 0;
  [...fingers, thumb].forEach((joints, i) => {
    const joint = joints.at(-2)!;
    const tip = joints.at(-1)!;
    const along = unit(sub(tip, joint));
    // The thumb's nail looks aside.
    const up = across(i < 4 ? frame.z : direction(frame, [side * 0.85, -0.3, 0.75]), along);
    if (dot(facing, up) < 0.1) return;
    const off = sub(at, between(joint, tip, 0.78));
    const size = i < 4 ? 1 : 1.25;
    const x = dot(off, cross(along, up)) / (0.56 * size);
    const long = dot(off, along) / (0.72 * size);
    nail = Math.max(nail, 1 - step(0.86, 1.06, (Math.abs(x) ** 3 + Math.abs(long) ** 3) ** (1 / 3)));
  });
  return { fold, nail };
}
