import sharp, { type Sharp } from 'sharp';

import { sculpt, type Piece, type View } from './sculpt.ts';

/** A square picture on nothing, drawn at twice its size: edges are smooth. */
export function picture(pieces: readonly Piece[], view: View, size: number): Sharp {
  const large = size * 2;
  const pixels = sculpt(pieces, view, large);
  fadeWhereCut(pixels, large);
  return sharp(Buffer.from(pixels.buffer), { raw: { width: large, height: large, channels: 4 } }).resize(
    size,
  );
}

/** A body that goes on beyond the picture fades out there instead of being cut. */
function fadeWhereCut(pixels: Uint8ClampedArray, size: number) {
  const border = size * 0.14;
  const last = size - 1;
  const edges = [
    { from: (x: number) => x, at: (i: number) => [0, i] },
    { from: (x: number) => last - x, at: (i: number) => [last, i] },
    { from: (_: number, y: number) => y, at: (i: number) => [i, 0] },
    { from: (_: number, y: number) => last - y, at: (i: number) => [i, last] },
  ] as const;
  for (const { from, at } of edges) {
    const isCut = Array.from({ length: size }, (_, i) => at(i)).some(
      ([x, y]) => pixels[(y! * size + x!) * 4 + 3],
    );
    if (!isCut) continue;
    for (let y = 0; y < size; y++) {
      for (let x = 0; x < size; x++) {
        const part = from(x, y) / border;
        if (part < 1) pixels[(y * size + x) * 4 + 3]! *= part * part * (3 - 2 * part);
      }
    }
  }
}

export const svg = (size: number, content: string) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size}" height="${size}">${content}</svg>`,
  );
