import { useResource } from '@/core/requests/useResource';

import { monthOn } from '../cultivationResources';

import type { MonthDays } from './WeekStrip';
import { shiftMonth } from './weeks';

/** A month's days with those of its neighbours, so that the next page is there before it is turned to. */
export function useMonths(month: string): MonthDays {
  const before = useResource(monthOn(shiftMonth(month, -1))).data;
  const now = useResource(monthOn(month)).data;
  const after = useResource(monthOn(shiftMonth(month, 1))).data;
  return new Map([before, now, after].flatMap((days) => [...(days ?? [])]));
}
