import { entryIn } from '@/almanac/entryIn';
import { kv, readStored } from './kv';

/** A server record as it was received, and when. */
export interface LifeCacheEntry<T = unknown> {
  data: T;
  savedAt: number;
}

interface LifeCache {
  overview?: unknown;
  family?: unknown;
  basic?: unknown;
  members: Record<string, unknown>;
}

const KEY = '@chenglan/life-cache/v1';
const WRITE_AFTER_MS = 250;
const MAX_STORED_LENGTH = 262_144;

let cache: LifeCache = { members: {} };
let hydration: Promise<void> | undefined;
let isHydrated = false;
let pendingWrite: ReturnType<typeof setTimeout> | undefined;

/** Brings back what the last run stored; what this run has saved already wins. */
export const hydrateLifeCache = (): Promise<void> => (hydration ??= mergeStored());

async function mergeStored(): Promise<void> {
  const stored = await readStored(KEY, asCache);
  // Emptied while the old copy was being read: that copy belongs to somebody else now.
  if (isHydrated) return;
  if (stored) cache = { ...stored, ...cache, members: { ...stored.members, ...cache.members } };
  isHydrated = true;
}

function asCache(value: unknown): Partial<LifeCache> | undefined {
  return value && typeof value === 'object' && !Array.isArray(value) ? value : undefined;
}

export const isLifeCacheHydrated = (): boolean => isHydrated;

export const getLifeOverviewCache = <T>() => asEntry<T>(cache.overview);
export const getLifeFamilyCache = <T>() => asEntry<T>(cache.family);
export const getLifeBasicCache = <T>() => asEntry<T>(cache.basic);
/** `memberId` "self" is the signed-in user. */
export const getLifeMemberCache = <T>(memberId: string) => asEntry<T>(entryIn(cache.members, memberId));

function asEntry<T>(value: unknown): LifeCacheEntry<T> | undefined {
  const entry = value as LifeCacheEntry<T> | null | undefined;
  return typeof entry?.savedAt === 'number' ? entry : undefined;
}

/** Whether the archive has anything to show before the network answers. */
export function hasLifeBaseCache(): boolean {
  const bases = [cache.overview, cache.family, ...Object.values(cache.members)];
  return bases.some((entry) => asEntry(entry));
}

export const saveLifeOverview = (data: unknown) => save(data, (entry) => (cache.overview = entry));
export const saveLifeFamily = (data: unknown) => save(data, (entry) => (cache.family = entry));
export const saveLifeBasic = (data: unknown) => save(data, (entry) => (cache.basic = entry));
export const saveLifeMember = (memberId: string, data: unknown) =>
  save(data, (entry) => (cache.members[memberId] = entry));

/** Lets go of the members that `isGone` names. */
export function forgetLifeMembers(isGone: (memberId: string) => boolean) {
  const entries = Object.entries(cache.members);
  const kept = entries.filter(([memberId]) => !isGone(memberId));
  if (kept.length === entries.length) return;
  cache.members = Object.fromEntries(kept);
  scheduleWrite();
}

function save(data: unknown, put: (entry: LifeCacheEntry) => void) {
  if (data === null || data === undefined) return;
  put({ data, savedAt: Date.now() });
  scheduleWrite();
}

const scheduleWrite = () => {
  pendingWrite ??= setTimeout(write, WRITE_AFTER_MS);
};

function write() {
  pendingWrite = undefined;
  const text = JSON.stringify(cache);
  // The copy of the last run stays, should this one not fit or not be taken: it is only a head start.
  if (text.length <= MAX_STORED_LENGTH) kv.set(KEY, text).catch(() => {});
}

/** Forgets everything, here and on disk. */
export function clearLifeCache() {
  cache = { members: {} };
  isHydrated = true;
  clearTimeout(pendingWrite);
  pendingWrite = undefined;
  // A store that cannot remove cannot be read either.
  kv.remove(KEY).catch(() => {});
}
