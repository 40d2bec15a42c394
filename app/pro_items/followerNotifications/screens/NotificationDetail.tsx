import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useSelector } from '@/core/store/useSelector';
import type { LocaleState } from '@/localisation/localeSelectors';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { Separator } from '@/ui/cells/Separator';
import { UsersList, usersListPaging } from '@/ui/cells/UsersList';
import { usePagedList } from '@/ui/lists/usePagedList';
import { Typography } from '@/ui/text/Typography';

import type { FollowerNotificationsState } from '../followerNotificationsReducers';
import {
  getItemNotification,
  getNotificationHasMoreReceivers,
  getNotificationReceiversListData,
} from '../followerNotificationsSelectors';

type State = FollowerNotificationsState & LocaleState;

export const NotificationDetail = () => {
  const { navigation, navigationParams, t } = useBaseScreen<'notificationDetail'>();
  const { notificationID } = navigationParams;
  const { fetchReceiversForNotification, fetchMoreReceiversForNotification } = useActionCreators();
  const notification = useSelector((state: State) => getItemNotification(state, { notificationID }));
  const receivers = useSelector((state: State) =>
    getNotificationReceiversListData(state, { notificationID }),
  );
  const hasMore = useSelector((state: State) => getNotificationHasMoreReceivers(state, { notificationID }));
  const paging = usePagedList(
    fetchReceiversForNotification,
    fetchMoreReceiversForNotification,
    notificationID,
  );

  const title = notification?.title ?? '';
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // A notification that was just sent arrives with the refreshed list.
  if (!notification) return null;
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

NotificationDetail.navigationOptions = { title: '' };

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 15, paddingVertical: 20 },
});
