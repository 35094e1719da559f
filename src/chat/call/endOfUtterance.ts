/** Decibels below the loudest: quieter than this is no speech. */
const SPEECH_DB = -42;
/** The click of the opening microphone is no speech either. */
const OPENING_MS = 1000;
const PAUSE_MS = 1600;
const PATIENCE_MS = 8000;
const LONGEST_MS = 30_000;

export type Hearing = 'silence' | 'speech' | 'said' | 'nobody';

/** Tells from a recording's level, asked again and again, whether somebody speaks, has finished or is not there. */
export function endOfUtterance() {
  let hasSpoken = false;
  let quietSince: number | undefined;

  return (elapsedMs: number, level: number | undefined): Hearing => {
    if (level !== undefined && elapsedMs >= OPENING_MS) {
      if (level > SPEECH_DB) {
        hasSpoken = true;
        quietSince = undefined;
      } else if (hasSpoken) {
        quietSince ??= elapsedMs;
        if (elapsedMs - quietSince >= PAUSE_MS) return 'said';
      } else if (elapsedMs > PATIENCE_MS) return 'nobody';
    }
    if (elapsedMs >= LONGEST_MS) return 'said';
    return hasSpoken ? 'speech' : 'silence';
  };
}
