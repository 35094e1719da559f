/** How much of the calendar is seen: a week, the month above the day, the month alone. */
export type CalendarLevel = 0 | 1 | 2;

/** The handle leads through all of them. */
export const nextLevel = (level: CalendarLevel) => ((level + 1) % 3) as CalendarLevel;

type Drag = {
  /** Downwards, in points. */
  dy: number;
  /** Points a millisecond. */
  vy: number;
  windowHeight: number;
};

/** Where a finger that drew the header up or down leaves the calendar. */
export function levelAfterDrag(level: CalendarLevel, { dy, vy, windowHeight }: Drag): CalendarLevel {
  if (dy > windowHeight / 2) return 2;
  if (dy > 50 || (dy > 20 && vy > 0.6)) return 1;
  if (dy < -50 || (dy < -20 && vy < -0.6)) return Math.max(0, level - 1) as CalendarLevel;
  return dy <= 0 && dy >= -10 ? nextLevel(level) : level;
}

const RESISTANCE = 0.35;
const HIGHEST = -70;

/** How far the header follows the finger: less and less beyond what it can reach. */
export function dragOffsetOf(dy: number, windowHeight: number): number {
  const lowest = windowHeight / 2;
  if (dy > lowest) return lowest + (dy - lowest) * RESISTANCE;
  return dy < HIGHEST ? HIGHEST + (dy - HIGHEST) * RESISTANCE : dy;
}
