import { personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

import { callServer, ServerError, type CallOptions } from './callServer';

const LASTS_MS = 10 * 60_000;

type Sent = { key: string; at: number };

const SENT = 'chenglan.sent/';

const readSent = async (name: string): Promise<Sent | undefined> => {
  const sent = await readPersonal(name, (value) => value as Sent);
  return sent && Date.now() - sent.at < LASTS_MS ? sent : undefined;
};

async function forgetOldOnes() {
  for (const name of await personalKv.keys(SENT)) if (!(await readSent(name))) await personalKv.remove(name);
}

/**
 * Posts what costs something, such as an order: it does not happen twice, even when the app was closed before the answer
 * came. `form` names what is wished for, where other words of the request may change until then.
 */
export async function callOnce<T>(
  path: string,
  body?: object,
  {
    form = JSON.stringify([path, body]),
    ...options
  }: Pick<CallOptions, 'isAccountOnly'> & { form?: string } = {},
): Promise<T> {
  const name = SENT + form;
  await forgetOldOnes().catch(() => {});
  const key = (await readSent(name))?.key ?? randomUuid();
  // A device without room loses the key with the app, not the wish.
  await writePersonal(name, { key, at: Date.now() } satisfies Sent);
  const forget = () => personalKv.remove(name).catch(() => {});
  try {
    const answer = await callServer<T>(path, {
      ...options,
      method: 'POST',
      body,
      headers: { 'idempotency-key': key },
    });
    await forget();
    return answer;
  } catch (error) {
    if (error instanceof ServerError && error.status >= 400 && error.status < 500) await forget();
    throw error;
  }
}
