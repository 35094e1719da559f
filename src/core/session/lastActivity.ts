import { kv } from '@/core/storage/kv';

const KEY = 'chenglan:last_active_at';
/** Twenty days without a visit end a session. */
const WINDOW_MS = 1_728_000_000;

// A store that fails must never cost anybody their session: the time then counts as unknown.

export async function touchLastActiveAt(): Promise<void> {
  await kv.set(KEY, String(Date.now())).catch(() => {});
}

export async function readLastActiveAt(): Promise<number | undefined> {
  const time = Number(await kv.get(KEY).catch(() => null));
  return Number.isFinite(time) && time > 0 ? time : undefined;
}

export async function clearLastActiveAt(): Promise<void> {
  await kv.remove(KEY).catch(() => {});
}

export async function isWithinActiveWindow(): Promise<boolean> {
  const time = await readLastActiveAt();
  return time === undefined || Date.now() - time <= WINDOW_MS;
}
