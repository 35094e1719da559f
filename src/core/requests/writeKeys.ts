import { randomUuid } from '@/core/storage/randomUuid';

import { NoReplyError, type ExchangeRequest, type Reply } from './exchange';

const HEADER = 'idempotency-key';
/** So long the service gives a lost answer again; the same words later are a new wish. */
const LASTS_MS = 10 * 60_000;
const AGAIN_AFTER_MS = 1000;

/** What was sent and never answered, with the key by which the service knows it again. */
const unanswered = new Map<string, { key: string; at: number }>();

/**
 * Sends what changes something. When the answer gets lost, nobody knows whether it was done: the same request goes out
 * once more under the same key, now and whenever it is tried again, and the service tells what became of the first.
 */
export async function sendOnce(
  url: string,
  request: ExchangeRequest,
  send: (request: ExchangeRequest) => Promise<Reply>,
): Promise<Reply> {
  const { method = 'POST', body, headers, signal } = request;
  // A form holds files: nobody can tell whether two are the same, and to send them twice takes long.
  const words = body instanceof FormData ? undefined : JSON.stringify([method, url, body]);
  const key = headers?.[HEADER] ?? keyOf(words) ?? randomUuid();
  const keyed = { ...request, headers: { ...headers, [HEADER]: key } };
  try {
    return await send(keyed).catch(async (error) => {
      if (!words || !(error instanceof NoReplyError) || error.isLate) throw error;
      await new Promise((resolve) => setTimeout(resolve, AGAIN_AFTER_MS));
      signal?.throwIfAborted();
      return send(keyed);
    });
  } catch (error) {
    if (words && error instanceof NoReplyError) unanswered.set(words, { key, at: Date.now() });
    throw error;
  }
}

function keyOf(words: string | undefined): string | undefined {
  const sent = words === undefined ? undefined : unanswered.get(words);
  if (!sent || !words) return undefined;
  unanswered.delete(words);
  return Date.now() - sent.at < LASTS_MS ? sent.key : undefined;
}
