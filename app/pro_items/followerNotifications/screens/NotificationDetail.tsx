/*
 * Shows one sent notification, with its text and date above a paged list of the people who
 * received it. Everything on screen is read from the store by the route's notificationID, while
 * usePagedList gets the actions that fetch the receivers. When the store doesn't hold the
 * notification and the route carries sentFor, a loader takes the screen's place and fetches that
 * item's notifications. As soon as the selector finds the record, this component renders again and
 * swaps the loader for the detail.
 */
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { venuePath } from '@/core/http/apiURLs';
import { useSelector } from '@/core/store/useSelector';
import type { LocaleState } from '@/localisation/localeSelectors';
import type { RouteParams } from '@/screen/routes';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Separator } from '@/ui/cells/Separator';
import { UsersList, usersListPaging } from '@/ui/cells/UsersList';
import { ListFailure } from '@/ui/lists/ListFailure';
import { usePagedList } from '@/ui/lists/usePagedList';
import { Spinner } from '@/ui/loading/Spinner';
import { Typography } from '@/ui/text/Typography';

import type { FollowerNotificationsState } from '../followerNotificationsReducers';
import {
  getItemNotification,
  getNotificationHasMoreReceivers,
  getNotificationReceiversListData,
} from '../followerNotificationsSelectors';

type OwnItem = RouteParams['newNotification'];
type State = FollowerNotificationsState & LocaleState;

export const NotificationDetail = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'notificationDetail'>();
  // sentFor names the item that the notification was sent for. It matters only while the record is
  // absent from the store.
  const { notificationID, sentFor } = navigationParams;
  const { fetchReceiversForNotification, fetchMoreReceiversForNotification } = useActionCreators();
  const notification = useSelector((state: State) => getItemNotification(state, { notificationID }));
  const receivers = useSelector((state: State) =>
    getNotificationReceiversListData(state, { notificationID }),
  );
  const hasMore = useSelector((state: State) => getNotificationHasMoreReceivers(state, { notificationID }));
  // This and the hooks below stand before the early return, since React needs the same hooks in
  // the same order whether or not the notification is known yet.
  const paging = usePagedList(
    fetchReceiversForNotification,
    fetchMoreReceiversForNotification,
    notificationID,
  );

  const title = notification?.title ?? '';
  // The title depends on a record that may arrive after the first render, so it is set again
  // whenever it changes. A layout effect does this before the screen is painted.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Without sentFor there is nothing to load the record from, so the screen stays empty.
  if (!notification) return sentFor ? <SentNotificationsLoader {...sentFor} /> : null;
  return (
    <View style={containerStyles}>
      <View style={styles.content}>
        <Typography variant="headline">{t('content_text')}</Typography>
        <Typography>{notification.content}</Typography>
        <Typography variant="footnote" color="grey-dark">
          {t('sent_on_text')} {notification.createdAt}
        </Typography>
      </View>
      <Separator height={8} />
      <UsersList
        usersData={receivers.map(({ id, fullName, email, avatar }) => ({
          id,
          title: fullName,
          description: email,
          image: avatar ?? 'user',
        }))}
        {...usersListPaging(paging, hasMore)}
      />
    </View>
  );
};

/** Loads the list that a notification which was just sent arrives with. */
const SentNotificationsLoader = ({ itemID, isAnEvent }: OwnItem) => {
  // The fetched list isn't used here. It reaches the detail through the store, whose selector then
  // ends this loader's life.
  const { fetchNotificationsForItem, fetchMoreNotificationsForItem } = useActionCreators();
  const { loadError, onRefresh } = usePagedList(
    fetchNotificationsForItem,
    fetchMoreNotificationsForItem,
    itemID,
    venuePath(isAnEvent),
  );
  if (loadError) return <ListFailure error={loadError} onRetry={onRefresh} />;
  return <Spinner size="large" style={containerStyles} />;
};

// An empty title holds the header until the notification's own title is known.
NotificationDetail.navigationOptions = { title: '' };

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 15, paddingVertical: 20 },
});
