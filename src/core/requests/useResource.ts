import { useQuery } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { use } from 'react';

import { queryClient, ResourceOwner, type ResourceKey } from './queryClient';

export type Resource<T> = {
  data: T | undefined;
  error: Error | undefined;
  /** The first load: there is nothing to show yet. */
  isLoading: boolean;
  /** What is on screen is being loaded again. */
  isRefreshing: boolean;
  reload: () => Promise<unknown>;
};

/**
 * Loads something from the server and keeps it: shared by all who name the same key, loaded again
 * whenever their screen comes into focus.
 */
export function useResource<T>(
  key: ResourceKey,
  load: () => Promise<T>,
  { enabled = true }: { enabled?: boolean } = {},
): Resource<T> {
  const owner = use(ResourceOwner);
  const { data, error, isLoading, isFetching, refetch } = useQuery(
    {
      queryKey: [...key, { owner }],
      queryFn: load,
      enabled,
      // Subscribing anew is what makes a screen load again when the user returns to it.
      subscribed: useIsFocused(),
    },
    queryClient,
  );
  return {
    data,
    error: error ?? undefined,
    isLoading,
    isRefreshing: isFetching && data !== undefined,
    reload: refetch,
  };
}
