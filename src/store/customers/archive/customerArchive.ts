import { kv } from '@/core/storage/kv';

import type { VirozaCustomer } from './customer';
import { largeKv } from './largeKv';
import type { LargeTexts } from './largeTexts';

const KEY = 'cl_merchant_customers_v2';
const DEMO_KEY = 'cl_merchant_customers_v1';

const WITHOUT_PHOTOS = { captured: { face: false, tongue: false, hand: false }, shots: [] };

/** A customer's id, and the mark of what was written of them last. */
type Entry = [id: string, mark: string];

/** Each customer has a text of their own; the archive's text has them in their order. */
const keyOf = (id: string) => `${KEY}.${encodeURIComponent(id)}`;

/** Everyone as this window has read or written them last: only what has another mark is read again. */
const known = new Map<string, { mark: string; customer: VirozaCustomer }>();

/** The stored customers, or null when they are damaged. Rejects when the device does not give them out now. */
export async function loadCustomers(): Promise<VirozaCustomer[] | null> {
  const customers = await largeKv.together(KEY, async (texts) => customersIn(await texts.get(KEY), texts));
  if (!customers?.length) await putDemoAside();
  return customers;
}

/**
 * Changes what is stored, whoever wrote it, and gives the outcome. What is damaged is kept aside. Rejects when the
 * device could not keep the change.
 */
export async function changeCustomers(
  change: (stored: VirozaCustomer[]) => VirozaCustomer[],
): Promise<VirozaCustomer[]> {
  const mark = `${Date.now()}.${Math.random().toString(36).slice(2)}`;
  const { customers, written, removed } = await largeKv.together(KEY, async (texts) => {
    const text = await texts.get(KEY);
    const stored = await customersIn(text, texts);
    if (!stored) texts.set(`${KEY}.damaged.${Date.now()}`, text!);
    const customers = change(stored ?? []);
    const written = customers.filter((customer) => known.get(customer.id)?.customer !== customer);
    for (const customer of written) texts.set(keyOf(customer.id), JSON.stringify(customer));
    const isNew = new Set(written);
    const entries = customers.map((one): Entry => [one.id, isNew.has(one) ? mark : known.get(one.id)!.mark]);
    texts.set(KEY, JSON.stringify(entries));
    const kept = new Set(customers.map(({ id }) => id));
    const removed = (stored ?? []).filter(({ id }) => !kept.has(id));
    for (const { id } of removed) texts.remove(keyOf(id));
    return { customers, written, removed };
  });
  for (const customer of written) known.set(customer.id, { mark, customer });
  for (const { id } of removed) known.delete(id);
  return customers;
}

async function customersIn(text: string | null, texts: LargeTexts): Promise<VirozaCustomer[] | null> {
  const entries = text ? read<(Entry | VirozaCustomer)[]>(text) : [];
  if (!Array.isArray(entries)) return null;
  const customers = await Promise.all(
    // The whole archive was one text once.
    entries.map((entry) => (Array.isArray(entry) ? customerOf(entry, texts) : completeReports(entry))),
  );
  return customers.filter((customer) => customer !== undefined);
}

async function customerOf([id, mark]: Entry, texts: LargeTexts): Promise<VirozaCustomer | undefined> {
  const before = known.get(id);
  if (before?.mark === mark) return before.customer;
  const customer = read<VirozaCustomer>((await texts.get(keyOf(id))) ?? '');
  if (customer) known.set(id, { mark, customer });
  return customer;
}

function read<T>(text: string): T | undefined {
  try {
    return JSON.parse(text) as T;
  } catch (error) {
    console.error('[mirror] 客户档案已损坏', error);
    return undefined;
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
