import { actionTypes } from '../actionTypes/actionTypes';
import type { AuthenticationToken } from '../http/AuthenticationToken';

export const setCurrentUserToken = (token: AuthenticationToken) => ({
  type: actionTypes.SET_CURRENT_USER_TOKEN,
  payload: token,
});
