import { createStore, useStore } from 'zustand';

import { takeTurns } from '@/core/storage/takeTurns';
import { hearOtherWindows, tellOtherWindows } from '@/store/account/otherWindows';
import { storeIdNow, useStoreSession } from '@/store/account/storeLogin';

import type { VirozaCustomer } from './customer';
import { changeCustomers, loadCustomers } from './customerArchive';
import { withoutEndedGrant } from './endedGrant';

/** It may run more than once, each time on what is stored by then. */
type Change = (latest: VirozaCustomer[]) => VirozaCustomer[];

/** Everyone whom this device keeps, for whichever store: what is stored, with the unsaved changes laid over it. */
const archive = createStore<VirozaCustomer[]>(() => []);
let unsaved: Change[] = [];

const CUSTOMERS = 'customers';

const inOrder =
  (changes: Change[]): Change =>
  (list) =>
    changes.reduce((latest, change) => change(latest), list);

/** A mirror that changes hands shows nobody of its former store, and gives them back when that store returns. */
const isOf =
  (storeId: string | undefined) =>
  ({ storeId: keeper }: VirozaCustomer) =>
    !keeper || keeper === storeId;

/** The customers of the store that is logged in. */
export function useCustomerList(): VirozaCustomer[] {
  const storeId = useStoreSession()?.account.id;
  return useStore(archive).filter(isOf(storeId));
}

/** Customers of a store are on this device, and nobody has signed it in to theirs. */
export function useHasHidden(): boolean {
  const isSignedIn = !!useStoreSession();
  return useStore(archive, (all) => !isSignedIn && all.some(({ storeId }) => storeId));
}

export const customersNow = (): VirozaCustomer[] => archive.getState().filter(isOf(storeIdNow()));

export const isCustomerKept = (customerId: string): boolean =>
  archive.getState().some(({ id }) => id === customerId);

let opening: Promise<boolean> | undefined;
/** The device has given the archive out, whole or damaged. */
let isOpen = false;

/** Reads the archive, once, and tells whether it could be read. */
export const openCustomerList = (): Promise<boolean> => (opening ??= readStored());

async function readStored(): Promise<boolean> {
  try {
    const stored = await loadCustomers();
    archive.setState(inOrder(unsaved)(stored ?? []), true);
    isOpen = true;
    return stored !== null;
  } catch (error) {
    // What the device does not give out now it may give out when it is next needed.
    opening = undefined;
    console.error('[mirror] 读取客户档案失败', error);
    return false;
  }
}

hearOtherWindows(CUSTOMERS, () => {
  opening = readStored();
});

/** Whether the list holds everyone that the device has; until then nothing may take their place. */
export async function isListComplete(): Promise<boolean> {
  await openCustomerList();
  return isOpen;
}

/** Changes the latest list, whatever happened since the caller saw it, and tells whether the device could keep it. */
export async function updateCustomerList(change: Change): Promise<boolean> {
  const [storeId, now] = [storeIdNow(), Date.now()];
  const complete: Change = (latest) => tended(change(latest), { storeId, now });
  const latest = archive.getState();
  const changed = complete(latest);
  if (changed === latest && isOpen) return true;
  archive.setState(changed, true);
  unsaved.push(complete);
  return inTurn(save);
}

/** For a mirror that changes hands. */
export const clearCustomersOf = (store: string): Promise<boolean> =>
  updateCustomerList((latest) => latest.filter(({ storeId = store }) => storeId !== store));

/** Does what is due without anybody's doing: when a store has logged in, and when a customer's grant has ended. */
export async function tendCustomerList(): Promise<void> {
  if (await isListComplete()) await updateCustomerList((latest) => latest);
}

/** Who was entered while the mirror had no store belongs to the first that logs in. */
function tended(list: VirozaCustomer[], { storeId, now }: { storeId?: string; now: number }) {
  const tend = (customer: VirozaCustomer) => {
    const current = withoutEndedGrant(customer, now);
    return storeId && !current.storeId ? { ...current, storeId } : current;
  };
  const tendedList = list.map(tend);
  return tendedList.some((customer, i) => customer !== list[i]) ? tendedList : list;
}

const inTurn = takeTurns();

async function save(): Promise<boolean> {
  // The change before this one has taken it along.
  if (unsaved.length === 0) return true;
  const changes = unsaved.length;
  try {
    const stored = await changeCustomers(inOrder(unsaved.slice()));
    unsaved = unsaved.slice(changes);
    archive.setState(inOrder(unsaved)(stored), true);
    tellOtherWindows(CUSTOMERS);
    return true;
  } catch (error) {
    console.error('[mirror] 写入客户档案失败', error);
    return false;
  }
}
