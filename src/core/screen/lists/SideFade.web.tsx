import type { ReactNode } from 'react';

const MASK = 'linear-gradient(to right, transparent, #000 16px, #000 calc(100% - 32px), transparent)';

/** What goes on sideways fades out at both ends, whatever lies behind. */
export const SideFade = ({ children }: { children: ReactNode }) => (
  <div style={{ maskImage: MASK, WebkitMaskImage: MASK }}>{children}</div>
);
