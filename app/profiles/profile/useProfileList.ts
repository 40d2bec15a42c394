import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';

import type { ProfilePageProps } from './ProfilePageProps';
import { useLoadOnShow } from './useLoadOnShow';

type Fetch = (userID: string) => Promise<unknown>;

/** Loads a paginated list of a profile, and returns the props for refreshing and paging to spread onto the list. */
export const useProfileList = (
  { userID, isCurrentUser }: ProfilePageProps,
  fetchFirstPage: Fetch,
  fetchNextPage: Fetch,
) => {
  const [refreshing, onRefresh] = useLoadingCallback(() => fetchFirstPage(userID), [fetchFirstPage, userID]);
  const [isLoadingMore, onLoadMore] = useLoadingCallback(
    () => fetchNextPage(userID),
    [fetchNextPage, userID],
  );
  useLoadOnShow(onRefresh, isCurrentUser);
  return { refreshing, onRefresh, isLoadingMore, onLoadMore };
};
