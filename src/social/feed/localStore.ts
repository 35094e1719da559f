import { personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';

const KEY = 'zoderer.local.v1.';

const listIn = (value: unknown) => (Array.isArray(value) ? value : undefined);

/** What the device keeps for the community: lists by name. */
export const localRead = async <T>(name: string): Promise<T[]> =>
  (await readPersonal<T[]>(KEY + name, listIn)) ?? [];

/** The names that begin so, without that beginning. */
export async function localNames(beginning: string): Promise<string[]> {
  const keys = await personalKv.keys(KEY + beginning);
  return keys.map((key) => key.slice((KEY + beginning).length));
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes a list after all earlier changes, so that none is lost. A store that takes nothing leaves it as it is. */
export function changeLocal<T>(name: string, change: (list: T[]) => T[]): Promise<T[]> {
  const changed = lastChange.then(async () => {
    const list = change(await localRead<T>(name));
    if (list.length > 0) await writePersonal(KEY + name, list);
    else await personalKv.remove(KEY + name).catch(() => {});
    return list;
  });
  lastChange = changed.catch(() => {});
  return changed;
}

let lastMoment = 0;

/** The present moment, a little later for each of several at once: it tells apart what the device keeps. */
export const nextMoment = (): number => (lastMoment = Math.max(Date.now(), lastMoment + 1));
