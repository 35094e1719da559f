import { useState } from 'react';

import { markStale } from '@/core/requests/resource';
import { useWrite } from '@/core/requests/useWrite';

import { CYCLE } from './cycleApi';

/** The page's changes, one after the other. After each all that is known of the cycle loads again. */
export function useCycleWrite() {
  const write = useWrite((request: () => Promise<unknown>) => request());
  const [isReloading, setIsReloading] = useState(false);
  const [count, setCount] = useState(0);

  const reload = async () => {
    setIsReloading(true);
    await markStale(CYCLE);
    setIsReloading(false);
    setCount((now) => now + 1);
  };
  const run = async (request: () => Promise<unknown>): Promise<boolean> => {
    const isDone = await write.run(request);
    if (isDone) void reload();
    return isDone;
  };
  return {
    busy: write.isBusy || isReloading,
    hasFailed: !!write.failure,
    isReloading,
    /** Grows with each reload. */
    count,
    reload,
    run,
  };
}
