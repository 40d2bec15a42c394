import { useState } from 'react';

import type { ItemRecord } from '@/catalogue/items/itemRecord';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { keyboard } from '@/platform/keyboard';
import { useLeaveGuard } from '@/screen/leaving/useLeaveGuard';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';

import {
  showCloseEditEventConfirmationDialog,
  showCloseEditPlaceConfirmationDialog,
} from '../saving/confirmationDialogs';
import type { ItemForm } from '../saving/ItemForm';
import { useResultBanners } from '../saving/useResultBanners';
import { useSaveButton } from './useSaveButton';

type Options = {
  itemID: number;
  isAnEvent: boolean;
  /** Saving sends these fields, which hold only what was changed. */
  form: ItemForm | ((latest: ItemRecord) => ItemForm);
  hasChanges: boolean;
  isValid?: boolean;
  /** It lets the editor ask a question before it calls `save`. */
  onSavePressed?: (save: () => void) => void;
};

/** Gives a screen that edits one part of an item its save button, its banners and its question before leaving. */
export const useItemEditor = ({
  itemID,
  isAnEvent,
  form,
  hasChanges,
  isValid = true,
  onSavePressed,
}: Options) => {
  const { navigation } = useBaseScreen();
  const { updateItem, resetUpdateItemRequest } = useActionCreators();
  const { showSuccess, showFailure } = useResultBanners();
  const kind = isAnEvent ? 'event' : 'place';
  const [isLeaving, setIsLeaving] = useState(false);
  const { leaveSaved, openForm } = useLeaveGuard(hasChanges, async (locale) => {
    setIsLeaving(true);
    const askToClose = isAnEvent
      ? showCloseEditEventConfirmationDialog
      : showCloseEditPlaceConfirmationDialog;
    const agrees = await askToClose(locale);
    setIsLeaving(agrees);
    return agrees;
  });

  const save = useSingleFlight(async () => {
    keyboard.dismiss();
    const { error, payload, stale } = await updateItem(form, itemID, isAnEvent, openForm);
    if (stale) return;
    if (error) {
      // Nothing is left to save to. The item's detail closes, too.
      if (isRequestNotFound(payload)) leaveSaved(() => navigation.goBack());
      if (!openForm.discarded.aborted) showFailure(payload, `update_${kind}_error_banner_text_message`);
    } else {
      leaveSaved(() => navigation.goBack());
      showSuccess(`update_${kind}_success_banner_text_message`);
    }
    resetUpdateItemRequest();
  });

  useSaveButton(hasChanges && isValid, () => (onSavePressed ? onSavePressed(save) : save()));

  /** It is true from the question before leaving on, unless the user chooses to stay. */
  return { isLeaving };
};
