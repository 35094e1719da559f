import { API } from '@/core/config/deployment';
import { randomUuid } from '@/core/storage/randomUuid';

import { NoReplyError, type ExchangeRequest, type Reply } from './exchange';
import { pause } from './pause';
import { fieldsOf } from './replyFields';

const HEADER = 'idempotency-key';
/** So long the service gives a lost answer again; the same words later are a new wish. */
const LASTS_MS = 10 * 60_000;
const AGAIN_AFTER_MS = 1000;

/** What was sent and never answered, with the key by which the service knows it again. */
const unanswered = new Map<string, { key: string; at: number; url: string; named: string }>();
/** Hear of each write that was answered. */
const listeners: ((url: string) => void)[] = [];
export const onWritten = (listener: (url: string) => void) => void listeners.push(listener);

/**
 * Sends what changes something. When the answer gets lost, nobody knows whether it was done: the same request goes out
 * once more under the same key, now and whenever it is tried again, and the service tells what became of the first.
 */
export async function sendOnce(
  url: string,
  request: ExchangeRequest,
  send: (request: ExchangeRequest) => Promise<Reply>,
): Promise<Reply> {
  const { method = 'POST', body, headers, signal, isNewWish } = request;
  // A form holds files: nobody can tell whether two are the same, and to send them twice takes long.
  const words = body instanceof FormData ? undefined : JSON.stringify([method, url, body]);
  const key = headers?.[HEADER] ?? (isNewWish ? undefined : keyOf(words)) ?? randomUuid();
  const keyed = { ...request, headers: { ...headers, [HEADER]: key } };
  try {
    const reply = await send(keyed).catch(async (error) => {
      if (!words || !(error instanceof NoReplyError) || error.isLate) throw error;
      await pause(AGAIN_AFTER_MS, signal);
      signal?.throwIfAborted();
      return send(keyed);
    });
    forgetOvertaken(method, url, namedIn(body));
    listeners.forEach((listener) => listener(url));
    return reply;
  } catch (error) {
    if (words && error instanceof NoReplyError) {
      unanswered.set(words, { key, at: Date.now(), url, named: namedIn(body) });
    }
    throw error;
  }
}

/** Whoever has turned something off since, or taken it back, wants it anew when they ask for it again. */
function forgetOvertaken(method: string, url: string, named: string) {
  for (const [words, sent] of unanswered) {
    const isOneMore = method === 'POST' && sent.url === url && (named === '' || named !== sent.named);
    if (!isOneMore && (isWithin(sent.url, thingOf(url)) || isWithin(url, thingOf(sent.url)))) {
      unanswered.delete(words);
    }
  }
}

export const isWithin = (url: string, thing: string) => `${url}/`.startsWith(`${thing}/`);

/** What a write is about: "/skills/42" for "/skills/42/enable". */
const thingOf = (url: string) =>
  API + (/^(.*\/[^/\d]*\d[^/]*)\/[^/]+$/.exec(url.slice(API.length))?.[1] ?? url.slice(API.length));

function keyOf(words: string | undefined): string | undefined {
  const sent = words === undefined ? undefined : unanswered.get(words);
  if (!sent || !words) return undefined;
  unanswered.delete(words);
  return Date.now() - sent.at < LASTS_MS ? sent.key : undefined;
}

/** The thing that a body names by its id. */
const namedIn = (body: unknown): string =>
  Object.entries(fieldsOf(body))
    .filter(([field]) => /^id$|(Id|Key)$/.test(field))
    .join();
