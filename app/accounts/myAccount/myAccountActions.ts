import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { DeviceAssociation } from '@/core/devices/DeviceAssociation';
import { editAccountURL, userInformationURL } from '@/core/http/apiURLs';
import { withResponseTimeout } from '@/core/http/transportFailure';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { awaitAsUser } from '@/core/store/awaitAsUser';
import { readAfterOutage } from '@/core/store/readAfterOutage';
import { CURRENT_USER } from '@/core/user/currentUserReducers';
import { withdrawError } from '@/screen/banners/infoMessageActions';

import { freeDeviceFromUser } from '../session/freeDeviceFromUser';
import { parseUser } from '../session/parseUser';
import { clearSession } from '../session/sessionActions';
import { refreshCurrentUser, reloadCurrentUser, updateCurrentUser } from '../session/userActions';
import { type AccountEdit, serializeAccountEdit } from './AccountEdit';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    EDIT_ACCOUNT_REQUEST: Async<void>;
    RESET_EDIT_ACCOUNT_REQUEST: Plain;
    DELETE_ACCOUNT_REQUEST: Async<void>;
  }
}

export const editAccount =
  (edit: AccountEdit): Thunk<Promise<ActionResult>> =>
  async (dispatch, _getState, api) => {
    const save = async () => {
      const response = await api.post(editAccountURL, serializeAccountEdit(edit), {
        'Content-Type': 'multipart/form-data',
      });
      // The edit is stored, so a failed reload is no failure of the edit. The response brings the new values too, which
      // the next edit would otherwise overwrite with the old ones.
      await withResponseTimeout(dispatch(reloadCurrentUser()))
        .catch(() => dispatch(updateCurrentUser(parseUser(response.json?.data))))
        .catch(() => undefined);
    };
    const result = await dispatch({
      type: actionTypes.EDIT_ACCOUNT_REQUEST,
      promise: save(),
      changes: [CURRENT_USER],
    });
    void dispatch(readAfterOutage(result, () => dispatch(refreshCurrentUser())));
    return result;
  };

export const resetEditAccountRequest = () => ({ type: actionTypes.RESET_EDIT_ACCOUNT_REQUEST });

export const deleteUser = (): Thunk<Promise<ActionResult>> => (dispatch, _getState, api) => {
  const remove = async () => {
    // The deletion ends the token that this request needs.
    const freed = await dispatch(awaitAsUser(freeDeviceFromUser(api)));
    if (freed.stale) return;
    if (freed.error) throw freed.payload;
    const deleted = await dispatch(awaitAsUser(api.delete(userInformationURL)));
    if (deleted.stale) {
      // A read that overtook the response has ended the session, and nobody can log in again as the banner asks.
      if (!deleted.error) dispatch(withdrawError('general_errors_session_expired'));
      return;
    }
    if (deleted.error) {
      // The user stays signed in, and must keep getting their notifications.
      new DeviceAssociation(api).associate().catch(() => undefined);
      throw deleted.payload;
    }
    await dispatch(clearSession());
  };
  return dispatch({ type: actionTypes.DELETE_ACCOUNT_REQUEST, promise: remove() });
};
