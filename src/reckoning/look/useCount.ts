import { useEffect, useState } from 'react';

/** Counts from 0 to `last`, one at a time, once it may begin. */
export function useCount(last: number, everyMs: number, mayBegin = true): number {
  const [count, setCount] = useState(0);
  const isCounting = mayBegin && count < last;
  useEffect(() => {
    if (!isCounting) return;
    const next = setTimeout(() => setCount(count + 1), everyMs);
    return () => clearTimeout(next);
  }, [isCounting, count, everyMs]);
  return count;
}
