import { useEffect, useState } from 'react';

/** The time, as often as a clock needs it. Whatever sleeps meanwhile, the next look is right. */
export function useTicking(isRunning: boolean, everyMs = 500): number {
  const [now, setNow] = useState(() => Date.now());
  useEffect(() => {
    if (!isRunning) return;
    const ticking = setInterval(() => setNow(Date.now()), everyMs);
    return () => clearInterval(ticking);
  }, [isRunning, everyMs]);
  return now;
}
