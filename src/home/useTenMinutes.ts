import { useEffect, useState } from 'react';

const TICK_MS = 30_000;

/** The local time, cut to ten minutes: it moves on with every hour and at midnight too. */
export function useTenMinutes(): Date {
  const [start, setStart] = useState(tenMinutesStart);
  useEffect(() => {
    const tick = setInterval(() => setStart(tenMinutesStart()), TICK_MS);
    return () => clearInterval(tick);
  }, []);
  return new Date(start);
}

function tenMinutesStart(): number {
  const now = new Date();
  return now.setMinutes(Math.floor(now.getMinutes() / 10) * 10, 0, 0);
}
