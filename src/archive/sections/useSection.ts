import { useEffect, useEffectEvent, useRef } from 'react';

import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import { ARCHIVE_CACHE_TTL_MS } from './archiveCache';
import { ARCHIVE_RETRY_DELAYS_MS, classifyArchiveFailure, type ArchiveFailureKind } from './archiveFailure';

export type ArchiveSectionState<T> = {
  /** The fresh reply, else the copy of an earlier visit. */
  data: T | null;
  /** Why the last attempt failed, also while the next one is awaited. */
  error: Error | null;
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

/** What the service computes for each tab of the archive, and how somebody stands between heaven and earth. */
export const TAB_SECTIONS = {
  person: '/life-archive/realtime',
  geography: '/life-archive/geography',
  astronomy: '/life-archive/astronomy',
} as const;
export const THREE_TALENT = '/life-archive/three-talent';

export const sectionAt = <T>(path: string) =>
  ownResource(['archive-section', path], () => callServer<T>(path, { timeoutMs: PATIENCE_MS }), {
    isKept: true,
    keptForMs: ARCHIVE_CACHE_TTL_MS,
    waitsMs: ARCHIVE_RETRY_DELAYS_MS,
    isForGuests: true,
  });

/** One part of the archive as the service computes it: at once what was there last time, then what is true now. */
export function useSection<T>(
  path: string,
  { refreshKey = 0, enabled }: SectionOptions = {},
): ArchiveSectionState<T> {
  const { data, error, isFromBefore, reload } = useResource(sectionAt<T>(path), { enabled });
  const loadAgain = useEffectEvent(() => {
    if (enabled !== false) void reload();
  });
  const loadedFor = useRef(refreshKey);
  useEffect(() => {
    // The first load comes by itself.
    if (loadedFor.current === refreshKey) return;
    loadedFor.current = refreshKey;
    loadAgain();
  }, [refreshKey]);
  return {
    data: data ?? null,
    error: error ?? null,
    reload: () => void reload(),
    failureKind: error ? classifyArchiveFailure(error) : null,
    stale: isFromBefore,
  };
}

/** Whether a section came with everything that its cards draw. */
export const hasAll = <T extends object>(data: T | null | undefined, keys: readonly (keyof T)[]): boolean =>
  !!data && keys.every((key) => data[key] !== null && data[key] !== undefined);
