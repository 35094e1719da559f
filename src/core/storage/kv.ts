import AsyncStorage from '@react-native-async-storage/async-storage';

/** The device's store of texts. Reads and writes may reject: a full or a damaged store is the caller's to judge. */
export const kv = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (key: string): Promise<void> => AsyncStorage.removeItem(key),
};

/**
 * Reads a stored JSON value; what is missing, unreadable or not accepted reads as `undefined`.
 * With `keepDamaged` an unusable text is copied to `<key>.damaged` first, so that the next write
 * does not destroy something that the user made.
 */
export async function readStored<T>(
  key: string,
  accept: (value: unknown) => T | undefined,
  options: { keepDamaged?: boolean } = {},
): Promise<T | undefined> {
  let text: string | null = null;
  try {
    text = await kv.get(key);
    if (text === null) return undefined;
    const value = accept(JSON.parse(text));
    if (value !== undefined) return value;
  } catch {
    // Falls through: an unreadable value is treated like one that was not accepted.
  }
  if (text && options.keepDamaged) await kv.set(`${key}.damaged`, text).catch(() => {});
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
