import { fieldsOf, numberOf } from '@/core/requests/replyFields';
import { kv, readStored, writeStored } from '@/core/storage/kv';

import { DEFAULT_PPG_RATE_HZ } from './analyzePpg';
import { mean, median, spreadAround } from './pulseStatistics';

export type Confidence = 'high' | 'medium' | 'low';

/** What one capture says of the ring's sample rate. */
export interface PpgRateSample {
  hz: number;
  /** How long a beat was. */
  beatsSamples: number;
  /** Beats a minute, as the ring itself counted them. */
  referenceHeartRate: number;
  beats: number;
  /** Set when it is stored. */
  at: number;
}

type PpgRateRun = Omit<PpgRateSample, 'at'> & { at?: number };

export interface PpgRateCombination {
  ok: boolean;
  hz: number | null;
  runs: readonly PpgRateRun[];
  /** How far the runs lie apart, in relation to their mean. */
  relSd: number | null;
  confidence: Confidence;
  /** Why there is no rate. */
  reason?: string;
}

/** The rate by which captures give their samples a time. */
export interface PpgRateSetting {
  hz: number;
  /** False for the usual rate. */
  calibrated: boolean;
  at?: number;
  runs?: number;
  relSd?: number;
  confidence?: Confidence;
}

// They are the ring's, whoever wears it.
const SETTING = '@ppg/sample-rate';
const RUNS = '@ppg/rate-samples';

const isRate = (hz: number) => hz >= 8 && hz <= 200;
const FEWEST_BEATS = 4;
const FASTEST_HEART = 240;
const LARGEST_SPREAD = 0.06;
const MOST_RUNS = 8;
const HOUR_MS = 3_600_000;

const rounded = (value: number, scale: number) => Math.round(value * scale) / scale;
const percent = (part: number) => (part * 100).toFixed(1);

/** A beat's length in samples, beside the ring's own count of beats, gives the rate at which it samples. */
export function estimateSampleRate(
  beatLengths: readonly number[],
  referenceHeartRate: number,
): Omit<PpgRateSample, 'at'> | null {
  const lengths = beatLengths.filter((length) => Number.isFinite(length) && length > 0);
  const beatsSamples = median(lengths);
  const isHeartRate = referenceHeartRate > 0 && referenceHeartRate <= FASTEST_HEART;
  if (beatsSamples === null || lengths.length < FEWEST_BEATS || !isHeartRate) return null;
  const rate = (beatsSamples * referenceHeartRate) / 60;
  if (!isRate(rate)) return null;
  return { hz: rounded(rate, 100), beatsSamples, referenceHeartRate, beats: lengths.length };
}

export function combineEstimates(runs: readonly PpgRateRun[]): PpgRateCombination {
  const rates = runs.map(({ hz }) => hz);
  const [centre, middle] = [mean(rates), median(rates)];
  const none = { ok: false, hz: null, runs, confidence: 'low' } as const;
  if (centre === null || middle === null) return { ...none, relSd: null, reason: '还没有可用的采集段' };

  const relSd = runs.length > 1 ? spreadAround(rates, centre) / centre : null;
  if (relSd !== null && relSd > LARGEST_SPREAD) {
    const limit = LARGEST_SPREAD * 100;
    const reason = `各段反解值离散度 ${percent(relSd)}%（需 ≤${limit}%），信号不稳定`;
    return { ...none, relSd, reason };
  }
  return { ok: true, hz: rounded(middle, 10), runs, relSd, confidence: confidenceIn(runs) };
}

/** A rate that holds for a slow heart and for a faster one is surely the ring's. */
function confidenceIn(runs: readonly PpgRateRun[]): Confidence {
  const hearts = runs.map(({ referenceHeartRate }) => referenceHeartRate);
  if (runs.length >= 3 && Math.max(...hearts) - Math.min(...hearts) >= 8) return 'high';
  return runs.length >= 2 ? 'medium' : 'low';
}

export async function loadPpgRateSetting(): Promise<PpgRateSetting> {
  const stored = await readStored(SETTING, (value) => {
    const hz = numberOf(fieldsOf(value).hz);
    return hz !== null && isRate(hz) ? (value as PpgRateSetting) : undefined;
  });
  if (!stored) return { hz: DEFAULT_PPG_RATE_HZ, calibrated: false };
  const { hz, calibrated, at, runs, relSd, confidence } = stored;
  return { hz, calibrated: !!calibrated, at, runs, relSd, confidence };
}

export async function savePpgRateSetting(
  { ok, hz, runs, relSd, confidence: found }: PpgRateCombination,
  confidence: Confidence = found,
): Promise<PpgRateSetting | null> {
  if (!ok || hz === null) return null;
  const setting: PpgRateSetting = {
    hz,
    calibrated: true,
    at: Date.now(),
    runs: runs.length,
    ...(relSd !== null && { relSd }),
    confidence,
  };
  return (await writeStored(SETTING, setting)) ? setting : null;
}

export const resetPpgRateSetting = (): Promise<void> => kv.remove(SETTING).catch(() => {});
export const clearRateSamples = (): Promise<void> => kv.remove(RUNS).catch(() => {});

const isRun = (value: unknown): value is PpgRateSample => {
  const { hz, referenceHeartRate } = fieldsOf(value);
  return numberOf(hz) !== null && numberOf(referenceHeartRate) !== null;
};

const readRuns = async () =>
  (await readStored(RUNS, (value) => (Array.isArray(value) ? value.filter(isRun) : undefined))) ?? [];

/** The newest first. */
export const listRateSamples = async (): Promise<PpgRateSample[]> => (await readRuns()).reverse();

/** Adds what a capture has found, and sets the rate once the captures agree. One counts for each hour. */
export async function recordRateSample(run: Omit<PpgRateSample, 'at'>): Promise<PpgRateCombination> {
  const at = Date.now();
  const hourOf = (moment: number) => Math.floor(moment / HOUR_MS);
  const others = (await readRuns()).filter((other) => hourOf(other.at) !== hourOf(at));
  const runs = [...others, { ...run, at }].slice(-MOST_RUNS);
  await writeStored(RUNS, runs);

  const combination = combineEstimates(runs);
  const saved = await savePpgRateSetting(combination);
  if (saved) {
    const spread = combination.relSd === null ? '' : `，离散 ${percent(combination.relSd)}%`;
    console.warn(`[ppgRate] 采样率标定 ${saved.hz}Hz（${saved.confidence}，${runs.length} 段${spread}）`);
  }
  return combination;
}
