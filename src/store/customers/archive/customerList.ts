import { createStore, useStore } from 'zustand';

import type { VirozaCustomer } from './customer';
import { loadCustomers, saveCustomers } from './customerArchive';

/** The archive as the console works with it: in memory, and every change of it written back. */
export const customerList = createStore<VirozaCustomer[]>(() => []);

export const useCustomerList = () => useStore(customerList);

let opening: Promise<boolean> | undefined;
/** The device has given the archive out, whole or damaged. */
let isOpen = false;

/** Reads the archive, once, and tells whether it could be read. */
export const openCustomerList = (): Promise<boolean> => (opening ??= addStored());

async function addStored(): Promise<boolean> {
  try {
    const stored = await loadCustomers();
    // Whoever was entered meanwhile stays, and comes first.
    const early = customerList.getState();
    const isNew = ({ id }: VirozaCustomer) => !early.some((customer) => customer.id === id);
    customerList.setState([...early, ...(stored ?? []).filter(isNew)], true);
    isOpen = true;
    return stored !== null;
  } catch (error) {
    // What the device does not give out now it may give out when it is next needed.
    opening = undefined;
    console.error('[mirror] 读取客户档案失败', error);
    return false;
  }
}

/** Whether the list holds everyone that the device has; until then nothing may take their place. */
export async function isListComplete(): Promise<boolean> {
  await openCustomerList();
  return isOpen;
}

/** Changes the latest list, whatever happened since the caller saw it, and tells whether the device could keep it. */
export async function updateCustomerList(
  change: (latest: VirozaCustomer[]) => VirozaCustomer[],
): Promise<boolean> {
  const latest = customerList.getState();
  const changed = change(latest);
  if (changed === latest) return true;
  customerList.setState(changed, true);
  return (await isListComplete()) && saveCustomers(customerList.getState());
}
