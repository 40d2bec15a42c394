/*
 * Keeps sent notifications and receivers in two maps by id, beside pagination data that tells
 * which ids belong to which item or notification. One successful page action feeds both sides: the
 * record map takes the records, and the pagination reducer files the page under its key field. The
 * selectors join them again. Everything except the state of the create request is wrapped in
 * clearedAtLogout.
 */
import { Map } from 'immutable';

import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { Action } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import type { StateOf } from '@/core/store/featureState';
import { paginationDataReducer } from '@/core/store/pagination';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import type { ReceiverRecord, SentNotification } from './followerNotificationsApi';

const { CREATE_NOTIFICATION, FETCH_ITEM_NOTIFICATIONS, FETCH_NOTIFICATION_RECEIVERS } = ProItemsActionTypes;

type Notifications = Map<number | string, SentNotification>;

/**
 * Merging keeps the notifications of other items and earlier pages, and replaces a record whose id
 * arrives again.
 */
const itemNotifications = (state: Notifications = Map(), action: Action): Notifications =>
  action.type === FETCH_ITEM_NOTIFICATIONS && action.phase === 'success'
    ? state.merge(action.payload.data.map((record) => [record.id, record]))
    : state;

type Receivers = Map<number | string, ReceiverRecord>;

/**
 * Someone who received several notifications is stored once, as the page loaded last describes
 * them.
 */
const notificationReceivers = (state: Receivers = Map(), action: Action): Receivers =>
  action.type === FETCH_NOTIFICATION_RECEIVERS && action.phase === 'success'
    ? state.merge(action.payload.data.map((record) => [record.id, record]))
    : state;

/**
 * A record map and its pagination data must follow the same fetch type. Otherwise ids would be
 * listed without records, and the selectors would leave them out.
 */
export const followerNotificationsReducers = {
  createNotificationRequest: makeAsyncActionReducer(CREATE_NOTIFICATION),
  itemNotifications: clearedAtLogout(itemNotifications),
  notificationsForItems: clearedAtLogout(
    paginationDataReducer({ fetchType: FETCH_ITEM_NOTIFICATIONS, keyField: 'itemID' }),
  ),
  notificationReceivers: clearedAtLogout(notificationReceivers),
  receiversForNotifications: clearedAtLogout(
    paginationDataReducer({ fetchType: FETCH_NOTIFICATION_RECEIVERS, keyField: 'notificationID' }),
  ),
};

export type FollowerNotificationsState = StateOf<typeof followerNotificationsReducers>;
