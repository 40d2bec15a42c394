import { createSelector } from 'reselect';

import type { StateOf } from '@/core/store/featureState';
import { modelCache } from '@/core/store/modelCache';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';

import { Notification } from './Notification';
import type { notificationsReducers } from './notificationsReducers';

export type NotificationsState = Pick<StateOf<typeof notificationsReducers>, 'notifications'>;

const getRecords = (state: NotificationsState) => state.notifications;

const modelOf = modelCache(Notification.fromJSON);

/** The newest comes first. The sort is stable, so equal times keep the server's order. */
export const getNotifications = createSelector(
  [getRecords, (state: LocaleState) => getCurrentLocale(state)],
  (records, locale) =>
    Array.from(records.values(), (record) => modelOf(record, locale)).sort(
      (a, b) => b.createdAt.getTime() - a.createdAt.getTime(),
    ),
);

export const getUnreadNotifications = createSelector(getNotifications, (notifications) =>
  notifications.filter(({ wasRead }) => !wasRead),
);

/** The badge counts records, so that the launch builds no models. */
export const getUnreadNotificationsAmount = createSelector(getRecords, (records) =>
  records.count(({ was_read }) => !was_read),
);

type Subject = { itemId: number | string; notificationType: string };

/** Selects the records about one subject. Their keys are the ids to delete once it has been seen. */
export const getSpecificNotifications = createSelector(
  [
    getRecords,
    (_: NotificationsState, { itemId }: Subject) => itemId,
    (_: NotificationsState, { notificationType }: Subject) => notificationType,
  ],
  (records, itemId, type) =>
    records.filter(({ item_id, notification_type }) => item_id === itemId && notification_type === type),
);
