import { useDeferredValue, type ReactNode } from 'react';

/** What lies below the first screenful of a long page: drawn once that stands, so that nobody waits for it. */
export const Further = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;

/** The same for a list: its first rows fill the screen. */
export const FirstRows = ({ count, children: rows }: { count: number; children: readonly ReactNode[] }) => (
  <>
    {rows.slice(0, count)}
    <Further>{rows.slice(count)}</Further>
  </>
);
