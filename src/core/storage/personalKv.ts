import AsyncStorage from '@react-native-async-storage/async-storage';

import { readFrom, readStored, type ReadOptions } from './kv';

/**
 * Whose entries are in place, and the keys that ever held a person's. `isMoving` stays behind when the app ended
 * while accounts changed: the move is then finished at the next login.
 */
type Ledger = { owner?: string; keys: string[]; isMoving?: boolean };

const LEDGER = 'chenglan.personal.v1';
const asideOf = (owner: string) => `chenglan.personal.${owner}/`;

let ledger: Promise<Ledger> | undefined;
/** The last write in line. Reads wait for it too, so that nobody finds another person's things. */
let lastWrite: Promise<unknown> = Promise.resolve();
/** The last person's entries could not be put aside: nobody reads them, and nothing replaces them. */
let isBlocked = false;
const listeners = new Set<() => void>();

/**
 * Like `kv`, for what a person said, measured or allowed. It outlives a sign-out; when another account signs in, it is
 * put aside, and what that account left here comes back under the same keys.
 */
export const personalKv = {
  async get(key: string): Promise<string | null> {
    await lastWrite;
    if (isBlocked) return null;
    const text = await AsyncStorage.getItem(key);
    // Left by a version that kept everything for the device.
    if (text !== null) void inTurn(() => note(key)).catch(() => {});
    return text;
  },
  set: (key: string, value: string): Promise<void> =>
    inTurn(async () => {
      if (isBlocked) throw new Error('The entries of another account are in the way.');
      await note(key);
      await AsyncStorage.setItem(key, value);
    }),
  remove: (key: string): Promise<void> =>
    inTurn(async () => {
      if (!isBlocked) await AsyncStorage.removeItem(key);
    }),
  /** The keys that begin so and hold something. */
  async keys(beginning = ''): Promise<string[]> {
    await lastWrite;
    if (isBlocked) return [];
    const personal = new Set((await readLedger()).keys);
    const all = await AsyncStorage.getAllKeys();
    return all.filter((key) => key.startsWith(beginning) && personal.has(key));
  },
};

/** `readStored` for a person's entry. */
export const readPersonal = <T>(
  key: string,
  accept: (value: unknown) => T | undefined,
  options?: ReadOptions,
): Promise<T | undefined> => readFrom(personalKv, key, accept, options);

/** `writeStored` for a person's entry. */
export const writePersonal = (key: string, value: unknown): Promise<boolean> =>
  personalKv.set(key, JSON.stringify(value)).then(
    () => true,
    () => false,
  );

/** Tells when the entries have become another person's: what was read of them has to be read again. Gives its undoing. */
export function onPersonChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Puts this account's entries in place. What was kept before anybody signed in is the first account's. */
export async function handPersonalKvTo(account: string): Promise<void> {
  const hasChanged = await inTurn(async () => {
    try {
      const changed = await changeOwner(account);
      isBlocked = false;
      return changed;
    } catch (error) {
      isBlocked = true;
      console.warn('[personalKv] the last account’s entries could not be put aside', error);
      return true;
    }
  });
  if (hasChanged) listeners.forEach((listener) => listener());
}

async function changeOwner(account: string): Promise<boolean> {
  const { owner, keys, isMoving } = await readLedger();
  if (owner === account && !isMoving) return false;
  if (owner !== undefined && owner !== account) {
    await writeLedger({ owner, keys, isMoving: true });
    for (const key of keys) await move(key, asideOf(owner) + key);
  }
  await writeLedger({ owner: account, keys, isMoving: true });
  const aside = asideOf(account);
  const own = (await AsyncStorage.getAllKeys()).filter((key) => key.startsWith(aside));
  for (const key of own) await move(key, key.slice(aside.length));
  await writeLedger({ owner: account, keys });
  return owner !== undefined;
}

async function move(from: string, to: string) {
  const text = await AsyncStorage.getItem(from);
  if (text === null) return;
  await AsyncStorage.setItem(to, text);
  await AsyncStorage.removeItem(from);
}

const readLedger = (): Promise<Ledger> =>
  (ledger ??= readStored(LEDGER, ledgerOf).then((stored) => stored ?? { keys: [] }));

const ledgerOf = (value: unknown) => (Array.isArray((value as Ledger)?.keys) ? (value as Ledger) : undefined);

async function writeLedger(next: Ledger) {
  await AsyncStorage.setItem(LEDGER, JSON.stringify(next));
  ledger = Promise.resolve(next);
}

async function note(key: string) {
  const { keys, ...rest } = await readLedger();
  if (!keys.includes(key)) await writeLedger({ ...rest, keys: [...keys, key] });
}

function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const done = lastWrite.then(work);
  lastWrite = done.catch(() => {});
  return done;
}
