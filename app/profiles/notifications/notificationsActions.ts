/*
 * Creates the actions that fill the notifications in the store, either by fetching them or by
 * setting a list that is already at hand.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';
import type { AppToken } from '@/core/user/AppToken';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';

import { DeviceNotificationsApi } from './DeviceNotificationsApi';
import type { NotificationRecord } from './notificationRecord';
import { NotificationsApi } from './NotificationsApi';

type State = CurrentUserState & { currentAppToken: AppToken | null };

export const fetchNotifications =
  (): Thunk<Promise<ActionResult<NotificationRecord[]>>, State> => (dispatch, getState, api) => {
    // The state is read on dispatch, so a login or logout between two fetches changes the source
    // used. Without a current user the notifications are those of the device, requested with the
    // app token, which may be null here.
    const { currentUser, currentAppToken } = getState();
    const notificationsApi = currentUser
      ? NotificationsApi.forApiAndCache(api)
      : DeviceNotificationsApi.forApiWithToken(currentAppToken);
    return dispatch({ type: actionTypes.FETCH_NOTIFICATIONS, promise: notificationsApi.get() });
  };

export const setNotifications = (notifications: NotificationRecord[]) => ({
  type: actionTypes.SET_NOTIFICATIONS,
  payload: notifications,
});
