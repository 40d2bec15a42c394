/*
 * Provides the actions for loading another user's profile and for resetting that request. The
 * thunk resolves with the outcome, which lets the screen tell success, failure and an outdated
 * request apart.
 */
import type { Async, Plain } from '@/core/actionTypes/ActionShapes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { takeLatest } from '@/core/store/takeLatest';

import { type ProfileWithSettings, requestProfile } from './profileApi';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    FETCH_USER_PROFILE: Async<ProfileWithSettings>;
    RESET_FETCH_USER_PROFILE: Plain;
  }
}

/**
 * The request is keyed by user id, so loading one profile doesn't displace the loading of another.
 */
export const fetchUserProfile =
  (userID: string): Thunk<Promise<ActionResult<ProfileWithSettings>>> =>
  (dispatch, _getState, api) =>
    dispatch(
      takeLatest(
        { type: UserProfileActionTypes.FETCH_USER_PROFILE, promise: requestProfile(api, userID) },
        { key: userID },
      ),
    );

export const resetFetchUserProfileRequest = () => ({ type: UserProfileActionTypes.RESET_FETCH_USER_PROFILE });
