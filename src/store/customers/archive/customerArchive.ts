import { kv } from '@/core/storage/kv';

import type { VirozaCustomer } from './customer';
import { largeKv } from './largeKv';

const KEY = 'cl_merchant_customers_v2';
const DEMO_KEY = 'cl_merchant_customers_v1';

const WITHOUT_PHOTOS = { captured: { face: false, tongue: false, hand: false }, shots: [] };

/** What is stored is damaged: it is kept aside before anything is written in its place. */
let isUnread = false;
let lastWrite: Promise<unknown> = Promise.resolve();

/** The stored customers, or null when they are damaged. Rejects when the device does not give them out now. */
export async function loadCustomers(): Promise<VirozaCustomer[] | null> {
  const text = await largeKv.get(KEY);
  try {
    const stored: unknown = JSON.parse(text || 'null');
    if (Array.isArray(stored)) return stored.map(completeReports);
    isUnread = stored !== null;
  } catch (error) {
    isUnread = true;
    console.error('[mirror] 客户档案已损坏', error);
  }
  await putDemoAside();
  return isUnread ? null : [];
}

/** The first visits were kept without photos. */
const completeReports = (customer: VirozaCustomer): VirozaCustomer => ({
  ...customer,
  reports: customer.reports.map((visit) => ({ ...WITHOUT_PHOTOS, ...visit })),
});

/** The first consoles came with customers made up for demonstration. */
async function putDemoAside() {
  const archiveKey = `${DEMO_KEY}_archive`;
  try {
    const demo = await kv.get(DEMO_KEY);
    if (!demo) return;
    await kv.set(archiveKey, demo);
    await kv.remove(DEMO_KEY);
    console.warn(`[mirror] 旧的演示客户已移到 ${archiveKey}`);
  } catch {
    // They stay where they are until the next start.
  }
}

/** Writes the whole list after the one before it, and tells whether the device could keep it. */
export function saveCustomers(list: VirozaCustomer[]): Promise<boolean> {
  const write = lastWrite.then(() => replaceStored(list));
  lastWrite = write;
  return write;
}

async function replaceStored(list: VirozaCustomer[]): Promise<boolean> {
  try {
    if (isUnread) await keepUnread();
    await largeKv.set(KEY, JSON.stringify(list));
    return true;
  } catch (error) {
    console.error('[mirror] 写入客户档案失败', error);
    return false;
  }
}

async function keepUnread() {
  const text = await largeKv.get(KEY);
  if (text) await largeKv.set(`${KEY}.damaged.${Date.now()}`, text);
  isUnread = false;
}

/** Puts a new customer first and a known one in its place. */
export function upsertCustomer(list: VirozaCustomer[], customer: VirozaCustomer): VirozaCustomer[] {
  const isKnown = list.some(({ id }) => id === customer.id);
  return isKnown ? list.map((old) => (old.id === customer.id ? customer : old)) : [customer, ...list];
}

export const removeCustomer = (list: VirozaCustomer[], id: string): VirozaCustomer[] =>
  list.filter((customer) => customer.id !== id);
