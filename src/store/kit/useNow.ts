import { useEffect, useState } from 'react';

const TICK_MS = 15_000;

export function useNow(tickMs = TICK_MS): Date {
  const [now, setNow] = useState(() => new Date());
  useEffect(() => {
    const clock = setInterval(() => setNow(new Date()), tickMs);
    return () => clearInterval(clock);
  }, [tickMs]);
  return now;
}
