/*
 * Builds the actions for three requests: mailing a reset link, setting a new password with that
 * link's token, and changing a password by giving the old one. Each goes through submit, which
 * starts the POST and dispatches its promise under the request's action type, so that a screen can
 * await the result. Each request also has a plain action that resets it.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { changePasswordURL, forgotPasswordURL, setNewPasswordURL } from '@/core/http/apiURLs';
import type { OpenForm } from '@/core/http/OpenForm';
import type { ActionResult, Thunk } from '@/core/store/actions';

/**
 * Declaration merging adds these entries to an interface of another module. The Async ones are
 * dispatched with a promise, the Plain ones with a type alone.
 */
declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FORGOT_PASSWORD_REQUEST: Async;
    RESET_FORGOT_PASSWORD_REQUEST: Plain;
    SET_NEW_PASSWORD_REQUEST: Async;
    RESET_SET_NEW_PASSWORD_REQUEST: Plain;
    CHANGE_PASSWORD_REQUEST: Async;
    RESET_CHANGE_PASSWORD_REQUEST: Plain;
  }
}

type PasswordRequest = 'FORGOT_PASSWORD_REQUEST' | 'SET_NEW_PASSWORD_REQUEST' | 'CHANGE_PASSWORD_REQUEST';

/**
 * The promise resolves to the data part of the JSON body, or to undefined without a body, and a
 * rejected post passes through unchanged. The explicit undefined keeps form in the fourth place
 * that post expects.
 */
const submit =
  (type: PasswordRequest, url: string, body: object, form?: OpenForm): Thunk<Promise<ActionResult>> =>
  (dispatch, _getState, api) =>
    dispatch({ type, promise: api.post(url, body, undefined, form).then(({ json }) => json?.data) });

/** Asks the server to mail a password-reset link. */
export const resetPassword = (email: string, form?: OpenForm) =>
  submit(actionTypes.FORGOT_PASSWORD_REQUEST, forgotPasswordURL, { email, request_source: 'mobile' }, form);

type NewPassword = {
  email: string;
  newPassword: string;
  confirmationPassword: string;
  /** The token comes from the link in the password-reset e-mail. */
  token: string;
};

export const setNewPassword = (
  { email, newPassword, confirmationPassword, token }: NewPassword,
  form?: OpenForm,
) =>
  submit(
    actionTypes.SET_NEW_PASSWORD_REQUEST,
    setNewPasswordURL,
    { email, password: newPassword, password_confirmation: confirmationPassword, token },
    form,
  );

export const changePassword = ({ oldPassword, newPassword }: { oldPassword: string; newPassword: string }) =>
  submit(actionTypes.CHANGE_PASSWORD_REQUEST, changePasswordURL, {
    old_password: oldPassword,
    new_password: newPassword,
  });

export const resetForgotPasswordRequest = () => ({ type: actionTypes.RESET_FORGOT_PASSWORD_REQUEST });
export const resetChangePasswordRequest = () => ({ type: actionTypes.RESET_CHANGE_PASSWORD_REQUEST });
export const resetSetNewPasswordRequest = () => ({ type: actionTypes.RESET_SET_NEW_PASSWORD_REQUEST });
