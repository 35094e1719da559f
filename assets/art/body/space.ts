/** Points and directions in centimetres: x to the picture's right, y up, z towards the viewer. */
export type Vec = readonly [x: number, y: number, z: number];

export const add = (a: Vec, b: Vec): Vec => [a[0] + b[0], a[1] + b[1], a[2] + b[2]];
export const sub = (a: Vec, b: Vec): Vec => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
export const times = (a: Vec, by: number): Vec => [a[0] * by, a[1] * by, a[2] * by];
export const dot = (a: Vec, b: Vec) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const cross = (a: Vec, b: Vec): Vec => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
export const length = (a: Vec) => Math.sqrt(dot(a, a));
export const unit = (a: Vec): Vec => times(a, 1 / (length(a) || 1));
export const between = (a: Vec, b: Vec, part: number): Vec => add(a, times(sub(b, a), part));
/** What is left of a direction across an axis. */
export const across = (a: Vec, axis: Vec): Vec => unit(sub(a, times(axis, dot(a, axis))));

/** A place with its own axes: a joint, a hand, a camera. */
export interface Frame {
  at: Vec;
  x: Vec;
  y: Vec;
  z: Vec;
}

export const UPRIGHT: Frame = { at: [0, 0, 0], x: [1, 0, 0], y: [0, 1, 0], z: [0, 0, 1] };

export const direction = (f: Frame, [x, y, z]: Vec): Vec =>
  add(add(times(f.x, x), times(f.y, y)), times(f.z, z));
export const place = (f: Frame, local: Vec): Vec => add(f.at, direction(f, local));
export const inside = (f: Frame, p: Vec): Vec => {
  const q = sub(p, f.at);
  return [dot(q, f.x), dot(q, f.y), dot(q, f.z)];
};

export const turned = (v: Vec, axis: Vec, degrees: number): Vec => {
  const angle = (degrees * Math.PI) / 180;
  const along = times(axis, dot(v, axis) * (1 - Math.cos(angle)));
  return add(add(times(v, Math.cos(angle)), times(cross(axis, v), Math.sin(angle))), along);
};

export const turnedFrame = (f: Frame, axis: Vec, degrees: number): Frame => ({
  at: f.at,
  x: turned(f.x, axis, degrees),
  y: turned(f.y, axis, degrees),
  z: turned(f.z, axis, degrees),
});

export const frameAlong = (at: Vec, y: Vec, towardsZ: Vec): Frame => {
  const up = unit(y);
  const z = across(towardsZ, up);
  return { at, x: cross(up, z), y: up, z };
};

/** An eye that looks at a place from a direction. */
export const eyeFrom = (at: Vec, from: Vec, up: Vec = [0, 1, 0]): Frame => {
  const z = unit(from);
  const y = across(up, z);
  return { at, x: cross(y, z), y, z };
};
