import {
  bonesOf,
  SIDES,
  type ArmPose,
  type Build,
  type LegPose,
  type Pose,
  type SideName,
} from './skeleton.ts';
import { direction, place, type Vec } from './space.ts';

/** Shorter limbs than in life: head and hands can be read in a small picture. */
export const FIGURE: Build = {
  thigh: 38,
  shin: 37,
  upperArm: 25.5,
  forearm: 22.5,
  shoulders: 15.6,
  hips: 8.4,
};

type Sides<T> = Partial<Record<SideName, Partial<T>>>;

/** What has changed since the posture before. */
export interface Posture extends Partial<Omit<Pose, 'arms' | 'legs'>> {
  /** In seconds from the start. */
  at: number;
  arms?: Sides<ArmPose>;
  legs?: Sides<LegPose>;
  /** The body goes through it without coming to rest. */
  passing?: boolean;
}

export interface Movement {
  name: string;
  /** The whole round, back to the first posture. */
  seconds: number;
  /** From how far to the person's left one looks, in degrees. */
  seenFrom: number;
  /** The moment that says most, for the still picture. */
  still: number;
  postures: readonly [Posture & Pose, ...Posture[]];
}

export const both = <T>(one: T): Record<SideName, T> => ({ left: one, right: one });

/** The same posture seen in a mirror. */
export const mirrored = ({ pelvis, hips, spine, head, arms, legs, ...rest }: Posture): Posture => {
  const other = <T extends readonly [number, number, number]>([forward, side, turn]: T) =>
    [forward, -side, -turn] as const;
  return {
    ...rest,
    ...(pelvis && { pelvis: [-pelvis[0], pelvis[1], pelvis[2]] }),
    ...(hips && { hips: other(hips) }),
    ...(spine && { spine: other(spine) }),
    ...(head && { head: other(head) }),
    ...(arms && { arms: { left: arms.right, right: arms.left } as Sides<ArmPose> }),
    ...(legs && { legs: { left: legs.right, right: legs.left } as Sides<LegPose> }),
  };
};

/** Arms in the axes of the room: hands then travel evenly while the chest turns. */
function inRoom(pose: Pose): Pose {
  const { chest } = bonesOf(pose, FIGURE);
  const settle = (arm: ArmPose, side: 1 | -1): ArmPose => {
    if (arm.from === 'room') return arm;
    const outwards = ([x, y, z]: Vec): Vec => [x * side, y, z];
    const turned = (way: Vec) => outwards(direction(chest, outwards(way)));
    return {
      from: 'room',
      wrist: outwards(place(chest, outwards(arm.wrist))),
      elbow: turned(arm.elbow),
      fingers: turned(arm.fingers),
      back: turned(arm.back),
      hand: arm.hand,
    };
  };
  return { ...pose, arms: { left: settle(pose.arms.left, 1), right: settle(pose.arms.right, -1) } };
}

/** The pose at every moment of a movement that repeats itself. */
export function timeline({ postures, seconds }: Movement): (time: number) => Pose {
  let now: Pose = postures[0];
  const keys = postures.map(({ at, passing = false, arms, legs, ...change }) => {
    const sides = <T>(old: Record<SideName, T>, next: Sides<T> = {}) =>
      Object.fromEntries(SIDES.map(([side]) => [side, { ...old[side], ...next[side] }])) as Record<
        SideName,
        T
      >;
    now = { ...now, ...change, arms: sides(now.arms, arms), legs: sides(now.legs, legs) };
    return { at, passing, pose: inRoom(now) };
  });
  const key = (i: number) => {
    const round = Math.floor(i / keys.length);
    const found = keys[i - round * keys.length]!;
    return { ...found, at: found.at + round * seconds };
  };
  return (time) => {
    const moment = ((time % seconds) + seconds) % seconds;
    const next = keys.findIndex(({ at }) => at > moment);
    const b = next < 0 ? keys.length : next;
    const [before, from, to, after] = [key(b - 2), key(b - 1), key(b), key(b + 1)];
    const long = to.at - from.at;
    const t = (moment - from.at) / long;
    const leave = from.passing ? long / (to.at - before.at) : 0;
    const arrive = to.passing ? long / (after.at - from.at) : 0;
    return blend([before.pose, from.pose, to.pose, after.pose], (p, q, r, s) => {
      const m = (r - p) * leave;
      const n = (s - q) * arrive;
      return q + t * (m + t * (3 * (r - q) - 2 * m - n + t * (m + n - 2 * (r - q))));
    });
  };
}

type Blend = (before: number, from: number, to: number, after: number) => number;

/** Every number of a pose between those of its neighbours. */
function blend<T>(poses: readonly [T, T, T, T], by: Blend): T {
  const [a, b, c, d] = poses;
  if (typeof b === 'number') return by(a as number, b, c as number, d as number) as T;
  if (typeof b !== 'object' || !b) return b;
  const parts = Object.keys(b).map((k) => {
    const name = k as keyof T;
    return [k, blend([a[name], b[name], c[name], d[name]], by)] as const;
  });
  return (Array.isArray(b) ? parts.map(([, value]) => value) : Object.fromEntries(parts)) as T;
}
