/*
 * Builds the dialogs that ask before an editor is closed or an item is deleted. The exported
 * functions take the locale when they are called and return the result of `askYesOrNo`.
 */
import { translatorFor } from '@/localisation/i18n';
import { askYesOrNo } from '@/ui/popups/alertDialogs';

/** The catalogue keys of a dialog's title and body share this prefix. */
const dialog = (prefix: string) => (locale: string) =>
  askYesOrNo(
    translatorFor(locale),
    `${prefix}_confirmation_dialog_title`,
    `${prefix}_confirmation_dialog_body`,
  );

/**
 * Its title key, for example, is
 * `new_item_create_new_place_screen_close_confirmation_dialog_title`.
 */
export const showCloseCreatePlaceConfirmationDialog = dialog('new_item_create_new_place_screen_close');
export const showCloseCreateEventConfirmationDialog = dialog('new_item_create_new_event_screen_close');
export const showDeletePlaceConfirmationDialog = dialog('my_places_delete');
export const showDeleteEventConfirmationDialog = dialog('my_events_delete');
export const showCloseEditPlaceConfirmationDialog = dialog('edit_place_close');
export const showCloseEditEventConfirmationDialog = dialog('edit_event_close');
