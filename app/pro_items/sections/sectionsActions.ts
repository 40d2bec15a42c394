import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import { settings } from '@/core/settings';
import type { ActionResult, Thunk } from '@/core/store/actions';

import { type ItemSectionInput, serializeSection } from '../saving/serializeSection';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    CREATE_SECTION_REQUEST: Async;
    UPDATE_SECTION_REQUEST: Async;
    DELETE_SECTION_REQUEST: Async;
    RESET_CREATE_SECTION_REQUEST: Plain;
    RESET_UPDATE_SECTION_REQUEST: Plain;
    RESET_DELETE_SECTION_REQUEST: Plain;
  }
}

type Request = Thunk<Promise<ActionResult>>;

const createItemSectionURL = `${settings.BASE_URL}core/data/content/sections/`;
const itemSectionURL = (sectionID: number) => `${createItemSectionURL}${sectionID}`;

export const createItemSection =
  (input: ItemSectionInput): Request =>
  (dispatch, _getState, api) =>
    dispatch({
      type: ProItemsActionTypes.CREATE_SECTION_REQUEST,
      promise: api.post(createItemSectionURL, serializeSection(input)),
    });

export const updateItemSection =
  (input: ItemSectionInput, sectionID: number): Request =>
  (dispatch, _getState, api) =>
    dispatch({
      type: ProItemsActionTypes.UPDATE_SECTION_REQUEST,
      promise: api.put(itemSectionURL(sectionID), serializeSection(input)),
    });

export const deleteItemSection =
  (sectionID: number): Request =>
  (dispatch, _getState, api) =>
    dispatch({
      type: ProItemsActionTypes.DELETE_SECTION_REQUEST,
      promise: api.delete(itemSectionURL(sectionID)),
    });

export const resetCreateItemSectionRequest = () => ({
  type: ProItemsActionTypes.RESET_CREATE_SECTION_REQUEST,
});
export const resetUpdateItemSectionRequest = () => ({
  type: ProItemsActionTypes.RESET_UPDATE_SECTION_REQUEST,
});
export const resetDeleteItemSectionRequest = () => ({
  type: ProItemsActionTypes.RESET_DELETE_SECTION_REQUEST,
});
