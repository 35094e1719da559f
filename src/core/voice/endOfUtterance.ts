/** Decibels below the loudest: quieter than this is no speech. */
const SPEECH_DB = -42;

/** How long whoever listens waits, in milliseconds. */
export type ListeningManners = {
  /** The click of the opening microphone is no speech either. */
  openingMs: number;
  /** So much silence ends what was said. */
  pauseMs: number;
  patienceMs: number;
  longestMs: number;
  /** For a microphone that does not tell how loud it is. */
  unmeasuredMs?: number;
};

const UNHURRIED: ListeningManners = {
  openingMs: 1000,
  pauseMs: 1600,
  patienceMs: 8000,
  longestMs: 30_000,
};

export type Hearing = 'silence' | 'speech' | 'said' | 'nobody';

/** Tells from a recording's level, asked again and again, whether somebody speaks, has finished or is not there. */
export function endOfUtterance(manners = UNHURRIED) {
  const { openingMs, pauseMs, patienceMs, longestMs, unmeasuredMs = longestMs } = manners;
  let isMeasured = false;
  let hasSpoken = false;
  let quietSince: number | undefined;

  return (elapsedMs: number, level: number | undefined): Hearing => {
    isMeasured ||= level !== undefined;
    if (level !== undefined && elapsedMs >= openingMs) {
      if (level > SPEECH_DB) {
        hasSpoken = true;
        quietSince = undefined;
      } else if (hasSpoken) {
        quietSince ??= elapsedMs;
        if (elapsedMs - quietSince >= pauseMs) return 'said';
      } else if (elapsedMs > patienceMs) return 'nobody';
    }
    if (elapsedMs >= (isMeasured ? longestMs : unmeasuredMs)) return 'said';
    return hasSpoken ? 'speech' : 'silence';
  };
}
