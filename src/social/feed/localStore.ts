import { personalKv, readPersonal } from '@/core/storage/personalKv';

import type { KeptDm } from '../messages/dmRecords';

import type { ZodererComment, ZodererPost } from './feedRecords';

/** What the device keeps for the community: lists by name. */
export type ZodererLocalStore = {
  posts: ZodererPost[];
  /** Ids of members. */
  follows: string[];
  [commentsOfPost: `comments.${string}`]: ZodererComment[];
  /** "dm.echo." and the id of a simulated member names what they answered. */
  [messagesToPeer: `dm.${string}`]: KeptDm[];
};

export type ListName = keyof ZodererLocalStore;
export type Entry<N extends ListName> = ZodererLocalStore[N][number];

const KEY = 'zoderer.local.v1.';

const listIn = (value: unknown) => (Array.isArray(value) ? value : undefined);

export const localRead = async <N extends ListName>(name: N): Promise<Entry<N>[]> =>
  (await readPersonal(KEY + name, listIn)) ?? [];

/** Whether a post is still on the device alone. */
export const isPostKept = async (postId: string): Promise<boolean> =>
  (await localRead('posts')).some(({ id }) => id === postId);

/** The names that begin so, without that beginning. */
export async function localNames(beginning: string): Promise<string[]> {
  const keys = await personalKv.keys(KEY + beginning);
  return keys.map((key) => key.slice((KEY + beginning).length));
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes a list after all earlier changes, so that none is lost. Rejects when the device did not take it. */
export function localWrite<N extends ListName>(
  name: N,
  change: (list: Entry<N>[]) => Entry<N>[],
): Promise<Entry<N>[]> {
  const changed = lastChange.then(async () => {
    const list = change(await localRead(name));
    if (list.length > 0) await personalKv.set(KEY + name, JSON.stringify(list));
    else await personalKv.remove(KEY + name);
    return list;
  });
  lastChange = changed.catch(() => {});
  return changed;
}

let lastMoment = 0;

/** The present moment, a little later for each of several at once: it tells apart what the device keeps. */
export const nextMoment = (): number => (lastMoment = Math.max(Date.now(), lastMoment + 1));
