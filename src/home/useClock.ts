import { useSyncExternalStore } from 'react';

const TICK_MS = 30_000;

function followClock(look: () => void) {
  const tick = setInterval(look, TICK_MS);
  return () => clearInterval(tick);
}

/** A number that the clock decides, looked at twice a minute while the screen is seen. */
export const useClock = (read: () => number): number => useSyncExternalStore(followClock, read);

/** The local time, cut to ten minutes: it moves on with every hour and at midnight too. */
export const useTenMinutes = (): Date => new Date(useClock(tenMinutesStart));

function tenMinutesStart(): number {
  const now = new Date();
  return now.setMinutes(Math.floor(now.getMinutes() / 10) * 10, 0, 0);
}
