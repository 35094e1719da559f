import type { RingHistorySample } from '@/native/ring/chipletRing';

import { joinSpans, sessionOf, sleepWindow, type SleepSession, type SleepStage } from './sleepSession';

export const SLEEP_ALGORITHM_VERSION = 'cl-vitals-v2';

const FEWEST_SAMPLES = 5;
/** So many readings make a signal of the night, or of the stretch that was slept. */
const FEWEST_READINGS = { night: 6, stretch: 4 };
const SHORTEST_SEC = 1800;
/** Who would sleep more deeply, or dream more, was misread. */
const MOST = { deep: 0.4, rem: 0.32 };

interface Moment {
  time: number;
  motion: number;
  /** Undefined where the ring did not read it. */
  heartRate?: number;
  hrv?: number;
}

interface Epoch {
  time: number;
  /** Up to the next sample. */
  dtSec: number;
  motionRel: number;
  hrRel: number;
  hrvRel: number;
  /** The change of the heart rate: low while the heart is steady. */
  stability: number;
  hrValid: boolean;
  stage: SleepStage;
}

/** The night around `at` by heart rate, its variability and motion; empty where they do not tell. */
export function inferSleepSessions(
  samples: readonly RingHistorySample[],
  at: Date = new Date(),
): SleepSession[] {
  if (samples.length < FEWEST_SAMPLES) return [];
  const { fromSec, toSec } = sleepWindow(at);
  const night = momentsOf(samples).filter(({ time }) => time >= fromSec && time <= toSec);
  if (night.length < FEWEST_SAMPLES) {
    const window = [fromSec, toSec].map((sec) => new Date(sec * 1000).toLocaleString()).join('~');
    giveUp(`夜间窗口样本不足（window=${night.length} total=${samples.length} window=${window}）`);
    return [];
  }
  return inferFrom(night);
}

/** The night among the samples of one day, whenever that began. */
export function inferNight(samples: readonly RingHistorySample[]): SleepSession[] {
  return samples.length < FEWEST_SAMPLES ? [] : inferFrom(momentsOf(samples));
}

function inferFrom(night: readonly Moment[]): SleepSession[] {
  const heartRates = readingsOf(night, 'heartRate');
  const motionHigh = quantile(ascending(night.map(({ motion }) => motion)), 0.9);
  const has = {
    motion: motionHigh > 0,
    heartRate: heartRates.length >= FEWEST_READINGS.night,
    hrv: readingsOf(night, 'hrv').length >= FEWEST_READINGS.night,
  };
  if (!has.motion && !has.heartRate) {
    giveUp(`无体动信号且心率样本不足（window=${night.length} hr=${heartRates.length}）`);
    return [];
  }

  const stretch = longestRest(
    night,
    has.motion ? restsByMotion(night, has, motionHigh) : restsByHeart(night, has),
  );
  if (stretch.length < 4) return [];
  const [start, end] = [stretch[0].time, stretch[stretch.length - 1].time];
  if (end - start < SHORTEST_SEC) return [];

  const epochs = epochsOf(stretch, quantile(heartRates, 0.6));
  if (epochs.length < 3) return [];
  const knows = {
    heartRate: has.heartRate && readingsOf(stretch, 'heartRate').length >= FEWEST_READINGS.stretch,
    hrv: has.hrv && readingsOf(stretch, 'hrv').length >= FEWEST_READINGS.stretch,
  };
  const classified = epochs.map((epoch, index) =>
    classify(epoch, { knowsHeart: knows.heartRate, progress: index / (epochs.length - 1) }),
  );
  smoothStages(classified).forEach((stage, index) => (epochs[index].stage = stage));
  capStageRatio(epochs, 'deep');
  capStageRatio(epochs, 'rem');

  const secondsOf = (stage: SleepStage) => sumSec(epochs.filter((epoch) => epoch.stage === stage));
  const session = sessionOf(
    {
      startAt: Math.round(start) * 1000,
      endAt: Math.round(end) * 1000,
      awakeSec: secondsOf('awake'),
      deepSec: secondsOf('deep'),
      lightSec: secondsOf('light'),
      remSec: secondsOf('rem'),
      wakeupCount: epochs.filter(
        ({ stage }, index) =>
          stage === 'awake' && index > 0 && index < epochs.length - 1 && epochs[index - 1].stage !== 'awake',
      ).length,
      stages: joinSpans(
        epochs.map(({ stage, time, dtSec }) => ({
          stage,
          startAt: Math.round(time) * 1000,
          endAt: Math.round(time + dtSec) * 1000,
        })),
      ),
    },
    { isCapped: true },
  );
  return [
    {
      ...session,
      inferred: true,
      confidence: confidenceOf(epochs, { ...knows, motion: has.motion }),
      algorithm: SLEEP_ALGORITHM_VERSION,
      motionAvailable: has.motion,
    },
  ];
}

const giveUp = (reason: string) => console.warn(`[sleepAlgorithm] 放弃推断：${reason}`);

/** In their order. */
function momentsOf(samples: readonly RingHistorySample[]): Moment[] {
  const sorted = [...samples].sort((a, b) => a.time - b.time);
  return sorted.map((sample, index) => ({
    time: sample.time,
    motion: rawMotion(sample, sorted[index - 1]),
    heartRate: positive(sample.heartRate) || undefined,
    hrv: positive(sample.heartRateVariability) || undefined,
  }));
}

/** The ring counts the steps of the whole day: their rise since the record before is the motion. */
function rawMotion(sample: RingHistorySample, before?: RingHistorySample): number {
  const rise = positive(sample.stepCount) - positive(before?.stepCount ?? sample.stepCount);
  return rise > 0 ? rise : positive(sample.exerciseIntensity);
}

const positive = (value: unknown) => (typeof value === 'number' && value > 0 ? value : 0);

const ascending = (values: number[]) => values.sort((a, b) => a - b);

const readingsOf = (moments: readonly Moment[], signal: 'heartRate' | 'hrv'): number[] =>
  ascending(moments.flatMap((moment) => moment[signal] ?? []));

/** Of values in ascending order; between two of them it lies on the line. 0 where there are none. */
export function quantile(values: readonly number[], fraction: number): number {
  if (!values.length) return 0;
  const position = (values.length - 1) * Math.min(1, Math.max(0, fraction));
  const low = values[Math.floor(position)];
  return low + (values[Math.ceil(position)] - low) * (position % 1);
}

type Signals = { heartRate: boolean; hrv: boolean };

function restsByMotion(night: readonly Moment[], has: Signals, motionHigh: number): boolean[] {
  const calm = 1.12 * quantile(readingsOf(night, 'heartRate'), 0.6);
  return night.map(({ motion, heartRate }) => {
    const isQuiet = Math.min(1, motion / motionHigh) <= 0.3;
    return isQuiet && !(has.heartRate && heartRate !== undefined && heartRate > calm);
  });
}

function restsByHeart(night: readonly Moment[], has: Signals): boolean[] {
  const calm = 1.05 * quantile(readingsOf(night, 'heartRate'), 0.35);
  const relaxed = 0.95 * quantile(readingsOf(night, 'hrv'), 0.5);
  return night.map(({ heartRate, hrv = 0 }) => {
    if (heartRate === undefined || heartRate > calm) return false;
    return !has.hrv || hrv >= relaxed;
  });
}

/** The longest stretch at rest, with the sample on either side of it. */
function longestRest(night: readonly Moment[], rests: boolean[]): Moment[] {
  // One sample between two at rest is a turn in bed.
  for (let index = 1; index < rests.length - 1; index += 1) {
    if (rests[index - 1] && rests[index + 1]) rests[index] = true;
  }
  let longest = { from: 0, count: 0 };
  let from = 0;
  rests.forEach((isAtRest, index) => {
    if (!isAtRest) from = index + 1;
    else if (index + 1 - from > longest.count) longest = { from, count: index + 1 - from };
  });
  if (longest.count < 4) return [];
  return night.slice(Math.max(0, longest.from - 1), longest.from + longest.count + 1);
}

const share = (value: number) => Math.min(1, Math.max(0, value));

function epochsOf(stretch: readonly Moment[], usualHeartRate: number): Epoch[] {
  const heartRates = readingsOf(stretch, 'heartRate');
  const place = (sorted: readonly number[]) => {
    const low = quantile(sorted, 0.1);
    const span = Math.max(1, quantile(sorted, 0.9) - low);
    return (value?: number) => (value === undefined ? 0.5 : share((value - low) / span));
  };
  const [placeOfHeartRate, placeOfHrv] = [place(heartRates), place(readingsOf(stretch, 'hrv'))];
  const motionScale = Math.max(1, quantile(ascending(stretch.map(({ motion }) => motion)), 0.9));
  const reference = Math.max(1, heartRates.length ? quantile(heartRates, 0.6) : usualHeartRate);
  return stretch.slice(0, -1).flatMap(({ time, motion, heartRate, hrv }, index) => {
    const dtSec = stretch[index + 1].time - time;
    if (dtSec <= 0) return [];
    const before = stretch[index - 1]?.heartRate;
    const isSteadyKnown = heartRate !== undefined && before !== undefined;
    return {
      time,
      dtSec,
      motionRel: share(motion / motionScale),
      hrRel: placeOfHeartRate(heartRate),
      hrvRel: placeOfHrv(hrv),
      stability: isSteadyKnown ? share(Math.abs(heartRate - before) / reference) : 1,
      hrValid: heartRate !== undefined,
      stage: 'light' as const,
    };
  });
}

/** `progress` is the part of the night that is over: one dreams in its second half. */
function classify(
  epoch: Epoch,
  { knowsHeart, progress }: { knowsHeart: boolean; progress: number },
): SleepStage {
  const { motionRel, hrRel, hrvRel, stability } = epoch;
  const hasHeart = knowsHeart && epoch.hrValid;
  if (motionRel > 0.5 || (hasHeart && hrRel > 0.88)) return 'awake';
  if (!hasHeart) return 'light';
  if (hrRel < 0.3 && motionRel < 0.18 && stability < 0.1) return 'deep';
  if (progress > 0.5 && hrRel > 0.45 && motionRel < 0.25 && hrvRel < 0.45) return 'rem';
  return 'light';
}

const DEPTH: readonly SleepStage[] = ['deep', 'light', 'rem', 'awake'];

/** Each takes the middle of its own stage and its neighbours'. */
const smoothStages = (stages: readonly SleepStage[]): SleepStage[] =>
  stages.map((stage, index) => {
    if (index === 0 || index === stages.length - 1) return stage;
    const depths = [stages[index - 1], stage, stages[index + 1]].map((one) => DEPTH.indexOf(one));
    return DEPTH[ascending(depths)[1]];
  });

const sumSec = (epochs: readonly Epoch[]) => epochs.reduce((sum, { dtSec }) => sum + dtSec, 0);

/** What is too much of a stage becomes light sleep, the least likely first. */
function capStageRatio(epochs: readonly Epoch[], stage: keyof typeof MOST) {
  const least = epochs.filter((epoch) => epoch.stage === stage);
  if (stage === 'deep') least.sort((a, b) => b.hrRel - a.hrRel || a.motionRel - b.motionRel);
  const total = sumSec(epochs);
  let seconds = sumSec(least);
  for (const epoch of least) {
    if (seconds / total <= MOST[stage]) return;
    epoch.stage = 'light';
    seconds -= epoch.dtSec;
  }
}

function confidenceOf(epochs: readonly Epoch[], has: Signals & { motion: boolean }): number {
  const usualSec = quantile(ascending(epochs.map(({ dtSec }) => dtSec)), 0.5);
  // In hundredths, so that they add up exactly.
  const sum =
    45 +
    (has.heartRate ? 20 : 0) +
    (has.hrv ? 10 : 0) +
    (epochs.length >= 20 ? 10 : 0) +
    (usualSec <= SHORTEST_SEC ? 10 : 0) -
    (has.motion ? 0 : 15);
  return Math.min(has.motion ? 95 : 70, Math.max(20, sum)) / 100;
}
