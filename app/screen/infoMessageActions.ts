import type { Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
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
type Message = { title: string; message: string; onClose: (() => void) | undefined };

export const showErrorMessage = (title: string, message: string, onClose?: () => void) => ({
  type: actionTypes.SHOW_ERROR_INFO_MESSAGE,
  payload: { title, message, onClose },
});

export const showSuccessMessage = (title: string, message: string, onClose?: () => void) => ({
  type: actionTypes.SHOW_SUCCESS_INFO_MESSAGE,
  payload: { title, message, onClose },
});

/** Shows the text of `key` in the user's language. */
export const showError =
  (key: TextKey): Thunk<void, LocaleState> =>
  (dispatch, getState) => {
    const t = translatorFor(getCurrentLocale(getState()));
    dispatch(showErrorMessage(t('error_banner_text_title'), t(key)));
  };

/** Shows the text of `key`, or that of `offlineKey` when the request failed for lack of a connection. */
export const showFailure = (
  failure: unknown,
  key: TextKey = 'general_errors_unknown_error',
  offlineKey: TextKey = 'general_errors_no_connection',
) => showError(ifIsNetworkRequestFailedError(failure) ? offlineKey : key);

/** Takes the message of `key` away if it still shows, because its reason is gone. */
export const withdrawError =
  (key: TextKey): Thunk<void, LocaleState & { infoMessage: InfoMessage | null }> =>
  (dispatch, getState) => {
    const state = getState();
    if (state.infoMessage?.message === translatorFor(getCurrentLocale(state))(key))
      dispatch(cleanCurrentMessage());
  };

export const cleanCurrentMessage = () => ({ type: actionTypes.CLEAN_CURRENT_INFO_MESSAGE });
