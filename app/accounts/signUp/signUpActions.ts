/*
 * Builds the thunks that create an account, activate it with a code and have an activation code
 * sent, plus plain actions that reset each request. Creating an account chains two steps: the
 * token request submits the form, and the token it yields loads the user, who becomes the payload.
 * Each thunk gives its promise to dispatch under one action type, and the sign-up reducers are
 * made for those same types.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { activateAccountURL, createAccountURL, sendActivationCodeURL } from '@/core/http/apiURLs';
import type { OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Thunk } from '@/core/store/actions';
import type { CurrentUserRecord } from '@/core/user/CurrentUserRecord';

import { requestToken } from '../session/requestToken';
import { fetchCurrentUser } from '../session/userActions';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    CREATE_ACCOUNT_REQUEST: Async<CurrentUserRecord | null>;
    RESET_CREATE_ACCOUNT_REQUEST: Plain;
    ACTIVATE_ACCOUNT_REQUEST: Async;
    RESET_ACTIVATE_ACCOUNT_REQUEST: Plain;
    SEND_ACTIVATION_CODE_REQUEST: Async;
    RESET_SEND_ACTIVATION_CODE_REQUEST: Plain;
  }
}

type NewAccount = {
  firstName: string;
  lastName: string;
  username: string;
  email: string;
  password: string;
  phone: string;
  /** This is undefined in an edition that doesn't ask. */
  acceptReceiveInfo?: boolean;
  /** This is the `value` of an `AccountType`. */
  accountType: string;
};

/** The payload is null when the account was created but its user could not be loaded, so nobody is signed in. */
export const createAccount =
  (account: NewAccount, form?: OpenForm): Thunk<Promise<ActionResult<CurrentUserRecord | null>>> =>
  (dispatch, _getState, api) => {
    // An edition that doesn't ask about campaigns leaves that value undefined here, so no answer
    // is made up on the user's behalf.
    const body = {
      first_name: account.firstName,
      last_name: account.lastName,
      username: account.username,
      password: account.password,
      phone: account.phone,
      email: account.email,
      commercial_campaigns_subscribtion: account.acceptReceiveInfo,
      role_slug: account.accountType,
    };
    // The catch sits inside the then, so it covers only the loading of the user. A refused account
    // still rejects the promise and reaches the form as a failure, while a failed load becomes
    // null, because the account exists by then and submitting the form again would be wrong.
    return dispatch({
      type: actionTypes.CREATE_ACCOUNT_REQUEST,
      promise: requestToken(api, createAccountURL, body, 'CREATE_ACCOUNT', form).then((token) =>
        dispatch(fetchCurrentUser(token, true, form?.discarded)).catch(() => null),
      ),
    });
  };

/**
 * The code is sent as given, without a check here. A response without a JSON body gives an
 * undefined payload instead of an exception.
 */
export const activateAccount =
  (code: string): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch({
      type: actionTypes.ACTIVATE_ACCOUNT_REQUEST,
      promise: api.post(activateAccountURL, { activation_code: code }).then(({ json }) => json?.data),
    });

export const sendActivationCode = (): Thunk<Promise<ActionResult>> => (dispatch, _getState, api) =>
  dispatch({
    type: actionTypes.SEND_ACTIVATION_CODE_REQUEST,
    promise: api.get(sendActivationCodeURL).then(({ json }) => json?.data),
  });

export const resetCreateAccountRequest = () => ({ type: actionTypes.RESET_CREATE_ACCOUNT_REQUEST });
export const resetActivateAccountRequest = () => ({ type: actionTypes.RESET_ACTIVATE_ACCOUNT_REQUEST });
export const resetSendActivationCodeRequest = () => ({
  type: actionTypes.RESET_SEND_ACTIVATION_CODE_REQUEST,
});
