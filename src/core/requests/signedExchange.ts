import { renewRefusedSession } from '@/core/session/renewRefusedSession';

import { exchange, type ExchangeRequest, type Reply } from './exchange';

/**
 * An exchange in the name of whoever is signed in. A token that the service no longer takes is renewed and the request
 * sent once more; where the login itself has ended, the session ends here too.
 */
export async function signedExchange(url: string, request: ExchangeRequest): Promise<Reply> {
  const reply = await exchange(url, request);
  const token = request.headers?.['x-session'];
  if (reply.status !== 401 || !token) return reply;
  const renewed = await renewRefusedSession(token);
  if (!renewed) return reply;
  return exchange(url, { ...request, headers: { ...request.headers, 'x-session': renewed } });
}
