import { File, Paths } from 'expo-file-system';

import { kv } from '@/core/storage/kv';

import type { LargeTexts } from './largeTexts';

const fileOf = (key: string) => new File(Paths.document, `${key}.json`);
const nextOf = (key: string) => new File(Paths.document, `${key}.next.json`);

const keysOfFiles = () => Paths.document.list().map(({ name }) => name.replace(/(\.next)?\.json$/, ''));

/** Like `kv`, for texts that grow: Android's store takes one of more than 2 MB, but cannot read it again. */
export const largeKv = {
  async get(key: string): Promise<string | null> {
    if (fileOf(key).exists) return fileOf(key).text();
    // The app was stopped in the middle of a replacement.
    if (nextOf(key).exists) return nextOf(key).text();
    return moveFromKv(key);
  },
  async set(key: string, value: string): Promise<void> {
    const next = nextOf(key);
    await next.write(value);
    await next.move(fileOf(key), { overwrite: true });
  },
  /** Reads and writes several texts, in the order in which they are told. The caller takes one step after the other. */
  async together<T>(_key: string, work: (texts: LargeTexts) => T | Promise<T>): Promise<T> {
    const steps: (() => Promise<void>)[] = [];
    const result = await work({
      get: (name) => largeKv.get(name),
      names: async (beginning) => keysOfFiles().filter((name) => name.startsWith(beginning)),
      set: (name, text) => void steps.push(() => largeKv.set(name, text)),
      remove: (name) => void steps.push(async () => removeText(name)),
    });
    for (const step of steps) await step();
    return result;
  },
};

function removeText(key: string) {
  for (const file of [fileOf(key), nextOf(key)]) if (file.exists) file.delete();
}

/** Earlier versions had the text in `kv`. */
async function moveFromKv(key: string): Promise<string | null> {
  const text = await kv.get(key);
  if (text === null) return null;
  try {
    await largeKv.set(key, text);
    await kv.remove(key);
  } catch {
    // It moves at a later start.
  }
  return text;
}
