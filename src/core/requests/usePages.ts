import { useInfiniteQuery, type InfiniteData } from '@tanstack/react-query';
import { useIsFocused } from 'expo-router';
import { use } from 'react';

import { queryClient, ResourceOwner } from './queryClient';
import { JUST_NOW_MS, queryOf, type ResourceKey } from './resource';
import type { Resource } from './useResource';

/** What came of one request; totals and summaries may come beside it. */
export type Page<T> = { items: readonly T[]; hasMore: boolean };

/** A long list that the service hands out piece by piece. */
export interface PagesSource<T, P extends Page<T> = Page<T>> {
  /** Names the list with all that narrows it, so that no page lands under another filter. */
  key: ResourceKey;
  /** Pages count from 0. */
  load: (page: number) => Promise<P>;
  idOf: (item: T) => string | number;
  /** It is read in the name of whoever is signed in. */
  isOwn: boolean;
  isForGuests?: boolean;
}

export type MorePages = {
  hasMore: boolean;
  isLoadingMore: boolean;
  /** The last attempt to load the next page failed. */
  hasMoreFailed: boolean;
  loadMore: () => void;
};

/** A list of whatever entries. */
export type AnyPages = Omit<PagesSource<unknown>, 'idOf'> & { idOf: unknown };

/** How the cache asks for the pages of a list in the name of `owner`. */
function pagesQueryOf<P extends Page<unknown>>(
  source: Omit<PagesSource<unknown, P>, 'idOf'>,
  owner: string | null | undefined,
) {
  const queryFor = (page: number) => queryOf({ ...source, load: () => source.load(page) }, owner);
  return {
    queryKey: queryFor(0).queryKey,
    queryFn: ({ pageParam }: { pageParam: number }) => queryFor(pageParam).queryFn(),
    initialPageParam: 0,
    getNextPageParam: (last: P, _: P[], page: number) => (last.hasMore ? page + 1 : undefined),
  };
}

/** Loads the beginning of a list that a coming screen will show. A failure is that screen's to tell. */
export const prefetchPages = (source: AnyPages, owner: string | null): Promise<void> =>
  queryClient.prefetchInfiniteQuery({ ...pagesQueryOf(source, owner), staleTime: JUST_NOW_MS });

/** The pages loaded so far, as one list without doubles, and the way to the next one. */
export function usePages<T, P extends Page<T> = Page<T>>(
  source: PagesSource<T, P>,
  { enabled = true }: { enabled?: boolean } = {},
): Resource<readonly T[]> & MorePages & { latest: P | undefined } {
  const owner = use(ResourceOwner);
  const pages = pagesQueryOf(source, owner);
  const isAsked = enabled && (!source.isOwn || owner !== undefined);
  const isInFront = useIsFocused();
  // As for a single resource, the answer is on its way while the screen is drawn.
  if (isAsked && isInFront && !queryClient.getQueryState(pages.queryKey)) {
    void queryClient.prefetchInfiniteQuery(pages);
  }
  const query = useInfiniteQuery({ ...pages, enabled: isAsked, subscribed: isInFront }, queryClient);
  const { data, error, failureReason, isPending, isFetching, refetch } = query;
  const reason = error ?? failureReason ?? undefined;
  return {
    data: data && withoutDoubles(data.pages, source.idOf),
    latest: data?.pages.at(-1),
    error: reason,
    isLoading: enabled && isPending && !reason,
    isRefreshing: isFetching && !query.isFetchingNextPage && data !== undefined,
    isTrying: isFetching,
    isFromBefore: false,
    reload: () => {
      // Whoever asks anew looks at the beginning: the other pages come again as they are reached.
      queryClient.setQueryData<InfiniteData<P, number>>(
        pages.queryKey,
        (now) => now && { pages: now.pages.slice(0, 1), pageParams: now.pageParams.slice(0, 1) },
      );
      return refetch();
    },
    hasMore: query.hasNextPage,
    isLoadingMore: query.isFetchingNextPage,
    hasMoreFailed: query.isFetchNextPageError,
    loadMore: () => {
      // A next page in the midst of a reload would end the reload.
      if (query.hasNextPage && !isFetching) void query.fetchNextPage();
    },
  };
}

/** A new entry at the top moves the last of a page into the next one. */
function withoutDoubles<T>(pages: readonly Page<T>[], idOf: (item: T) => string | number): readonly T[] {
  const found = new Map<string | number, T>();
  for (const { items } of pages) {
    for (const item of items) if (!found.has(idOf(item))) found.set(idOf(item), item);
  }
  return [...found.values()];
}
