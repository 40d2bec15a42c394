/*
 * Looks up the post named in the route and its venue, and passes them to the thread. It has no
 * code for each way a post can vanish: it watches the store and leaves once either record is
 * missing.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { type CatalogueState, getItem } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderCloseButton } from '@/screen/headers/HeaderCloseButton';
import { useBaseScreen } from '@/screen/useBaseScreen';

import { PostThread } from '../components/PostThread';
import { getPost, type PostsState } from '../postSelectors';

/** Shows a stored post with its comments, and closes when the post is deleted, reported or found to be gone. */
export const Post = () => {
  const { navigation, navigationParams } = useBaseScreen<'fanWallPost'>();
  const { postID, shouldMarkPostAsRead = false, openPostImagesAtIndex } = navigationParams;
  const post = useSelector((state: PostsState) => getPost(state, { postID }));
  // Without a post the id is undefined, so the venue is looked up through the post and not through
  // the route.
  const venue = useSelector((state: CatalogueState) => getItem(state, { itemID: post?.venueID }));

  const isMissing = !post || !venue;
  // Runs on focus, so when the post vanishes beneath another screen, going back waits until this
  // one is in front again.
  useFocusEffect(
    useCallback(() => {
      if (isMissing) navigation.goBack();
    }, [isMissing, navigation]),
  );

  // Renders nothing in the moment before the screen closes, since the thread needs both records.
  if (isMissing) return null;
  return (
    <PostThread
      post={post}
      venueIsAnEvent={venue.isAnEvent}
      shouldMarkAsRead={shouldMarkPostAsRead}
      initialImageIndex={openPostImagesAtIndex}
    />
  );
};

// The title comes from the route, so it is there before the post is read, and is empty if none was
// given.
Post.navigationOptions = createLocalizedNavigationOptions<'fanWallPost'>(({ route }) => ({
  title: route.params?.title ?? '',
  headerLeft: () => <HeaderCloseButton />,
}));
