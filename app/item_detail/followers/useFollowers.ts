import { useSelector } from '@/core/store/useSelector';
import { useActionCreators } from '@/screen/useActionCreators';
import { usersListPaging } from '@/ui/cells/UsersList';
import { usePagedList } from '@/ui/lists/usePagedList';

import type { FollowersState } from './followersReducers';
import { getItemFollowersListData, getItemHasMoreFollowers } from './followersSelectors';

/** Loads an item's followers page by page. `listProps` are for a `UsersList`. */
export const useFollowers = (itemID: number, itemType: string) => {
  const { fetchFollowersForItem, fetchMoreFollowersForItem } = useActionCreators();
  const followers = useSelector((state: FollowersState) => getItemFollowersListData(state, { itemID }));
  const hasMore = useSelector((state: FollowersState) => getItemHasMoreFollowers(state, { itemID }));
  const paging = usePagedList(fetchFollowersForItem, fetchMoreFollowersForItem, itemID, itemType);
  return { followers, listProps: usersListPaging(paging, hasMore) };
};
