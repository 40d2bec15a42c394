import { type FetchPage, usePageRequests } from '@/ui/lists/usePagedList';

import type { ProfilePageProps } from './ProfilePageProps';
import { useLoadOnShow } from './useLoadOnShow';

/** Loads a paginated list of a profile, and returns the props for refreshing and paging to spread onto the list. */
export const useProfileList = (
  { userID, isCurrentUser }: ProfilePageProps,
  fetchFirstPage: FetchPage<[userID: string]>,
  fetchNextPage: FetchPage<[userID: string]>,
) => {
  const paging = usePageRequests(fetchFirstPage, fetchNextPage, userID);
  useLoadOnShow(paging.onRefresh, isCurrentUser);
  return paging;
};
