import { readPersonal, writePersonal } from '@/core/storage/personalKv';

/** How a section is kept on the device, with the moment at which it came. */
type ArchiveCacheEntry = { ts: number; data: unknown };

export const ARCHIVE_CACHE_TTL_MS = 6 * 3_600_000;

/** The key of one section of one user; without a user it is the device's. */
export function archiveCacheKey(section: string, userId?: string | null): string {
  const user = (userId ?? '').replace(/[^\w-]/g, '').slice(0, 40) || 'anon';
  return `@life-archive/section/${user}${section.startsWith('/') ? '' : '/'}${section}`;
}

/** What was kept under the key, or null where there is nothing fresh enough. */
export async function readArchiveCache<T>(key: string, ttlMs = ARCHIVE_CACHE_TTL_MS): Promise<T | null> {
  const entry = await readPersonal(key, entryOf);
  return entry && Date.now() - entry.ts <= ttlMs ? ((entry.data ?? null) as T | null) : null;
}

/** What the device does not take is loaded again next time. */
export const writeArchiveCache = async (key: string, data: unknown): Promise<void> => {
  await writePersonal(key, { ts: Date.now(), data } satisfies ArchiveCacheEntry);
};

const entryOf = (value: unknown) =>
  typeof (value as ArchiveCacheEntry | null)?.ts === 'number' ? (value as ArchiveCacheEntry) : undefined;
