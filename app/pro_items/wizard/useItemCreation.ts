/*
 * Drives the last step of the creation wizard: it sends the form, reports the outcome in a banner
 * and leaves the screen on success. The leave guard and the request share openForm, which is how a
 * reply that arrives late can tell whether the form has been discarded. The sending flag comes
 * from the store, not from local state.
 */
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { useSelector } from '@/core/store/useSelector';
import { keyboard } from '@/platform/keyboard';
import { useLeaveGuard } from '@/screen/leaving/useLeaveGuard';
import { useActionCreators } from '@/screen/useActionCreators';
import { useBaseScreen } from '@/screen/useBaseScreen';

import {
  showCloseCreateEventConfirmationDialog,
  showCloseCreatePlaceConfirmationDialog,
} from '../saving/confirmationDialogs';
import type { ItemForm } from '../saving/ItemForm';
import type { SavingState } from '../saving/savingReducers';
import { useResultBanners } from '../saving/useResultBanners';

type Options = { form: ItemForm; isForEvent: boolean; hasInput: boolean };

/** Sends the wizard's form and opens the new item. It asks before input is thrown away. */
export const useItemCreation = ({ form, isForEvent, hasInput }: Options) => {
  const { navigation } = useBaseScreen();
  const { createItem, resetCreateItemRequest } = useActionCreators();
  const { showSuccess, showFailure } = useResultBanners();
  const isSubmitting = useSelector((state: SavingState) => state.createItemRequest.sending);
  // This becomes part of the banner keys, so an event that is saved shows
  // new_item_create_event_success_banner_text_message.
  const kind = isForEvent ? 'event' : 'place';
  const { leaveSaved, openForm } = useLeaveGuard(
    hasInput,
    isForEvent ? showCloseCreateEventConfirmationDialog : showCloseCreatePlaceConfirmationDialog,
  );

  const submit = useSingleFlight(async () => {
    keyboard.dismiss();
    const result = await createItem(form, isForEvent, openForm);
    // A stale result ends here, with no banner, no navigation and no reset of the request state.
    if (result.stale) return;
    if (result.error) {
      // Once the form has been discarded the failure banner is skipped, but the request state is
      // still reset below.
      if (!openForm.discarded.aborted)
        showFailure(result.payload, `new_item_create_${kind}_error_banner_text_message`);
    } else {
      // The reply may succeed without carrying an ID. The wizard then just goes back instead of
      // opening a detail.
      const itemID = result.payload.json?.data?.id;
      // The detail lies below the wizard's modal, so opening it closes the wizard. It reads the new item.
      leaveSaved(() => (itemID ? navigation.navigate('itemDetail', { itemID }) : navigation.goBack()));
      showSuccess(`new_item_create_${kind}_success_banner_text_message`);
    }
    resetCreateItemRequest();
  });

  return { submit, isSubmitting };
};
