/*
 * Loads the data behind the main screens, reads the minimum versions and sends the heartbeat
 * request. The refresh wraps a chain of other features' actions in one asynchronous action, whose
 * request state then serves as the lock against a second refresh. The heartbeat takes another
 * path: it dispatches nothing and turns each outcome into a plain value, by which its caller
 * decides whether to go on.
 */
import { fetchAccountSettings } from '@/accounts/privacy/accountSettingsActions';
import { refreshCurrentUser } from '@/accounts/session/userActions';
import { fetchCategories } from '@/catalogue/categories/categoriesActions';
import { fetchFavoriteItems, fetchItems } from '@/catalogue/itemsStore/itemsActions';
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { remoteDataLoading } from '@/core/edition/appConfig';
import { ApiResponse } from '@/core/http/ApiResponse';
import { accountHeartbeatURL, minimumVersionsURL } from '@/core/http/apiURLs';
import type { AuthenticatedApiClient } from '@/core/http/AuthenticatedApiClient';
import { parseOptionalString } from '@/core/serialization/serializationHelpers';
import type { ActionResult, Dispatch, Thunk } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { fetchUserCheckedInVenue } from '@/item_detail/checkIn/checkInActions';
import { fetchNotifications } from '@/notifications/inbox/notificationsActions';

import { connectionAttempt } from '../start/connectToServer';
import type { appDataReducers } from './appDataReducers';

/**
 * Merges these types into the shared list of actions, so that dispatching them and reading their
 * payloads is checked by the compiler.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_APP_DATA: Async;
    FETCH_MINIMUM_VERSIONS: Async<MinimumVersions>;
    ACCEPT_MINIMUM_AGE_VERIFICATION: Plain;
  }
}

/** Runs the steps in sequence. Each reports its own failure, and the next runs regardless. */
const loadAppData = async (dispatch: Dispatch, isSignedIn: boolean) => {
  await dispatch(fetchCategories());
  // With remote data loading the items are not fetched here at all.
  if (!remoteDataLoading) await dispatch(fetchItems());
  // Otherwise the response would lack the queued favourites, and the server would not know this device.
  await connectionAttempt();
  // The flag was read before the first step. A user who signs in while the steps run does not add
  // these four requests to this refresh.
  if (isSignedIn) {
    await dispatch(fetchFavoriteItems());
    await dispatch(fetchUserCheckedInVenue());
    await dispatch(fetchAccountSettings());
    await dispatch(refreshCurrentUser());
  }
  // The result of this last step becomes the result of the whole refresh; those of the earlier
  // steps are dropped.
  return dispatch(fetchNotifications());
};

type State = CurrentUserState & StateOf<typeof appDataReducers>;

/** Refreshes the main screens' data. Does nothing while a refresh is in flight. */
export const fetchAppData =
  (): Thunk<Promise<ActionResult | undefined>, State> => async (dispatch, getState) => {
    const { fetchAppDataRequest, currentUser } = getState();
    // Returns before anything is dispatched, so the running refresh keeps its request state and
    // the caller gets undefined instead of a result.
    if (fetchAppDataRequest.sending) return undefined;
    // The argument is evaluated first, so the loading has already begun when this action reaches
    // the store. That is why the check above has to come before it.
    return dispatch({
      type: actionTypes.FETCH_APP_DATA,
      promise: loadAppData(dispatch, currentUser !== null),
    });
  };

type MinimumVersions = { ios?: string; android?: string };

/**
 * Translates the server's field names into the app's. Both versions are optional, so whoever reads
 * them must cope with a missing one.
 */
const requestMinimumVersions = async (api: AuthenticatedApiClient): Promise<MinimumVersions> => {
  const { ios_minimum_version, android_minimum_version } = (await api.get(minimumVersionsURL)).json.data;
  return {
    ios: parseOptionalString(ios_minimum_version),
    android: parseOptionalString(android_minimum_version),
  };
};

export const fetchMinimumVersions =
  (): Thunk<Promise<ActionResult<MinimumVersions>>> => (dispatch, _getState, api) =>
    dispatch({ type: actionTypes.FETCH_MINIMUM_VERSIONS, promise: requestMinimumVersions(api) });

export const acceptMinimumAgeVerification = () => ({ type: actionTypes.ACCEPT_MINIMUM_AGE_VERIFICATION });

/** Sends one heartbeat. Resolves to the response's status, or to false when nobody is signed in. */
export const notifyWithHeartbeat =
  (chatId?: number | null): Thunk<Promise<number | false | undefined>, CurrentUserState> =>
  async (_dispatch, getState, api) => {
    // Without a user no request is sent. As false is not 204, the heartbeat that called this stops
    // too.
    if (!getState().currentUser) return false;
    try {
      return (await api.get(accountHeartbeatURL(chatId))).status;
    } catch (failure) {
      // A refusal still yields its status, such as 401, while a failure without a response yields
      // undefined. The promise does not reject for a failed request, and either value ends the
      // heartbeat unless it is 204.
      return failure instanceof ApiResponse ? failure.status : undefined;
    }
  };
