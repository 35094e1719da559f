import { useState } from 'react';

import { useEvery } from '@/core/screen/presence/useEvery';

const TICK_MS = 15_000;

export function useNow(tickMs = TICK_MS): Date {
  const [now, setNow] = useState(() => new Date());
  useEvery(tickMs, () => setNow(new Date()));
  return now;
}
