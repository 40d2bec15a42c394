import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { fieldsOf } from '@/core/serialization/serializationHelpers';
import type { Action, AnyAction } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';

import type { ProfileWithSettings } from './profileApi';

type Profile = ProfileWithSettings | null;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Immutable's `mergeDeep` concatenates arrays, which would repeat the files of a chat's last message. */
const mergeObjects = (old: unknown, update: unknown): unknown => {
  if (!isObject(old) || !isObject(update)) return update;
  const merged = Object.entries(update).map(([key, value]) => [key, mergeObjects(old[key], value)]);
  return { ...old, ...Object.fromEntries(merged) };
};

/** A match list can be open above the profile, and its rows change the requests of other people. */
const concernsSomeoneElse = ({ id }: ProfileWithSettings, request?: Partial<MatchRequestRecord>) =>
  request?.receiver_user_id !== undefined &&
  request.requester_user_id !== undefined &&
  ![request.receiver_user_id, request.requester_user_id].includes(id);

const followMatchRequest = (
  profile: Profile,
  { phase, payload }: AnyAction,
  outcome: 'changed' | 'removed',
) => {
  const isGone = phase === 'failure' && isRequestNotFound(payload);
  if (!profile || !(isGone || phase === 'success') || concernsSomeoneElse(profile, fieldsOf(payload)))
    return profile;
  const request = isGone || outcome === 'removed' ? null : mergeObjects(profile.pairvo_request, payload);
  return { ...profile, pairvo_request: request as MatchRequestRecord | null };
};

/** Holds the profile that was fetched last. */
const userProfile = (state: Profile = null, action: Action): Profile => {
  switch (action.type) {
    case UserProfileActionTypes.FETCH_USER_PROFILE:
      return handleSuccess(state, action, (_, profile) => profile);
    case MatchingActionTypes.SEND_MATCH_REQUEST:
    case MatchingActionTypes.UPDATE_MATCH_REQUEST:
    case MatchingActionTypes.BLOCK_PAIRVO_USER:
      return followMatchRequest(state, action, 'changed');
    case MatchingActionTypes.UNBLOCK_PAIRVO_USER:
    case MatchingActionTypes.CANCEL_MATCH_REQUEST:
    case MatchingActionTypes.SEND_UNMATCH_REQUEST:
      return followMatchRequest(state, action, 'removed');
    default:
      return state;
  }
};

export const profileReducers = {
  userProfile: clearedAtLogout(userProfile),
  fetchUserProfileRequest: makeAsyncActionReducer(UserProfileActionTypes.FETCH_USER_PROFILE),
};
