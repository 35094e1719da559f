import AsyncStorage from '@react-native-async-storage/async-storage';

import { sealOf, type AsideSeal } from './asideSeal';
import { readFrom, readStored, type ReadOptions } from './kv';
import { takeTurns } from './takeTurns';

/**
 * Whose entries are in place, and the keys that may hold them: these name people and illnesses, and go aside too. `isAway`: the owner has signed out, and theirs lie
 * aside. `isMoving` stays behind when the app ended while accounts changed: the move is then finished at the next login.
 */
type Ledger = { owner?: string; keys: string[]; isAway?: boolean; isMoving?: boolean };

const LEDGER = 'chenglan.personal.v1';
const asideOf = (owner: string) => `chenglan.aside.${owner}/`;
/** Where older versions put entries, under their own names. */
const earlierAsideOf = (owner: string) => `chenglan.personal.${owner}/`;

/** How the app looks and speaks to somebody. The start-up read of the language looks into it too. */
export const PREFERENCES = '@chenglan_user_prefs';
/** Whether an entry is one of those. */
const isPreferencesKey = (key: string): boolean => key.startsWith(PREFERENCES);

let ledger: Promise<Ledger> | undefined;
const inTurn = takeTurns();
/** Reads wait for all writes before them, so that nobody finds another person's things. */
const untilWritten = () => inTurn(async () => {});
/** The last person's entries could not be put aside: nobody reads them, and nothing replaces them. */
let isBlocked = false;
const listeners = new Set<() => void>();

/**
 * Like `kv`, for what a person said, measured or allowed. When they sign out it is put aside, and it comes back under the
 * same keys when they sign in again.
 */
export const personalKv = {
  async get(key: string): Promise<string | null> {
    await untilWritten();
    if (isBlocked) return null;
    const text = await AsyncStorage.getItem(key);
    // Left by a version that kept everything for the device.
    if (text !== null) void inTurn(() => note(key)).catch(() => {});
    return text;
  },
  set: (key: string, value: string): Promise<void> => inTurn(() => put(key, value)),
  remove: (key: string): Promise<void> =>
    inTurn(async () => {
      if (!isBlocked) await AsyncStorage.removeItem(key);
    }),
  /** The keys that begin so and hold something. */
  async keys(beginning = ''): Promise<string[]> {
    await untilWritten();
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

/**
 * Changes a person's entry after all that was to be written before, so that of two changes at once none is lost. It is
 * the entry of whoever was there at the call: a login that comes meanwhile waits for it. `change` is given undefined
 * where nothing is kept; what it gives back as it was is not written, and undefined removes the entry.
 */
export const changePersonal = <T, Next extends T | undefined>(
  key: string,
  accept: (value: unknown) => T | undefined,
  change: (kept: T | undefined) => Next,
): Promise<{ value: Next; isKept: boolean }> =>
  inTurn(async () => {
    const text = isBlocked ? undefined : await AsyncStorage.getItem(key).catch(() => undefined);
    const store = { get: async () => text ?? null, set: put };
    const kept = await readFrom(store, key, accept, { keepDamaged: true });
    const value = change(kept);
    if (value === kept) return { value, isKept: true };
    // What cannot be read now is not replaced either.
    if (text === undefined) return { value, isKept: false };
    const written = value === undefined ? AsyncStorage.removeItem(key) : put(key, JSON.stringify(value));
    const isKept = await written.then(
      () => true,
      () => false,
    );
    return { value, isKept };
  });

/** Tells when the entries have become another person's: what was read of them has to be read again. Gives its undoing. */
export function onPersonChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Puts this account's entries in place. What was kept before anybody signed in is the first account's. `seal` closes and
 * opens what lies aside.
 */
export const handPersonalKvTo = (account: string, seal = sealOf(undefined)): Promise<void> =>
  changeHands(() => takeOver(account, seal));

/** Puts the entries aside when their owner signs out. They come back with their next login. */
export const putPersonalKvAside = (seal: AsideSeal): Promise<void> => changeHands(() => putAside(seal));

/** Where nobody signs in, one person comes after the other: what the last one left is removed, but for how the app looks. */
export const clearPersonalKv = (): Promise<void> =>
  changeHands(async () => {
    const { keys } = await readLedger();
    const look = lookOf(await AsyncStorage.getItem(PREFERENCES));
    for (const key of keys) await AsyncStorage.removeItem(key);
    if (look) await AsyncStorage.setItem(PREFERENCES, look);
    await writeLedger({ keys: look ? [PREFERENCES] : [] });
    return true;
  });

/** Removes all that somebody told the app, but for how it looks and speaks. Nobody goes on with what was read of it. */
export async function forgetTold(): Promise<void> {
  const told = (await personalKv.keys()).filter((key) => !isPreferencesKey(key));
  for (const key of told) await personalKv.remove(key);
  listeners.forEach((listener) => listener());
}

async function changeHands(change: () => Promise<boolean>): Promise<void> {
  const hasChanged = await inTurn(async () => {
    try {
      const changed = await change();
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

async function putAside(seal: AsideSeal): Promise<boolean> {
  const { owner, keys, isAway } = await readLedger();
  if (owner === undefined || isAway) return false;
  await writeLedger({ owner, keys, isMoving: true });
  const look = lookOf(await AsyncStorage.getItem(PREFERENCES));
  for (const key of keys) await moveAside(key, owner, seal);
  if (look) await AsyncStorage.setItem(PREFERENCES, look);
  await writeLedger({ owner, keys: look ? [PREFERENCES] : [], isAway: true });
  return true;
}

async function takeOver(account: string, seal: AsideSeal): Promise<boolean> {
  const { owner, keys, isMoving, isAway } = await readLedger();
  if (owner === account && !isMoving && !isAway) return false;
  const look = owner === account ? await AsyncStorage.getItem(PREFERENCES) : null;
  // What was written while nobody was signed in is nobody's.
  if (isAway) for (const key of keys) await AsyncStorage.removeItem(key);
  else if (owner !== undefined && owner !== account) {
    await writeLedger({ owner, keys, isMoving: true });
    for (const key of keys) await moveAside(key, owner, sealOf(undefined));
  }
  const isTheirs = owner === undefined || (owner === account && !isAway);
  const inPlace = await bringBack(account, seal, isTheirs ? keys : []);
  if (look) await AsyncStorage.setItem(PREFERENCES, withLook(await AsyncStorage.getItem(PREFERENCES), look));
  await writeLedger({ owner: account, keys: look ? [...new Set([...inPlace, PREFERENCES])] : inPlace });
  return owner !== undefined;
}

async function moveAside(key: string, owner: string, seal: AsideSeal) {
  const text = await AsyncStorage.getItem(key);
  if (text === null) return;
  const closed = await seal.close(JSON.stringify([key, text]));
  if (closed !== undefined) await AsyncStorage.setItem(asideOf(owner) + namelessName(), closed);
  await AsyncStorage.removeItem(key);
}

/** How the app looks and speaks stays as it is at the login page, but not how it calls somebody. */
function lookOf(preferences: string | null): string | undefined {
  if (preferences === null) return undefined;
  const { aiAddress: _, ...look } = fieldsOf(preferences);
  return JSON.stringify(look);
}

/** Somebody's preferences with what they changed at the login page. */
const withLook = (preferences: string | null, look: string): string =>
  JSON.stringify({ ...fieldsOf(preferences ?? ''), ...fieldsOf(look) });

function fieldsOf(text: string): Record<string, unknown> {
  try {
    return { ...JSON.parse(text) };
  } catch {
    return {};
  }
}

/** Also an entry's own name tells something of a person. */
const namelessName = () => `${Date.now().toString(36)}${Math.random().toString(36).slice(2)}`;

/** Resolves to the keys that hold theirs now: `keys` and those that came back. */
async function bringBack(account: string, seal: AsideSeal, keys: readonly string[]): Promise<string[]> {
  const found: { name: string; key: string; text: string }[] = [];
  const earlier = earlierAsideOf(account);
  for (const name of await AsyncStorage.getAllKeys()) {
    if (name.startsWith(earlier)) {
      const text = await AsyncStorage.getItem(name);
      if (text !== null) found.push({ name, key: name.slice(earlier.length), text });
    } else if (name.startsWith(asideOf(account))) {
      const opened = await seal.open((await AsyncStorage.getItem(name)) ?? '');
      if (opened === undefined) continue;
      const [key, text] = JSON.parse(opened) as [string, string];
      found.push({ name, key, text });
    }
  }
  const inPlace = [...new Set([...keys, ...found.map(({ key }) => key)])];
  // Before the first of them is: a move that breaks off forgets none.
  await writeLedger({ owner: account, keys: inPlace, isMoving: true });
  for (const { name, key, text } of found) {
    await AsyncStorage.setItem(key, text);
    await AsyncStorage.removeItem(name);
  }
  return inPlace;
}

const readLedger = (): Promise<Ledger> =>
  (ledger ??= readStored(LEDGER, ledgerOf).then((stored) => stored ?? { keys: [] }));

const ledgerOf = (value: unknown) => (Array.isArray((value as Ledger)?.keys) ? (value as Ledger) : undefined);

async function writeLedger(next: Ledger) {
  await AsyncStorage.setItem(LEDGER, JSON.stringify(next));
  ledger = Promise.resolve(next);
}

/** For work that has its turn. */
async function put(key: string, value: string) {
  if (isBlocked) throw new Error('The entries of another account are in the way.');
  await note(key);
  await AsyncStorage.setItem(key, value);
}

async function note(key: string) {
  const { keys, ...rest } = await readLedger();
  if (!keys.includes(key)) await writeLedger({ ...rest, keys: [...keys, key] });
}
