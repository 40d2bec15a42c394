/*
 * Turns notification models into rows grouped by date, and adds pull to refresh, a swipe to delete
 * and a message for the empty list. It holds no data of its own: presses and deletions go back to
 * the screen through the callbacks.
 */
import { useClock } from '@/core/time/useClock';
import { useTranslation } from '@/localisation/useTranslation';
import { ByDateSectionedList } from '@/ui/cells/ByDateSectionedList';

import { getNotificationsListData } from '../getNotificationsListData';
import type { Notification } from '../Notification';
import { NoNotifications } from './NoNotifications';

type Props = {
  notifications: readonly Notification[];
  /** Disabled rows can still be deleted. */
  disabled: boolean;
  refreshing: boolean;
  loadError: unknown;
  onRefresh: () => void;
  onPress: (notification: Notification) => void;
  onDeletePress: (id: number) => void;
};

export const NotificationList = (props: Props) => {
  const { notifications, disabled, refreshing, loadError, onRefresh, onPress, onDeletePress } = props;
  const { t, locale: currentLocale } = useTranslation();
  // Each row holds the age of its notification as text, which goes out of date without any change
  // of the props. That is why the rows are computed under the clock.
  const rows = useClock(() =>
    getNotificationsListData({ notifications, currentLocale }, { onPress, disabled }),
  );
  return (
    <ByDateSectionedList
      data={rows}
      currentLocale={currentLocale}
      separator={false}
      // The list's own colour is that of unread rows.
      headerBackgroundColor="grey-light-2"
      bounce
      refreshing={refreshing}
      onRefresh={onRefresh}
      loadError={loadError}
      offlineText={t('notifications_no_internet_connection_warning')}
      swipeActions={[
        {
          icon: 'trash',
          accessibilityLabel: t('notifications_delete_label'),
          // The store looks ids up without conversion, so the row's id has to be a number again
          // before it leaves the list.
          handler: (id) => onDeletePress(Number(id)),
        },
      ]}
      listEmptyComponent={refreshing ? null : <NoNotifications />}
    />
  );
};
