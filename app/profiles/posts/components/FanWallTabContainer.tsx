/*
 * Shows the posts of one user as a paginated list on the profile. The selectors supply the posts
 * and the paging state separately, since the number of posts to show can differ from what the
 * pages hold; useRefill gets both, along with the loading functions. Each row is a PostContainer
 * that looks up its own venue.
 */
import { useCallback } from 'react';
import type { ListRenderItem } from 'react-native';

import { isLoaded } from '@/core/store/pagination';
import { useSelector } from '@/core/store/useSelector';
import { useRefill } from '@/fan_wall/entries/useRefill';
import type { FanWallPost } from '@/fan_wall/posts/FanWallPost';
import { useActionCreators } from '@/screen/useActionCreators';
import { Separator } from '@/ui/cells/Separator';
import { PaginatedList } from '@/ui/lists/PaginatedList';

import { EmptyPage } from '../../profile/components/EmptyPage';
import type { ProfilePageProps } from '../../profile/ProfilePageProps';
import { useProfileList } from '../../profile/useProfileList';
import { getUserPostPages, getUserPostsSelector, type UserPostsState } from '../postsSelectors';
import { PostContainer } from './PostContainer';

/**
 * Defined outside the component to keep one identity. A separator created during render would be a
 * new component type each time and be remounted.
 */
const PostSeparator = () => <Separator height={8} color="grey-light" />;

export const FanWallTabContainer = (props: ProfilePageProps) => {
  const { userID, isCurrentUser } = props;
  const { fetchUserFanWallPosts, fetchMoreUserFanWallPosts } = useActionCreators();
  const posts = useSelector((state: UserPostsState) => getUserPostsSelector(state, { userID }));
  const pages = useSelector((state: UserPostsState) => getUserPostPages(state, { userID }));
  const loading = useProfileList(props, fetchUserFanWallPosts, fetchMoreUserFanWallPosts);
  useRefill(posts.length, pages, loading);

  const renderPost = useCallback<ListRenderItem<FanWallPost>>(
    ({ item }) => <PostContainer post={item} userID={userID} isCurrentUser={isCurrentUser} />,
    [userID, isCurrentUser],
  );

  // The empty page waits until loading has ended without an error, so it does not stand in for a
  // spinner or a failure.
  const isEmpty = posts.length === 0 && !loading.refreshing && !loading.loadError;

  // pages is undefined before the first load, and hasMoreItems is then undefined too.
  return (
    <PaginatedList
      {...loading}
      isLoaded={isLoaded(pages)}
      items={posts}
      renderItem={renderPost}
      hasMoreItems={pages?.hasMore}
      ItemSeparatorComponent={PostSeparator}
      ListHeaderComponent={isEmpty ? <EmptyPage {...props} page="fanwall" /> : null}
    />
  );
};
