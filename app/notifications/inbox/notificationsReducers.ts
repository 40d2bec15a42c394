import { OrderedMap } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';

import type { NotificationRecord } from './notificationRecord';

export type Notifications = OrderedMap<number, NotificationRecord>;

const byID = (records: NotificationRecord[]): Notifications =>
  OrderedMap(records.map((record) => [record.id, record]));

const notifications = (state: Notifications = OrderedMap(), action: Action): Notifications => {
  switch (action.type) {
    case actionTypes.SET_NOTIFICATIONS:
      return byID(action.payload);
    case actionTypes.FETCH_NOTIFICATIONS:
      return handleSuccess(state, action, () => byID(action.payload));
    default:
      return state;
  }
};

export type NotificationsSettings = {
  /** The device is registered for notifications. */
  notificationsSystemEnabled: boolean;
  /** It also shows them while the app is closed. */
  pushNotificationsEnabled: boolean;
};

const initialSettings: NotificationsSettings = {
  notificationsSystemEnabled: true,
  pushNotificationsEnabled: true,
};

const notificationsSettings = (state: NotificationsSettings = initialSettings): NotificationsSettings =>
  state;

export const notificationsReducers = {
  notifications: clearedAtLogout(notifications),
  fetchNotificationsRequest: makeAsyncActionReducer(actionTypes.FETCH_NOTIFICATIONS),
  notificationsSettings,
};
