import { useState } from 'react';

import { useEvery } from '@/core/screen/presence/useEvery';

/** The time, as often as a clock needs it. Whatever sleeps meanwhile, the next look is right. */
export function useTicking(isRunning: boolean, everyMs = 500): number {
  const [now, setNow] = useState(() => Date.now());
  useEvery(everyMs, () => setNow(Date.now()), isRunning);
  return now;
}
