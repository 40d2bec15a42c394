/*
 * Writes one section of an item to the server. saveItemSection fetches the latest item, merges the
 * user's changes into the values read from it, and then dispatches one of the create, update and
 * delete actions, or none. These run inside the promise of SAVE_SECTION_REQUEST, so the save has a
 * request state of its own around that of the inner request. The fetch has to come first, because
 * both the merge and the choice of request depend on what is stored.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { ProItemsActionTypes } from '@/core/actionTypes/ProItemsActionTypes';
import { defaultLanguage } from '@/core/edition/appConfig';
import type { OpenForm } from '@/core/http/OpenForm';
import { settings } from '@/core/settings';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { getLocalizedProperty } from '@/localisation/localizedProperties';

import { fetchLatestItem, readMyItemAfterOutage } from '../myItems/myItemsActions';
import { createdItemKey, type MyItemsState } from '../myItems/myItemsReducers';
import type { AdditionalInformationValues } from '../saving/AdditionalInformationValues';
import { type ItemSectionInput, serializeSection } from '../saving/serializeSection';
import type { SectionTemplate } from './SectionTemplate';
import { getSectionsTemplates, type TemplatesState } from './sectionTemplatesSelectors';
import { mergeSectionValues, readSection } from './sectionValues';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    /**
     * Carries the merged values, which useSectionSaving keeps as the entered ones until the item
     * is read again.
     */
    SAVE_SECTION_REQUEST: Async<AdditionalInformationValues>;
    CREATE_SECTION_REQUEST: Async;
    UPDATE_SECTION_REQUEST: Async;
    DELETE_SECTION_REQUEST: Async;
  }
}

type Request = Thunk<Promise<ActionResult>>;

const createItemSectionURL = `${settings.BASE_URL}core/data/content/sections/`;
const itemSectionURL = (sectionID: number) => `${createItemSectionURL}${sectionID}`;

export const createItemSection =
  (input: ItemSectionInput, form?: OpenForm): Request =>
  (dispatch, _getState, api) =>
    dispatch({
      type: ProItemsActionTypes.CREATE_SECTION_REQUEST,
      promise: api.post(createItemSectionURL, serializeSection(input), undefined, form),
    });

export const updateItemSection =
  (input: ItemSectionInput, sectionID: number, form?: OpenForm): Request =>
  (dispatch, _getState, api) =>
    dispatch({
      type: ProItemsActionTypes.UPDATE_SECTION_REQUEST,
      promise: api.put(itemSectionURL(sectionID), serializeSection(input), undefined, form),
    });

export const deleteItemSection =
  (sectionID: number, form?: OpenForm): Request =>
  (dispatch, _getState, api) =>
    dispatch({
      type: ProItemsActionTypes.DELETE_SECTION_REQUEST,
      promise: api.delete(itemSectionURL(sectionID), undefined, undefined, form),
    });

/**
 * Both sets of values are needed to tell a field that the user changed from one that only differs
 * from the latest stored value.
 */
export type SectionEdit = {
  section: SectionTemplate;
  /** The editor started from these values. */
  opened: AdditionalInformationValues;
  entered: AdditionalInformationValues;
};

/**
 * The server replaces all values of a section, so the changes are put into the latest ones. Resolves to the values that
 * the section has then.
 */
export const saveItemSection =
  (
    itemID: number,
    isEvent: boolean,
    { section, opened, entered }: SectionEdit,
    form?: OpenForm,
  ): Thunk<Promise<ActionResult<AdditionalInformationValues>>, MyItemsState & TemplatesState> =>
  async (dispatch, getState) => {
    const save = async () => {
      const item = await dispatch(fetchLatestItem(itemID, isEvent, form?.discarded));
      // The state is read after the fetch, so the templates are those of that moment. A falsy
      // stored means that the item has no such section yet.
      const { stored, values } = readSection(item, section, getSectionsTemplates(getState()));
      const input = {
        section,
        additionalInformation: mergeSectionValues(opened, entered, values),
        locale: defaultLanguage,
      };
      // A section is deleted when nothing is left that its editor shows.
      const isEmpty = serializeSection(input).attribute_values.length === 0;

      // Stored and empty is deleted, stored and filled is updated, missing and empty sends
      // nothing, missing and filled is created. Clearing the last value of stored section 12 thus
      // deletes 12 and does not update it with an empty list.
      const send = () => {
        if (stored && isEmpty) return dispatch(deleteItemSection(stored.id, form));
        if (stored) return dispatch(updateItemSection({ ...input, stored }, stored.id, form));
        if (isEmpty) return undefined;
        const itemName = getLocalizedProperty(item.translations, 'name', defaultLanguage) ?? '';
        const sectionableType = isEvent ? 'event' : 'place';
        return dispatch(
          createItemSection({ ...input, itemName, sectionableID: itemID, sectionableType }, form),
        );
      };

      // A failed request arrives as a result with error set, not as a rejection. Without the throw
      // below, save() would resolve and the outer action would count as a success. When nothing
      // was sent, the result is undefined and the merged values are still returned.
      const result = await send();
      // The section alone may have been deleted in this moment, and the next save creates it.
      if (result?.error) throw isRequestNotFound(result.payload) ? undefined : result.payload;
      return input.additionalInformation;
    };
    const result = await dispatch({
      type: ProItemsActionTypes.SAVE_SECTION_REQUEST,
      promise: save(),
      changes: [createdItemKey(itemID)],
    });
    // Not awaited, so the caller gets its result without waiting for this reading.
    void dispatch(readMyItemAfterOutage(result, itemID, isEvent));
    return result;
  };
