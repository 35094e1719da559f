import type { RingHistorySample } from '@/native/ring/chipletRing';

import { joinSpans, sessionOf, sleepWindow, type SleepSession, type SleepStage } from './sleepSession';

/** What the ring's codes mean. Nobody knows what it saw at 0; it is drawn as awake and counts for nothing. */
const STAGES: readonly SleepStage[] = ['awake', 'awake', 'light', 'deep', 'rem'];

const OUT_OF_RANGE_CODES = { light: 2, awake: 1, unknown: 0 };
/** What a code beyond these would mean: no ring has told yet. */
const OUT_OF_RANGE_SLEEP_SEMANTICS: keyof typeof OUT_OF_RANGE_CODES = 'unknown';

/** One of the ring's codes from 0 to 4. */
export function normalizeSleepType(raw: unknown): number {
  if (typeof raw !== 'number' || !Number.isFinite(raw)) return 0;
  return raw >= 0 && raw <= 4 ? Math.trunc(raw) : OUT_OF_RANGE_CODES[OUT_OF_RANGE_SLEEP_SEMANTICS];
}

/** Who is awake for longer than this sleeps another time. */
const LONGEST_GAP_SEC = 180 * 60;
/** What a record stands for, however far apart they lie. */
const RECORD_SEC = 300;
const SHORTEST_HOURS = 0.5;

/** The night around `at` by the stages that the ring itself has told; empty where it told none. */
export function aggregateSleepSessions(
  samples: readonly RingHistorySample[],
  at: Date = new Date(),
): SleepSession[] {
  const { fromSec, toSec } = sleepWindow(at);
  const last = sleepsOf(samples.filter(({ time }) => time >= fromSec && time <= toSec)).at(-1);
  return last ? sessionsFrom(last) : [];
}

/** All sleeps, naps too, whatever the clock said where they were slept. */
export const stagedSleeps = (samples: readonly RingHistorySample[]): SleepSession[] =>
  sleepsOf(samples).flatMap(sessionsFrom);

type Staged = { time: number; type: number };

/** The records of each sleep, from its first to its last moment asleep. */
function sleepsOf(samples: readonly RingHistorySample[]): Staged[][] {
  const sleeps: Staged[][] = [];
  let awake: Staged[] = [];
  const records = samples
    .map(({ time, sleepType }) => ({ time, type: normalizeSleepType(sleepType) }))
    .sort((a, b) => a.time - b.time);
  for (const record of records) {
    const sleep = sleeps.at(-1);
    if (record.type < 2) awake.push(record);
    else {
      const isSame = sleep && record.time - sleep[sleep.length - 1].time <= LONGEST_GAP_SEC;
      if (isSame) sleep.push(...awake, record);
      else sleeps.push([record]);
      awake = [];
    }
  }
  return sleeps;
}

function sessionsFrom(records: readonly Staged[]): SleepSession[] {
  if (records.length < 2) return [];
  const [start, end] = [records[0].time, records[records.length - 1].time];
  const interval = Math.round((end - start) / (records.length - 1));
  const spans = records.map(({ time, type }) => ({
    stage: STAGES[type],
    startAt: Math.round(time) * 1000,
    endAt: Math.round(time + interval) * 1000,
  }));
  const secondsOf = (type: number) => records.filter((record) => record.type === type).length * RECORD_SEC;
  const session = sessionOf({
    startAt: Math.round(start) * 1000,
    endAt: Math.round(end) * 1000,
    awakeSec: secondsOf(1),
    lightSec: secondsOf(2),
    deepSec: secondsOf(3),
    remSec: secondsOf(4),
    wakeupCount: records.filter(({ type }, index) => type === 1 && records[index - 1]?.type !== 1).length,
    stages: joinSpans(spans),
  });
  return session.hours < SHORTEST_HOURS ? [] : [session];
}
