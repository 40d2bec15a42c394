/*
 * Posts a new password together with the token that permits it, handing the request to the store
 * as a promise inside the action, and offers the plain action that resets that request.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { setNewPasswordURL } from '@/core/http/apiURLs';
import type { ActionResult, Thunk } from '@/core/store/actions';

type NewPassword = {
  email: string;
  newPassword: string;
  confirmationPassword: string;
  /** The token comes from the link in the password-reset e-mail. */
  token: string;
};

export const setNewPassword =
  ({ email, newPassword, confirmationPassword, token }: NewPassword): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) => {
    // Only the two passwords are renamed for the server: newPassword goes out as password, and
    // confirmationPassword as password_confirmation.
    const body = { email, password: newPassword, password_confirmation: confirmationPassword, token };
    return dispatch({
      type: actionTypes.SET_NEW_PASSWORD_REQUEST,
      promise: api.post(setNewPasswordURL, body).then(({ json }) => json?.data),
    });
  };

export const resetSetNewPasswordRequest = () => ({ type: actionTypes.RESET_SET_NEW_PASSWORD_REQUEST });
