import { createStore, useStore } from 'zustand';

import type { VirozaCustomer } from './customer';
import { loadCustomers, saveCustomers } from './customerArchive';

/** The archive as the console works with it: in memory, and every change of it written back. */
export const customerList = createStore<VirozaCustomer[]>(() => []);

export const useCustomerList = () => useStore(customerList);

let opening: Promise<void> | undefined;

/** Reads the archive, once. */
export const openCustomerList = (): Promise<void> => (opening ??= addStored());

async function addStored() {
  const stored = await loadCustomers();
  // Whoever was entered meanwhile stays, and comes first.
  const early = customerList.getState();
  const isNew = ({ id }: VirozaCustomer) => !early.some((customer) => customer.id === id);
  customerList.setState([...early, ...stored.filter(isNew)], true);
}

/** Changes the latest list, whatever happened since the caller saw it, and tells whether the device could keep it. */
export async function updateCustomerList(
  change: (latest: VirozaCustomer[]) => VirozaCustomer[],
): Promise<boolean> {
  const latest = customerList.getState();
  const changed = change(latest);
  if (changed === latest) return true;
  customerList.setState(changed, true);
  await openCustomerList();
  return saveCustomers(customerList.getState());
}
