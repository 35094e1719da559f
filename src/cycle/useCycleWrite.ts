import { useState } from 'react';

import { DeclinedError } from '@/core/consent/declined';
import { markStale } from '@/core/requests/resource';

import { CYCLE } from './cycleApi';

/** The page's changes, one after the other. After each all that is known of the cycle loads again. */
export function useCycleWrite() {
  const [busy, setBusy] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [isReloading, setIsReloading] = useState(false);
  const [count, setCount] = useState(0);

  const reload = async () => {
    setIsReloading(true);
    await markStale(CYCLE);
    setIsReloading(false);
    setCount((now) => now + 1);
  };
  /** Resolves to whether it was done. */
  const run = async (request: () => Promise<unknown>): Promise<boolean> => {
    setBusy(true);
    setHasFailed(false);
    try {
      await request();
    } catch (error) {
      if (!(error instanceof DeclinedError)) {
        console.warn('[menstrual]', error);
        setHasFailed(true);
      }
      setBusy(false);
      return false;
    }
    void reload().finally(() => setBusy(false));
    return true;
  };
  return { busy, hasFailed, isReloading, /** Grows with each reload. */ count, reload, run };
}
