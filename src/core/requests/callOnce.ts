import { API } from '@/core/config/deployment';
import { onPersonChange, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

import { callServer, ServerError, type CallOptions } from './callServer';
import { isWithin, onWritten } from './writeKeys';

const LASTS_MS = 10 * 60_000;
const SENT = 'chenglan.sent.v1';

type Sent = { form: string; key: string; at: number; path?: string };

/** What this person sent without an answer yet, also before the app was last closed. */
let unanswered: Promise<Sent[]> | undefined;
onPersonChange(() => (unanswered = undefined));

const readSent = () =>
  (unanswered ??= readPersonal(SENT, (value) => (Array.isArray(value) ? (value as Sent[]) : undefined)).then(
    (sent) => sent ?? [],
  ));

/** A device without room loses them with the app, not the wish. */
async function keepSent(change: (sent: Sent[]) => Sent[]) {
  const kept = change(await readSent()).filter(({ at }) => Date.now() - at < LASTS_MS);
  unanswered = Promise.resolve(kept);
  await writePersonal(SENT, kept);
}

/** Whoever has found it done since, and cancelled or removed it, wants it anew when they ask for it again. */
onWritten(async (url) => {
  const isDealtWith = ({ path }: Sent) =>
    path !== undefined && url !== API + path && isWithin(url, API + path);
  if ((await readSent()).some(isDealtWith)) await keepSent((all) => all.filter((sent) => !isDealtWith(sent)));
});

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
  const sent = (await readSent()).find(
    (earlier) => earlier.form === form && Date.now() - earlier.at < LASTS_MS,
  );
  const key = sent?.key ?? randomUuid();
  const forget = () => keepSent((all) => all.filter((other) => other.key !== key));
  await keepSent((all) => [...all.filter((other) => other.key !== key), { form, key, at: Date.now(), path }]);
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
