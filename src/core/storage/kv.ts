import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's store of texts. Reads and writes may reject: a full or a damaged store is the caller's to judge. */
export const kv = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};

export type ReadOptions = {
  /** Copies an unusable text to `<key>.damaged`, so that the next write does not destroy something the user made. */
  keepDamaged?: boolean;
};

/** Reads a stored JSON value; what is missing, unreadable or not accepted reads as `undefined`. */
export const readStored = <T>(
  key: string,
  accept: (value: unknown) => T | undefined,
  options?: ReadOptions,
): Promise<T | undefined> => readFrom(kv, key, accept, options);

/** The same in another store of texts. */
export async function readFrom<T>(
  store: Pick<typeof kv, 'get' | 'set'>,
  key: string,
  accept: (value: unknown) => T | undefined,
  options: ReadOptions = {},
): Promise<T | undefined> {
  let text: string | null = null;
  try {
    text = await store.get(key);
    if (text === null) return undefined;
    const value = accept(JSON.parse(text));
    if (value !== undefined) return value;
  } catch {
    // Falls through: an unreadable value is treated like one that was not accepted.
  }
  if (text && options.keepDamaged) await store.set(`${key}.damaged`, text).catch(() => {});
  return undefined;
}

/** Writes a JSON value and tells whether the store took it. */
export async function writeStored(key: string, value: unknown): Promise<boolean> {
  try {
    await kv.set(key, JSON.stringify(value));
    return true;
  } catch {
    return false;
  }
}
