import { startTransition, useEffect, useState, type ReactNode } from 'react';

/** What stands measures itself by then, and draws its curves. */
const SETTLED_MS = 50;

/** What lies below the first screenful of a long page: drawn once that stands, so that nobody waits for it. */
export function Further({ children }: { children: ReactNode }) {
  const [isTime, setIsTime] = useState(false);
  useEffect(() => {
    const waiting = setTimeout(() => startTransition(() => setIsTime(true)), SETTLED_MS);
    return () => clearTimeout(waiting);
  }, []);
  return isTime ? children : null;
}

/** The same for a list: its first rows fill the screen. */
export const FirstRows = ({ count, children: rows }: { count: number; children: readonly ReactNode[] }) => (
  <>
    {rows.slice(0, count)}
    <Further>{rows.slice(count)}</Further>
  </>
);
