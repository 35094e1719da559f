import { OPEN } from '../hand.ts';
import { both, mirrored, type Movement, type Posture } from '../movement.ts';
import type { ArmPose } from '../skeleton.ts';
import { BEAR, DEER, FIST, MONKEY, TIGER } from './hands.ts';
import { HANGING, PRESSING, STANDING } from './stances.ts';

const tiger: Movement = {
  name: '虎举',
  seconds: 6,
  seenFrom: 16,
  still: 2.6,
  postures: [
    {
      at: 0,
      ...STANDING,
      pelvis: [0, 84, 0],
      head: [14, 0, 0],
      arms: both({ ...PRESSING, wrist: [15, -23, 17], hand: TIGER }),
    },
    {
      at: 1.1,
      passing: true,
      head: [2, 0, 0],
      arms: both({
        wrist: [14, 4, 14],
        elbow: [0.9, -0.8, -0.2],
        fingers: [-0.1, 1, 0.1],
        back: [0.7, 0, 0.7],
        hand: FIST,
      }),
    },
    {
      at: 2.4,
      pelvis: [0, 85.6, 0],
      head: [-24, 0, 0],
      arms: both({
        wrist: [17, 59, 4],
        elbow: [1, 0, -0.2],
        fingers: [-0.6, 0.25, -0.6],
        back: [0, -1, -0.3],
        hand: TIGER,
      }),
    },
    { at: 3.1 },
    {
      at: 4.4,
      passing: true,
      head: [0, 0, 0],
      arms: both({
        wrist: [14, 8, 14],
        elbow: [0.9, -0.8, -0.2],
        fingers: [-0.1, 1, 0.1],
        back: [0.7, 0, 0.7],
        hand: FIST,
      }),
    },
    {
      at: 5.3,
      passing: true,
      pelvis: [0, 84.4, 0],
      head: [8, 0, 0],
      arms: both({ ...PRESSING, wrist: [14, -10, 17], hand: TIGER }),
    },
  ],
};

const deer: Movement = {
  name: '鹿抵',
  seconds: 6,
  seenFrom: 42,
  still: 2.9,
  postures: [
    {
      at: 0,
      ...STANDING,
      pelvis: [0, 82, 0],
      arms: both({ ...HANGING, wrist: [19, -26, 12], fingers: [-0.1, -1, 0.4], hand: BEAR }),
    },
    {
      at: 1.2,
      passing: true,
      pelvis: [1, 80, 4],
      spine: [0, 0, -26],
      head: [0, 0, -12],
      legs: { left: { x: 17, z: 17, out: 30, heel: 0 } },
      arms: {
        left: { wrist: [-4, 11, 36], elbow: [0.9, -0.5, 0], fingers: [-0.7, 0.1, 0.7], back: [0.4, 1, 0.3] },
        right: { wrist: [36, 11, 22], elbow: [0.3, -1, -0.3], fingers: [0.8, 0, 0.5], back: [0, 1, 0] },
      },
    },
    {
      at: 2.7,
      pelvis: [6, 77, 11],
      hips: [0, 0, 14],
      spine: [2, 14, 44],
      head: [12, 6, 34],
      arms: {
        left: {
          wrist: [29, 2, -3],
          elbow: [0.1, -1, -0.2],
          fingers: [0.7, 0.8, -0.4],
          back: [0, -0.5, -1],
          hand: DEER,
        },
        right: {
          wrist: [2, 48, 12],
          elbow: [1, 0.3, 0.2],
          fingers: [-1, 0.25, -0.3],
          back: [0.1, 0, 1],
          hand: DEER,
        },
      },
    },
    { at: 3.7 },
    {
      at: 5,
      passing: true,
      pelvis: [1, 80.5, 3],
      hips: [0, 0, 0],
      spine: [0, 0, 0],
      head: [0, 0, 0],
      legs: { left: STANDING.legs.left },
      arms: both<Partial<ArmPose>>({
        wrist: [28, -8, 20],
        elbow: [0.8, -0.6, -0.4],
        fingers: [0.2, -0.8, 0.7],
        back: [0.8, 0.5, 0],
        hand: BEAR,
      }),
    },
  ],
};

/** Both fists go round the navel, and the trunk with them. */
const circling = (part: number): Posture => {
  const angle = part * 2 * Math.PI;
  const [x, y] = [Math.sin(angle), -Math.cos(angle)];
  const wrist = (side: 1 | -1) => [8.5 + side * x * 7, -20 + y * 7, 20] as const;
  return {
    at: part * 5,
    passing: true,
    pelvis: [-x * 1.5, 82, -2],
    hips: [4, x * 3, 0],
    spine: [9 - y * 11, x * 15, x * 6],
    head: [4, x * 3, x * 8],
    arms: { left: { wrist: wrist(1) }, right: { wrist: wrist(-1) } },
  };
};

const bear: Movement = {
  name: '熊运',
  seconds: 5,
  seenFrom: 0,
  still: 1.2,
  postures: [
    {
      ...STANDING,
      at: 0,
      passing: true,
      arms: both({
        ...HANGING,
        wrist: [8.5, -27, 20],
        elbow: [1, -0.1, -0.3],
        fingers: [-0.75, -0.55, 0.3],
        back: [0.2, 0.2, 1],
        hand: BEAR,
      }),
    },
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((i) => circling(i / 8)),
  ],
};

const pick: Posture = {
  at: 0,
  pelvis: [0, 90.5, 2],
  head: [0, 0, 58],
  legs: both({ heel: 7 }),
  arms: both<Partial<ArmPose>>({
    wrist: [10, 8, 15],
    elbow: [1, -0.25, -0.2],
    fingers: [-0.15, -1, 0.1],
    back: [0.1, 0.2, 1],
    hand: MONKEY,
  }),
};
const spread: Posture = {
  at: 0,
  pelvis: [0, 84, 0],
  head: [0, 0, 0],
  legs: both({ heel: 0 }),
  arms: both<Partial<ArmPose>>({ ...PRESSING, wrist: [14, -22, 16], hand: OPEN }),
};

const monkey: Movement = {
  name: '猿提',
  seconds: 6,
  seenFrom: 14,
  still: 1.7,
  postures: [
    { at: 0, ...STANDING, pelvis: [0, 84, 0], arms: both({ ...PRESSING, wrist: [14, -22, 16], hand: OPEN }) },
    {
      at: 0.5,
      passing: true,
      arms: both({ wrist: [10, -17, 16], fingers: [-0.2, -1, 0.2], back: [0.1, 0.1, 1], hand: MONKEY }),
    },
    { ...pick, at: 1.5 },
    { ...pick, at: 2.1 },
    { ...spread, at: 3 },
    {
      at: 3.5,
      passing: true,
      arms: both({ wrist: [10, -17, 16], fingers: [-0.2, -1, 0.2], back: [0.1, 0.1, 1], hand: MONKEY }),
    },
    { ...mirrored(pick), at: 4.5 },
    { ...mirrored(pick), at: 5.1 },
  ],
};

export const FIVE_ANIMALS = {
  ex_wuqinxi_01: tiger,
  ex_wuqinxi_03: deer,
  ex_wuqinxi_05: bear,
  ex_wuqinxi_07: monkey,
};
