import type { ReactNode } from 'react';

/** On a phone every screen's code is there from the start. */
export const Arrival = ({ children }: { isFrame?: boolean; children: ReactNode }) => children;
