/** What the ring read of the heart at a moment. */
export interface HeartBeat {
  ts: number;
  hr: number;
  /** How much the beats vary, in milliseconds. */
  rmssd: number | null;
}

export interface HeartIndex {
  /** From 0 to 100: how far the heart is from the minutes before. */
  hmi: number;
  hr: number;
  baseHr: number;
  rmssd: number | null;
}

const RECENT_MS = 60_000;
const BASE_MS = 600_000;
/** A rise, or a fall of the variability, by so much counts in full. */
const FULL_RISE = 0.35;
const FULL_FALL = 0.4;

const share = (value: number) => Math.min(1, Math.max(0, value));

const meanOf = (values: (number | null)[]): number | null => {
  const known = values.filter((value) => value !== null && value > 0) as number[];
  return known.length ? known.reduce((sum, value) => sum + value, 0) / known.length : null;
};

/** Null while too little is known. */
export function heartIndexAt(now: number, beats: readonly HeartBeat[]): HeartIndex | null {
  const recent = beats.filter(({ ts }) => ts >= now - RECENT_MS && ts < now);
  const base = beats.filter(({ ts }) => ts >= now - BASE_MS && ts < now - RECENT_MS);
  if (recent.length < 3 || base.length < 6) return null;
  const [hr, baseHr] = [recent, base].map((part) => meanOf(part.map((beat) => beat.hr)));
  if (hr === null || baseHr === null) return null;
  const [rmssd, baseRmssd] = [recent, base].map((part) => meanOf(part.map((beat) => beat.rmssd)));

  const rise = share((hr - baseHr) / baseHr / FULL_RISE);
  const hasBoth = rmssd !== null && baseRmssd !== null;
  const sum = hasBoth ? 0.55 * rise + 0.45 * share((baseRmssd - rmssd) / baseRmssd / FULL_FALL) : rise;
  return { hmi: Math.round(100 * sum), hr: Math.round(hr), baseHr: Math.round(baseHr), rmssd };
}

const BUCKET_MS = 5000;
const MOST_SAMPLES = 200;

export interface HeartSample {
  ts: number;
  hr: number;
  rmssd?: number;
  worn: true;
}

/** One sample for every five seconds in which something was read. */
export function heartSamplesOf(beats: readonly HeartBeat[]): HeartSample[] {
  const buckets = new Map<number, HeartBeat[]>();
  for (const beat of beats) {
    const ts = Math.floor(beat.ts / BUCKET_MS) * BUCKET_MS;
    buckets.set(ts, [...(buckets.get(ts) ?? []), beat]);
  }
  const samples = [...buckets].sort(([a], [b]) => a - b).slice(-MOST_SAMPLES);
  return samples.map(([ts, bucket]) => {
    const rmssd = meanOf(bucket.map((beat) => beat.rmssd));
    const hr = meanOf(bucket.map((beat) => beat.hr))!;
    return { ts, hr, ...(rmssd !== null && { rmssd }), worn: true };
  });
}
