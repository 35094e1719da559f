import { create } from 'zustand';

type Presence = {
  /** Somebody has shown that they belong to the store, and neither a customer nor a rest has come since. */
  isStaffHere: boolean;
  /** Who was filed since the last rest and has not left: of the others nobody is told but the store's people. */
  received: readonly string[];
};

/** A mirror that has rested, or has just been started, may have a stranger before it. */
const STRANGER: Presence = { isStaffHere: false, received: [] };
const usePresence = create<Presence>(() => STRANGER);

/** Whom the mirror may show to whoever stands before it now. */
export function useMayShow(): (customer: { id: string }) => boolean {
  const { isStaffHere, received } = usePresence();
  return ({ id }) => isStaffHere || received.includes(id);
}

export const noteRest = (): void => usePresence.setState(STRANGER);

/** From now on a customer may stand there alone: the one who is served, if that is known. */
export const noteCustomer = (servedId?: string): void =>
  usePresence.setState({ isStaffHere: false, ...(servedId && { received: [servedId] }) });

/** Somebody has signed the mirror in to its store. */
export const noteStaff = (): void => usePresence.setState({ isStaffHere: true });

export const noteReceived = (customerId: string): void =>
  usePresence.setState(({ received }) => ({ received: [...received, customerId] }));

/** The next customer may stand there already. */
export const noteLeft = (customerId: string): void =>
  usePresence.setState(({ received }) => ({ received: received.filter((id) => id !== customerId) }));

export const isStaffHere = (): boolean => usePresence.getState().isStaffHere;

/** Calls once somebody has shown that they belong to the store; returns the way to end the wait. */
export function onceStaffComes(listener: () => void): () => void {
  const end = usePresence.subscribe(() => {
    if (!isStaffHere()) return;
    end();
    listener();
  });
  return end;
}
