import { handBones, type Fingers, type HandBones, type Side } from './hand.ts';
import {
  across,
  add,
  direction,
  frameAlong,
  inside,
  length,
  place,
  sub,
  times,
  turnedFrame,
  unit,
  UPRIGHT,
  type Frame,
  type Vec,
} from './space.ts';

/** Lengths in centimetres. */
export interface Build {
  thigh: number;
  shin: number;
  upperArm: number;
  forearm: number;
  /** From the middle to the joint. */
  shoulders: number;
  hips: number;
}

const AVERAGE: Build = {
  thigh: 41,
  shin: 40,
  upperArm: 27.5,
  forearm: 24.5,
  shoulders: 16.5,
  hips: 8.6,
};

/** Angles in degrees: forward, to the person's left, and turned to the person's left. */
type Bend = readonly [forward: number, sideways: number, turn: number];

export interface ArmPose {
  /** Where the wrist is measured from: the middle of the chest, or the floor below the body. */
  from: 'chest' | 'room';
  /** x outwards, y up, z forward. */
  wrist: Vec;
  /** Where the elbow points, in the same axes. */
  elbow: Vec;
  /** Where the straight fingers and the back of the hand point. */
  fingers: Vec;
  back: Vec;
  hand: Fingers;
}

export interface LegPose {
  /** The foot on the floor below the ankle: x outwards, z forward. */
  x: number;
  z: number;
  /** The toes point outwards by this many degrees. */
  out: number;
  /** How high the heel stands off the floor. */
  heel: number;
}

export interface Pose {
  /** The middle of the pelvis. */
  pelvis: Vec;
  hips: Bend;
  spine: Bend;
  head: Bend;
  arms: Record<SideName, ArmPose>;
  legs: Record<SideName, LegPose>;
}

export interface ArmBones {
  shoulder: Vec;
  elbow: Vec;
  wrist: Vec;
  hand: HandBones;
}
export interface LegBones {
  hip: Vec;
  knee: Vec;
  ankle: Vec;
  /** In the ankle: y towards the toes, z out of the back of the foot. */
  foot: Frame;
}
export interface Bones {
  pelvis: Frame;
  chest: Frame;
  head: Frame;
  arms: Record<SideName, ArmBones>;
  legs: Record<SideName, LegBones>;
}

export type SideName = 'left' | 'right';

export const SIDES = [
  ['left', 1],
  ['right', -1],
] as const satisfies readonly (readonly [SideName, Side])[];

const ANKLE_HEIGHT = 7.6;

const bent = (f: Frame, [forward, sideways, turn]: Bend): Frame =>
  turnedFrame(turnedFrame(turnedFrame(f, f.y, turn), f.z, -sideways), f.x, forward);

export function bonesOf(pose: Pose, build: Build = AVERAGE): Bones {
  const pelvis = bent({ ...UPRIGHT, at: pose.pelvis }, pose.hips);
  const turned = bent(pelvis, pose.spine);
  const half: Bend = [pose.spine[0] / 2, pose.spine[1] / 2, pose.spine[2] / 2];
  const waist = place(pelvis, [0, 11, 0]);
  const chest = { ...turned, at: add(waist, times(bent(pelvis, half).y, 19)) };
  const neck = place(chest, [0, 20, -2.4]);
  const head = bent({ ...chest, at: neck }, pose.head);

  const arm = (side: Side, { from, ...arm }: ArmPose): ArmBones => {
    const axes = from === 'chest' ? chest : UPRIGHT;
    const turned = ([x, y, z]: Vec) => direction(axes, [x * side, y, z]);
    const target = add(axes.at, turned(arm.wrist));
    // The collar bone follows a raised arm.
    const raised = Math.max(0, Math.min(1, (inside(chest, target)[1] - 12) / 34));
    const shoulder = place(chest, [side * (build.shoulders - raised * 1.5), 15 + raised * 4, -1.6]);
    const [elbow, wrist] = reach(shoulder, target, turned(arm.elbow), build.upperArm, build.forearm);
    const frame = frameAlong(wrist, turned(arm.fingers), turned(arm.back));
    return { shoulder, elbow, wrist, hand: handBones(frame, side, arm.hand) };
  };
  const leg = (side: Side, { x, z, out, heel }: LegPose): LegBones => {
    const rad = (out * Math.PI) / 180;
    const ahead: Vec = [Math.sin(rad) * side, 0, Math.cos(rad)];
    const tilt = heel / 17;
    const toes = unit([ahead[0], -tilt, ahead[2]]);
    const ankle: Vec = [x * side - ahead[0] * tilt * 3, ANKLE_HEIGHT + heel * 0.72, z - ahead[2] * tilt * 3];
    const hip = place(pelvis, [build.hips * side, -4, 0]);
    const [knee, end] = reach(hip, ankle, add(ahead, [0, 0.1, 0]), build.thigh, build.shin);
    return { hip, knee, ankle: end, foot: frameAlong(end, toes, [0, 1, 0]) };
  };
  return {
    pelvis,
    chest,
    head,
    arms: { left: arm(1, pose.arms.left), right: arm(-1, pose.arms.right) },
    legs: { left: leg(1, pose.legs.left), right: leg(-1, pose.legs.right) },
  };
}

/** Two bones from a root to a target: the joint between them, and how far they come. */
function reach(root: Vec, target: Vec, towards: Vec, first: number, second: number): [joint: Vec, end: Vec] {
  const way = sub(target, root);
  const far = Math.min(length(way), (first + second) * 0.998);
  const along = unit(way);
  const foot = (first * first - second * second + far * far) / (2 * far);
  const aside = Math.sqrt(Math.max(0, first * first - foot * foot));
  const out = across(towards, along);
  return [add(add(root, times(along, foot)), times(out, aside)), add(root, times(along, far))];
}
