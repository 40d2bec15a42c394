import { useCallback, useRef } from 'react';

import { type FetchPage, usePageRequests } from '@/ui/lists/usePagedList';

import type { ProfilePageProps } from './ProfilePageProps';
import { useLoadOnShow } from './useLoadOnShow';

/** Loads a paginated list of a profile, and returns the props for refreshing and paging to spread onto the list. */
export const useProfileList = (
  { userID, isCurrentUser }: ProfilePageProps,
  fetchFirstPage: FetchPage<[userID: string, keepsRest?: boolean]>,
  fetchNextPage: FetchPage<[userID: string]>,
) => {
  // Whoever comes back to a long list finds the place where they were, while a pull replaces the list.
  const keepsRest = useRef(true);
  const fetchPage = useCallback((id: string) => fetchFirstPage(id, keepsRest.current), [fetchFirstPage]);
  const paging = usePageRequests(fetchPage, fetchNextPage, userID);
  useLoadOnShow(paging.onRefresh, isCurrentUser);

  const onRefresh = () => {
    keepsRest.current = false;
    paging.onRefresh();
    keepsRest.current = true;
  };
  return { ...paging, onRefresh };
};
