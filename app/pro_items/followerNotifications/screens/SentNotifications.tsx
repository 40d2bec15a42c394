/*
 * Lists the notifications that were sent to the followers of one item, and leads to the detail of
 * each. The rows and the flag for further pages come from the store by itemID, while usePagedList
 * drives the fetching with the same itemID and the path for an event or a place. The header is set
 * up apart from the component, from the route's parameters, and its button opens the form for a
 * new notification.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { venuePath } from '@/core/http/apiURLs';
import { useSelector } from '@/core/store/useSelector';
import type { LocaleState } from '@/localisation/localeSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { HeaderTextButton } from '@/screen/headers/HeaderTextButton';
import type { RouteParams } from '@/screen/routes';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Cell } from '@/ui/cells/Cell';
import { CELL_SIZE_LARGE } from '@/ui/cells/cellSizes';
import { PaginatedList } from '@/ui/lists/PaginatedList';
import { usePagedList } from '@/ui/lists/usePagedList';

import type { FollowerNotificationsState } from '../followerNotificationsReducers';
import { getItemHasMoreNotifications, getItemNotificationsListData } from '../followerNotificationsSelectors';

/**
 * The selectors need both slices: the notifications themselves and the locale.
 */
type State = FollowerNotificationsState & LocaleState;

/** The inbox shares this route's name, and has no parameters. Here they are always given. */
type Params = NonNullable<RouteParams['notifications']>;

export const SentNotifications = () => {
  const { navigation, t } = useBaseScreen<'notifications'>();
  // The parameters are read with a type of their own, since the type that belongs to the shared
  // route name also allows them to be missing.
  const { itemID, isAnEvent } = useRoute<RouteProp<{ notifications: Params }>>().params;
  const { fetchNotificationsForItem, fetchMoreNotificationsForItem } = useActionCreators();
  // The list and the paging must use the same itemID, or the rows would belong to another item
  // than the pages being fetched.
  const notifications = useSelector((state: State) => getItemNotificationsListData(state, { itemID }));
  const hasMore = useSelector((state: State) => getItemHasMoreNotifications(state, { itemID }));
  const paging = usePagedList(
    fetchNotificationsForItem,
    fetchMoreNotificationsForItem,
    itemID,
    venuePath(isAnEvent),
  );

  return (
    <View style={containerStyles}>
      <PaginatedList
        items={notifications}
        renderItem={({ item: { id, title, content, createdAt } }) => (
          <Cell
            size={CELL_SIZE_LARGE}
            data={{
              id,
              title,
              description: content,
              meta: createdAt,
              trailingIcon: 'arrow-right-simple',
              // The record was read from the store for this row, so the detail finds it by its ID
              // and needs no sentFor.
              onPress: () => navigation.navigate('notificationDetail', { notificationID: id }),
            }}
          />
        )}
        emptyMessage={{ icon: 'bell', text: t('notifications_empty_text') }}
        expandEmpty
        {...paging}
        hasMoreItems={hasMore}
      />
    </View>
  );
};

// These options are typed for the shared route name, so unlike the component they must cope with a
// route that has no parameters.
SentNotifications.navigationOptions = createLocalizedNavigationOptions<'notifications'>(
  ({ navigation, route }, t) => {
    const { itemID, isAnEvent = false } = route.params ?? {};
    // Without an itemID the press does nothing, as there is no item to write for.
    const write = () => itemID && navigation.navigate('newNotification', { itemID, isAnEvent });
    return {
      title: t('notifications_title'),
      headerRight: () => <HeaderTextButton text={t('my_places_text_new')} onPress={write} />,
    };
  },
);
