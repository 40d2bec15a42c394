import { type ItemRecord, parseEvent, parsePlace } from '@/catalogue/items/itemRecord';
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { ApiClient } from '@/core/http/ApiClient';
import type { ApiResponse } from '@/core/http/ApiResponse';
import type { OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Thunk } from '@/core/store/actions';

import {
  dropIfGone,
  fetchLatestItem,
  readMyItemAfterOutage,
  updatePublicCopy,
} from '../myItems/myItemsActions';
import { createdItemKey, type MyItemsState } from '../myItems/myItemsReducers';
import { createItemURL, updateItemURL } from '../myItems/myItemsURLs';
import type { ItemForm } from './ItemForm';
import { serialize } from './serialize';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    CREATE_ITEM_REQUEST: Async<ApiResponse<{ data?: { id?: number } }>>;
    RESET_CREATE_ITEM_REQUEST: Plain;
    UPDATE_ITEM_REQUEST: Async<ItemRecord | undefined>;
    RESET_UPDATE_ITEM_REQUEST: Plain;
  }
}

/** It is async so that a picked file that can no longer be read fails the request instead of throwing. */
const postForm = async (api: ApiClient, url: string, form: ItemForm, isEvent: boolean, openForm?: OpenForm) =>
  api.post(url, serialize(form, isEvent), { 'Content-Type': 'multipart/form-data' }, openForm);

export const createItem =
  (
    form: ItemForm,
    isEvent = false,
    openForm?: OpenForm,
  ): Thunk<Promise<ActionResult<ApiResponse<{ data?: { id?: number } }>>>> =>
  async (dispatch, _getState, api) => {
    const result = await dispatch({
      type: ProItemsActionTypes.CREATE_ITEM_REQUEST,
      promise: postForm(api, createItemURL(isEvent), form, isEvent, openForm),
    });
    if (form.placeID) await dispatch(dropIfGone(form.placeID, result));
    return result;
  };

/**
 * The server replaces an address, the texts or the tags as a whole. A form that changes a part of them is given as a
 * function, which puts the change into the latest record.
 */
export const updateItem =
  (
    form: ItemForm | ((latest: ItemRecord) => ItemForm),
    itemID: number,
    isEvent = false,
    openForm?: OpenForm,
  ): Thunk<Promise<ActionResult<ItemRecord | undefined>>, MyItemsState> =>
  async (dispatch, _getState, api) => {
    const parse = ({ json }: ApiResponse): ItemRecord | undefined =>
      isEvent ? parseEvent(json.data) : parsePlace(json.data);
    const save = async () => {
      const changes =
        typeof form === 'function'
          ? form(await dispatch(fetchLatestItem(itemID, isEvent, openForm?.discarded)))
          : form;
      return parse(await postForm(api, updateItemURL(isEvent, itemID), changes, isEvent, openForm));
    };
    const result = await dispatch({
      type: ProItemsActionTypes.UPDATE_ITEM_REQUEST,
      promise: save(),
      changes: [createdItemKey(itemID)],
    });
    await dispatch(dropIfGone(itemID, result));
    if (!result.error && !result.stale) await dispatch(updatePublicCopy(itemID));
    void dispatch(readMyItemAfterOutage(result, itemID, isEvent));
    return result;
  };

export const resetCreateItemRequest = () => ({ type: ProItemsActionTypes.RESET_CREATE_ITEM_REQUEST });
export const resetUpdateItemRequest = () => ({ type: ProItemsActionTypes.RESET_UPDATE_ITEM_REQUEST });
