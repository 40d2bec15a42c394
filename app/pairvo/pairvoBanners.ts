/*
 * Translates a text key and shows it in the banner as a success or an error. The locale is read
 * when the thunk is dispatched, so the text follows the language in use at that moment.
 */
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { Thunk } from '@/core/store/actions';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import type { TextKey } from '@/localisation/Translate';
import { showErrorMessage, showSuccessMessage } from '@/screen/infoMessageActions';

export const showSuccess =
  (key: TextKey, username?: string): Thunk<unknown, LocaleState> =>
  (dispatch, getState) =>
    dispatch(showSuccessMessage('', translatorFor(getCurrentLocale(getState()))(key, { username })));

/**
 * The default also applies when `showFailure` was given no key and passes undefined on.
 */
export const showError =
  (key: TextKey = 'pairvo.errors.generic'): Thunk<unknown, LocaleState> =>
  (dispatch, getState) =>
    dispatch(showErrorMessage('', translatorFor(getCurrentLocale(getState()))(key)));

/** Shows `key`, unless the request failed for lack of a network. */
export const showFailure = (failure: unknown, key?: TextKey) =>
  showError(ifIsNetworkRequestFailedError(failure) ? 'general_errors_no_connection' : key);
