import { useResource } from '@/core/requests/useResource';
import { useClock } from '@/core/screen/presence/useClock';

import { dayIn } from './calendarClock';
import { CULTIVATION_SETTINGS } from './cultivationResources';

/** Today's day in the zone by which the calendar goes. */
export function useCalendarToday(): string {
  const zone = useResource(CULTIVATION_SETTINGS).data?.timezone;
  return useClock(() => dayIn(zone));
}
