/*
 * Fetches all account settings and sends changes of single settings to the same URL. Each exported
 * setter is made by a factory from the name of one setting, which selects the action type, the
 * field in the request body and the record key. The action carries the name and the value in
 * `meta`, where the reducer finds them. After a change, the result is handed to
 * `verifyAfterOutage` together with a way to fetch the settings again and a test of whether the
 * value is there.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { withIdempotencyKey } from '@/core/http/ApiClient';
import { accountSettingsURL } from '@/core/http/apiURLs';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import { type AccountSettings, isPublicSetting, type PrivacySetting } from './AccountSettings';
import { type AccountSettingsState, settingKey } from './accountSettingsReducer';
import { type SettingActionType, settingActionTypes } from './settingActionTypes';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_ACCOUNT_SETTINGS: Async<AccountSettings>;
  }
}

/**
 * An answer without `data` becomes a rejection, so it is not passed on as a set of settings.
 */
const requestSettings = async (api: AuthenticatedApiClient): Promise<AccountSettings> => {
  const { json } = await api.get(`${accountSettingsURL}?filter=all`);
  if (!json?.data) throw new Error('The answer holds no account settings');
  return json.data;
};

export const fetchAccountSettings =
  (): Thunk<Promise<ActionResult<AccountSettings>>> => (dispatch, _getState, api) =>
    dispatch({ type: actionTypes.FETCH_ACCOUNT_SETTINGS, promise: requestSettings(api) });

/** The store shows the new value at once, and the former one again if the server refuses it. */
const setterOf =
  <Key extends keyof AccountSettings>(key: Key) =>
  (newState: AccountSettings[Key]): Thunk<Promise<ActionResult>, AccountSettingsState> =>
  async (dispatch, getState, api) => {
    const type: SettingActionType = settingActionTypes[key];
    // The body holds just the changed field, for example { account_display_age: false }. `changes`
    // names the same record key that the reducer uses when it decides whether a fetched value may
    // replace the stored one.
    const result = await dispatch({
      type,
      // This is a function, so the post is not sent while the action is being built.
      // `fetchAccountSettings` differs: it passes a request that has already started.
      promise: () => api.post(accountSettingsURL, { [key]: newState }, withIdempotencyKey({})),
      meta: { name: key, newState },
      changes: [settingKey(key)],
    });
    // The state is read when the test is called, not now, so it sees whatever a new fetch has put
    // there. Strict equality is enough because settings are booleans or strings.
    const hasArrived = () => getState().accountSettings[key] === newState;
    // Nobody must take for private what is public.
    void dispatch(verifyAfterOutage(result, () => dispatch(fetchAccountSettings()), hasArrived));
    // The caller gets the result of the post itself and does not wait for the verification.
    return result;
  };

/** The server keeps these four settings as booleans. */
const displaySetterOf =
  (key: `account_display_${'email' | 'age' | 'country' | 'city'}`) => (value: PrivacySetting) =>
    setterOf(key)(isPublicSetting(value));

/**
 * This name lacks the `set` prefix, which keeps it out of the setter names that `privacyChoices`
 * accepts.
 */
export const toggleCheckInAlertEnabled = setterOf('enable_check_in_alert');
/**
 * The display setters take the same strings as the other privacy setters but send booleans:
 * 'public' goes out as true and 'private' as false.
 */
export const setAccountEmailPrivacy = displaySetterOf('account_display_email');
export const setAccountAgePrivacy = displaySetterOf('account_display_age');
export const setAccountCountryPrivacy = displaySetterOf('account_display_country');
export const setAccountCityPrivacy = displaySetterOf('account_display_city');
export const setContentVisitsPrivacy = setterOf('content_privacy_visits');
export const setContentFanwallPrivacy = setterOf('content_privacy_fanwall');
export const setContentPhotosPrivacy = setterOf('content_privacy_photos');
export const setContentPairvoPrivacy = setterOf('content_privacy_pairvo');
export const setContentFavoritePrivacy = setterOf('favorites_privacy_display');
export const setBettingsPrivacy = setterOf('betting_privacy_display');
export const setCheckinsPrivacy = setterOf('checkins_privacy_display');
