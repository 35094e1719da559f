import { useEffect } from 'react';

import { checkLogin } from './storeLink';

const TICK_MS = 300_000;

/**
 * Keeps the mirror logged in day and night: the first customer of the morning must not find it logged out. Nor must
 * anybody find the customers on a mirror that the store has unbound.
 */
export function useRenewal() {
  useEffect(() => {
    // The store's panel tells what is wrong when staff next open it.
    const tick = () => void checkLogin().catch(() => {});
    tick();
    const timer = setInterval(tick, TICK_MS);
    return () => clearInterval(timer);
  }, []);
}
