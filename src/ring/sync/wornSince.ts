import { kv } from '@/core/storage/kv';
import { personalKv } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

/** By this a person is known again on this device; it says nothing of who they are. */
const MARK = 'ring.wearer-mark';
const wearerOf = (address: string) => `ring.wearer.${address}`;
const sinceOf = (address: string) => `ring.worn-since.${address}`;

/**
 * A ring remembers a month, whoever wore it. Gives the time from which on its records are this person's: 0 when nobody
 * wore it before. `takenOver` is when the service saw it come from another account, who may have had another phone.
 */
export async function wornSince(address: string, takenOver = 0): Promise<number> {
  const mark = (await personalKv.get(MARK)) ?? randomUuid();
  const lastWearer = await kv.get(wearerOf(address));
  const known = Number(await personalKv.get(sinceOf(address)));
  const isHandedOver = lastWearer !== null && lastWearer !== mark;
  const since = Math.max(known, takenOver, isHandedOver ? Date.now() : 0);
  if (since > known) await personalKv.set(sinceOf(address), String(since));
  if (lastWearer !== mark) {
    await personalKv.set(MARK, mark);
    await kv.set(wearerOf(address), mark);
  }
  return since;
}
