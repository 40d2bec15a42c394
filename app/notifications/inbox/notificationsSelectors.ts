import { createSelector } from 'reselect';

import type { Notifications } from './notificationsReducers';

export type NotificationsState = { notifications: Notifications };

export const getUnreadNotificationsAmount = createSelector(
  (state: NotificationsState) => state.notifications,
  (notifications) => notifications.count((notification) => !notification.was_read),
);
