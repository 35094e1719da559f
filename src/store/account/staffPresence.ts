import { create } from 'zustand';

/**
 * Since when nobody has shown that they belong to the store, in milliseconds; null while somebody has. A mirror that has
 * rested, or has just been started, may have a stranger before it.
 */
const usePresence = create<{ unknownSince: number | null }>(() => ({ unknownSince: Date.now() }));

export const useUnknownSince = () => usePresence(({ unknownSince }) => unknownSince);

export const noteRest = (): void => usePresence.setState({ unknownSince: Date.now() });

/** Somebody has signed the mirror in to its store. */
export const noteStaff = (): void => usePresence.setState({ unknownSince: null });

export const isStaffHere = (): boolean => usePresence.getState().unknownSince === null;

/** Calls once somebody has shown that they belong to the store; returns the way to end the wait. */
export function onceStaffComes(listener: () => void): () => void {
  const end = usePresence.subscribe(() => {
    if (!isStaffHere()) return;
    end();
    listener();
  });
  return end;
}
