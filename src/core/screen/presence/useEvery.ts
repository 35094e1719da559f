import { useEffect, useEffectEvent } from 'react';

/** Does something again and again, as long as that is wanted. */
export function useEvery(everyMs: number, act: () => void, isWanted = true): void {
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (!isWanted) return;
    const clock = setInterval(() => actNow(), everyMs);
    return () => clearInterval(clock);
  }, [everyMs, isWanted]);
}
