/** A sample of the pulse sensor: `t` in milliseconds since the first one. */
export interface PpgPoint {
  t: number;
  v: number;
}

const ascending = (values: readonly number[]) => [...values].sort((a, b) => a - b);

export const mean = (values: readonly number[]): number | null =>
  values.length ? values.reduce((sum, value) => sum + value, 0) / values.length : null;

export const median = (values: readonly number[]): number | null => percentile(values, 0.5);

/** Between two values it is read from the line that joins them. */
export function percentile(values: readonly number[], p: number): number | null {
  if (!values.length) return null;
  const sorted = ascending(values);
  const place = (sorted.length - 1) * clamp01(p);
  const [below, above] = [sorted[Math.floor(place)], sorted[Math.ceil(place)]];
  return below + (above - below) * (place % 1);
}

/** How far the values lie from `centre`, as a root of the mean square. */
export const spreadAround = (values: readonly number[], centre: number): number =>
  Math.sqrt(values.reduce((sum, value) => sum + (value - centre) ** 2, 0) / values.length);

/** The spread in relation to the mean; null where that is nothing. */
export function cv(values: readonly number[]): number | null {
  const centre = mean(values);
  return centre === null || Math.abs(centre) < 1e-9 ? null : spreadAround(values, centre) / Math.abs(centre);
}

/** The first of the lowest between two places, the second of which no longer counts. */
export const argMin = (points: readonly PpgPoint[], from: number, to: number): number =>
  firstWhere(points, from, to, (value, best) => value < best);

export const argMax = (points: readonly PpgPoint[], from: number, to: number): number =>
  firstWhere(points, from, to, (value, best) => value > best);

function firstWhere(
  points: readonly PpgPoint[],
  from: number,
  to: number,
  isBetter: (value: number, best: number) => boolean,
): number {
  let best = from;
  for (let place = from + 1; place < to; place++) {
    if (isBetter(points[place].v, points[best].v)) best = place;
  }
  return best;
}

export const clamp01 = (value: number): number => Math.min(1, Math.max(0, value));
