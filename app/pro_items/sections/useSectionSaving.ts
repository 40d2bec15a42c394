import { useState } from 'react';

import type { ItemRecord } from '@/catalogue/items/itemRecord';
import { defaultLanguage } from '@/core/edition/appConfig';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { useStore } from '@/core/store/useStore';
import { getLocalizedProperty } from '@/localisation/localizedProperties';
import { useActionCreators } from '@/screen/useActionCreators';
import { useResetOnLeave } from '@/screen/useResetOnLeave';

import { getCreatedItemRecord } from '../myItems/createdItemsSelectors';
import type { MyItemsState } from '../myItems/myItemsReducers';
import type { AdditionalInformationValues } from '../saving/AdditionalInformationValues';
import { serializeSection } from '../saving/serializeSection';
import { useResultBanners } from '../saving/useResultBanners';
import { findStoredSection } from './findStoredSection';
import type { SectionTemplate } from './SectionTemplate';
import { getSectionsTemplates, type TemplatesState } from './sectionTemplatesSelectors';
import { formValuesFromAttributes } from './sectionValues';

/** A save of these items has failed, so their sections may differ from the server's until they are reloaded. */
const uncertain = new WeakSet<ItemRecord>();

type SavedSection = { values: AdditionalInformationValues; exists: boolean };

/**
 * A section request returns no item, so the stored record is out of date until the lists are reloaded. These are the
 * sections saved since, by template id. They expire with the record that they correct.
 */
const savedSince = new WeakMap<ItemRecord, Map<number, SavedSection>>();

/** Loads and saves the sections of an own item, one request for each. */
export const useSectionSaving = (itemID: number) => {
  const store = useStore<MyItemsState & TemplatesState>();
  const actions = useActionCreators();
  const { showSuccess, showFailure } = useResultBanners();
  const resetRequests = () => {
    actions.resetFetchMyItems();
    actions.resetCreateItemSectionRequest();
    actions.resetUpdateItemSectionRequest();
    actions.resetDeleteItemSectionRequest();
  };
  useResetOnLeave(resetRequests);
  const [failedSaves] = useState(() => new Map<number, AdditionalInformationValues>());

  // The store is read at each call, because the item may be reloaded while a section's editor is open.
  const read = (section: SectionTemplate) => {
    const state = store.getState();
    const item = getCreatedItemRecord(state, { itemID });
    const stored = findStoredSection(item?.sections ?? [], section, getSectionsTemplates(state));
    const saved = item && savedSince.get(item)?.get(section.id);
    return {
      item,
      stored,
      values:
        saved?.values ?? formValuesFromAttributes(stored?.attributes ?? [], section.isOpeningHoursSection),
      // The section was created or deleted, and the record doesn't show it yet.
      isOutdated:
        (item && uncertain.has(item)) || (saved !== undefined && saved.exists !== (stored !== undefined)),
    };
  };

  const rememberSaved = (section: SectionTemplate, saved: SavedSection) => {
    const { item } = read(section);
    if (item) savedSince.set(item, new Map(savedSince.get(item)).set(section.id, saved));
  };

  /** The values of a failed save are handed out once: the editor then either saves or discards them. */
  const load = (section: SectionTemplate) => {
    const unsavedInformation = failedSaves.get(section.id);
    failedSaves.delete(section.id);
    return { additionalInformation: read(section).values, unsavedInformation };
  };

  const save = async (entered: AdditionalInformationValues, section: SectionTemplate) => {
    const before = read(section);
    // Only the reloaded item contains the id of a new section. Without it, this save would create a second one.
    const reloads = before.isOutdated ? await actions.refreshMyItems(before.item?.type === 'event') : [];
    if (before.item && reloads.every(({ error, stale }) => !error && !stale)) uncertain.delete(before.item);
    const { item, stored, values, isOutdated } = read(section);
    const fail = (failure?: unknown) => {
      failedSaves.set(section.id, entered);
      showFailure(failure, `update_${item?.type ?? 'place'}_error_banner_text_message`);
    };
    if (!item || isOutdated) return fail(reloads.find(({ error }) => error)?.payload);

    const input = {
      section,
      additionalInformation: { ...values, ...entered },
      locale: defaultLanguage,
    };
    // A section is deleted when nothing is left that its editor shows.
    const isEmpty = serializeSection(input).attribute_values.length === 0;

    const send = () => {
      if (stored && isEmpty) return actions.deleteItemSection(stored.id);
      if (stored) return actions.updateItemSection({ ...input, stored }, stored.id);
      if (isEmpty) return undefined;
      const itemName = getLocalizedProperty(item.translations, 'name', defaultLanguage) ?? '';
      return actions.createItemSection({
        ...input,
        itemName,
        sectionableID: itemID,
        sectionableType: item.type,
      });
    };

    const result = await send();
    if (!result || result.stale) return;
    if (result.error) {
      const distrustItem = () => {
        const { item: current } = read(section);
        if (current) uncertain.add(current);
      };
      distrustItem();
      // The editor opens with the latest texts. A save whose response was lost may still reach the server after this
      // reload, so the next save reloads once more.
      const reloading = actions.refreshMyItems(item.type === 'event').then((lists) => {
        if (lists.every(({ stale }) => !stale)) distrustItem();
        return lists;
      });
      if (!isRequestNotFound(result.payload)) return fail(result.payload);
      // The section may have been deleted alone, or with its item.
      const isItemGone = (await reloading).every(
        (list) => !list.error && !list.stale && list.payload.every(({ id }) => id !== itemID),
      );
      if (isItemGone) await actions.dropIfGone(itemID, result);
      return fail(isItemGone ? result.payload : undefined);
    }
    rememberSaved(section, { values: input.additionalInformation, exists: !isEmpty });
    await actions.refreshMyItems(item.type === 'event');
    void actions.updatePublicCopy(itemID);
    showSuccess(`update_${item.type}_success_banner_text_message`);
    resetRequests();
  };

  return { load, save };
};
