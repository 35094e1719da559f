import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { use } from 'react';

import { zh } from '@/i18n/zh';

import { queryClient, ResourceOwner } from './queryClient';
import { KEPT_AT, queryOf, type ResourceSource } from './resource';

export type Resource<T> = {
  data: T | undefined;
  /** Why the last load failed, also while it is being tried again. */
  error: Error | undefined;
  /** The first load: there is nothing to show yet, not even a failure. */
  isLoading: boolean;
  /** An answer is still awaited, also after attempts that failed. */
  isTrying: boolean;
  /** What is on screen is being loaded again. */
  isRefreshing: boolean;
  /** What is on screen comes from an earlier run of the app. */
  isFromBefore: boolean;
  reload: () => Promise<unknown>;
};

/**
 * Loads something and keeps it: shared by all who name the same source, loaded again when their screen comes into
 * focus, unless that was a moment ago.
 */
export function useResource<T>(
  source: ResourceSource<T>,
  { enabled = true }: { enabled?: boolean } = {},
): Resource<T> {
  const owner = use(ResourceOwner);
  const isReady = !source.isOwn || owner !== undefined;
  const query = queryOf(source, owner);
  const isInFront = useIsFocused();
  // The answer is on its way while the screen is drawn for the first time, and not only once it stands.
  if (enabled && isReady && isInFront && !queryClient.getQueryState(query.queryKey)) {
    void queryClient.prefetchQuery(query);
  }
  const { data, dataUpdatedAt, error, failureReason, isPending, isFetching, refetch } = useQuery(
    {
      ...query,
      enabled: enabled && isReady,
      // Subscribing anew is what makes a screen load again when the user returns to it.
      subscribed: isInFront,
    },
    queryClient,
  );
  const reason = error ?? failureReason ?? undefined;
  return {
    data,
    error: reason,
    isLoading: enabled && isPending && !reason,
    isTrying: isFetching,
    isRefreshing: isFetching && data !== undefined,
    isFromBefore: dataUpdatedAt === KEPT_AT,
    reload: async () => {
      // Else it would wait its turn behind the next attempt.
      if (failureReason) await queryClient.cancelQueries({ queryKey: query.queryKey });
      await refetch();
    },
  };
}

/** Stands in place of what has not been loaded, where nothing more than a line has room. */
export const unknownText = ({ error }: Pick<Resource<unknown>, 'error'>): string =>
  error ? zh('加载失败，请稍后重试') : zh('加载中…');
