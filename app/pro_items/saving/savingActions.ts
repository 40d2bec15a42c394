import { type ItemRecord, parseEvent, parsePlace, type ServerItem } from '@/catalogue/items/itemRecord';
import { ITEM_STATUS_DRAFT } from '@/catalogue/items/itemStatuses';
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import type { ApiClient } from '@/core/http/ApiClient';
import type { ApiResponse } from '@/core/http/ApiResponse';
import type { OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { awaitAsUser } from '@/core/store/awaitAsUser';

import {
  deleteItem,
  dropIfGone,
  fetchLatestItem,
  readMyItemAfterOutage,
  updatePublicCopy,
} from '../myItems/myItemsActions';
import { createdItemKey, type MyItemsState } from '../myItems/myItemsReducers';
import { createItemURL, myNotPublishedItemsURL, updateItemURL } from '../myItems/myItemsURLs';
import type { ItemForm } from './ItemForm';
import { makeSlug } from './makeSlug';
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

/** The slugs of what each wizard has sent without a response. The server may have stored it all the same. */
const unansweredSlugs = new WeakMap<OpenForm, readonly string[]>();

/** The server may take that long to store a new item with its photos. A later change is the owner's. */
const CREATION_TIME = 60_000;

const isUntouched = ({ status, created_at, updated_at }: ServerItem) =>
  status === ITEM_STATUS_DRAFT && Date.parse(updated_at ?? '') - Date.parse(created_at ?? '') < CREATION_TIME;

/** Deletes what earlier attempts have left behind, but nothing that the owner has continued on another device. */
const deleteReplacedDrafts =
  (slugs: readonly string[], isEvent: boolean, newItemID?: number): Thunk<Promise<void>> =>
  async (dispatch, _getState, api) => {
    const { error, stale, payload } = await dispatch(awaitAsUser(api.get(myNotPublishedItemsURL(isEvent))));
    if (error || stale) return;
    const items: ServerItem[] = payload.json.data;
    // An unchanged form is a repeat, to which the server responds with the item of an earlier attempt.
    const newItem = items.find(({ id }) => id === newItemID);
    const replaced = items.filter((item) => newItem && item !== newItem && slugs.includes(item.slug));
    for (const item of replaced) if (isUntouched(item)) void dispatch(deleteItem(item.id, isEvent));
  };

/** Once the server has the item, it replaces the drafts of earlier attempts whose responses were lost. */
export const createItem =
  (
    form: ItemForm,
    isEvent = false,
    openForm: OpenForm = {},
  ): Thunk<Promise<ActionResult<ApiResponse<{ data?: { id?: number } }>>>> =>
  async (dispatch, _getState, api) => {
    const slug = makeSlug([form.name ?? '']);
    const result = await dispatch({
      type: ProItemsActionTypes.CREATE_ITEM_REQUEST,
      promise: postForm(api, createItemURL(isEvent), { ...form, slug }, isEvent, openForm),
    });
    if (form.placeID) await dispatch(dropIfGone(form.placeID, result));
    const slugs = unansweredSlugs.get(openForm) ?? [];
    if (result.error) unansweredSlugs.set(openForm, [...slugs, slug]);
    else if (slugs.length > 0)
      void dispatch(deleteReplacedDrafts(slugs, isEvent, result.payload.json?.data?.id));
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
