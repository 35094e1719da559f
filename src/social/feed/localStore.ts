import { changePersonal, personalKv, readPersonal } from '@/core/storage/personalKv';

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

/** Changes a list. Rejects when the device did not take it. */
export async function localWrite<N extends ListName>(
  name: N,
  change: (list: Entry<N>[]) => Entry<N>[],
): Promise<Entry<N>[]> {
  const { value, isKept } = await changePersonal(KEY + name, listIn, (kept: Entry<N>[] = []) => {
    const list = change(kept);
    return list.length > 0 ? list : undefined;
  });
  if (!isKept) throw new Error(`The device did not take ${name}.`);
  return value ?? [];
}

let lastMoment = 0;

/** The present moment, a little later for each of several at once: it tells apart what the device keeps. */
export const nextMoment = (): number => (lastMoment = Math.max(Date.now(), lastMoment + 1));
