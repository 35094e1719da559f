import type { Say } from '../core/speaker';

/** A value of another day says which. */
export function measuredOn(at: Date, say: Say): string {
  return say('{month}月{day}日测得', { month: at.getMonth() + 1, day: at.getDate() });
}
