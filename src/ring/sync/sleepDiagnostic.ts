import { clockOf } from '@/almanac/calendarDays';
import type { RingHistorySample } from '@/native/ring/chipletRing';

import type { SleepSession } from './sleepSession';

/** By this the service's makers see why a night is missing. */
export interface SleepSyncDiagnostic {
  /** When the sync began. */
  at: number;
  totalRecords: number;
  /** Records by sleep type from 0 to 4; those beyond count for the nearest. */
  counts: number[];
  /** The same by what the records themselves say. */
  raw: Record<string, number>;
  outOfRange: number;
  /** Records of the last 26 hours. */
  windowSamples: number;
  firmwareSessions: number;
  /** Only where the ring's own stages gave none. */
  inferredSessions?: number;
  sessions: number;
  source: SleepSource | 'none';
  /** Of the last night. */
  hours?: number;
  confidence?: number;
  algorithm?: string;
  stage: 'ok' | 'no-sleep-data';
}

type SleepSource = 'ring-sleepType' | 'ring-inferred';
type Census = Pick<
  SleepSyncDiagnostic,
  'at' | 'totalRecords' | 'counts' | 'raw' | 'outOfRange' | 'windowSamples'
>;

const RECENT_SEC = 26 * 3600;
const SHOWN = 20;

/** How many records the ring gave which sleep type. */
export function censusOf(records: readonly RingHistorySample[], at: number): Census {
  const counts = [0, 0, 0, 0, 0];
  const raw: Record<string, number> = {};
  let outOfRange = 0;
  for (const { sleepType = 0 } of records) {
    const type = Number(sleepType) || 0;
    counts[Math.min(4, Math.max(0, Math.trunc(type)))] += 1;
    raw[String(sleepType)] = (raw[String(sleepType)] ?? 0) + 1;
    if (type < 0 || type > 4) outOfRange += 1;
  }
  const recent = records.filter(({ time }) => time >= at / 1000 - RECENT_SEC);
  const [invalid, awake, light, deep, rem] = counts;
  const list = recent
    .slice(0, SHOWN)
    .map(({ time, sleepType }) => `${clockOf(new Date(time * 1000))}=${sleepType}`);
  console.warn(
    `[ringSync][sleepType诊断] total=${records.length} invalid(0)=${invalid} awake(1)=${awake} light(2)=${light} ` +
      `deep(3)=${deep} rem(4)=${rem} | 近26h样本=${recent.length} [${list.join(' ')}]`,
  );
  return { at, totalRecords: records.length, counts, raw, outOfRange, windowSamples: recent.length };
}

/** The first session is the last night. */
export function findingOf(sessions: readonly SleepSession[]): Omit<SleepSyncDiagnostic, keyof Census> {
  const [last] = sessions;
  const isInferred = !!last?.inferred;
  return {
    firmwareSessions: isInferred ? 0 : sessions.length,
    ...((isInferred || !last) && { inferredSessions: sessions.length }),
    sessions: sessions.length,
    source: last ? sourceOf(last) : 'none',
    hours: last?.hours,
    confidence: last?.confidence,
    algorithm: last?.algorithm,
    stage: last ? 'ok' : 'no-sleep-data',
  };
}

export const sourceOf = ({ inferred }: SleepSession): SleepSource =>
  inferred ? 'ring-inferred' : 'ring-sleepType';
