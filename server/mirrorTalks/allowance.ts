const DAY_MINUTES = 60;
const WARN_BELOW = 20;

type Told = { created_at: string; durationMs?: number };

/** What is left of a visitor's time with the mirror today. */
export function allowanceOf(talks: readonly Told[], now: Date) {
  const today = talks.filter(({ created_at }) => new Date(created_at).toDateString() === now.toDateString());
  const usedMs = today.reduce((sum, { durationMs = 0 }) => sum + durationMs, 0);
  const remainPct = Math.max(0, Math.round(100 - (usedMs / (DAY_MINUTES * 60_000)) * 100));
  return { remainPct, warn: remainPct < WARN_BELOW };
}
