import { currentPerson, PersonLeftError } from '@/core/session/person';
import { personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import { isRefused, ServerError } from './callServer';
import { queryClient } from './queryClient';

/** Names what is loaded, from the general to the particular: `['body-records', memberId]`. */
export type ResourceKey = readonly unknown[];

/** Something to be read, as one value: its name and how it is loaded. */
export interface ResourceSource<T> extends Manners {
  key: ResourceKey;
  load: () => Promise<T>;
  /** It is read in somebody's name: only once they are known, and for nobody else. */
  isOwn: boolean;
}

type Manners = {
  /** Who is not signed in has one too: the service knows them by their device. */
  isForGuests?: boolean;
  /** Its last value stays on the device and is there at once after the next start. */
  isKept?: boolean;
  /** How old a kept value may be; any age, unless named. */
  keptForMs?: number;
  /** How long to wait before each further attempt, where a failure may pass. */
  waitsMs?: readonly number[];
};

/** What anybody may read, signed in or not. */
export const openResource = <T>(key: ResourceKey, load: () => Promise<T>): ResourceSource<T> => ({
  key,
  load,
  isOwn: false,
});

/** What belongs to whoever is signed in, or with `isForGuests` to whoever uses the app. */
export const ownResource = <T>(
  key: ResourceKey,
  load: () => Promise<T>,
  manners: Manners = {},
): ResourceSource<T> => ({ key, load, isOwn: true, ...manners });

/** How the cache asks for a resource in the name of `owner`. */
export function queryOf<T>(source: ResourceSource<T>, owner: string | null | undefined) {
  const { key, load, isOwn, isForGuests, isKept, waitsMs } = source;
  const queryKey = isOwn ? [...key, { owner: owner ?? '' }] : key;
  return {
    queryKey,
    queryFn: async () => {
      if (isOwn && !isForGuests && owner === null) throw new ServerError(401, { reason: '请先登录' });
      if (!isKept) return load();
      const { left } = currentPerson();
      void bringBack(source, owner);
      const value = await load().catch(async (error) => {
        if (!left.aborted) await bringBack(source, owner, { inAnyLanguage: true });
        throw error;
      });
      left.throwIfAborted();
      void store(key, value);
      return value;
    },
    ...(waitsMs && {
      retry: (failures: number, error: Error) => failures < waitsMs.length && mayPass(error),
      retryDelay: (failures: number) => waitsMs[failures] ?? 0,
    }),
  };
}

/** Whether a failure may be over in a moment: a refusal stays one, and whoever left asks no more. */
export const mayPass = (error: Error): boolean =>
  !(error instanceof PersonLeftError) && !(isRefused(error) && error.status < 500);

type Kept = { value: unknown; savedAt: number; language?: string };

const storeNameOf = (key: ResourceKey) => `resource:${key.join('/')}`;

/** The time of a value that an earlier run has left: older than all that this one loads. */
export const KEPT_AT = 1;

/**
 * Shows the value of the last run until the service has answered. What it had said in another language is only better
 * than nothing.
 */
export async function bringBack<T>(
  source: ResourceSource<T>,
  owner: string | null | undefined,
  { inAnyLanguage = false } = {},
): Promise<void> {
  const { queryKey } = queryOf(source, owner);
  if (queryClient.getQueryData(queryKey) !== undefined) return;
  const { left } = currentPerson();
  const kept = await readPersonal(storeNameOf(source.key), (entry) => entry as Kept);
  if (!kept || left.aborted || Date.now() - kept.savedAt > (source.keptForMs ?? Infinity)) return;
  if (!inAnyLanguage && kept.language !== getRuntimeLanguage()) return;
  if (queryClient.getQueryData(queryKey) !== undefined) return;
  queryClient.setQueryData(queryKey, kept.value, { updatedAt: KEPT_AT });
}

/** What the last answer said, in this run of the app or an earlier one: it is there without a network. */
export async function latestKnown<T>({ key }: ResourceSource<T>): Promise<T | undefined> {
  const [shown] = queryClient.getQueriesData<T>({ queryKey: key });
  return shown?.[1] ?? ((await readPersonal(storeNameOf(key), (entry) => entry as Kept))?.value as T);
}

const store = (key: ResourceKey, value: unknown) =>
  writePersonal(storeNameOf(key), {
    value,
    savedAt: Date.now(),
    language: getRuntimeLanguage(),
  } satisfies Kept);

/** Makes a value known here and to the next run, as if it had just been loaded. */
export function keep<T>(source: ResourceSource<T>, owner: string | null, value: T): Promise<unknown> {
  queryClient.setQueryData(queryOf(source, owner).queryKey, value);
  return store(source.key, value);
}

/** Takes what was kept below a key off the device, but for the resources that `isStill` names. */
export async function forgetKept(below: ResourceKey, isStill: (key: string) => boolean): Promise<void> {
  const beginning = `${storeNameOf(below)}/`;
  for (const name of await personalKv.keys(beginning)) {
    if (!isStill(name.slice(beginning.length))) await personalKv.remove(name);
  }
}

/** What came as the finger went down is not asked for again at the tap. */
export const JUST_NOW_MS = 1000;

/** Loads what a coming screen will show. A failure is that screen's to tell. */
export const prefetch = <T>(source: ResourceSource<T>, owner: string | null): Promise<T | undefined> =>
  queryClient.fetchQuery({ ...queryOf(source, owner), staleTime: JUST_NOW_MS }).catch(() => undefined);

/** Shows a change before the service tells it, wherever this is on screen. */
export const showChanged = <T>(source: ResourceSource<T>, change: (shown?: T) => T | undefined): void =>
  void queryClient.setQueriesData<T>({ queryKey: source.key }, change);

/** After a write: this resource, or all below a key, loads again: at once on screen, else when next seen. */
export const markStale = (what: ResourceSource<unknown> | ResourceKey): Promise<void> =>
  queryClient.invalidateQueries({ queryKey: 'key' in what ? what.key : what });
