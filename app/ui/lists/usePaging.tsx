import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { isCloseToBottom } from './isCloseToBottom';
import { PageFooter } from './PageFooter';

/** What the owner of a list tells it about the pages that the server still has. */
export type PagingProps = {
  hasMoreItems?: boolean;
  isLoadingMore?: boolean;
  onLoadMore?: () => void;
};

type Options = PagingProps & { rowCount: number; refreshing?: boolean | null };

/** Asks for the next page when the end of the list is in view. Returns what the list needs for that. */
export const usePaging = ({ rowCount, hasMoreItems, isLoadingMore, refreshing, onLoadMore }: Options) => {
  // Both say how many rows the list had at that time: with new rows, its end is another one.
  const endReachedAt = useRef<number>(undefined);
  const requestedAt = useRef<number>(undefined);
  // The owner may not have said yet that it loads.
  const hasJustRequested = useRef(false);

  const loadIfDue = () => {
    if (!hasMoreItems || isLoadingMore || refreshing || rowCount === 0) return;
    if (endReachedAt.current !== rowCount || requestedAt.current === rowCount) return;
    requestedAt.current = rowCount;
    hasJustRequested.current = true;
    onLoadMore?.();
  };

  useEffect(() => {
    // A page that failed is asked for again.
    if (refreshing) requestedAt.current = undefined;
    if (isLoadingMore) hasJustRequested.current = false;
    loadIfDue();
  });

  return {
    onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      endReachedAt.current = isCloseToBottom(nativeEvent) ? rowCount : undefined;
      // Who scrolls to the end reaches it first, and comes to rest right after.
      if (!isLoadingMore && !hasJustRequested.current) requestedAt.current = undefined;
      loadIfDue();
      hasJustRequested.current = false;
    },
    // A list too short to be scrolled never comes to rest, but it tells that all of it is in view.
    onEndReached: () => {
      endReachedAt.current = rowCount;
      loadIfDue();
    },
    ListFooterComponent:
      rowCount > 0 && hasMoreItems ? <PageFooter isLoading={isLoadingMore === true} /> : null,
  };
};

/** What `usePaging` adds to a list. */
export type PagedListProps = Partial<ReturnType<typeof usePaging>>;
