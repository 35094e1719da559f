import type { ArmPose, LegPose, Pose } from '../skeleton.ts';
import { OPEN } from '../hand.ts';
import { both } from '../movement.ts';

export const HANGING: ArmPose = {
  wrist: [20, -30, 4],
  elbow: [0.8, 0, -1],
  fingers: [0.06, -1, 0.12],
  back: [1, 0, 0.2],
  hand: OPEN,
  from: 'chest',
};

/** Before the lower belly, as if the hands held a ball from below. */
export const CARRYING: ArmPose = {
  ...HANGING,
  wrist: [13, -25, 17],
  elbow: [1, -0.2, -0.5],
  fingers: [-1, -0.05, 0.25],
  back: [0, -1, 0.1],
};

/** Palms press down before the belly. */
export const PRESSING: ArmPose = {
  ...HANGING,
  wrist: [13, -22, 18],
  elbow: [1, 0.2, -0.5],
  fingers: [-0.6, 0, 1],
  back: [0, 1, 0.1],
};

const leg = (x: number, out: number): LegPose => ({ x, z: 0, out, heel: 0 });

const STILL = { hips: [0, 0, 0], spine: [0, 0, 0], head: [0, 0, 0] } as const;

export const STANDING = {
  ...STILL,
  pelvis: [0, 85.4, 0],
  legs: both(leg(11, 8)),
} as const satisfies Partial<Pose>;

export const RIDING = {
  ...STILL,
  pelvis: [0, 62, -2],
  legs: both(leg(30, 38)),
} as const satisfies Partial<Pose>;
