import type { ReactNode } from 'react';

/** A phone keeps the sizes of what another screen covers. */
export const WhileShown = ({ children }: { children: ReactNode }) => children;
