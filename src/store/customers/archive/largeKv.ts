import { File, Paths } from 'expo-file-system';

import { kv } from '@/core/storage/kv';

const fileOf = (key: string) => new File(Paths.document, `${key}.json`);
const nextOf = (key: string) => new File(Paths.document, `${key}.next.json`);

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
  /** Writes the texts that follow from the stored one. The caller makes one change after the other. */
  async change(key: string, textsAfter: (stored: string | null) => Record<string, string>): Promise<void> {
    for (const [name, text] of Object.entries(textsAfter(await largeKv.get(key)))) {
      await largeKv.set(name, text);
    }
  },
};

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
