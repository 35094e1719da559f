import { kv } from '@/core/storage/kv';

import type { VirozaCustomer } from './customer';
import { largeKv } from './largeKv';

const KEY = 'cl_merchant_customers_v2';
const DEMO_KEY = 'cl_merchant_customers_v1';

const WITHOUT_PHOTOS = { captured: { face: false, tongue: false, hand: false }, shots: [] };

/** The stored customers, or null when they are damaged. Rejects when the device does not give them out now. */
export async function loadCustomers(): Promise<VirozaCustomer[] | null> {
  const text = await largeKv.get(KEY);
  const customers = customersIn(text);
  if (!text || !customers) await putDemoAside();
  return customers;
}

/**
 * Changes what is stored, whoever wrote it, and gives the outcome. What is damaged is kept aside. Rejects when the
 * device could not keep the change.
 */
export async function changeCustomers(
  change: (stored: VirozaCustomer[]) => VirozaCustomer[],
): Promise<VirozaCustomer[]> {
  let [customers, text]: [VirozaCustomer[], string] = [[], ''];
  await largeKv.change(KEY, (stored) => {
    const known = customersIn(stored);
    customers = change(known ?? []);
    text = JSON.stringify(customers);
    return { ...(!known && { [`${KEY}.damaged.${Date.now()}`]: stored! }), [KEY]: text };
  });
  lastRead = { text, customers };
  return customers;
}

/** A long archive takes a while to read, and is mostly as this window has left it. */
let lastRead: { text: string; customers: VirozaCustomer[] } | undefined;

function customersIn(text: string | null): VirozaCustomer[] | null {
  if (!text) return [];
  if (text === lastRead?.text) return lastRead.customers;
  try {
    const stored: unknown = JSON.parse(text);
    if (!Array.isArray(stored)) return null;
    const customers = stored.map(completeReports);
    lastRead = { text, customers };
    return customers;
  } catch (error) {
    console.error('[mirror] 客户档案已损坏', error);
    return null;
  }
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

/** Puts a new customer first and a known one in its place. */
export function upsertCustomer(list: VirozaCustomer[], customer: VirozaCustomer): VirozaCustomer[] {
  const isKnown = list.some(({ id }) => id === customer.id);
  return isKnown ? list.map((old) => (old.id === customer.id ? customer : old)) : [customer, ...list];
}

export const removeCustomer = (list: VirozaCustomer[], id: string): VirozaCustomer[] =>
  list.filter((customer) => customer.id !== id);
