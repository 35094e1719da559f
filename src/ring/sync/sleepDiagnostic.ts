import type { RingHistorySample } from '@/native/ring/chipletRing';

import type { SleepSession } from './sleepSession';

const RECENT_SEC = 26 * 3600;
const SHOWN = 20;

/** How many records the ring gave which sleep type, as the service hears it with each sync. */
export function censusOf(records: readonly RingHistorySample[], at: number) {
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
  const list = recent.slice(0, SHOWN).map(({ time, sleepType }) => `${clockOf(time)}=${sleepType}`);
  console.warn(
    `[ringSync][sleepType诊断] total=${records.length} invalid(0)=${invalid} awake(1)=${awake} light(2)=${light} ` +
      `deep(3)=${deep} rem(4)=${rem} | 近26h样本=${recent.length} [${list.join(' ')}]`,
  );
  return { at, totalRecords: records.length, counts, raw, outOfRange, windowSamples: recent.length };
}

const clockOf = (sec: number) => {
  const date = new Date(sec * 1000);
  return [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');
};

/** The first session is the last night. */
export function findingOf(sessions: readonly SleepSession[]) {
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

export const sourceOf = ({ inferred }: SleepSession) => (inferred ? 'ring-inferred' : 'ring-sleepType');
