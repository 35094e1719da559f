import type { ReactNode } from 'react';

/** The place of a screen. As long as its code is on its way, the page's own style lets a light breathe there. */
export const Arrival = ({ children }: { children: ReactNode }) => <div className="arrival">{children}</div>;
