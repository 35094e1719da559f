import { currentPerson } from '@/core/session/person';
import { readPersonal, writePersonal } from '@/core/storage/personalKv';

import { ServerError } from './callServer';
import { queryClient } from './queryClient';

/** Names what is loaded, from the general to the particular: `['body-records', memberId]`. */
export type ResourceKey = readonly unknown[];

/** Something to be read, as one value: its name and how it is loaded. */
export interface ResourceSource<T> {
  key: ResourceKey;
  load: () => Promise<T>;
  /** It is read in somebody's name: only once they are known, and for nobody else. */
  isOwn: boolean;
  /** Who is not signed in has one too: the service knows them by their device. */
  isForGuests?: boolean;
  /** Its last value stays on the device and is there at once after the next start. */
  isKept: boolean;
}

/** What anybody may read, signed in or not. */
export const openResource = <T>(key: ResourceKey, load: () => Promise<T>): ResourceSource<T> => ({
  key,
  load,
  isOwn: false,
  isKept: false,
});

/** What belongs to whoever is signed in, or with `isForGuests` to whoever uses the app. */
export const ownResource = <T>(
  key: ResourceKey,
  load: () => Promise<T>,
  { isKept = false, isForGuests = false }: { isKept?: boolean; isForGuests?: boolean } = {},
): ResourceSource<T> => ({ key, load, isOwn: true, isKept, isForGuests });

/** How the cache asks for a resource in the name of `owner`. */
export function queryOf<T>(source: ResourceSource<T>, owner: string | null | undefined) {
  const queryKey = source.isOwn ? [...source.key, { owner: owner ?? '' }] : source.key;
  return {
    queryKey,
    queryFn: async () => {
      if (source.isOwn && !source.isForGuests && owner === null)
        throw new ServerError(401, { reason: '请先登录' });
      if (!source.isKept) return source.load();
      const { left } = currentPerson();
      void bringBack(source.key, queryKey, left);
      const value = await source.load();
      left.throwIfAborted();
      void writePersonal(storeNameOf(source.key), { value, savedAt: Date.now() });
      return value;
    },
  };
}

const storeNameOf = (key: ResourceKey) => `resource:${key.join('/')}`;

/** Shows the value of the last run until the service has answered. */
async function bringBack(key: ResourceKey, queryKey: ResourceKey, left: AbortSignal) {
  if (queryClient.getQueryData(queryKey) !== undefined) return;
  const kept = await readPersonal(storeNameOf(key), (entry) => entry as { value: unknown; savedAt: number });
  if (!kept || left.aborted || queryClient.getQueryData(queryKey) !== undefined) return;
  queryClient.setQueryData(queryKey, kept.value, { updatedAt: kept.savedAt });
}

/** Loads what a coming screen will show. A failure is that screen's to tell. */
export const prefetch = <T>(source: ResourceSource<T>, owner: string | null): Promise<T | undefined> =>
  queryClient.fetchQuery(queryOf(source, owner)).catch(() => undefined);

/** Shows a change before the service tells it, wherever this is on screen. */
export const showChanged = <T>(source: ResourceSource<T>, change: (shown?: T) => T | undefined): void =>
  void queryClient.setQueriesData<T>({ queryKey: source.key }, change);

/** After a write: this resource, or all below a key, loads again: at once on screen, else when next seen. */
export const markStale = (what: ResourceSource<unknown> | ResourceKey): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: 'key' in what ? what.key : what });
