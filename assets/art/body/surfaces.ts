import { between, dot, eyeFrom, inside, length, place, sub, unit, type Frame, type Vec } from './space.ts';

/** A rounded limb between two points. */
export interface Limb {
  from: Vec;
  to: Vec;
  /** Its radius at both ends. */
  thick: readonly [number, number];
  /** Pressed together along a direction, to this part of its thickness. */
  flat?: readonly [along: Vec, from: number, to?: number];
  /** Within how many centimetres it melts into the limbs before it. */
  melt?: number;
  /** A stretch of a longer limb, which melts into the others as one. */
  stretch?: Stretch;
  /** Taken away from the limbs before it. */
  hollow?: boolean;
  /** Ends at a plane: what lies further along the direction is missing. */
  end?: readonly [at: Vec, along: Vec];
}

/** How a stretch of a limb meets its neighbours: everything changes smoothly where they join. */
interface Stretch {
  /** The directions in which the limb passes its ends. */
  passing: readonly [Vec, Vec];
  /** How fast thickness and flatness grow at the ends, over the whole stretch. */
  swell: readonly [number, number];
  flatten: readonly [number, number];
  first: boolean;
  last: boolean;
}

// All limbs lie in one array of numbers, which is many times quicker. These are the places of their values.
const FROM = 0;
const TO = 3;
const THICK = 6;
const FLAT = 8;
const FLAT_ALONG = 10;
const MELT = 13;
const HOLLOW = 14;
const END_ALONG = 15;
const END_AT = 18;
const HAS_END = 19;
const LONG = 20;
const STRAND = 21;
const PASSING = 22;
const SWELL = 28;
const FLATTEN = 30;
const IS_STRETCH = 32;
/** Whether a stretch closes the whole limb at its start and at its end. */
const CLOSES = 33;
const MIDDLE = 35;
const REACH = 38;
const FIELDS = 39;

export interface Surfaces {
  /** The distance to the nearest of the first `count` limbs in `near`; `hit` tells what it belongs to. */
  distance: (x: number, y: number, z: number, count: number) => number;
  near: Int32Array;
  hit: { piece: number; limb: number };
  /** Chooses the limbs that can be seen through a round window and tells between which depths they lie. */
  choose: (x: number, y: number, radius: number) => { count: number; front: number; back: number };
}

/** The surfaces of several pieces in the axes of an eye. Pieces don't melt into each other. */
export function surfaces(pieces: readonly (readonly Limb[])[], eye: Frame): Surfaces {
  const limbs = pieces.flat();
  const owners = Int32Array.from(pieces.flatMap((piece, owner) => piece.map(() => owner)));
  const melts = pieces.map((piece) => Math.max(...piece.map((limb) => limb.melt ?? 0)));
  const data = new Float64Array(limbs.length * FIELDS);
  let strand = 0;
  limbs.forEach((limb, i) => {
    if (!limb.stretch || limb.stretch.first) strand++;
    writeLimb(data, i * FIELDS, limb, eye);
    data[i * FIELDS + STRAND] = strand;
  });
  const near = Int32Array.from(limbs, (_, i) => i);
  const hit = { piece: -1, limb: -1 };

  const distance = (x: number, y: number, z: number, count: number): number => {
    let best = 1e9;
    let i = 0;
    while (i < count) {
      const piece = owners[near[i]!]!;
      let own = 1e9;
      let closest = 1e9;
      let limb = -1;
      while (i < count && owners[near[i]!] === piece) {
        const first = near[i]!;
        const o = first * FIELDS;
        const melt = data[o + MELT]!;
        const hollow = data[o + HOLLOW]!;
        // Further away than this a limb changes nothing.
        const matters = hollow ? melt - own : melt + Math.min(own, best);
        let d = 1e9;
        do {
          const next = near[i]! * FIELDS;
          if (ballDistance(data, next, x, y, z) < matters) d = Math.min(d, limbDistance(data, next, x, y, z));
          i++;
        } while (i < count && data[near[i]! * FIELDS + STRAND] === data[o + STRAND]);
        if (d > matters) continue;
        if (hollow) {
          const h = Math.max(melt - Math.abs(own + d), 0) / melt;
          own = Math.max(own, -d) + h * h * melt * 0.25;
          continue;
        }
        if (d < closest) {
          closest = d;
          limb = first;
        }
        const h = Math.max(melt - Math.abs(own - d), 0) / melt;
        own = Math.min(own, d) - h * h * melt * 0.25;
      }
      if (own < best) {
        best = own;
        hit.piece = piece;
        hit.limb = limb;
      }
    }
    return best;
  };

  const choose = (x: number, y: number, radius: number) => {
    let count = 0;
    let front = -Infinity;
    let back = Infinity;
    for (let i = 0; i < limbs.length; i++) {
      const o = i * FIELDS;
      const thick = thickest(data, o);
      if (flatDistance(data, o, x, y) > thick + melts[owners[i]!]! * 1.3 + radius) continue;
      near[count++] = i;
      if (data[o + HOLLOW]) continue;
      front = Math.max(front, data[o + FROM + 2]! + thick + 2, data[o + TO + 2]! + thick + 2);
      back = Math.min(back, data[o + FROM + 2]! - thick, data[o + TO + 2]! - thick);
    }
    return { count, front, back };
  };
  return { distance, near, hit, choose };
}

/** Where a finger that comes from outside touches the body: `at` is a place within it. */
export function touch(limbs: readonly Limb[], at: Vec, from: Vec): Vec {
  const eye = eyeFrom(at, from, Math.abs(unit(from)[1]) > 0.9 ? [1, 0, 0] : [0, 1, 0]);
  const { near, distance } = surfaces([limbs], eye);
  let z = 30;
  for (let d = 1; d > 0.01 && z > -30; z -= Math.max(d * 0.8, 0.01)) d = distance(0, 0, z, near.length);
  return place(eye, [0, 0, z]);
}

function writeLimb(data: Float64Array, o: number, limb: Limb, eye: Frame) {
  const from = inside(eye, limb.from);
  const to = inside(eye, limb.to);
  const turn = (v: Vec): Vec => [dot(v, eye.x), dot(v, eye.y), dot(v, eye.z)];
  data.set(from, o + FROM);
  data.set(to, o + TO);
  data.set(limb.thick, o + THICK);
  const [along, flat, flatEnd = flat] = limb.flat ?? [[0, 0, 0], 1];
  data.set([flat, flatEnd], o + FLAT);
  data.set(turn(unit(along)), o + FLAT_ALONG);
  data[o + MELT] = limb.melt ?? 0.001;
  data[o + HOLLOW] = Number(limb.hollow ?? false);
  if (limb.end) {
    const beyond = turn(unit(limb.end[1]));
    data.set(beyond, o + END_ALONG);
    data[o + END_AT] = dot(beyond, inside(eye, limb.end[0]));
    data[o + HAS_END] = 1;
  }
  if (limb.stretch) {
    const { passing, swell, flatten, first, last } = limb.stretch;
    data.set([...turn(passing[0]), ...turn(passing[1])], o + PASSING);
    data.set(swell, o + SWELL);
    data.set(flatten, o + FLATTEN);
    data.set([1, Number(first), Number(last)], o + IS_STRETCH);
  }
  data[o + LONG] = length(sub(from, to));
  data.set(between(from, to, 0.5), o + MIDDLE);
  data[o + REACH] = data[o + LONG]! / 2 + thickest(data, o);
}

/** A little more than at the ends, because a limb may swell between them. */
const thickest = (data: Float64Array, o: number) =>
  1.08 * Math.max(data[o + THICK]!, data[o + THICK + 1]!) * Math.max(1, data[o + FLAT]!, data[o + FLAT + 1]!);

/** At least as far away as this: the distance to a ball around the limb. */
function ballDistance(data: Float64Array, o: number, x: number, y: number, z: number): number {
  const dx = x - data[o + MIDDLE]!;
  const dy = y - data[o + MIDDLE + 1]!;
  const dz = z - data[o + MIDDLE + 2]!;
  return Math.sqrt(dx * dx + dy * dy + dz * dz) - data[o + REACH]!;
}

/** Across the picture alone. */
function flatDistance(data: Float64Array, o: number, x: number, y: number): number {
  const px = x - data[o + FROM]!;
  const py = y - data[o + FROM + 1]!;
  const bx = data[o + TO]! - data[o + FROM]!;
  const by = data[o + TO + 1]! - data[o + FROM + 1]!;
  const square = bx * bx + by * by;
  const part = square ? Math.min(1, Math.max(0, (px * bx + py * by) / square)) : 0;
  return Math.hypot(px - bx * part, py - by * part);
}

/** From one value to another with the given slopes at both ends. */
const swelling = (t: number, from: number, to: number, leave: number, arrive: number) =>
  from + t * (leave + t * (3 * (to - from) - 2 * leave - arrive + t * (leave + arrive - 2 * (to - from))));

function limbDistance(data: Float64Array, o: number, x: number, y: number, z: number): number {
  let px = x - data[o + FROM]!;
  let py = y - data[o + FROM + 1]!;
  let pz = z - data[o + FROM + 2]!;
  const bx = data[o + TO]! - data[o + FROM]!;
  const by = data[o + TO + 1]! - data[o + FROM + 1]!;
  const bz = data[o + TO + 2]! - data[o + FROM + 2]!;
  const long = data[o + LONG]!;
  const isStretch = data[o + IS_STRETCH]!;
  let flat = data[o + FLAT]!;
  let radius = data[o + THICK]!;
  if (isStretch) {
    const p = o + PASSING;
    const before = px * data[p]! + py * data[p + 1]! + pz * data[p + 2]!;
    const after = (bx - px) * data[p + 3]! + (by - py) * data[p + 4]! + (bz - pz) * data[p + 5]!;
    const part = before < 0 ? 0 : after < 0 ? 1 : before / (before + after);
    radius = swelling(part, radius, data[o + THICK + 1]!, data[o + SWELL]!, data[o + SWELL + 1]!);
    flat = swelling(part, flat, data[o + FLAT + 1]!, data[o + FLATTEN]!, data[o + FLATTEN + 1]!);
    px -= swelling(part, 0, bx, data[p]! * long, data[p + 3]! * long);
    py -= swelling(part, 0, by, data[p + 1]! * long, data[p + 4]! * long);
    pz -= swelling(part, 0, bz, data[p + 2]! * long, data[p + 5]! * long);
    if (before < -1e-6 || after < -1e-6) {
      const atEnd = before < 0 ? 0 : 1;
      if (data[o + CLOSES + atEnd]) {
        // The ball that closes an end takes up the slope of the sides.
        const slope = data[o + SWELL + atEnd]! / long;
        px -= data[p + atEnd * 3]! * slope * radius;
        py -= data[p + atEnd * 3 + 1]! * slope * radius;
        pz -= data[p + atEnd * 3 + 2]! * slope * radius;
        radius *= Math.sqrt(1 + slope * slope);
      } else {
        // Here the neighbour's surface counts; a smaller ball keeps the distance right far outside.
        radius *= 0.8;
      }
    }
  }
  if (flat !== 1) {
    const ux = data[o + FLAT_ALONG]!;
    const uy = data[o + FLAT_ALONG + 1]!;
    const uz = data[o + FLAT_ALONG + 2]!;
    const along = (px * ux + py * uy + pz * uz) * (1 / flat - 1);
    px += ux * along;
    py += uy * along;
    pz += uz * along;
  }
  let d: number;
  if (isStretch || long < 1e-3) {
    d = Math.sqrt(px * px + py * py + pz * pz) - radius;
  } else {
    // A cone between two balls: its side stays straight where the ends differ much.
    const end = data[o + THICK + 1]!;
    const less = (radius - end) / long;
    const along = (px * bx + py * by + pz * bz) / long;
    const aside = Math.sqrt(Math.max(0, px * px + py * py + pz * pz - along * along));
    const shifted = along - aside * (less / Math.sqrt(Math.max(1e-6, 1 - less * less)));
    if (shifted <= 0) d = Math.sqrt(aside * aside + along * along) - radius;
    else if (shifted >= long) d = Math.sqrt(aside * aside + (along - long) ** 2) - end;
    else d = aside * Math.sqrt(1 - less * less) + along * less - radius;
  }
  if (flat < 1) d *= flat;
  if (data[o + HAS_END]) {
    const beyond = x * data[o + END_ALONG]! + y * data[o + END_ALONG + 1]! + z * data[o + END_ALONG + 2]!;
    return Math.max(d, beyond - data[o + END_AT]!);
  }
  return d;
}
