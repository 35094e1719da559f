import { kv } from '@/core/storage/kv';

import type { LargeTexts } from './largeTexts';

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
  // Visits lie nowhere else: a browser that is short of room would clear them away. Older ones don't know the question.
  void navigator.storage?.persist?.().catch(() => {});
  // What fails now, or is closed by the browser later, may work at the next try.
  database.then(
    (opened) => (opened.onclose = () => (database = undefined)),
    () => (database = undefined),
  );
  return database;
}

/** Like `kv`, for texts that grow: a browser's plain store ends at 5 MB, which a few hundred visits fill. */
export const largeKv = {
  get: (key: string): Promise<string | null> => largeKv.together(key, (texts) => texts.get(key)),
  set: (key: string, value: string): Promise<void> => largeKv.together(key, (texts) => texts.set(key, value)),

  /**
   * Reads and writes several texts, all of them or none; no other window writes in between. The work may wait for
   * nothing but these texts.
   */
  async together<T>(key: string, work: (texts: LargeTexts) => T | Promise<T>): Promise<T> {
    // Earlier versions had it there.
    const early = await kv.get(key);
    const step = (await openDatabase()).transaction(TEXTS, 'readwrite');
    const texts = step.objectStore(TEXTS);
    const end = new Promise<void>((resolve, reject) => {
      step.oncomplete = () => resolve();
      step.onabort = () => reject(step.error ?? new Error('The texts stay as they were.'));
    });
    const read = async (name: string) => ((await settled(texts.get(name))) as string | undefined) ?? null;
    const run = async () => {
      if (early !== null && (await read(key)) === null) texts.put(early, key);
      return work({
        get: read,
        names: async (beginning) =>
          (await settled(texts.getAllKeys(IDBKeyRange.bound(beginning, `${beginning}\uffff`)))).map(String),
        set: (name, text) => void texts.put(text, name),
        remove: (name) => void texts.delete(name),
      });
    };
    const done = run().catch((error) => {
      step.abort();
      throw error;
    });
    const [result] = await Promise.all([done, end]);
    if (early !== null) await kv.remove(key);
    return result;
  },
};
