import { kv } from '@/core/storage/kv';

import type { VirozaCustomer } from './customer';
import { largeKv } from './largeKv';
import type { LargeTexts } from './largeTexts';
import { MOST_REPORTS } from './visit';

const KEY = 'cl_merchant_customers_v3';
/**
 * Where earlier versions have everyone in one text, or a list like ours, which the first of them put aside as damaged. It
 * stays for an update that is taken back, and what that has entered joins the others when the app is new again.
 */
const EARLIER = 'cl_merchant_customers_v2';
const DEMO_KEY = 'cl_merchant_customers_v1';

const WITHOUT_PHOTOS = { captured: { face: false, tongue: false, hand: false }, shots: [] };

/** A customer's id, and the mark of what was written of them last. */
type Entry = [id: string, mark: string];

/** Each customer has a text of their own; the archive's text has them in their order. */
const keyOf = (id: string) => `${EARLIER}.${encodeURIComponent(id)}`;
const asideOf = (key: string) => `${key}.damaged.`;

/** Everyone as this window has read or written them last: only what has another mark is read again. */
const known = new Map<string, { mark: string; customer: VirozaCustomer }>();

/** The stored customers, or null when they are damaged. Rejects when the device does not give them out now. */
export async function loadCustomers(): Promise<VirozaCustomer[] | null> {
  const [stored, earlier] = await largeKv.together(EARLIER, async (texts) => {
    const customers = await customersIn(texts);
    return [customers, (await earlierIn(texts, customers ?? [])) ?? []] as const;
  });
  const whole = laidTogether(stored ?? [], earlier);
  // A full device joins them at a later start; until then they are shown all the same.
  const isJoined = whole.length > 0 && whole !== stored;
  const customers = isJoined
    ? await changeCustomers((latest) => laidTogether(latest, earlier)).catch(() => whole)
    : stored;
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
  const { customers, written, removed } = await largeKv.together(EARLIER, async (texts) => {
    const stored = await customersIn(texts);
    const damaged = stored ? null : await texts.get(KEY);
    if (damaged) texts.set(`${asideOf(KEY)}${Date.now()}`, damaged);
    const customers = change(stored ?? []);
    const written = customers.filter((customer) => known.get(customer.id)?.customer !== customer);
    for (const customer of written) texts.set(keyOf(customer.id), JSON.stringify(customer));
    const isNew = new Set(written);
    const entries = customers.map((one): Entry => [one.id, isNew.has(one) ? mark : known.get(one.id)!.mark]);
    texts.set(KEY, JSON.stringify(entries));
    const kept = new Map(customers.map((customer) => [customer.id, customer]));
    const removed = (stored ?? []).filter(({ id }) => !kept.has(id));
    for (const { id } of removed) texts.remove(keyOf(id));
    const closed = (stored ?? []).filter((one) => one.archiveHistory && !kept.get(one.id)?.archiveHistory);
    if (removed.length + closed.length) await forgetEarlier([...removed, ...closed], { kept, texts });
    return { customers, written, removed };
  });
  for (const customer of written) known.set(customer.id, { mark, customer });
  for (const { id } of removed) known.delete(id);
  return customers;
}

async function customersIn(texts: LargeTexts): Promise<VirozaCustomer[] | null> {
  const text = await texts.get(KEY);
  if (text === null) return earlierIn(texts);
  const entries = read<Entry[]>(text);
  if (!Array.isArray(entries)) return null;
  return present(await Promise.all(entries.map((entry) => customerOf(entry, texts))));
}

async function customerOf([id, mark]: Entry, texts: LargeTexts): Promise<VirozaCustomer | undefined> {
  const before = known.get(id);
  if (before?.mark === mark) return before.customer;
  const customer = read<VirozaCustomer>((await texts.get(keyOf(id))) ?? '');
  if (customer) known.set(id, { mark, customer });
  return customer;
}

const present = <T>(list: (T | undefined)[]): T[] => list.filter((one) => one !== undefined);

type EarlierEntry = Entry | VirozaCustomer;
const idOf = (entry: EarlierEntry) => (Array.isArray(entry) ? entry[0] : entry.id);

/** What earlier versions have written, and what was put aside; undefined for what is damaged indeed. */
async function earlierLists(texts: LargeTexts): Promise<[name: string, list: EarlierEntry[] | undefined][]> {
  const aside = await Promise.all([EARLIER, KEY].map((key) => texts.names(asideOf(key))));
  return Promise.all(
    [EARLIER, ...aside.flat()].map(async (name) => {
      const text = await texts.get(name);
      const list = text ? read<EarlierEntry[]>(text) : [];
      return [name, Array.isArray(list) ? list : undefined];
    }),
  );
}

/** Null when only damaged texts are there. */
async function earlierIn(
  texts: LargeTexts,
  alreadyRead: readonly VirozaCustomer[] = [],
): Promise<VirozaCustomer[] | null> {
  const isRead = new Set(alreadyRead.map(({ id }) => id));
  const lists = await earlierLists(texts);
  const customers = await Promise.all(
    lists.map(([, list = []]) =>
      Promise.all(
        list.map((entry) => {
          if (!Array.isArray(entry)) return completeReports(entry);
          return isRead.has(entry[0]) ? undefined : customerOf(entry, texts);
        }),
      ),
    ),
  );
  const whole = customers.map(present).reduce(laidTogether, []);
  return whole.length || !lists.some(([, list]) => !list) ? whole : null;
}

/** Whoever is removed, or has taken back what the mirror may know, is no longer told of there either. */
async function forgetEarlier(
  gone: readonly VirozaCustomer[],
  { kept, texts }: { kept: ReadonlyMap<string, VirozaCustomer>; texts: LargeTexts },
) {
  const ids = new Set(gone.map(({ id }) => id));
  for (const [name, list = []] of await earlierLists(texts)) {
    if (!list.some((entry) => ids.has(idOf(entry)))) continue;
    const left = list.filter((entry) => !ids.has(idOf(entry)) || kept.has(idOf(entry)));
    const told = left.map((entry) =>
      Array.isArray(entry) || !ids.has(entry.id) ? entry : kept.get(entry.id),
    );
    texts.set(name, JSON.stringify(told));
  }
}

/** Everyone whom either list has, with the visits of both; the same list where the other adds nothing. */
export function laidTogether(list: VirozaCustomer[], others: readonly VirozaCustomer[]): VirozaCustomer[] {
  const other = new Map(others.map((customer) => [customer.id, customer]));
  const joined = list.map((customer) => withVisitsOf(customer, other.get(customer.id)));
  const isKnown = new Set(list.map(({ id }) => id));
  const added = others.filter(({ id }) => !isKnown.has(id));
  return added.length || joined.some((customer, i) => customer !== list[i]) ? [...joined, ...added] : list;
}

export function withVisitsOf(
  customer: VirozaCustomer,
  { reports = [], lastVisitAt = 0 }: Partial<VirozaCustomer> = {},
) {
  const isKnown = new Set(customer.reports.map(({ id }) => id));
  const visits = [...customer.reports, ...reports.filter(({ id }) => !isKnown.has(id))]
    .sort((a, b) => b.at - a.at)
    .slice(0, MOST_REPORTS);
  if (visits.every(({ id }) => isKnown.has(id))) return customer;
  return { ...customer, reports: visits, lastVisitAt: Math.max(lastVisitAt, customer.lastVisitAt ?? 0) };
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
