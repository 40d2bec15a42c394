import { actionTypes } from '@/core/actionTypes/actionTypes';
import { accountSettingsURL } from '@/core/http/apiURLs';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { ActionResult, Thunk } from '@/core/store/actions';

import type { AccountSettings } from './AccountSettings';

const requestSettings = async (api: AuthenticatedApiClient): Promise<AccountSettings> => {
  const { json } = await api.get(`${accountSettingsURL}?filter=all`);
  if (!json?.data) throw new Error('The answer holds no account settings');
  return json.data;
};

export const fetchAccountSettings =
  (): Thunk<Promise<ActionResult<AccountSettings>>> => (dispatch, _getState, api) =>
    dispatch({ type: actionTypes.FETCH_ACCOUNT_SETTINGS, promise: requestSettings(api) });
