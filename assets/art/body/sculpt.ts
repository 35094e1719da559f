/** Bodies made of limbs that melt into each other, seen without perspective and lit from the upper left. */
import { direction, dot, place, unit, type Frame, type Vec } from './space.ts';
import { surfaces, type Limb } from './surfaces.ts';

type Colour = readonly [red: number, green: number, blue: number, opacity?: number];

/** The colour of a place on the surface; `light` goes from 0 in the shade to 1. */
export type Paint = (at: Vec, light: number, facing: Vec, limb: Limb) => Colour;

export interface Piece {
  limbs: readonly Limb[];
  paint: Paint;
}

export interface View {
  /** The middle of the picture; its z axis points at the viewer. */
  eye: Frame;
  /** How many centimetres the picture is wide. */
  width: number;
}

const LIGHT = unit([-0.5, 0.62, 0.72]);
const TILE = 16;

/** What is seen at each pixel. */
interface Seen {
  piece: Int16Array;
  limb: Int16Array;
  depth: Float32Array;
  facing: Float32Array;
}

/** Draws square pictures of `size` pixels as rows of red, green, blue and opacity. */
export function sculpt(pieces: readonly Piece[], view: View, size: number): Uint8ClampedArray {
  const { eye, width } = view;
  const scale = size / width;
  const limbs = pieces.flatMap((piece) => piece.limbs);
  const seen = look(pieces, view, size);
  soften(seen, size, Math.round(size / 130));
  const open = openness(seen.depth, size, Math.round(2.2 * scale));

  const picture = new Uint8ClampedArray(size * size * 4);
  for (let at = 0; at < seen.piece.length; at++) {
    const piece = pieces[seen.piece[at]!];
    if (!piece) continue;
    const facing: Vec = [seen.facing[at * 3]!, seen.facing[at * 3 + 1]!, seen.facing[at * 3 + 2]!];
    const x = ((at % size) + 0.5 - size / 2) / scale;
    const y = (size / 2 - Math.floor(at / size) - 0.5) / scale;
    const lit = (0.5 + 0.5 * dot(facing, LIGHT)) ** 1.15;
    // A little darker where the surface turns away: every shape has an edge on white paper, too.
    const edge = 1 - 0.42 * (1 - facing[2]) ** 2.2;
    const light = Math.min(1, Math.max(0, lit * edge * (0.35 + 0.65 * open[at]!)));
    const spot = place(eye, [x, y, seen.depth[at]!]);
    const [r, g, b, opacity = 1] = piece.paint(spot, light, direction(eye, facing), limbs[seen.limb[at]!]!);
    picture.set([r, g, b, opacity * 255], at * 4);
  }
  return picture;
}

function look(pieces: readonly Piece[], { eye, width }: View, size: number): Seen {
  const scale = size / width;
  const touching = 0.25 / scale;
  // Wide enough to see over the seams between limbs.
  const e = width / 200;
  const { distance, hit, choose } = surfaces(
    pieces.map((piece) => piece.limbs),
    eye,
  );
  const seen: Seen = {
    piece: new Int16Array(size * size).fill(-1),
    limb: new Int16Array(size * size),
    depth: new Float32Array(size * size).fill(-Infinity),
    facing: new Float32Array(size * size * 3),
  };

  const lookAt = (at: number, x: number, y: number, front: number, back: number, count: number) => {
    let z = front;
    let d = distance(x, y, z, count);
    while (d >= touching && z > back) {
      z -= Math.max(d * 0.9, touching);
      d = distance(x, y, z, count);
    }
    if (z <= back) return;
    seen.piece[at] = hit.piece;
    seen.limb[at] = hit.limb;
    seen.depth[at] = z;
    const a = distance(x + e, y - e, z - e, count);
    const b = distance(x - e, y - e, z + e, count);
    const c = distance(x - e, y + e, z - e, count);
    const f = distance(x + e, y + e, z + e, count);
    seen.facing.set(unit([a - b - c + f, c + f - a - b, b + f - a - c]), at * 3);
  };

  for (let top = 0; top < size; top += TILE) {
    for (let left = 0; left < size; left += TILE) {
      const x = (left + TILE / 2 - size / 2) / scale;
      const y = (size / 2 - top - TILE / 2) / scale;
      const radius = (TILE * 0.71) / scale;
      const { count, back, ...found } = choose(x, y, radius);
      let { front } = found;
      // What is free before the whole tile is crossed once for all its pixels.
      while (front > back) {
        const free = distance(x, y, front, count) * 0.9 - radius;
        if (free < radius / 4) break;
        front -= free;
      }
      if (front <= back) continue;
      for (let py = top; py < Math.min(size, top + TILE); py++) {
        for (let px = left; px < Math.min(size, left + TILE); px++) {
          lookAt(
            py * size + px,
            (px + 0.5 - size / 2) / scale,
            (size / 2 - py - 0.5) / scale,
            front,
            back,
            count,
          );
        }
      }
    }
  }
  return seen;
}

/** Evens out the seams between limbs, but not the edges of what stands before something else. */
function soften({ facing, depth, piece }: Seen, size: number, radius: number) {
  for (const stride of [1, size]) {
    const from = facing.slice();
    for (let at = 0; at < piece.length; at++) {
      if (piece[at]! < 0) continue;
      let x = 0;
      let y = 0;
      let z = 0;
      for (let i = -radius; i <= radius; i++) {
        const other = at + i * stride;
        if (piece[other] !== piece[at] || Math.abs(depth[other]! - depth[at]!) > 0.8) continue;
        const weight = 1 - Math.abs(i) / (radius + 1);
        x += from[other * 3]! * weight;
        y += from[other * 3 + 1]! * weight;
        z += from[other * 3 + 2]! * weight;
      }
      facing.set(unit([x, y, z]), at * 3);
    }
  }
}

/** How freely light reaches each pixel: less where something nearer stands beside it. */
function openness(depths: Float32Array, size: number, radius: number): Float32Array {
  let sum = depths.map((z) => (z === -Infinity ? 0 : z));
  let weight = depths.map((z) => (z === -Infinity ? 0 : 1));
  for (const across of [true, false, true, false]) {
    sum = boxBlur(sum, size, radius, across);
    weight = boxBlur(weight, size, radius, across);
  }
  return depths.map((z, i) => (z === -Infinity ? 1 : Math.exp(-Math.max(0, sum[i]! / weight[i]! - z) / 3.2)));
}

function boxBlur(from: Float32Array, size: number, radius: number, across: boolean) {
  const to = new Float32Array(from.length);
  const step = across ? 1 : size;
  const jump = across ? size : 1;
  for (let line = 0; line < size; line++) {
    const start = line * jump;
    let sum = 0;
    for (let i = -radius; i < size; i++) {
      if (i + radius < size) sum += from[start + (i + radius) * step]!;
      if (i - radius - 1 >= 0) sum -= from[start + (i - radius - 1) * step]!;
      if (i >= 0) to[start + i * step] = sum / (2 * radius + 1);
    }
  }
  return to;
}
