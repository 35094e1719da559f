import { pause } from '@/core/requests/pause';
import { zh } from '@/i18n/zh';
import type { RingMeasurementEvent, RingWaveformEvent } from '@/native/ring/chipletRing';

import { RingApi, withMeasureLease } from '../link/ringApi';

import {
  analyzePpg,
  bestSegment,
  DEFAULT_PPG_RATE_HZ,
  toSeries,
  type PpgAnalysisOptions,
  type PpgMorphology,
} from './analyzePpg';
import { loadPpgRateSetting, type PpgRateSetting } from './ppgRate';
import type { PpgPoint } from './pulseStatistics';

type Channel = keyof RingWaveformEvent['samples'][number];

export interface PpgCaptureOptions {
  durationMs?: number;
  channel?: Channel;
  /** Asked four times a second; what was collected until then is analysed. */
  shouldStop?: () => boolean;
  onProgress?: (elapsedMs: number, frames: number) => void;
}

export interface PpgCaptureResult {
  /** Of the best stretch; null when there is none. */
  morphology: PpgMorphology | null;
  /** How often the ring has sent something. */
  frames: number;
  durationMs: number;
  /** Lengths of the beats in samples, to find the ring's rate from. */
  rateSamples?: number[];
  /** Beats a minute, as the ring itself counted them meanwhile. */
  referenceHeartRate?: number | null;
  /** What the user can do about it. */
  reason?: string;
}

export const PPG_SAMPLE_RATE_HZ = DEFAULT_PPG_RATE_HZ;
const USUAL_MS = 60_000;
const SHORTEST_MS = 15_000;
const SEGMENT_SEC = 15;
const MOST_SAMPLES = 12_000;
const FEWEST_SAMPLES = 50;
const LOOK_EVERY_MS = 250;
/** The ring may take so much longer to begin and to end. */
const LEASE_MARGIN_MS = 30_000;

const failed = (reason: string, { frames, durationMs } = { frames: 0, durationMs: 0 }): PpgCaptureResult => ({
  morphology: null,
  frames,
  durationMs,
  reason,
});

/** Listens to the pulse of somebody who sits still for a minute, and analyses the clearest part of it. */
export async function captureMetabolicPpg({
  durationMs = USUAL_MS,
  channel = 'red',
  ...course
}: PpgCaptureOptions = {}): Promise<PpgCaptureResult> {
  if (!RingApi.isRingSupported()) return failed(zh('当前设备不支持戒指连接'));
  if (!(await RingApi.isConnected())) return failed(zh('戒指未连接'));
  // A ring that cannot tell is taken to be worn.
  const worn = await RingApi.checkWearing().catch(() => undefined);
  if (worn && !worn.wearing && worn.reason === 'NOT_WORN')
    return failed(zh('未检测到佩戴，请戴好戒指后重试'));

  const setting = await loadPpgRateSetting();
  const duration = Math.max(SHORTEST_MS, durationMs);
  return withMeasureLease('metabolic-capture', duration + LEASE_MARGIN_MS, async () => {
    const start = Date.now();
    const pulse = collectPulse(setting.hz, channel);
    const isStreaming = await stream(start + duration, {
      start,
      ...course,
      frames: () => pulse.frames,
    }).finally(pulse.stop);
    if (!isStreaming) return failed(zh('固件不支持波形推送'));
    return resultOf(pulse, { durationMs: Date.now() - start, setting });
  });
}

interface Course extends Pick<PpgCaptureOptions, 'shouldStop' | 'onProgress'> {
  start: number;
  frames: () => number;
}

/** Lets the ring send its pulse until `end`; false when it cannot. However it ends, the ring is at rest afterwards. */
async function stream(end: number, { start, frames, shouldStop, onProgress }: Course): Promise<boolean> {
  let isOn = false;
  try {
    isOn = await RingApi.setWaveformStreaming(true);
    if (!isOn) return false;
    // The sensor only shines while something is measured.
    RingApi.measureBloodOxygen().catch(() => {});
    while (Date.now() < end && !shouldStop?.()) {
      await pause(LOOK_EVERY_MS);
      onProgress?.(Date.now() - start, frames());
    }
    return true;
  } finally {
    await RingApi.stopMeasure().catch(() => {});
    if (isOn) await RingApi.setWaveformStreaming(false).catch(() => {});
  }
}

/** Gathers what the ring sends, in stretches that are short enough to hold a clear one. */
function collectPulse(rate: number, channel: Channel) {
  const full = Math.round(rate * SEGMENT_SEC);
  const pulse = {
    frames: 0,
    samples: 0,
    segments: [] as PpgPoint[][],
    heartRates: [] as number[],
    stop() {
      measurements.remove();
      waveform.remove();
      close();
    },
  };
  let buffer: number[] = [];
  const close = () => {
    if (buffer.length) pulse.segments.push(toSeries(buffer, rate));
    buffer = [];
  };
  const measurements = RingApi.onMeasurement((event) => {
    const heartRate = heartRateIn(event);
    if (heartRate !== undefined && heartRate > 30 && heartRate < 220) pulse.heartRates.push(heartRate);
  });
  const waveform = RingApi.onWaveform(({ samples }) => {
    const values = samples.flatMap((sample) => pick(sample, channel) ?? []);
    pulse.frames += 1;
    pulse.samples += values.length;
    buffer = [...buffer, ...values].slice(-MOST_SAMPLES);
    if (buffer.length >= full) close();
  });
  return pulse;
}

const heartRateIn = ({ type, value, heartRate }: RingMeasurementEvent) =>
  type === 'heartRate' ? value : heartRate;

export function pick(sample: Partial<Record<Channel, number>>, channel: Channel): number | null {
  const value = sample[channel];
  return value !== undefined && Number.isFinite(value) ? value : null;
}

function resultOf(
  { frames, samples, segments, heartRates }: ReturnType<typeof collectPulse>,
  { durationMs, setting }: { durationMs: number; setting: PpgRateSetting },
): PpgCaptureResult {
  const course = { frames, durationMs };
  if (samples < FEWEST_SAMPLES) return failed(zh('未收到足够的脉搏波形，请保持静息并确认戒指贴合'), course);
  const best = bestSegment(segments, { sampleRateHz: setting.hz });
  if (!best) return failed(zh('波形质量不足，请重新测量'), course);

  const rateSamples = best.beats.flatMap(({ rrSamples }) => rrSamples || []);
  const sorted = [...heartRates].sort((a, b) => a - b);
  return {
    ...course,
    morphology: { ...best, rateAssumed: !setting.calibrated },
    ...(rateSamples.length >= 4 && { rateSamples }),
    referenceHeartRate: sorted[Math.floor(sorted.length / 2)] ?? null,
  };
}

/** The same for samples that were taken before. */
export const analyzeOffline = (values: readonly unknown[], options: PpgAnalysisOptions = {}): PpgMorphology =>
  analyzePpg(toSeries(values, options.sampleRateHz ?? undefined), options);
