import { kv } from '@/core/storage/kv';

const ADDRESS = 'ring.last-address';
const SAVED_AT = 'ring.last-address-at';
const NAME = 'ring.last-address-name';

/** In the form AA:BB:CC:DD:EE:FF, or null for what is no Bluetooth MAC. */
export function normalizeMac(value?: string | null): string | null {
  const mac = value?.trim().toUpperCase() ?? '';
  return /^([0-9A-F]{2}:){5}[0-9A-F]{2}$/.test(mac) ? mac : null;
}

let saved: Promise<string | null> | undefined;

/** The ring that this device was linked to last. */
export const getSavedRingAddress = (): Promise<string | null> =>
  (saved ??= kv.get(ADDRESS).then(normalizeMac, () => null));

export async function saveRingAddress(mac: string, name?: string): Promise<void> {
  const address = normalizeMac(mac);
  if (!address) return;
  saved = Promise.resolve(address);
  const writes = [kv.set(ADDRESS, address), kv.set(SAVED_AT, String(Date.now()))];
  if (name) writes.push(kv.set(NAME, name));
  // Until the app closes the address is known all the same.
  await Promise.allSettled(writes);
}

export async function clearRingAddress(): Promise<void> {
  saved = Promise.resolve(null);
  await Promise.allSettled([ADDRESS, SAVED_AT, NAME].map(kv.remove));
}
