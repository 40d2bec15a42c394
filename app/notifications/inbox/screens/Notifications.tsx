/*
 * Connects the list of notifications to the store, the network state and the navigation. Gaining
 * focus fetches the list, and losing it marks the unread entries as read. The list is also fetched
 * on a pull and when the connection returns after a failure. Errors of a refresh or a deletion are
 * shown from here.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { containerStyles } from '@/core/edition/layoutConstants';
import { useReconnect } from '@/core/react/useReconnect';
import type { StateOf } from '@/core/store/featureState';
import { useSelector } from '@/core/store/useSelector';
import { getCurrentUserID } from '@/core/user/currentUserSelectors';
import { createLocalizedNavigationOptions } from '@/screen/headers/createLocalizedNavigationOptions';
import { NavigationService } from '@/screen/navigation/NavigationService';
import { useInternetCheck } from '@/screen/network/useInternetCheck';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';
import { useLoadingCallback } from '@/ui/lists/useLoadingCallback';

import { NotificationList } from '../components/NotificationList';
import type { Notification } from '../Notification';
import type { notificationsReducers } from '../notificationsReducers';
import { getNotifications, getUnreadNotifications } from '../notificationsSelectors';
import { openNotification } from '../openNotification';

type State = StateOf<typeof notificationsReducers>;

/**
 * A refresh of a list that already has entries doesn't count, so returning to the screen shows no
 * spinner over them.
 */
const isFetchingFirstList = (state: State) =>
  state.notifications.isEmpty() && state.fetchNotificationsRequest.sending;

/** Unread notifications stay highlighted during a visit, and are marked as read when the user leaves. */
export const Notifications = () => {
  const { navigation } = useBaseScreen<'notifications'>();
  const { fetchNotifications, markNotificationsAsRead, deleteNotification } = useActionCreators();
  const { withdrawError, showError, showFailure } = useActionCreators();
  const { hasInternet } = useInternetCheck();
  const notifications = useSelector(getNotifications);
  const unread = useSelector(getUnreadNotifications);
  const isLoading = useSelector(isFetchingFirstList);
  const loadError = useSelector((state: State) => state.fetchNotificationsRequest.error);
  const isSignedIn = useSelector(getCurrentUserID) !== null;
  const isFocused = useIsFocused();
  // The set lives as long as the screen. Changing it causes no render, and none is needed, because
  // only remove reads it.
  const [deletingIDs] = useState(() => new Set<number>());

  const refresh = async () => {
    // The message of the last failure goes before the new attempt starts.
    if (loadError) withdrawError(loadError);
    // On an error the payload describes the failure. An empty list gets no banner, as the list
    // itself receives the load error.
    const { error, stale, payload } = await fetchNotifications();
    // The retries take seconds, and the banner would make no sense on another screen.
    if (error && !stale && notifications.length > 0 && navigation.isFocused())
      showFailure(payload, 'general_errors_unknown_error', 'notifications_no_internet_connection_warning');
  };
  const [isRefreshingList, onRefresh] = useLoadingCallback(refresh, [refresh]);

  // An effect event sees the latest refresh without being a dependency. With refresh as a
  // dependency, the effect could fetch again after a mere render.
  const onFocus = useEffectEvent(() => void refresh());
  // A layout effect runs before the screen is painted, so an empty list can start out as loading
  // instead of showing the message for no notifications.
  useLayoutEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);

  // Reconnecting fetches again only if the last attempt failed and the screen is in front.
  useReconnect(refresh, !!loadError && isFocused);

  // Reads the unread entries of the moment when the user leaves, including those that arrived
  // during the visit. Without any, no request is sent.
  const onBlur = useEffectEvent(() => {
    if (unread.length > 0) void markNotificationsAsRead(unread.map(({ id }) => id));
  });
  // addListener returns the function that unsubscribes, and the effect passes it on as its
  // cleanup.
  useEffect(() => navigation.addListener('blur', () => onBlur()), [navigation]);

  const remove = async (id: number) => {
    // Offline, the row stays until the retries have ended, which invites a second press.
    if (deletingIDs.has(id)) return;
    // The id is noted before the wait, so a second press finds it. It is released after a failure
    // as well, so that the user can try again.
    deletingIDs.add(id);
    const { error, stale } = await deleteNotification(id);
    deletingIDs.delete(id);
    if (error && !stale) showError('general_errors_unknown_error');
  };

  const onPress = (notification: Notification) =>
    openNotification(notification, NavigationService, isSignedIn);

  // Without internet the rows can't be opened, but a deletion still reaches remove.
  return (
    <View style={containerStyles}>
      <NotificationList
        notifications={notifications}
        disabled={!hasInternet}
        refreshing={isRefreshingList || isLoading}
        loadError={loadError}
        onRefresh={onRefresh}
        onPress={onPress}
        onDeletePress={(id) => void remove(id)}
      />
    </View>
  );
};

// The title comes from a function of the translator, so it isn't fixed to the language in use when
// this module loads.
Notifications.navigationOptions = createLocalizedNavigationOptions((_, t) => ({
  title: t('notifications_title'),
}));
