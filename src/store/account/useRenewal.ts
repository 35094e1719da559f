import { useEffect } from 'react';

import { currentSession, ensureFreshSession } from './storeLogin';

const TICK_MS = 300_000;

/** Keeps the mirror logged in day and night: the first customer of the morning must not find it logged out. */
export function useRenewal() {
  useEffect(() => {
    const renew = async () => {
      const session = await currentSession();
      if (session) await ensureFreshSession(session);
    };
    // The store's panel tells what is wrong when staff next open it.
    const tick = () => void renew().catch(() => {});
    tick();
    const timer = setInterval(tick, TICK_MS);
    return () => clearInterval(timer);
  }, []);
}
