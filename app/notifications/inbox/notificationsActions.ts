/*
 * Creates the actions that fetch, change and empty the list of notifications. A thunk picks the
 * API for the account or the device, starts the request and dispatches its promise in an action.
 * The reducers apply the payload once it has succeeded, and the caller gets the outcome as the
 * result of the dispatch.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { createClientAppApi } from '@/core/app/createClientAppApi';
import { caches } from '@/core/cache/caches';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { takeLatest } from '@/core/store/takeLatest';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';

import { DeviceNotificationsApi } from '../push/DeviceNotificationsApi';
import type { NotificationRecord } from './notificationRecord';
import { NotificationsApi } from './NotificationsApi';

/**
 * Adds these actions to the shared map of shapes, which gives the reducers their payload types.
 * For a deletion or a marking, the payload is the id or the ids concerned.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SET_NOTIFICATIONS: Plain<NotificationRecord[]>;
    FETCH_NOTIFICATIONS: Async<NotificationRecord[]>;
    MARK_NOTIFICATIONS_AS_READ: Async<number[]>;
    DELETE_NOTIFICATION: Async<number>;
    BULK_DELETE_NOTIFICATIONS: Async<number[]>;
    CLEAR_NOTIFICATIONS: Async;
  }
}

/**
 * A failure arrives as "error" in the resolved result, so callers have to look at it.
 */
type Request<Payload> = Thunk<Promise<ActionResult<Payload>>, CurrentUserState>;

/** The list belongs to the account, or to the device while nobody is signed in. */
const currentApi: Thunk<NotificationsApi, CurrentUserState> = (dispatch, getState, api) =>
  getState().currentUser
    ? NotificationsApi.forApiAndCache(api)
    : DeviceNotificationsApi.forClientAppApi(createClientAppApi(dispatch));

/**
 * The API is chosen when the thunk runs. A request that is under way keeps its list, even if
 * somebody signs in meanwhile.
 */
export const fetchNotifications = (): Request<NotificationRecord[]> => (dispatch) =>
  dispatch(takeLatest({ type: actionTypes.FETCH_NOTIFICATIONS, promise: dispatch(currentApi).get() }));

/**
 * Ids that the list doesn't hold do no harm to the store, because the reducer skips them.
 */
export const markNotificationsAsRead =
  (ids: number[]): Request<number[]> =>
  (dispatch) =>
    dispatch({ type: actionTypes.MARK_NOTIFICATIONS_AS_READ, promise: dispatch(currentApi).markAsRead(ids) });

export const deleteNotification =
  (id: number): Request<number> =>
  (dispatch) =>
    dispatch({ type: actionTypes.DELETE_NOTIFICATION, promise: dispatch(currentApi).delete(id) });

/** Only an account's notifications can be deleted in bulk. */
export const bulkDeleteNotifications =
  (ids: number[]): Request<number[]> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.BULK_DELETE_NOTIFICATIONS,
      promise: NotificationsApi.forApiAndCache(api).bulkDelete(ids),
    });

/** Empties the list on this device only. */
export const clearNotifications = (): Request<unknown> => (dispatch, getState) => {
  // This has to follow the same condition as currentApi, or the cache of the other list would be
  // emptied.
  const cache = getState().currentUser ? caches.notifications : caches.deviceNotifications;
  return dispatch({ type: actionTypes.CLEAR_NOTIFICATIONS, promise: cache.clear() });
};

/**
 * Replaces the list in the store at once, without a request and without writing to a cache.
 */
export const setNotifications = (notifications: NotificationRecord[]) => ({
  type: actionTypes.SET_NOTIFICATIONS,
  payload: notifications,
});
