/*
 * Gathers what a post card needs from the store and decides what its presses do. The card below it
 * just draws and calls back; navigation, the check for favourites and the split between owner and
 * visitor are settled here.
 */
import { useNavigation } from '@react-navigation/native';

import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import type { FavoriteItemsState } from '@/catalogue/itemsStore/itemsReducers';
import { getItem, isFavoriteItem } from '@/catalogue/itemsStore/itemsSelectors';
import { useSelector } from '@/core/store/useSelector';
import type { FanWallPost } from '@/fan_wall/posts/FanWallPost';
import { usePostMenuHandler } from '@/fan_wall/posts/usePostMenuHandler';
import { useActionCreators } from '@/screen/useActionCreators';

import type { ProfilePageProps } from '../../profile/ProfilePageProps';
import { getUserPostUpdatesSelector, type UserPostsState } from '../postsSelectors';
import { UserPostCard } from './UserPostCard';

type Props = ProfilePageProps & { post: FanWallPost };

/** Joins a post with its venue. Only the user's own profile shows the update count and the menu. */
export const PostContainer = ({ post, userID, isCurrentUser }: Props) => {
  const { id: postID, venueID: itemID } = post;
  const navigation = useNavigation();
  const { showError, fetchUserLastPhotos } = useActionCreators();
  // The page of photos is open beside this one, and would keep those of a deleted post.
  const openMenu = usePostMenuHandler(() => void fetchUserLastPhotos(userID));
  // The venue may be an event as well, which is why the menu is told through isAnEvent.
  const venue = useSelector((state: UserPostsState) => getItem(state, { itemID }));
  const isFavorite = useSelector((state: FavoriteItemsState) => isFavoriteItem(state, { itemID }));
  const updates = useSelector((state: UserPostsState) =>
    getUserPostUpdatesSelector(state, { userID, postID }),
  );
  // Posts whose venue is not in the store draw nothing. The check comes after the hooks, which
  // React needs to run in the same order on every render.
  if (!venue) return null;

  // Shared by both ways into the post, so the screen has the same title from either one.
  const route = { postID, title: venue.name };
  const openPost = () => {
    // The post opens if the venue is a favourite, and otherwise a banner says why it does not.
    // Only an owner's visit asks for the post to be marked as read, so a visitor leaves that state
    // alone.
    if (isFavorite) navigation.navigate('fanWallPost', { ...route, shouldMarkPostAsRead: isCurrentUser });
    else showError('fan_wall_post_venue_not_favorite_error_banner_message');
  };

  // An undefined count or menu handler is how the card learns that it is not shown to the owner.
  return (
    <UserPostCard
      post={post}
      venue={venue}
      updatesQuantity={isCurrentUser ? updates : undefined}
      onPress={openPost}
      onThumbnailPress={(index) =>
        navigation.navigate('fanWallPost', { ...route, openPostImagesAtIndex: index })
      }
      onVenuePress={() => showItemFullInformation(itemID, navigation, { activeTab: 'fan-wall' })}
      onMoreButtonPress={isCurrentUser ? () => openMenu(post, venue.isAnEvent) : undefined}
    />
  );
};
