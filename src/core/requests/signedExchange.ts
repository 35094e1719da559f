import { API } from '@/core/config/deployment';
import { personOf } from '@/core/session/person';
import { renewRefusedSession } from '@/core/session/renewRefusedSession';

import { exchange, NoReplyError, type ExchangeRequest, type Reply } from './exchange';
import { untilAny } from './untilAny';
import { sendOnce } from './writeKeys';

/**
 * An exchange in the name of whoever is signed in. A token that the service no longer takes is renewed and the request
 * sent once more; where the login itself has ended, the session ends here too. When the person who asked leaves, the
 * request and its answer end with them.
 */
export function signedExchange(url: string, request: ExchangeRequest): Promise<Reply> {
  const isWrite = request.body !== undefined || (request.method ?? 'GET') !== 'GET';
  return isWrite && isOurs(url) ? sendOnce(url, request, (keyed) => send(url, keyed)) : send(url, request);
}

export const isOurs = (url: string) => new URL(url).origin === new URL(API).origin;

async function send(url: string, request: ExchangeRequest): Promise<Reply> {
  const token = request.headers?.['x-session'];
  const asker = personOf(token);
  if (!token || !asker) return exchange(url, request);
  return untilAny([request.signal, asker.left], async (signal) => {
    const own = { ...request, signal };
    const reply = await exchange(url, own);
    if (reply.status !== 401) return reply;
    const renewal = await renewRefusedSession(token);
    if (renewal === 'refused') return reply;
    // Whether the service would have taken a new token is not known: that is no refusal.
    if (renewal === 'unanswered') throw new NoReplyError(false, new Error('The login could not be renewed.'));
    return exchange(url, { ...own, headers: { ...request.headers, 'x-session': renewal.token } });
  });
}
