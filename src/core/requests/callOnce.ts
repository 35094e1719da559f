import { randomUuid } from '@/core/storage/randomUuid';

import { callServer, ServerError, type CallOptions } from './callServer';

/** What was sent without an answer yet, with the keys by which the service knows it again. */
const unanswered = new Map<string, string>();

/**
 * Posts what must not happen twice, such as an order. Where no answer came, the same words once more are the same
 * request: the service gives the answer that got lost.
 */
export async function callOnce<T>(
  path: string,
  body?: object,
  options?: Pick<CallOptions, 'isAccountOnly'>,
): Promise<T> {
  const words = JSON.stringify([path, body]);
  const key = unanswered.get(words) ?? randomUuid();
  unanswered.set(words, key);
  try {
    const answer = await callServer<T>(path, {
      ...options,
      method: 'POST',
      body,
      headers: { 'idempotency-key': key },
    });
    unanswered.delete(words);
    return answer;
  } catch (error) {
    if (error instanceof ServerError && error.status >= 400 && error.status < 500) unanswered.delete(words);
    throw error;
  }
}
