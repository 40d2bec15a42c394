/*
 * Provides the thunks that send a notification to an item's followers and load pages of sent
 * notifications and of their receivers. Each one builds its request with the api client from the
 * thunk arguments and dispatches it as an action, whose successful pages the reducers store. The
 * thunks for further pages differ from those for the first only in reading a cursor from the
 * state, so they go on from what is already loaded.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { ApiResponse } from '@/core/http/ApiResponse';
import type { OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Thunk } from '@/core/store/actions';
import type { PageMeta, PagePayload } from '@/core/store/pagination';

import { dropIfGone } from '../myItems/myItemsActions';
import {
  createNotificationURL,
  fetchItemNotificationsPage,
  fetchNotificationReceiversPage,
  type FollowerNotificationForm,
  type ReceiverRecord,
  type SentNotification,
  serializeNotification,
} from './followerNotificationsApi';
import type { FollowerNotificationsState } from './followerNotificationsReducers';
import { getItemOldestNotificationDate, getNextPageURL } from './followerNotificationsSelectors';

/**
 * Declaration merging adds these actions to the shared interface, which gives their payload and
 * meta a type. The meta names the key that a page belongs to, itemID or notificationID.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    CREATE_NOTIFICATION: Async<ApiResponse<{ data?: { id?: number } }>>;
    RESET_CREATE_NOTIFICATION: Plain;
    FETCH_ITEM_NOTIFICATIONS: Async<PagePayload<SentNotification>, PageMeta<'itemID', number>>;
    FETCH_NOTIFICATION_RECEIVERS: Async<PagePayload<ReceiverRecord>, PageMeta<'notificationID', number>>;
  }
}

type Request<Payload = unknown> = Thunk<Promise<ActionResult<Payload>>, FollowerNotificationsState>;

export const createNotification =
  (
    form: FollowerNotificationForm,
    isEvent: boolean,
    openForm?: OpenForm,
  ): Request<ApiResponse<{ data?: { id?: number } }>> =>
  async (dispatch, _getState, api) => {
    const result = await dispatch({
      type: ProItemsActionTypes.CREATE_NOTIFICATION,
      promise: api.post(
        createNotificationURL,
        serializeNotification(form, isEvent),
        { 'Content-Type': 'multipart/form-data' },
        openForm,
      ),
    });
    // Awaited, so the caller goes on only after this has finished. What the caller gets is still
    // the result of the request itself.
    await dispatch(dropIfGone(form.itemID, result));
    return result;
  };

export const resetCreateNotificationRequest = () => ({ type: ProItemsActionTypes.RESET_CREATE_NOTIFICATION });

export const fetchNotificationsForItem =
  (itemID: number, itemType: string): Request =>
  (dispatch, _getState, api) =>
    dispatch(fetchItemNotificationsPage(api, itemID, itemType));

/**
 * The cursor is the date of the oldest notification loaded for this item. With none loaded it is
 * undefined, and the call equals the one for the first page.
 */
export const fetchMoreNotificationsForItem =
  (itemID: number, itemType: string): Request =>
  (dispatch, getState, api) =>
    dispatch(
      fetchItemNotificationsPage(
        api,
        itemID,
        itemType,
        getItemOldestNotificationDate(getState(), { itemID }),
      ),
    );

export const fetchReceiversForNotification =
  (notificationID: number): Request =>
  (dispatch, _getState, api) =>
    dispatch(fetchNotificationReceiversPage(api, notificationID));

/**
 * Without a link to a next page the cursor is undefined and this equals the first fetch.
 * getNotificationHasMoreReceivers is false in that case.
 */
export const fetchMoreReceiversForNotification =
  (notificationID: number): Request =>
  (dispatch, getState, api) =>
    dispatch(
      fetchNotificationReceiversPage(api, notificationID, getNextPageURL(getState(), { notificationID })),
    );
