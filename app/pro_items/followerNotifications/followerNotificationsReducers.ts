import { Map } from 'immutable';

import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { paginationDataReducer } from '@/core/store/pagination';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import type { ReceiverRecord, SentNotification } from './followerNotificationsApi';

const { CREATE_NOTIFICATION, FETCH_ITEM_NOTIFICATIONS, FETCH_NOTIFICATION_RECEIVERS } = ProItemsActionTypes;

/** Keeps the records of every page that `fetchType` has loaded, by id. */
const pageRecords = <Entry extends { id: number | string }>(fetchType: string) =>
  clearedAtLogout((state: Map<number | string, Entry> = Map(), { type, phase, payload }: Action) =>
    type === fetchType && phase === 'success'
      ? state.merge((payload.data as Entry[]).map((record): [number | string, Entry] => [record.id, record]))
      : state,
  );

export const followerNotificationsReducers = {
  createNotificationRequest: makeAsyncActionReducer(CREATE_NOTIFICATION),
  itemNotifications: pageRecords<SentNotification>(FETCH_ITEM_NOTIFICATIONS),
  notificationsForItems: clearedAtLogout(
    paginationDataReducer({ fetchType: FETCH_ITEM_NOTIFICATIONS, keyField: 'itemID' }),
  ),
  notificationReceivers: pageRecords<ReceiverRecord>(FETCH_NOTIFICATION_RECEIVERS),
  receiversForNotifications: clearedAtLogout(
    paginationDataReducer({ fetchType: FETCH_NOTIFICATION_RECEIVERS, keyField: 'notificationID' }),
  ),
};

export type FollowerNotificationsState = StateOf<typeof followerNotificationsReducers>;
