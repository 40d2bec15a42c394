import { createSelector } from 'reselect';

import type { StateOf } from '@/core/store/featureState';

import type { notificationsReducers } from './notificationsReducers';

export type NotificationsState = Pick<StateOf<typeof notificationsReducers>, 'notifications'>;

export const getUnreadNotificationsAmount = createSelector(
  (state: NotificationsState) => state.notifications,
  (notifications) => notifications.count((notification) => !notification.was_read),
);
