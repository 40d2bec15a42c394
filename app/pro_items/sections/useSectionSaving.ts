import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';

import { isDeepEqual } from '@/core/collections/isDeepEqual';
import type { Dispatch } from '@/core/store/actions';
import { awaitAsUser } from '@/core/store/awaitAsUser';
import { useSelector } from '@/core/store/useSelector';
import { useLeaveGuard } from '@/screen/leaving/useLeaveGuard';
import { useActionCreators } from '@/screen/useActionCreators';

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
import { getSectionsTemplates } from './sectionTemplatesSelectors';
import { mergeSectionValues, readSection } from './sectionValues';

type Edit = SectionEdit & { isSaved?: true };

/** Loads and saves the sections of an own item, one request for each. */
export const useSectionSaving = (itemID: number, isEvent: boolean) => {
  const dispatch: Dispatch = useDispatch();
  const actions = useActionCreators();
  const { showSuccess, showFailure } = useResultBanners();
  const kind = isEvent ? 'event' : 'place';

  /** They are kept by template id until the reloaded item has their values. */
  const [edits, setEdits] = useState<ReadonlyMap<number, Edit>>(() => new Map());
  const item = useSelector((state: MyItemsState) => getCreatedItemRecord(state, { itemID }));
  const templates = useSelector(getSectionsTemplates);
  const storedValues = (section: SectionTemplate) => readSection(item, section, templates).values;
  /** A save whose response was lost has seemed to fail, until the item is read again. */
  const isUnsaved = ({ section, opened, entered, isSaved }: Edit) => {
    const stored = storedValues(section);
    return !isSaved && !isDeepEqual(mergeSectionValues(opened, entered, stored), stored);
  };
  const { openForm } = useLeaveGuard(
    [...edits.values()].some(isUnsaved),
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
    const stored = storedValues(section);
    const edit = edits.get(section.id);
    if (!edit) return { additionalInformation: stored };
    if (edit.isSaved) return { additionalInformation: edit.entered };
    replace(edit);
    const unsavedInformation = mergeSectionValues(edit.opened, edit.entered, stored);
    return { additionalInformation: stored, unsavedInformation };
  };

  const send = async (edit: Edit) => {
    if (openForm.discarded.aborted) return;
    const { error, stale, payload } = await actions.saveItemSection(itemID, isEvent, edit, openForm);
    if (stale) return;
    if (error) {
      if (!openForm.discarded.aborted) showFailure(payload, `update_${kind}_error_banner_text_message`);
      return;
    }
    const saved: Edit = { ...edit, entered: payload, isSaved: true };
    replace(edit, saved);
    const reading = await actions.fetchMyItem(itemID, isEvent);
    if (reading.stale) return;
    if (!reading.error) replace(saved);
    void actions.updatePublicCopy(itemID);
    showSuccess(`update_${kind}_success_banner_text_message`);
  };

  const lastSave = useRef(Promise.resolve());
  const save = (entered: AdditionalInformationValues, section: SectionTemplate, opened: typeof entered) => {
    const edit = { section, opened, entered };
    setEdits((all) => new Map(all).set(section.id, edit));
    // While a section is being created it has no id yet, and a second request would create it again.
    const earlierSaves = dispatch(awaitAsUser(lastSave.current));
    lastSave.current = earlierSaves.then(({ stale }) => (stale ? undefined : send(edit)));
  };

  return { load, save };
};
