import { mean, percentile, type PpgPoint } from './pulseStatistics';

/** Takes out what changes slower than the pulse: the mean of the `window` samples around each. */
export function detrend(values: readonly number[], window: number): number[] {
  const half = Math.floor(Math.max(3, Math.trunc(window)) / 2);
  return values.map(
    (value, place) => value - mean(values.slice(Math.max(0, place - half), place + half + 1))!,
  );
}

export const smooth = (values: readonly number[]): number[] =>
  values.map((value, place) => {
    const [before, after] = [values[place - 1], values[place + 1]];
    return before === undefined || after === undefined ? value : (before + 2 * value + after) / 4;
  });

/** The places of the highest points that keep `minGapMs` from each other. */
export function findPeaks(points: readonly PpgPoint[], minGapMs: number): number[] {
  const tops = points.flatMap(({ v }, place) => {
    const [before, after] = [points[place - 1], points[place + 1]];
    return before && after && v > before.v && v >= after.v ? place : [];
  });
  tops.sort((a, b) => points[b].v - points[a].v || a - b);
  const peaks: number[] = [];
  for (const top of tops) {
    if (peaks.every((peak) => Math.abs(points[peak].t - points[top].t) >= minGapMs)) peaks.push(top);
  }
  return peaks.sort((a, b) => a - b);
}

const MOST_PASSES = 3;
const SECOND_WAVE_WITHIN = 0.55;

/** Leaves out the second wave that follows each beat. */
export function pruneDicrotic(points: readonly PpgPoint[], peaks: readonly number[]): number[] {
  let kept = [...peaks];
  if (kept.length < 3) return kept;
  for (let pass = 0; pass < MOST_PASSES; pass++) {
    const gaps = kept.slice(1).map((peak, index) => points[peak].t - points[kept[index]].t);
    const usual = percentile(gaps, 0.75);
    if (!usual || usual < 0) break;
    const next: number[] = [];
    for (const peak of kept) {
      const last = next.at(-1);
      if (last === undefined || points[peak].t - points[last].t >= SECOND_WAVE_WITHIN * usual)
        next.push(peak);
      else if (points[peak].v > points[last].v) next[next.length - 1] = peak;
    }
    if (next.length === kept.length) break;
    kept = next;
  }
  return kept;
}
