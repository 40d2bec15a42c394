/*
 * Tracks the four social requests separately and remembers the Apple user's name. A successful
 * Apple login replaces the name only if its payload has one, so a later sign-in without a name
 * doesn't erase it.
 */
import { actionTypes } from '@/core/actionTypes/actionTypes';
import type { Action } from '@/core/store/actions';
import type { StateOf } from '@/core/store/featureState';
import { keptAtLogout } from '@/core/store/keptAtLogout';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';

import type { SocialUser } from './SocialProvider';

/** The name survives a logout, because Apple never sends it a second time. */
const appleUser = (state: SocialUser | null = null, action: Action): SocialUser | null =>
  action.type === actionTypes.APPLE_LOGIN_REQUEST
    ? handleSuccess(state, action, (former, user) => user ?? former)
    : state;

/**
 * Only the name is wrapped to survive a logout. Its key is also read by appleLogin and listed as
 * persisted in the accounts feature, so a rename must reach all three.
 */
export const socialReducers = {
  appleUser: keptAtLogout(appleUser),
  appleLoginRequest: makeAsyncActionReducer(actionTypes.APPLE_LOGIN_REQUEST),
  facebookLoginRequest: makeAsyncActionReducer(actionTypes.FACEBOOK_LOGIN_REQUEST),
  socialLoginRequest: makeAsyncActionReducer(actionTypes.SOCIAL_LOGIN_REQUEST),
  socialSigninRequest: makeAsyncActionReducer(actionTypes.SOCIAL_SIGNIN_REQUEST),
};

export type SocialState = StateOf<typeof socialReducers>;
