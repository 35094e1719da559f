import { sourceOf } from './sleepDiagnostic';
import type { SleepSession } from './sleepSession';

/** A night under the names by which the service knows its parts. */
export function observedNight(night: SleepSession) {
  const { hours, score, deepSec, lightSec, remSec, efficiency, inferred: _, ...rest } = night;
  return {
    ...rest,
    sleepHours: hours,
    sleepScore: score,
    deepTime: deepSec,
    lowTime: lightSec,
    ydTime: remSec,
    xiaolv: efficiency,
    source: sourceOf(night),
  };
}
