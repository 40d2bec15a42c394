/*
 * Connects the follower selectors and fetch actions with the shared paging hook, so that a screen
 * gets its followers and list props from one call. usePagedList receives both actions with the
 * item's id and type, and its result is combined with hasMore into props for the list.
 */
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { usersListPaging } from '@/ui/cells/UsersList';
import { usePagedList } from '@/ui/lists/usePagedList';

import type { FollowersState } from './followersReducers';
import {
  getItemFollowersListData,
  getItemHasMoreFollowers,
  isKnownToHaveNoFollowers,
} from './followersSelectors';

/** Loads an item's followers page by page. `listProps` are for a `UsersList`. */
export const useFollowers = (itemID: number, itemType: string) => {
  const { t } = useTranslation();
  const { fetchFollowersForItem, fetchMoreFollowersForItem } = useActionCreators();
  const followers = useSelector((state: FollowersState) => getItemFollowersListData(state, { itemID }));
  // Becomes false once the latest page brings no further link.
  const hasMore = useSelector((state: FollowersState) => getItemHasMoreFollowers(state, { itemID }));
  const hasNoFollowers = useSelector((state: FollowersState) => isKnownToHaveNoFollowers(state, { itemID }));
  const paging = usePagedList(fetchFollowersForItem, fetchMoreFollowersForItem, itemID, itemType);
  const emptyMessage = { icon: 'heart', text: t('followers_empty_text') } as const;
  // emptyMessage follows the spread, so it would win over a paging prop of the same name.
  return { followers, hasNoFollowers, listProps: { ...usersListPaging(paging, hasMore), emptyMessage } };
};
