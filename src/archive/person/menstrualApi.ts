import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

/** Where in her cycle the user is, as far as she has recorded it. */
type CycleNow = {
  cycleDay?: number | null;
  phase?: string | null;
  daysUntilNext?: number | null;
  nextStart?: string | null;
};

export const CYCLE_NOW = ownResource(['menstrual', 'prediction'], () =>
  callServer<CycleNow | null>('/menstrual/prediction'),
);
