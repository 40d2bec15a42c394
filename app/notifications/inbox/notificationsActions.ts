import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';
import type { AppTokenState } from '@/core/user/currentUserReducers';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';

import { DeviceNotificationsApi } from '../push/DeviceNotificationsApi';
import type { NotificationRecord } from './notificationRecord';
import { NotificationsApi } from './NotificationsApi';

export const fetchNotifications =
  (): Thunk<Promise<ActionResult<NotificationRecord[]>>, CurrentUserState & AppTokenState> =>
  (dispatch, getState, api) => {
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
