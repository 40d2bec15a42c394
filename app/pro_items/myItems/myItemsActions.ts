import { type ItemRecord, parseEvent, parsePlace, type ServerItem } from '@/catalogue/items/itemRecord';
import {
  ITEM_STATUS_APPROVED,
  ITEM_STATUS_IN_REVIEW,
  ITEM_STATUS_PUBLISHED,
} from '@/catalogue/items/itemStatuses';
import { removeItem, setItemCache } from '@/catalogue/itemsStore/itemsActions';
import { requestItem } from '@/catalogue/itemsStore/itemsApi';
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import { withIdempotencyKey } from '@/core/http/ApiClient';
import { withResponseTimeout } from '@/core/http/transportFailure';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { takeLatest } from '@/core/store/takeLatest';
import { refreshHome } from '@/home/overview/homeKey';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import { getCreatedItemRecord, getMyPublishedItem } from './createdItemsSelectors';
import { createdItemKey, isItemNotFoundError, type MyItemsState } from './myItemsReducers';
import {
  concealItemURL,
  deleteItemURL,
  myNotPublishedItemsURL,
  myPublishedItemsURL,
  publishItemURL,
  requestApprovalURL,
} from './myItemsURLs';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_MY_CREATED_ITEMS: Async<ItemRecord[]>;
    FETCH_MY_ITEM: Async<ItemRecord>;
    DELETE_ITEM_REQUEST: Async<unknown, { itemID: number }>;
    DROP_MY_ITEM: Plain<number>;
    CHANGE_MY_ITEM_STATUS: Async<unknown, { itemID: number; nextStatus: NextStatus }>;
  }
}

const fetchMyItems =
  (url: string, isEvent: boolean): Thunk<Promise<ActionResult<ItemRecord[]>>> =>
  (dispatch, _getState, api) => {
    const parse = (item: ServerItem): ItemRecord | undefined =>
      isEvent ? parseEvent(item) : parsePlace(item);
    const promise = api
      .get(url)
      .then(({ json }) => (json.data as ServerItem[]).flatMap((item) => parse(item) ?? []));
    return dispatch(takeLatest({ type: ProItemsActionTypes.FETCH_MY_CREATED_ITEMS, promise }, { key: url }));
  };

export const fetchPublishedItems = (isEvent = false) => fetchMyItems(myPublishedItemsURL(isEvent), isEvent);

export const fetchNotPublishedItems = (isEvent = false) =>
  fetchMyItems(myNotPublishedItemsURL(isEvent), isEvent);

/**
 * Reads one own item again, whatever its status. An item that was deleted on another device leaves the store, after
 * `onGone`: a screen may close with it.
 */
export const fetchMyItem =
  (
    itemID: number,
    isEvent: boolean,
    onGone?: () => void,
  ): Thunk<Promise<ActionResult<ItemRecord>>, MyItemsState> =>
  async (dispatch, getState, api) => {
    const isPublished = () => getCreatedItemRecord(getState(), { itemID })?.status === ITEM_STATUS_PUBLISHED;
    const wasPublished = isPublished();
    const read = async () => {
      const item = await requestItem(api, { isAnEvent: isEvent, id: itemID }, '?skipCache=1');
      if (!item) throw new Error('The server has sent a malformed item');
      return item;
    };
    const result = await dispatch({ type: ProItemsActionTypes.FETCH_MY_ITEM, promise: read() });
    await dispatch(dropIfGone(itemID, result, onGone));
    // Home lists what is published, which a change without a response or another device may have changed.
    if (isPublished() !== wasPublished) refreshHome();
    return result;
  };

/** Makes the stored items of one kind those of the server. Resolves to a failure if one of the two lists has failed. */
export const syncMyItems =
  (isEvent: boolean): Thunk<Promise<ActionResult<ItemRecord[]>>, MyItemsState> =>
  async (dispatch, getState) => {
    const known = getState().createdItems.filter(({ type }) => (type === 'event') === isEvent);
    const [published, others] = await Promise.all([
      dispatch(fetchPublishedItems(isEvent)),
      dispatch(fetchNotPublishedItems(isEvent)),
    ]);
    if (published.error || published.stale) return published;
    if (others.error || others.stale) return others;

    const payload = [...published.payload, ...others.payload];
    const listed = new Set(payload.map(({ id }) => id));
    // An item that has changed its status meanwhile may be in neither list.
    const missing = [...known.keys()].filter((id) => !listed.has(id));
    await Promise.all(missing.map((id) => dispatch(fetchMyItem(id, isEvent))));
    return { payload };
  };

/** The public screens have a copy of a published item, which has to follow each change. */
export const updatePublicCopy =
  (itemID: number): Thunk<Promise<unknown>, MyItemsState> =>
  async (dispatch, getState) => {
    const record = getCreatedItemRecord(getState(), { itemID });
    // After a logout, the copy is that of a guest.
    if (!record) return;
    await dispatch(record.status === ITEM_STATUS_PUBLISHED ? setItemCache(record) : removeItem(itemID));
  };

/**
 * Reads an own item again when nobody knows whether the server has handled its change. A form finds out by itself whether
 * it `hasArrived`.
 */
export const readMyItemAfterOutage =
  (
    change: ActionResult,
    itemID: number,
    isEvent: boolean,
    hasArrived = () => false,
  ): Thunk<Promise<void>, MyItemsState> =>
  (dispatch) => {
    const read = async () => {
      const reading = await dispatch(fetchMyItem(itemID, isEvent));
      await dispatch(updatePublicCopy(itemID));
      return reading;
    };
    return dispatch(verifyAfterOutage(change, read, hasArrived));
  };

/** Reads an own item again for a save. Rejects when it is gone, when nobody can tell in time, and when the user changes. */
export const fetchLatestItem =
  (itemID: number, isEvent: boolean, cancelled?: AbortSignal): Thunk<Promise<ItemRecord>> =>
  async (dispatch) => {
    const reading = dispatch(fetchMyItem(itemID, isEvent));
    const { error, stale, payload } = await withResponseTimeout(reading, cancelled);
    if (error || stale) throw payload;
    return payload;
  };

/** An item that was deleted on another device stays in the store until a read or a write no longer finds it. */
export const dropIfGone =
  (itemID: number, { error, stale, payload }: ActionResult, onGone?: () => void): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (!error || stale || !isRequestNotFound(payload)) return;
    onGone?.();
    dispatch({
      type: ProItemsActionTypes.DROP_MY_ITEM,
      payload: itemID,
      changes: [createdItemKey(itemID)],
    });
    await dispatch(removeItem(itemID));
  };

export const deleteItem =
  (itemID: number, isEvent: boolean): Thunk<Promise<ActionResult>, MyItemsState> =>
  async (dispatch, getState, api) => {
    const result = await dispatch({
      type: ProItemsActionTypes.DELETE_ITEM_REQUEST,
      promise: api.delete(deleteItemURL(isEvent, itemID)),
      meta: { itemID },
      changes: [createdItemKey(itemID)],
    });
    if (!result.error || isItemNotFoundError(result.payload)) await dispatch(removeItem(itemID));
    const hasArrived = () => !getCreatedItemRecord(getState(), { itemID });
    void dispatch(readMyItemAfterOutage(result, itemID, isEvent, hasArrived));
    return result;
  };

const URL_BY_NEXT_STATUS = {
  [ITEM_STATUS_IN_REVIEW]: requestApprovalURL,
  [ITEM_STATUS_PUBLISHED]: publishItemURL,
  [ITEM_STATUS_APPROVED]: concealItemURL,
};

/** The owner can ask for these statuses. The server sets all others. */
export type NextStatus = keyof typeof URL_BY_NEXT_STATUS;

export const changeMyItemStatus =
  (itemID: number, isEvent: boolean, nextStatus: NextStatus): Thunk<Promise<ActionResult>, MyItemsState> =>
  async (dispatch, getState, api) => {
    const updatePublicStore = () => {
      if (nextStatus === ITEM_STATUS_APPROVED) return dispatch(removeItem(itemID));
      const record = nextStatus === ITEM_STATUS_PUBLISHED && getMyPublishedItem(getState(), { itemID });
      return record ? dispatch(setItemCache(record)) : undefined;
    };
    const result = await dispatch({
      type: ProItemsActionTypes.CHANGE_MY_ITEM_STATUS,
      promise: api
        .post(URL_BY_NEXT_STATUS[nextStatus](isEvent, itemID), undefined, withIdempotencyKey({}))
        .then<unknown>(updatePublicStore),
      meta: { itemID, nextStatus },
      changes: [createdItemKey(itemID)],
    });
    await dispatch(dropIfGone(itemID, result));
    const hasArrived = () => getCreatedItemRecord(getState(), { itemID })?.status === nextStatus;
    void dispatch(readMyItemAfterOutage(result, itemID, isEvent, hasArrived));
    return result;
  };
