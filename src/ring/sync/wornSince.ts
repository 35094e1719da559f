import { DEVICES } from '@/core/devices/deviceRecords';
import { kv } from '@/core/storage/kv';
import { personalKv } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

import { normalizeMac } from '../link/ringAddress';

/** By this a person is known again on this device; it says nothing of who they are. */
const MARK = 'ring.wearer-mark';
const wearerOf = (address: string) => `ring.wearer.${address}`;
const sinceOf = (address: string) => `ring.worn-since.${address}`;

/**
 * A ring remembers a month, whoever wore it. Gives the time from which on its records are this person's. Only the
 * service knows who wore it with another phone: without its word a ring that is new here is nobody's.
 */
export async function wornSince(address: string): Promise<number | undefined> {
  const devices = await DEVICES.load().catch(() => undefined);
  const ring = devices?.find((device) => normalizeMac(device.address) === address);
  const mark = (await personalKv.get(MARK)) ?? randomUuid();
  const lastWearer = await kv.get(wearerOf(address));
  if (devices ? !ring : lastWearer !== mark) return;

  const known = Number(await personalKv.get(sinceOf(address)));
  const isHandedOver = lastWearer !== null && lastWearer !== mark;
  const since = Math.max(known, ring?.wornSince ?? 0, isHandedOver ? Date.now() : 0);
  if (since > known) await personalKv.set(sinceOf(address), String(since));
  if (lastWearer !== mark) {
    await personalKv.set(MARK, mark);
    await kv.set(wearerOf(address), mark);
  }
  return since;
}
