import { useRef, useState } from 'react';

import { useStore } from '@/core/store/useStore';
import { useActionCreators } from '@/screen/useActionCreators';
import { useLeaveGuard } from '@/screen/useLeaveGuard';
import { useResetOnLeave } from '@/screen/useResetOnLeave';

import { getCreatedItemRecord } from '../myItems/createdItemsSelectors';
import type { MyItemsState } from '../myItems/myItemsReducers';
import type { AdditionalInformationValues } from '../saving/AdditionalInformationValues';
import {
  showCloseEditEventConfirmationDialog,
  showCloseEditPlaceConfirmationDialog,
} from '../saving/confirmationDialogs';
import { useResultBanners } from '../saving/useResultBanners';
import type { SectionEdit } from './sectionsActions';
import type { SectionTemplate } from './SectionTemplate';
import { getSectionsTemplates, type TemplatesState } from './sectionTemplatesSelectors';
import { mergeSectionValues, readSection } from './sectionValues';

type Edit = SectionEdit & { isSaved?: true };

/** Loads and saves the sections of an own item, one request for each. */
export const useSectionSaving = (itemID: number, isEvent: boolean) => {
  const store = useStore<MyItemsState & TemplatesState>();
  const actions = useActionCreators();
  const { showSuccess, showFailure } = useResultBanners();
  const kind = isEvent ? 'event' : 'place';
  const resetRequests = () => {
    actions.resetFetchMyItems();
    actions.resetCreateItemSectionRequest();
    actions.resetUpdateItemSectionRequest();
    actions.resetDeleteItemSectionRequest();
  };
  useResetOnLeave(resetRequests);

  /** They are kept by template id until the reloaded item has their values. */
  const [edits, setEdits] = useState<ReadonlyMap<number, Edit>>(() => new Map());
  const { discarded } = useLeaveGuard(
    [...edits.values()].some(({ isSaved }) => !isSaved),
    isEvent ? showCloseEditEventConfirmationDialog : showCloseEditPlaceConfirmationDialog,
  );

  /** A newer edit of the same section stays. */
  const replace = (former: Edit, next?: Edit) =>
    setEdits((all) => {
      const { id } = former.section;
      if (all.get(id) !== former) return all;
      const others = [...all].filter(([sectionID]) => sectionID !== id);
      return new Map(next ? [...others, [id, next]] : others);
    });

  /** The values of a failed save are handed out once: the editor then either saves or discards them. */
  const load = (section: SectionTemplate) => {
    const state = store.getState();
    const item = getCreatedItemRecord(state, { itemID });
    const { values } = readSection(item, section, getSectionsTemplates(state));
    const edit = edits.get(section.id);
    if (!edit) return { additionalInformation: values };
    if (edit.isSaved) return { additionalInformation: edit.entered };
    replace(edit);
    const unsavedInformation = mergeSectionValues(edit.opened, edit.entered, values);
    return { additionalInformation: values, unsavedInformation };
  };

  const send = async (edit: Edit) => {
    if (discarded.aborted) return;
    const { error, stale, payload } = await actions.saveItemSection(itemID, isEvent, edit, discarded);
    if (stale) return;
    if (error) {
      if (!discarded.aborted) showFailure(payload, `update_${kind}_error_banner_text_message`);
      return;
    }
    const saved: Edit = { ...edit, entered: payload, isSaved: true };
    replace(edit, saved);
    const lists = await actions.refreshMyItems(isEvent);
    if (lists.every((list) => !list.error)) replace(saved);
    void actions.updatePublicCopy(itemID);
    showSuccess(`update_${kind}_success_banner_text_message`);
    resetRequests();
  };

  const lastSave = useRef(Promise.resolve());
  const save = (entered: AdditionalInformationValues, section: SectionTemplate, opened: typeof entered) => {
    const edit = { section, opened, entered };
    setEdits((all) => new Map(all).set(section.id, edit));
    // While a section is being created it has no id yet, and a second request would create it again.
    lastSave.current = lastSave.current.then(() => send(edit));
  };

  return { load, save };
};
