import { useDeferredValue, type ReactNode } from 'react';

/** What lies below the first screenful of a long page: drawn once that stands, so that nobody waits for it. */
export const Further = ({ children }: { children: ReactNode }) =>
  useDeferredValue(true, false) ? children : null;
