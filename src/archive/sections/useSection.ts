import { useQuery } from '@tanstack/react-query';
import { use, useEffect, useEffectEvent, useRef } from 'react';

import { callServer } from '@/core/requests/callServer';
import { queryClient, ResourceOwner } from '@/core/requests/queryClient';

import { archiveCacheKey, readArchiveCache, writeArchiveCache } from './archiveCache';
import {
  ARCHIVE_RETRY_DELAYS_MS,
  classifyArchiveFailure,
  isRetryableArchiveFailure,
  type ArchiveFailureKind,
  type ArchiveLoadError,
} from './archiveFailure';

export type ArchiveSectionState<T> = {
  /** The fresh reply, else the copy of an earlier visit. */
  data: T | null;
  /** Why the last attempt failed, also while the next one is awaited. */
  error: ArchiveLoadError | null;
  reload: () => void;
  failureKind: ArchiveFailureKind | null;
  /** What is shown comes from an earlier visit. */
  stale: boolean;
};

type SectionOptions = {
  /** Another number loads the section again. */
  refreshKey?: number;
  enabled?: boolean;
};

const PATIENCE_MS = 30_000;

/** One part of the archive as the service computes it: at once what was there last time, then what is true now. */
export function useSection<T>(
  path: string,
  { refreshKey = 0, enabled = true }: SectionOptions = {},
): ArchiveSectionState<T> {
  const owner = use(ResourceOwner);
  const cacheKey = archiveCacheKey(path, owner);
  const isKnown = owner !== undefined;

  const kept = useQuery(
    {
      queryKey: ['archive-section', 'kept', cacheKey],
      queryFn: () => readArchiveCache<T>(cacheKey),
      enabled: isKnown,
      staleTime: Infinity,
    },
    queryClient,
  );
  const queryKey = ['archive-section', path, { owner }];
  const fresh = useQuery(
    {
      queryKey,
      queryFn: async ({ signal }) => {
        const data = await callServer<T>(path, { timeoutMs: PATIENCE_MS, signal });
        void writeArchiveCache(cacheKey, data);
        return data;
      },
      enabled: enabled && isKnown,
      retry: (failures, error) =>
        failures < ARCHIVE_RETRY_DELAYS_MS.length && isRetryableArchiveFailure(classifyArchiveFailure(error)),
      retryDelay: (failures) => ARCHIVE_RETRY_DELAYS_MS[failures] ?? 0,
    },
    queryClient,
  );

  const reload = async () => {
    // Else it would wait its turn behind the next attempt.
    await queryClient.cancelQueries({ queryKey });
    await fresh.refetch();
  };
  const loadAgain = useEffectEvent(() => {
    if (enabled && fresh.isFetched) void reload();
  });
  const loadedFor = useRef(refreshKey);
  useEffect(() => {
    // The first load comes by itself.
    if (loadedFor.current === refreshKey) return;
    loadedFor.current = refreshKey;
    loadAgain();
  }, [refreshKey]);

  // While it is being tried anew, the last failure is over.
  const error = fresh.isFetching ? fresh.failureReason : fresh.error;
  const data = fresh.data === undefined ? kept.data : fresh.data;
  return {
    data: data ?? null,
    error,
    reload: () => void reload(),
    failureKind: error && classifyArchiveFailure(error),
    stale: fresh.data === undefined && !!kept.data,
  };
}

/** Whether a section came with everything that its cards draw. */
export const hasAll = <T extends object>(data: T | null | undefined, keys: readonly (keyof T)[]): boolean =>
  !!data && keys.every((key) => data[key] !== null && data[key] !== undefined);
