import { pause } from '@/core/requests/pause';

export type Message = { to: string; text: string; kind: 'code' | 'signup' | 'recovery' };

const TRIES_AFTER_MS = [0, 2_000, 10_000];
const PATIENCE_MS = 10_000;

/** Such as "138****0001": others read the log than those for whom a message is. */
const masked = (to: string) => to.replace(/^(.{3}).*(?=.{4})/, '$1****');

/**
 * Has somebody bring a message on its way, by SMS or by mail: `url` takes it as JSON, and knows us by the key. Resolves to
 * whether it did.
 */
export async function sendMessage(url: string, key: string | undefined, message: Message): Promise<boolean> {
  let reason: unknown;
  for (const wait of TRIES_AFTER_MS) {
    await pause(wait);
    try {
      const { ok, status } = await fetch(url, {
        method: 'POST',
        headers: { 'content-type': 'application/json', ...(key && { authorization: `Bearer ${key}` }) },
        body: JSON.stringify(message),
        signal: AbortSignal.timeout(PATIENCE_MS),
      });
      if (ok) return true;
      reason = status;
      // What is refused for good would be refused again.
      if (status < 500 && status !== 429) break;
    } catch (error) {
      reason = error instanceof Error ? error.message : error;
    }
  }
  console.error(`[messages] Nothing went out to ${masked(message.to)}: ${String(reason)}`);
  return false;
}
