import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { isCloseToBottom } from './isCloseToBottom';
import { PageFooter } from './PageFooter';

/** The parent describes its paging state to a list with these props. */
export type PagingProps = {
  hasMoreItems?: boolean;
  isLoadingMore?: boolean;
  /** A refresh without a spinner. Like every refresh, it supersedes the next page, which is then requested again. */
  isReloading?: boolean;
  onLoadMore?: () => void;
};

type Options = Omit<PagingProps, 'isReloading'> & { rowCount: number; refreshing?: boolean | null };

/** This hook requests the next page when the end of the list is in view. It returns props to spread onto the list. */
export const usePaging = ({ rowCount, hasMoreItems, isLoadingMore, refreshing, onLoadMore }: Options) => {
  // Both refs store the row count at the time of the event, so they expire when new rows move the end.
  const endReachedAt = useRef<number>(undefined);
  const requestedAt = useRef<number>(undefined);
  // The parent may not have set `isLoadingMore` yet.
  const hasJustRequested = useRef(false);

  const loadIfDue = () => {
    if (!hasMoreItems || isLoadingMore || refreshing || rowCount === 0) return;
    if (endReachedAt.current !== rowCount || requestedAt.current === rowCount) return;
    requestedAt.current = rowCount;
    hasJustRequested.current = true;
    onLoadMore?.();
  };

  useEffect(() => {
    // A refresh allows a failed page to be requested again.
    if (refreshing) requestedAt.current = undefined;
    if (isLoadingMore) hasJustRequested.current = false;
    loadIfDue();
  });

  return {
    onMomentumScrollEnd: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      endReachedAt.current = isCloseToBottom(nativeEvent) ? rowCount : undefined;
      // One scroll fires `onEndReached` and then this event, and the two must not send two requests.
      if (!isLoadingMore && !hasJustRequested.current) requestedAt.current = undefined;
      loadIfDue();
      hasJustRequested.current = false;
    },
    // A list that is too short to scroll fires no scroll-end event, but it does fire this one.
    onEndReached: () => {
      endReachedAt.current = rowCount;
      loadIfDue();
    },
    ListFooterComponent:
      rowCount > 0 && hasMoreItems ? <PageFooter isLoading={isLoadingMore === true} /> : null,
  };
};

export type PagedListProps = Partial<ReturnType<typeof usePaging>>;
