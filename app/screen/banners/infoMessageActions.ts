import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { isTooLarge } from '@/core/http/ApiResponse';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { Thunk } from '@/core/store/actions';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import type { TextKey } from '@/localisation/Translate';

import type { InfoMessage } from './infoMessageReducer';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    SHOW_ERROR_INFO_MESSAGE: Plain<Message>;
    SHOW_SUCCESS_INFO_MESSAGE: Plain<Message>;
    CLEAN_CURRENT_INFO_MESSAGE: Plain;
  }
}

/** `onClose` runs once the user has closed the banner. The banner shows the message, not the title. */
type Message = {
  title: string;
  message: string;
  onClose: (() => void) | undefined;
  /** These are the key of the text and the request's failure. `withdrawError` finds the message by either. */
  reasons?: readonly unknown[];
};

export const showErrorMessage = (
  title: string,
  message: string,
  onClose?: () => void,
  reasons?: readonly unknown[],
) => ({
  type: actionTypes.SHOW_ERROR_INFO_MESSAGE,
  payload: { title, message, onClose, reasons },
});

export const showSuccessMessage = (title: string, message: string, onClose?: () => void) => ({
  type: actionTypes.SHOW_SUCCESS_INFO_MESSAGE,
  payload: { title, message, onClose },
});

/** Shows the text of `key` in the user's language. `failure` is what it tells of, if that is a request's. */
export const showError =
  (key: TextKey, failure?: unknown): Thunk<void, LocaleState> =>
  (dispatch, getState) => {
    const t = translatorFor(getCurrentLocale(getState()));
    dispatch(showErrorMessage(t('error_banner_text_title'), t(key), undefined, [key, failure]));
  };

/**
 * Shows the text of `key`, unless the request failed for lack of a connection, or was too large, so that trying again
 * wouldn't help.
 */
export const showFailure = (
  failure: unknown,
  key: TextKey = 'general_errors_unknown_error',
  offlineKey: TextKey = 'general_errors_no_connection',
) => {
  if (isTooLarge(failure)) return showError('general_errors_too_large', failure);
  return showError(ifIsNetworkRequestFailedError(failure) ? offlineKey : key, failure);
};

/** Takes the message away that still shows for this reason, which is gone. Any other message stays. */
export const withdrawError =
  (reason: unknown): Thunk<void, { infoMessage: InfoMessage | null }> =>
  (dispatch, getState) => {
    if (getState().infoMessage?.reasons?.includes(reason)) dispatch(cleanCurrentMessage());
  };

export const cleanCurrentMessage = () => ({ type: actionTypes.CLEAN_CURRENT_INFO_MESSAGE });
