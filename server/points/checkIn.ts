import type { OwnRecords } from '../core/records';
import { earn, streakOf, timesDone } from './pointsBook';

/** For each day in a row; from the last one on they stay. */
const POINTS = [5, 8, 10, 12, 15, 18, 25];

/** What the day's check-in brings, or has brought. */
export function checkInPoints(own: OwnRecords, now = new Date()): number {
  const daysBefore = streakOf(own, 'sign_in', now) - timesDone(own, 'sign_in', now);
  return POINTS[Math.min(daysBefore, POINTS.length - 1)];
}

/** Gives 0 when the day's check-in is done already. */
export const checkIn = (own: OwnRecords, now = new Date()): number =>
  earn(own, 'sign_in', { points: checkInPoints(own, now), now });
