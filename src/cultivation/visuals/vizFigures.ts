const MINUTES_OF_DAY = 1440;

/** How a plate is divided. Without three proportions it is the usual one, with twice as much green. */
export function mealSharesOf(ratio: string): { shares: readonly number[]; isKnown: boolean } {
  const numbers = (ratio.match(/\d+(\.\d+)?/g) ?? []).slice(0, 3).map(Number);
  const isKnown = numbers.length === 3;
  return { shares: isKnown && !numbers.includes(0) ? numbers : [1, 1, 2], isKnown };
}

/** The part of a day that is slept through, in percent; what lies after midnight is the next day's. */
export function sleepWindowOf(target: string): { left: number; width: number } | undefined {
  const clock = /(\d{1,2}):(\d{2})\s*[–\-~至]\s*(\d{1,2}):(\d{2})/.exec(target);
  if (!clock) return undefined;
  const [h1, m1, h2, m2] = clock.slice(1).map(Number);
  const start = h1 * 60 + m1;
  const end = h2 * 60 + m2;
  const minutes = end > start ? end - start : end + MINUTES_OF_DAY - start;
  const left = (start / MINUTES_OF_DAY) * 100;
  return { left, width: Math.max(4, Math.min(100 - left, (minutes / MINUTES_OF_DAY) * 100)) };
}

/** The seconds of one breath. */
export function breathOf(pattern: string): { inhale: number; hold: number; exhale: number } {
  const [inhale = 4, second, third] = (pattern.match(/\d+/g) ?? []).map(Number);
  return third === undefined
    ? { inhale, hold: 0, exhale: second ?? 6 }
    : { inhale, hold: second, exhale: third };
}
