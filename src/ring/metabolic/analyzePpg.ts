import { detrend, findPeaks, pruneDicrotic, smooth } from './pulsePeaks';
import { argMax, argMin, clamp01, cv, mean, median, spreadAround, type PpgPoint } from './pulseStatistics';

export interface PpgAnalysisOptions {
  /** Without it the usual rate is assumed. */
  sampleRateHz?: number | null;
  /** In samples. */
  detrendWindow?: number | null;
  minPeakGapMs?: number | null;
}

/** One beat of the heart. Places count the samples of the series. */
export interface PpgBeat {
  peakIdx: number;
  /** Its foot: the lowest value before the peak. */
  troughIdx: number;
  /** Since the peak before, in milliseconds and in samples. */
  rrMs: number | null;
  rrSamples: number | null;
  amplitude: number;
  riseMs: number;
  /** The height of the wave that comes back from the vessels, as a part of the first. */
  reflectionIndex: number | null;
}

/** What a stretch of the pulse wave tells. */
export interface PpgMorphology {
  beats: PpgBeat[];
  heartRate: number | null;
  rrMean: number | null;
  rrSd: number | null;
  rmssd: number | null;
  /** The part of the light that pulses, and all of it. */
  ac: number | null;
  dc: number | null;
  /** Percent. */
  perfusionIndex: number | null;
  riseTimeMs: number | null;
  reflectionIndex: number | null;
  /** From 0 to 1. */
  quality: number;
  rateAssumed: boolean;
  sampleCount: number;
}

export const DEFAULT_PPG_RATE_HZ = 25;
const SLOWEST_RATE_HZ = 8;
const SHORTEST_MS = 1500;
const MIN_PEAK_GAP_MS = 300;
const FEWEST_BEATS = 5;
const PLAUSIBLE_RR_MS = [300, 2000] as const;

/** Gives bare samples their times. One that is missing leaves a hole; it does not shift those after it. */
export function toSeries(values: readonly unknown[], rate = DEFAULT_PPG_RATE_HZ): PpgPoint[] {
  const step = 1000 / (Number.isFinite(rate) && rate > 0 ? rate : DEFAULT_PPG_RATE_HZ);
  return values.flatMap((value, place) =>
    typeof value === 'number' && Number.isFinite(value) ? { t: place * step, v: value } : [],
  );
}

export function analyzePpg(series: readonly PpgPoint[], options: PpgAnalysisOptions = {}): PpgMorphology {
  const rate = options.sampleRateHz ?? DEFAULT_PPG_RATE_HZ;
  const nothing: PpgMorphology = {
    beats: [],
    heartRate: null,
    rrMean: null,
    rrSd: null,
    rmssd: null,
    ac: null,
    dc: null,
    perfusionIndex: null,
    riseTimeMs: null,
    reflectionIndex: null,
    quality: 0,
    rateAssumed: (options.sampleRateHz ?? null) === null,
    sampleCount: series.length,
  };
  const [first, last] = [series[0], series.at(-1)];
  if (!first || !last || rate < SLOWEST_RATE_HZ || last.t - first.t < SHORTEST_MS) return nothing;

  const raw = series.map(({ v }) => v);
  const window = options.detrendWindow ?? Math.max(31, Math.round(3 * rate));
  const filtered = smooth(smooth(detrend(raw, window)));
  const wave = series.map(({ t }, place) => ({ t, v: filtered[place] }));
  const peaks = pruneDicrotic(wave, findPeaks(wave, options.minPeakGapMs ?? MIN_PEAK_GAP_MS));
  if (peaks.length < FEWEST_BEATS) return nothing;

  const beats = peaks.map((peak, index) => beatAt(wave, peak, peaks[index - 1], peaks[index + 1]));
  const rr = beats.flatMap(({ rrMs }) => (rrMs !== null && rrMs > 0 ? rrMs : []));
  const middle = median(rr);
  const amplitudes = beats.map(({ amplitude }) => amplitude);
  const [ac, dc] = [mean(amplitudes), mean(raw)];
  return {
    ...nothing,
    beats,
    heartRate: middle === null ? null : Math.round(60_000 / middle),
    rrMean: mean(rr),
    rrSd: rr.length < 2 || middle === null ? null : spreadAround(rr, middle),
    rmssd:
      rr.length < 2
        ? null
        : spreadAround(
            rr.slice(1).map((length, index) => length - rr[index]),
            0,
          ),
    ac,
    dc,
    perfusionIndex: ac !== null && dc !== null && dc > 1e-6 ? (ac / dc) * 100 : null,
    riseTimeMs: mean(beats.map(({ riseMs }) => riseMs)),
    reflectionIndex: mean(beats.flatMap(({ reflectionIndex }) => reflectionIndex ?? [])),
    quality: qualityOf(rr, amplitudes),
  };
}

function beatAt(wave: readonly PpgPoint[], peakIdx: number, before?: number, next = wave.length): PpgBeat {
  const troughIdx = argMin(wave, before === undefined ? 0 : before + 1, peakIdx);
  const [peak, trough] = [wave[peakIdx], wave[troughIdx]];
  const amplitude = peak.v - trough.v;
  return {
    peakIdx,
    troughIdx,
    rrMs: before === undefined ? null : peak.t - wave[before].t,
    rrSamples: before === undefined ? null : peakIdx - before,
    amplitude,
    riseMs: peak.t - trough.t,
    reflectionIndex: reflectionAfter(wave, peakIdx + 1, next, amplitude),
  };
}

function reflectionAfter(wave: readonly PpgPoint[], from: number, to: number, amplitude: number) {
  if (to - from < 4) return null;
  const [notch, highest] = [argMin(wave, from, to), argMax(wave, from, to)];
  return notch > from && highest > notch ? clamp01((wave[highest].v - wave[notch].v) / amplitude) : null;
}

/** Many beats, as far apart and as high as each other, are a clean wave. */
function qualityOf(rr: readonly number[], amplitudes: readonly number[]): number {
  const evenness = (values: readonly number[], limit: number) => {
    const spread = cv(values);
    return spread === null ? 0.5 : clamp01(1 - spread / limit);
  };
  const [shortest, longest] = PLAUSIBLE_RR_MS;
  const plausible = rr.filter((length) => length >= shortest && length <= longest).length;
  return clamp01(
    0.35 * clamp01((amplitudes.length - 4) / 16) +
      0.25 * (rr.length ? plausible / rr.length : 0) +
      0.25 * evenness(rr, 0.15) +
      0.15 * evenness(amplitudes, 0.6),
  );
}

/** The cleanest of several stretches; null when its beats cannot be told. */
export function bestSegment(
  segments: readonly (readonly PpgPoint[])[],
  options: PpgAnalysisOptions = {},
): PpgMorphology | null {
  let best: PpgMorphology | null = null;
  for (const segment of segments) {
    const morphology = analyzePpg(segment, options);
    if (!best || morphology.quality > best.quality) best = morphology;
  }
  return best && best.beats.length >= FEWEST_BEATS ? best : null;
}
