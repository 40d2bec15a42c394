import { useLayoutEffect, useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import type { ActionResult } from '@/core/store/actions';

import { useLoadingCallback } from './useLoadingCallback';

/** The function must keep its identity between renders, as a bound action creator does. */
export type FetchPage<Args extends unknown[]> = (...args: Args) => Promise<ActionResult>;

/** Tracks the request of a list's first or only page. After a failure it is sent again when the network returns. */
export const useFirstPage = <Args extends unknown[]>(fetchFirstPage: FetchPage<Args>, ...args: Args) => {
  const [loadError, setLoadError] = useState<unknown>();
  const [refreshing, onRefresh] = useLoadingCallback(async () => {
    const { error, stale, payload } = await fetchFirstPage(...args);
    if (!stale) setLoadError(error && payload);
  }, [fetchFirstPage, ...args]);
  useReconnect(onRefresh, !!loadError);
  return { refreshing, onRefresh, loadError: refreshing ? undefined : loadError };
};

/** Tracks the requests of a paginated list, and returns the props to spread onto it. Both functions receive `args`. */
export const usePageRequests = <Args extends unknown[]>(
  fetchFirstPage: FetchPage<Args>,
  fetchNextPage: FetchPage<Args>,
  ...args: Args
) => {
  const firstPage = useFirstPage(fetchFirstPage, ...args);
  const [isLoadingMore, onLoadMore] = useLoadingCallback(
    () => fetchNextPage(...args),
    [fetchNextPage, ...args],
  );
  return { ...firstPage, isLoadingMore, onLoadMore };
};

/** Works like `usePageRequests`, and also loads the first page on mount and whenever `args` change. */
export const usePagedList: typeof usePageRequests = (fetchFirstPage, fetchNextPage, ...args) => {
  const paging = usePageRequests(fetchFirstPage, fetchNextPage, ...args);
  const { onRefresh } = paging;
  // A passive effect would let the empty message show for a frame before the loading state does.
  useLayoutEffect(() => onRefresh(), [onRefresh]);
  return paging;
};
