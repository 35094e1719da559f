import type { FreeSlot, WorkSchedule } from '@/cultivation/cultivationSettings';
import { parseHHMM } from '@/cultivation/taskTime';
import type { CareKind } from '../topics/topic';

export type FreeHours = Pick<WorkSchedule, 'freeSlots' | 'freeRanges'>;

/** When a free part of the day begins, and when its tasks do. */
const SLOTS: Record<FreeSlot, { from: number; start: number }> = {
  morning: { from: 5, start: 6.5 },
  forenoon: { from: 9, start: 10 },
  noon: { from: 11.5, start: 12.5 },
  afternoon: { from: 14, start: 15.5 },
  evening: { from: 18, start: 19 },
  night: { from: 21, start: 21.5 },
};
const SLOT_KEYS = Object.keys(SLOTS) as FreeSlot[];

/** When each kind is best done, the best first. */
const BEST_SLOTS: Record<CareKind, readonly FreeSlot[]> = {
  diet: ['morning', 'noon', 'evening', 'forenoon', 'afternoon', 'night'],
  lifestyle: ['night', 'evening', 'noon', 'morning', 'afternoon', 'forenoon'],
  emotion: ['evening', 'night', 'noon', 'afternoon', 'forenoon', 'morning'],
  acupoint: ['night', 'evening', 'noon', 'afternoon', 'forenoon', 'morning'],
  exercise: ['morning', 'evening', 'afternoon', 'forenoon', 'noon', 'night'],
  breath: ['noon', 'night', 'evening', 'forenoon', 'afternoon', 'morning'],
};

/** The double-hour whose meridian each kind goes with: 胃, 三焦, 心包, 肾, 大肠 and 心. */
const MERIDIAN_HOURS: Record<CareKind, number> = {
  diet: 7.25,
  lifestyle: 21.25,
  emotion: 19.25,
  acupoint: 17.25,
  exercise: 5.75,
  breath: 12.25,
};

/** The hour for a kind of practice: that of its meridian, or one in which the user is free. `not` is refused for it. */
export function hourFor(
  kind: CareKind,
  { freeSlots, freeRanges }: FreeHours,
  { byMeridian, not = [] }: { byMeridian: boolean; not?: readonly FreeSlot[] },
): number {
  const best = BEST_SLOTS[kind].filter((slot) => !not.includes(slot));
  if (byMeridian && !not.includes(slotAt(MERIDIAN_HOURS[kind]))) return MERIDIAN_HOURS[kind];
  const own = freeRanges.map(({ start }) => hourOfClock(start));
  const free = [...freeSlots, ...own.map(slotAt)];
  const slot = best.find((one) => free.includes(one)) ?? best[0] ?? 'noon';
  // What somebody has set to the minute goes before a part of the day.
  return own.find((hour) => slotAt(hour) === slot) ?? SLOTS[slot].start;
}

const LAST_HOUR = 22.5;

/** The best free hour of a day that has begun; where none is left, soon. */
export function hourLeft(kind: CareKind, { freeSlots, freeRanges }: FreeHours, from: number): number {
  const rankOf = (hour: number) => BEST_SLOTS[kind].indexOf(slotAt(hour));
  const free = [
    ...freeRanges.map(({ start }) => hourOfClock(start)),
    ...freeSlots.map((slot) => SLOTS[slot].start),
  ].filter((hour) => hour >= from);
  return free.sort((one, other) => rankOf(one) - rankOf(other)).at(0) ?? Math.min(from, LAST_HOUR);
}

export function hourOfClock(clock: string): number {
  const { h, m } = parseHHMM(clock);
  return h + m / 60;
}

/** The hours before the first slot belong to the night. */
const slotAt = (hour: number): FreeSlot => SLOT_KEYS.findLast((slot) => SLOTS[slot].from <= hour) ?? 'night';

const APART = 10;
const DAY = 24 * 60;

/** The minutes at which tasks begin, as near as possible to their hours: no two at once, nor beside what is there. */
export function spaced(hours: readonly number[], taken: readonly number[]): number[] {
  const begun = [...taken];
  return hours.map((hour) => {
    const wished = Math.round(hour * 60);
    const later = Array.from({ length: DAY / APART }, (_, index) => (wished + index * APART) % DAY);
    const free = later.find((minute) => begun.every((one) => Math.abs(one - minute) >= APART)) ?? wished;
    begun.push(free);
    return free;
  });
}
