/*
 * Keeps the notifications in a map by id, together with the state of their fetch request. Apart
 * from setting the list directly, only the success of a request changes it, so the old entries
 * stay visible while one is pending or after it has failed.
 */
import { OrderedMap } from 'immutable';

import { actionTypes } from '@/core/actionTypes/actionTypes';
import { keepIfEqual } from '@/core/collections/collectionHelpers';
import type { Action, Success } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { makeAsyncActionReducer } from '@/core/store/requestState';

import type { NotificationRecord } from './notificationRecord';

/**
 * The insertion order matters: it is the server's order, on which the sort by date relies for
 * equal times.
 */
export type Notifications = OrderedMap<number, NotificationRecord>;

/**
 * If an id occurs twice, the later record wins, but it takes the place of the first.
 */
const byID = (records: NotificationRecord[]): Notifications =>
  OrderedMap(records.map((record) => [record.id, record]));

/** Unchanged records keep their identity, so a refresh re-renders only the rows that differ. */
const replaceAll = (state: Notifications, records: NotificationRecord[]) =>
  keepIfEqual(state, byID(records.map((record) => keepIfEqual(state.get(record.id) ?? record, record))));

const markAsRead = (state: Notifications, ids: number[]) =>
  state.withMutations((records) => {
    for (const id of ids) {
      const record = records.get(id);
      // The record is replaced by a copy, since models and selectors are cached by identity and
      // would miss a change made in place.
      if (record) records.set(id, { ...record, was_read: true });
    }
  });

const afterSuccess = (state: Notifications, { type, payload }: Success): Notifications => {
  switch (type) {
    case actionTypes.FETCH_NOTIFICATIONS:
      return replaceAll(state, payload);
    case actionTypes.MARK_NOTIFICATIONS_AS_READ:
      return markAsRead(state, payload);
    case actionTypes.DELETE_NOTIFICATION:
      return state.delete(payload);
    case actionTypes.BULK_DELETE_NOTIFICATIONS:
      return state.deleteAll(payload);
    case actionTypes.CLEAR_NOTIFICATIONS:
      return state.clear();
    default:
      return state;
  }
};

const notifications = (state: Notifications = OrderedMap(), action: Action): Notifications =>
  action.type === actionTypes.SET_NOTIFICATIONS
    ? byID(action.payload)
    : action.phase === 'success'
      ? afterSuccess(state, action)
      : state;

export const notificationsReducers = {
  notifications: clearedAtLogout(notifications),
  fetchNotificationsRequest: makeAsyncActionReducer(actionTypes.FETCH_NOTIFICATIONS),
};
