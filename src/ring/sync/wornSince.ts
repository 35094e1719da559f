import { kv } from '@/core/storage/kv';
import { personalKv } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

/** By this a person is known again on this device; it says nothing of who they are. */
const MARK = 'ring.wearer-mark';
const wearerOf = (address: string) => `ring.wearer.${address}`;
const sinceOf = (address: string) => `ring.worn-since.${address}`;

/**
 * A ring remembers a month, whoever wore it. Gives the time from which on its records are this person's: 0 when nobody
 * else on this device wore it before.
 */
export async function wornSince(address: string): Promise<number> {
  const mark = (await personalKv.get(MARK)) ?? randomUuid();
  const lastWearer = await kv.get(wearerOf(address));
  if (lastWearer !== mark) {
    if (lastWearer) await personalKv.set(sinceOf(address), String(Date.now()));
    await personalKv.set(MARK, mark);
    await kv.set(wearerOf(address), mark);
  }
  return Number(await personalKv.get(sinceOf(address)));
}
