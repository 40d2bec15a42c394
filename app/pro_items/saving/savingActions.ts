import { type ItemRecord, parseEvent, parsePlace, type ServerItem } from '@/catalogue/items/itemRecord';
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
import { createItemURL, deleteItemURL, myNotPublishedItemsURL, updateItemURL } from '../myItems/myItemsURLs';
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

type Creation = {
  /** What carries the same object again unchanged is a repeat, which the server answers as it did before. */
  attempt: OpenForm;
  slugs: string[];
};

/** What each wizard has sent. It may not know whether that has arrived. */
const creations = new WeakMap<OpenForm, Creation>();

/** Deletes the draft of an earlier attempt whose response was lost. Returns whether there was one. */
const deleteEarlierDraft = async (api: ApiClient, slugs: string[], isEvent: boolean) => {
  if (slugs.length === 0) return false;
  const { json } = await api.get(myNotPublishedItemsURL(isEvent));
  const draft = (json.data as ServerItem[]).find(({ slug }) => slugs.includes(slug));
  if (draft) await api.delete(deleteItemURL(isEvent, draft.id));
  return draft !== undefined;
};

/** The form may have changed since an attempt that arrived without its response, so the next one takes its place. */
export const createItem =
  (
    form: ItemForm,
    isEvent = false,
    openForm: OpenForm = {},
  ): Thunk<Promise<ActionResult<ApiResponse<{ data?: { id?: number } }>>>> =>
  async (dispatch, _getState, api) => {
    const create = async () => {
      const { attempt, slugs } = creations.get(openForm) ?? { attempt: openForm, slugs: [] };
      const isReplaced = await deleteEarlierDraft(api, slugs, isEvent);
      const slug = makeSlug([form.name ?? '']);
      const creation = { attempt: isReplaced ? { ...openForm } : attempt, slugs: [...slugs, slug] };
      creations.set(openForm, creation);
      return postForm(api, createItemURL(isEvent), { ...form, slug }, isEvent, creation.attempt);
    };
    const result = await dispatch({ type: ProItemsActionTypes.CREATE_ITEM_REQUEST, promise: create() });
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
