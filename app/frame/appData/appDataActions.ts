import { fetchAccountSettings } from '@/accounts/privacy/accountSettingsActions';
import { fetchCategories } from '@/catalogue/categories/categoriesActions';
import { fetchFavoriteItems, fetchItems } from '@/catalogue/itemsStore/itemsActions';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { ApiResponse } from '@/core/http/ApiResponse';
import { accountHeartbeatURL, minimumVersionsURL } from '@/core/http/apiURLs';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import type { ActionResult, Dispatch, Thunk } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { fetchUserCheckedInVenue } from '@/item_detail/checkIn/checkInActions';
import { fetchNotifications } from '@/notifications/inbox/notificationsActions';

import { connectedToServer } from '../start/startUp';
import type { appDataReducers } from './appDataReducers';

/** One after the other: each step's own action tells of its failure, and the next one begins all the same. */
const loadAppData = async (dispatch: Dispatch, isSignedIn: boolean) => {
  await dispatch(fetchCategories());
  if (!remoteDataLoading) await dispatch(fetchItems());
  // Otherwise the server would answer without the favourites that still wait to be sent, and not know this device.
  await connectedToServer();
  if (isSignedIn) {
    await dispatch(fetchFavoriteItems());
    await dispatch(fetchUserCheckedInVenue());
    await dispatch(fetchAccountSettings());
  }
  return dispatch(fetchNotifications());
};

type State = CurrentUserState & StateOf<typeof appDataReducers>;

/** Renews what the main screens show. Does nothing while that is under way. */
export const fetchAppData =
  (): Thunk<Promise<ActionResult | undefined>, State> => async (dispatch, getState) => {
    const { fetchAppDataRequest, currentUser } = getState();
    if (fetchAppDataRequest.sending) return undefined;
    return dispatch({
      type: actionTypes.FETCH_APP_DATA,
      promise: loadAppData(dispatch, currentUser !== null),
    });
  };

type MinimumVersions = { ios?: string; android?: string };

const requestMinimumVersions = async (api: AuthenticatedApiClient): Promise<MinimumVersions> => {
  const { json } = await api.get(minimumVersionsURL);
  return { ios: json.data.ios_minimum_version, android: json.data.android_minimum_version };
};

export const fetchMinimumVersions =
  (): Thunk<Promise<ActionResult<MinimumVersions>>> => (dispatch, _getState, api) =>
    dispatch({ type: actionTypes.FETCH_MINIMUM_VERSIONS, promise: requestMinimumVersions(api) });

export const acceptMinimumAgeVerification = () => ({ type: actionTypes.ACCEPT_MINIMUM_AGE_VERIFICATION });

/** Tells the server that the user is here. Resolves to the answer's status, and to false when nobody is signed in. */
export const notifyWithHeartbeat =
  (chatId?: number | null): Thunk<Promise<number | false | undefined>, CurrentUserState> =>
  async (_dispatch, getState, api) => {
    if (!getState().currentUser) return false;
    try {
      return (await api.get(accountHeartbeatURL(chatId))).status;
    } catch (failure) {
      return failure instanceof ApiResponse ? failure.status : undefined;
    }
  };
