import { kv } from '@/core/storage/kv';

const TEXTS = 'texts';

const settled = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  if (database) return database;
  const request = indexedDB.open('large-texts', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(TEXTS);
  database = settled(request);
  // What fails now, or is closed by the browser later, may work at the next try.
  database.then(
    (opened) => (opened.onclose = () => (database = undefined)),
    () => (database = undefined),
  );
  return database;
}

/** Like `kv`, for texts that grow: a browser's plain store ends at 5 MB, which a few hundred visits fill. */
export const largeKv = {
  async get(key: string): Promise<string | null> {
    const texts = (await openDatabase()).transaction(TEXTS).objectStore(TEXTS);
    const text: string | undefined = await settled(texts.get(key));
    // Earlier versions had it there.
    return text ?? kv.get(key);
  },
  set: (key: string, value: string): Promise<void> => largeKv.change(key, () => ({ [key]: value })),

  /** Writes the texts that follow from the stored one. No other window writes in between. */
  async change(key: string, textsAfter: (stored: string | null) => Record<string, string>): Promise<void> {
    const early = await kv.get(key);
    const change = (await openDatabase()).transaction(TEXTS, 'readwrite');
    const texts = change.objectStore(TEXTS);
    const write = async () => {
      const stored: string | undefined = await settled(texts.get(key));
      for (const [name, text] of Object.entries(textsAfter(stored ?? early))) texts.put(text, name);
    };
    const end = new Promise<void>((resolve, reject) => {
      change.oncomplete = () => resolve();
      change.onabort = () => reject(change.error);
    });
    await Promise.all([write(), end]);
    if (early !== null) await kv.remove(key);
  },
};
