import { pause } from '@/core/requests/pause';
import type { RingHistorySample } from '@/native/ring/chipletRing';

import { inferNight, inferSleepSessions } from './inferredSleep';
import { DAY_SEC, sleepWindow, type SleepSession } from './sleepSession';
import { dayKeyOf } from './sleepVitals';
import { aggregateSleepSessions, stagedSleeps } from './stagedSleep';

type Records = readonly RingHistorySample[];

/** How the last night is found, and all sleeps as far as the ring remembers. */
const WAYS = [
  { findLast: aggregateSleepSessions, findAll: stagedSleeps },
  { findLast: inferSleepSessions, findAll: inferAll },
];

/**
 * The last night, and those before it, the newest first. Where the ring has told the stages of the last night, it would
 * have told those of the others too: nothing is inferred then.
 */
export async function findNights(
  records: Records,
  now: Date = new Date(),
): Promise<{ last?: SleepSession; earlier: SleepSession[] }> {
  const dayBefore = new Date(+now - DAY_SEC * 1000);
  for (const { findLast, findAll } of WAYS) {
    const found = findLast(records, now).at(0) ?? findLast(records, dayBefore).at(0);
    if (!found) continue;
    const [last, ...earlier] = nightsAmong([found, ...(await findAll(records))]);
    return { last, earlier };
  }
  return { earlier: [] };
}

/** Of sleeps that overlap, or end on one day, the longest is the night. */
function nightsAmong(sleeps: SleepSession[]): SleepSession[] {
  const nights: SleepSession[] = [];
  for (const sleep of sleeps.sort((a, b) => b.sleepTimeSec - a.sleepTimeSec)) {
    const isPart = nights.some(
      ({ startAt, endAt }) =>
        (startAt < sleep.endAt && sleep.startAt < endAt) || dayKeyOf(endAt) === dayKeyOf(sleep.endAt),
    );
    if (!isPart) nights.push(sleep);
  }
  return nights.sort((a, b) => b.endAt - a.endAt);
}

/**
 * Who was elsewhere slept at other hours by the clock that the phone has now. Of days that begin twelve hours apart, one
 * has such a night whole.
 */
async function inferAll(records: Records): Promise<SleepSession[]> {
  const sleeps: SleepSession[] = [];
  const [first, last] = [records[0].time, records[records.length - 1].time];
  for (let { toSec } = sleepWindow(new Date(last * 1000)); toSec > first; toSec -= DAY_SEC / 2) {
    // A month of records takes longer than a frame.
    await pause(0);
    const day = records.slice(firstFrom(records, toSec - DAY_SEC), firstFrom(records, toSec + 1));
    sleeps.push(...inferNight(day));
  }
  return sleeps;
}

/** The place of the first record that is no older than that. They are sorted. */
function firstFrom(records: Records, time: number): number {
  let [low, high] = [0, records.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (records[middle].time < time) low = middle + 1;
    else high = middle;
  }
  return low;
}
