import { pause } from '@/core/requests/pause';
import type { RingHistorySample } from '@/native/ring/chipletRing';

import { inferSleepSessions } from './inferredSleep';
import { DAY_SEC, sleepWindow, type SleepSession } from './sleepSession';
import { aggregateSleepSessions } from './stagedSleep';

type FindNight = typeof aggregateSleepSessions;

/** Lets the screen be drawn between two nights: a month of records takes longer than a frame. */

/**
 * The last night, and those before it as far as the ring remembers, the newest first. Where the ring has told the
 * stages of the last night, it would have told those of the others too: nothing is inferred then.
 */
export async function findNights(
  records: readonly RingHistorySample[],
  now: Date = new Date(),
): Promise<{ last?: SleepSession; earlier: SleepSession[] }> {
  if (!records.length) return { earlier: [] };
  const dayBefore = (days: number) => new Date(+now - days * DAY_SEC * 1000);
  const nightOf = (find: FindNight, days: number) => {
    const at = dayBefore(days);
    const { fromSec, toSec } = sleepWindow(at);
    // The records are sorted, so that each night is a piece of them.
    const from = firstFrom(records, fromSec);
    return find(records.slice(from, firstFrom(records, toSec + 1)), at).at(0);
  };

  const ways = [aggregateSleepSessions, inferSleepSessions].flatMap((find) =>
    [0, 1].map((days) => ({ find, days })),
  );
  for (const { find, days } of ways) {
    const last = nightOf(find, days);
    if (!last) continue;
    const earlier: SleepSession[] = [];
    for (let day = days + 1; sleepWindow(dayBefore(day)).toSec >= records[0].time; day += 1) {
      await pause(0);
      const night = nightOf(find, day);
      if (night) earlier.push(night);
    }
    return { last, earlier };
  }
  return { earlier: [] };
}

/** The place of the first record that is no older than that. */
function firstFrom(records: readonly RingHistorySample[], time: number): number {
  let [low, high] = [0, records.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (records[middle].time < time) low = middle + 1;
    else high = middle;
  }
  return low;
}
