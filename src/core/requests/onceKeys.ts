import { API } from '@/core/config/deployment';
import { changePersonal, onPersonChange } from '@/core/storage/personalKv';
import { randomUuid } from '@/core/storage/randomUuid';

import { isWithin, onWritten } from './writeKeys';

const LASTS_MS = 10 * 60_000;
const SENT = 'chenglan.sent.v1';

/** What was sent and not answered yet, also before the app was last closed. */
type Sent = { form: string; key: string; at: number; path?: string; lastsMs?: number };

/** What makes two calls the same wish, and for how long. */
export type Once = { form: string; lastsMs?: number; path?: string };

/** What a device without room could not take: it is lost with the app, not before. */
let unkept: Sent[] = [];
onPersonChange(() => (unkept = []));

async function changeSent(change: (sent: Sent[]) => Sent[]): Promise<void> {
  const isLasting = ({ at, lastsMs = LASTS_MS }: Sent) => Date.now() - at < lastsMs;
  const { value, isKept } = await changePersonal(SENT, sentIn, (sent = []) => {
    const all = [...sent.filter(({ key }) => !unkept.some((other) => other.key === key)), ...unkept];
    const next = change(all.filter(isLasting));
    // Every answered write asks: as long as nothing waits, there is nothing to store.
    return next.length ? next : undefined;
  });
  unkept = isKept ? [] : (value ?? []);
}

const sentIn = (value: unknown) => (Array.isArray(value) ? (value as Sent[]) : undefined);

/** The key by which the service knows a wish again: the same one until it is forgotten. */
export async function onceKeyFor({ form, lastsMs, path }: Once): Promise<string> {
  let key = randomUuid();
  await changeSent((sent) => {
    const earlier = sent.find((other) => other.form === form);
    if (!earlier) return [...sent, { form, key, at: Date.now(), path, lastsMs }];
    key = earlier.key;
    return sent;
  });
  return key;
}

/** The wish was answered: the same words are a new one from now on. */
export const forgetOnceKey = (answered: string): Promise<void> =>
  changeSent((sent) => sent.filter(({ key }) => key !== answered));

/** Whoever has found it done since, and cancelled or removed it, wants it anew when they ask for it again. */
onWritten((url) => {
  const isDealtWith = ({ path }: Sent) =>
    path !== undefined && url !== API + path && isWithin(url, API + path);
  void changeSent((sent) => (sent.some(isDealtWith) ? sent.filter((one) => !isDealtWith(one)) : sent));
});
