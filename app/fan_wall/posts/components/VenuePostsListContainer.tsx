/*
 * Connects a venue's stored posts to a paged list and to the screens for reading and writing
 * posts. The paging hook dispatches the fetch actions, the reducers store what arrives, and the
 * selectors hand the posts and page data back to the list. The venue's name and its `isAnEvent`
 * flag travel along, since the URLs, the cards and the next screens need them.
 */
import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { type FlatList, type ListRenderItem } from 'react-native';

import type { ItemPropType } from '@/catalogue/items/ItemFactory';
import { isLoaded } from '@/core/store/pagination';
import { useSelector } from '@/core/store/useSelector';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { PaginatedList } from '@/ui/lists/PaginatedList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { useTabFocusHandlers } from '@/ui/tabs/useTabFocusHandlers';

import { entryStyles } from '../../entries/components/entryStyles';
import { useRefill } from '../../entries/useRefill';
import type { NewPostShortcut } from '../../routes';
import type { FanWallPost } from '../FanWallPost';
import { getPostsForVenue, getVenuePostPages, type PostsState } from '../postSelectors';
import { PostCard } from './PostCard';
import { WritePostBar } from './WritePostBar';

/** Lists a venue's posts, newest first, below the bar that starts a new one. */
export const VenuePostsListContainer = ({ venue }: { venue: ItemPropType }) => {
  const { id: venueID, name, isAnEvent } = venue;
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { fetchPostsForVenue, fetchMorePostsForVenue } = useActionCreators();
  // The posts and the page data are read apart: the first are the rows, the second tells whether a
  // page was loaded and whether more can follow.
  const posts = useSelector((state: PostsState) => getPostsForVenue(state, { venueID }));
  const pages = useSelector((state: PostsState) => getVenuePostPages(state, { venueID }));
  // The ids after the two actions are the arguments that both of them take, in this order.
  const paging = usePagedList(fetchPostsForVenue, fetchMorePostsForVenue, venueID, isAnEvent);
  useRefill(posts.length, pages, paging);

  const list = useRef<FlatList<FanWallPost>>(null);
  // Does nothing while the list isn't mounted.
  useTabFocusHandlers({ onTabFocus: () => list.current?.scrollToOffset({ offset: 0 }) });

  // Keeps its identity between renders, so a change in the paging state alone doesn't give the
  // list a new row renderer.
  const renderPost = useCallback<ListRenderItem<FanWallPost>>(
    ({ item }) => (
      <PostCard
        post={item}
        venueIsAnEvent={isAnEvent}
        onPress={(openPostImagesAtIndex) =>
          navigation.navigate('fanWallPost', { postID: item.id, title: name, openPostImagesAtIndex })
        }
      />
    ),
    [isAnEvent, name, navigation],
  );

  // Without a shortcut the spread adds nothing to the parameters. The header calls this through
  // arrow functions, so a press event can't end up here as a shortcut.
  const writePost = (shortcut?: NewPostShortcut) =>
    navigation.navigate('fanWallNewPost', { venueID, isAnEvent, ...shortcut });

  return (
    <PaginatedList
      ref={list}
      items={posts}
      renderItem={renderPost}
      ListHeaderComponent={
        <WritePostBar
          onPress={() => writePost()}
          onCameraButtonPress={() => writePost({ openCamera: true })}
          onGalleryButtonPress={() => writePost({ openGallery: true })}
        />
      }
      emptyMessage={{ icon: 'image', text: t('fan_wall_no_posts_message', { venue_name: name }) }}
      emptyStyle={entryStyles.empty}
      expandEmpty
      {...paging}
      isLoaded={isLoaded(pages)}
      hasMoreItems={pages?.hasMore}
      nestedScrollEnabled
      style={entryStyles.list}
    />
  );
};
