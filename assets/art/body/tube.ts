import type { Limb } from './surfaces.ts';
import { length, sub, unit, type Vec } from './space.ts';

/** Where a limb passes, its radius there, and how far it is pressed together along the tube's flat side. */
type Station = readonly [at: Vec, thick: number, flat?: number];

/** A limb that changes smoothly from station to station. */
export function tube(
  stations: readonly Station[],
  { along, melt = 2 }: { along?: Vec; melt?: number } = {},
): Limb[] {
  const last = stations.length - 1;
  const before = (i: number) => stations[Math.max(0, i - 1)]!;
  const after = (i: number) => stations[Math.min(last, i + 1)]!;
  const way = (i: number) => sub(after(i)[0], before(i)[0]);
  const slope = (i: number, value: (station: Station) => number) =>
    (value(after(i)) - value(before(i))) / length(way(i));
  const thick = ([, value]: Station) => value;
  const flat = ([, , value = 1]: Station) => value;
  return stations.slice(1).map((to, i) => {
    const from = stations[i]!;
    const long = length(sub(to[0], from[0]));
    const ends = (value: (station: Station) => number) =>
      [slope(i, value) * long, slope(i + 1, value) * long] as const;
    return {
      from: from[0],
      to: to[0],
      thick: [thick(from), thick(to)],
      flat: along && [along, flat(from), flat(to)],
      melt,
      stretch: {
        passing: [unit(way(i)), unit(way(i + 1))],
        swell: ends(thick),
        flatten: ends(flat),
        first: !i,
        last: i + 1 === last,
      },
    };
  });
}

/** From b to c, in the bend that a and d give. */
export const curve = (a: number, b: number, c: number, d: number, t: number) =>
  b + 0.5 * t * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
