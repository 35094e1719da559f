import { useState, type ReactNode } from 'react';

/** Leaves a layer unloaded until it is first opened, and keeps it for its way out. */
export function OnceOpened({ open, children }: { open: boolean; children: ReactNode }) {
  const [wasOpened, setWasOpened] = useState(open);
  if (open && !wasOpened) setWasOpened(true);
  return wasOpened && children;
}
