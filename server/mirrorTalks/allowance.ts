const DAY_MINUTES = 60;
const WARN_BELOW = 20;

/** A visitor's time with the mirror on the last day on which they talked. */
export type TalkTime = { date: string; ms: number };

export const talkedOn = (date: string, last?: TalkTime): number => (last?.date === date ? last.ms : 0);

/** What is left of a day's time after so much talk. */
export function allowanceAfter(talkedMs: number) {
  const remainPct = Math.max(0, Math.round(100 - (talkedMs / (DAY_MINUTES * 60_000)) * 100));
  return { remainPct, warn: remainPct < WARN_BELOW };
}
