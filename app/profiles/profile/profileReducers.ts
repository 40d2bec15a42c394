/*
 * Holds the profiles that were opened, each with the viewer's match request inside it, and the
 * state of the latest profile fetch. Loading a profile stores it whole. The matching actions then
 * change or remove the request within profiles already stored, without adding any, so an open
 * profile follows what happens in chats and match lists.
 */
import { Map } from 'immutable';

import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import { UserProfileActionTypes } from '@/core/actionTypes/UserProfileActionTypes';
import { trustySet } from '@/core/collections/collectionHelpers';
import { fieldsOf } from '@/core/serialization/serializationHelpers';
import type { Action, AnyAction } from '@/core/store/actions';
import { clearedAtLogout } from '@/core/store/clearedAtLogout';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { isNewerInStore } from '@/core/store/newerInStore';
import { handleSuccess, makeAsyncActionReducer } from '@/core/store/requestState';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';
import { matchWithKey } from '@/pairvo/matches/matchRequestRecord';

import type { ProfileWithSettings } from './profileApi';

type Profiles = Map<string, ProfileWithSettings>;

const isObject = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Immutable's `mergeDeep` concatenates arrays, which would repeat the files of a chat's last message. */
const mergeObjects = (old: unknown, update: unknown): unknown => {
  // Arrays, null and plain values replace the old value whole. Merging { status: 5, files: [1] }
  // into { id: 9, files: [1] } gives { id: 9, files: [1], status: 5 }.
  if (!isObject(old) || !isObject(update)) return update;
  const merged = Object.entries(update).map(([key, value]) => [key, mergeObjects(old[key], value)]);
  return { ...old, ...Object.fromEntries(merged) };
};

/** An action names the two users of a request, its id, or both. */
const isAbout = ({ payload, meta }: AnyAction, { id, pairvo_request }: ProfileWithSettings) => {
  const { id: requestID, requester_user_id, receiver_user_id } = fieldsOf(payload);
  const { matchID, previousMatchId } = fieldsOf(meta);
  // A profile without a request can match by user id alone, which is how a newly sent request
  // reaches it: one from user 1 to user 2 concerns profile 2. Answers that carry just a request id
  // need a stored request to compare with.
  return (
    [requester_user_id, receiver_user_id].includes(id) ||
    (!!pairvo_request && [requestID, matchID, previousMatchId].includes(pairvo_request.id))
  );
};

/** Several profiles can be open, and match lists above them, whose rows change the requests of yet other people. */
const followMatchRequest = (profiles: Profiles, action: AnyAction, outcome: 'changed' | 'removed') => {
  const { phase, payload } = action;
  // A request that the server can't find is treated as removed, even if the action meant to change
  // it. Other failures leave the profiles as they are.
  const isGone = phase === 'failure' && isRequestNotFound(payload);
  if (!isGone && phase !== 'success') return profiles;
  return profiles.map((profile) => {
    if (!isAbout(action, profile)) return profile;
    // When the profile had no request, the merge returns the payload itself.
    const request = isGone || outcome === 'removed' ? null : mergeObjects(profile.pairvo_request, payload);
    return { ...profile, pairvo_request: request as MatchRequestRecord | null };
  });
};

/**
 * The user id comes from `meta`, because a payload of null, meaning that there is no match, names
 * nobody. The answer replaces the stored request instead of being merged into it.
 */
const withLatestRequest = (profiles: Profiles, action: Action<'FETCH_MATCH_REQUEST'>) => {
  const { userID } = action.meta;
  const profile = profiles.get(userID);
  // A response older than a change already in the store must not undo that change, and one for a
  // profile that isn't stored has nowhere to go.
  if (action.phase !== 'success' || !profile || isNewerInStore(action, matchWithKey(userID))) return profiles;
  return trustySet(profiles, userID, { ...profile, pairvo_request: action.payload ?? null });
};

/** Holds the other users' profiles that were opened, by user id. */
const userProfiles = (state: Profiles = Map(), action: Action): Profiles => {
  switch (action.type) {
    case UserProfileActionTypes.FETCH_USER_PROFILE:
      return handleSuccess(state, action, (profiles, profile) => profiles.set(profile.id, profile));
    case MatchingActionTypes.FETCH_MATCH_REQUEST:
      return withLatestRequest(state, action);
    case MatchingActionTypes.SEND_MATCH_REQUEST:
    case MatchingActionTypes.UPDATE_MATCH_REQUEST:
    case MatchingActionTypes.BLOCK_PAIRVO_USER:
      return followMatchRequest(state, action, 'changed');
    // These drop the request whatever the payload holds. A successful cancellation may return the
    // full request, and the profile still ends up with null.
    case MatchingActionTypes.UNBLOCK_PAIRVO_USER:
    case MatchingActionTypes.CANCEL_MATCH_REQUEST:
    case MatchingActionTypes.SEND_UNMATCH_REQUEST:
      return followMatchRequest(state, action, 'removed');
    default:
      return state;
  }
};

export const profileReducers = {
  userProfiles: clearedAtLogout(userProfiles),
  fetchUserProfileRequest: makeAsyncActionReducer(UserProfileActionTypes.FETCH_USER_PROFILE),
};
