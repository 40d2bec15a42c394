/*
 * Builds the thunks that change how the signed-in user stands with another. Each describes its
 * request, texts and failure rules to `changeRequest`, which dispatches the action, waits for the
 * outcome and shows a banner. Cancelling and rejecting first read the current state, so that they
 * cannot end a match by mistake. After a failure the match is read again if the other side may
 * have been faster, and the stored status before and after decides what the user is told.
 */
import type { Async } from '@/core/actionTypes/ActionShapes';
import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import { type ApiClient, withIdempotencyKey } from '@/core/http/ApiClient';
import { ApiResponse } from '@/core/http/ApiResponse';
import { userProfileURLFor } from '@/core/http/apiURLs';
import { encodeForm, FORM_HEADERS } from '@/core/http/encodeForm';
import type { ActionResult, Dispatch, PromiseAction, Thunk } from '@/core/store/actions';
import { awaitAsUser } from '@/core/store/awaitAsUser';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { takeLatest } from '@/core/store/takeLatest';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import type { TextKey } from '@/localisation/Translate';
import { showFailure, showSuccessMessage } from '@/screen/banners/infoMessageActions';
import { verifyAfterOutage } from '@/screen/banners/verifyAfterOutage';

import type { PairvoState } from '../pairvoReducer';
import { blockPairvoUserUrl, matchRequestUrl, requestURL, unblockPairvoUserUrl } from '../pairvoURLs';
import { isMatchRequestRecord, matchRequestKey, matchWithKey, wasAnswered } from './matchRequestRecord';
import { currentMatchRequestFor } from './matchSelectors';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
    /**
     * An undefined payload is a successful read that found no request between the two users.
     * `previousMatchId` is the record known when the read began, or null.
     */
    FETCH_MATCH_REQUEST: Async<
      MatchRequestRecord | undefined,
      { userID: string; previousMatchId: number | null }
    >;
    SEND_MATCH_REQUEST: Async<unknown, { userID: string }>;
    UPDATE_MATCH_REQUEST: Async<unknown, { matchID: number; newStatus: 'matched' | 'rejected' }>;
    CANCEL_MATCH_REQUEST: Async<unknown, { matchID: number }>;
    SEND_UNMATCH_REQUEST: Async<unknown, { matchID: number }>;
    BLOCK_PAIRVO_USER: Async<
      unknown,
      { userID: string; chatId: number | null; previousMatchId: number | null }
    >;
    UNBLOCK_PAIRVO_USER: Async<unknown, { matchID: number; chatId: number | null }>;
  }
}

type MatchAction = Thunk<Promise<ActionResult>, PairvoState & CurrentUserState & LocaleState>;

type ChangeType =
  | 'SEND_MATCH_REQUEST'
  | 'UPDATE_MATCH_REQUEST'
  | 'CANCEL_MATCH_REQUEST'
  | 'SEND_UNMATCH_REQUEST'
  | 'BLOCK_PAIRVO_USER'
  | 'UNBLOCK_PAIRVO_USER';

type Change = {
  /** The other user, unless their account is gone. */
  userID: string | undefined;
  /**
   * A factory, because making the promise already starts the request. The mapped type yields one
   * PromiseAction for each change type, so a type cannot be paired with the meta of another.
   */
  request: (api: ApiClient, dispatch: Dispatch) => { [Type in ChangeType]: PromiseAction<Type> }[ChangeType];
  successKey: TextKey;
  /** Says whether the response brings the change, and not what stood before. */
  isChanged?: (response: unknown) => boolean;
  username?: string;
  /** Says which failures mean that the request is no longer there to be changed. */
  isGone?: (failure: unknown) => boolean;
};

const readJSON = ({ json }: ApiResponse): unknown => json;

const requestMatchWith = (api: ApiClient, userID: string) =>
  api.get(userProfileURLFor(userID)).then(({ json }) => {
    // The request comes as part of the other user's profile. A missing or malformed one becomes
    // undefined and not a failure, so `{ data: {} }` reads as no request.
    const request: unknown = json.data.pairvo_request;
    return isMatchRequestRecord(request) ? request : undefined;
  });

/** Reads how the signed-in user stands with another, who may have answered, withdrawn or ended the match meanwhile. */
export const fetchMatchRequestWith =
  (
    userID: string,
  ): Thunk<Promise<ActionResult<MatchRequestRecord | undefined>>, PairvoState & CurrentUserState> =>
  (dispatch, getState, api) => {
    // Taken before the read starts, so that the meta names the record that stood then, even if the
    // store changes while the response is on its way.
    const previousMatchId = currentMatchRequestFor(getState(), { userID })?.id ?? null;
    return dispatch(
      takeLatest(
        {
          type: MatchingActionTypes.FETCH_MATCH_REQUEST,
          promise: requestMatchWith(api, userID),
          meta: { userID, previousMatchId },
        },
        { key: userID },
      ),
    );
  };

/** The status in the body says whether the request is gone. Only a response without JSON is judged by its HTTP status. */
const removeRequest = (api: ApiClient, url: string) =>
  api.delete(url, undefined, FORM_HEADERS).then(readJSON, (failure: unknown) => {
    // A failure with a JSON body is replaced by that body, so callers judge `{ status: 403 }` by
    // its own status. A network error is no ApiResponse and passes unchanged.
    throw (failure instanceof ApiResponse && failure.json) || failure;
  });

/** A server may take the end of a request that was accepted meanwhile for the end of the match, so this looks first. */
const ensurePending =
  (userID: string): Thunk<Promise<void>> =>
  async (dispatch, _getState, api) => {
    const { error, stale, payload } = await dispatch(awaitAsUser(requestMatchWith(api, userID)));
    // Throwing keeps the write chained behind this check from being sent. That holds for a stale
    // result too, even if the read itself succeeded, because the user it was made for is no longer
    // the one signed in.
    if (error || stale) throw payload;
    // A request without a status counts as pending, and no request at all passes, which leaves the
    // decision to the server. For 'matched' this throws a failure that `wasAnswered` accepts, so
    // `changeRequest` reads the match again and shows it.
    if (payload && (payload.status ?? 'pending') !== 'pending') throw { status: 403 };
  };

/** Sends a change of a match request and reports its outcome in the top banner. */
const changeRequest =
  ({
    userID,
    request,
    successKey,
    isChanged = () => true,
    username,
    isGone = isRequestNotFound,
  }: Change): MatchAction =>
  async (dispatch, getState, api) => {
    const action = request(api, dispatch);
    // Cancelling request 5 with user '2' names both the request and the pair. Without a user only
    // the action's own keys remain.
    const changes = [...(action.changes ?? []), ...(userID ? [matchWithKey(userID)] : [])];
    const getStatus = () => currentMatchRequestFor(getState(), { userID })?.status;
    // Has to be read before the dispatch, since the check after an outage compares with it.
    // Undefined before and 'pending' after shows that a request arrived although its response was
    // lost.
    const formerStatus = getStatus();
    const result = await dispatch({ ...action, changes });
    if (result.stale) return result;
    const t = translatorFor(getCurrentLocale(getState()));
    if (!result.error) {
      // A response that brings no change stays without a banner, but still counts as a success for
      // the caller.
      if (isChanged(result.payload)) dispatch(showSuccessMessage('', t(successKey, { username })));
      return result;
    }

    let key: TextKey = isGone(result.payload) ? 'pairvo.errors.request_not_found' : 'pairvo.errors.generic';
    if (userID) {
      const readMatch = () => dispatch(fetchMatchRequestWith(userID));
      // Not awaited, so that the failure shows at once. It is taken back later if the status turns
      // out to have changed.
      void dispatch(verifyAfterOutage(result, readMatch, () => getStatus() !== formerStatus));
      // The other user or another device was faster, and the buttons have to show what stands now.
      const latest = wasAnswered(result.payload) ? await readMatch() : undefined;
      const status = latest && !latest.error ? latest.payload?.status : undefined;
      // The banner tells of the match, but the returned result is still the failure, so a caller
      // does not take the cancellation or rejection for done.
      if (status === 'matched') {
        dispatch(showSuccessMessage('', t('pairvo.messages.request_status_matched')));
        return result;
      }
      if (status === 'blocked') key = 'pairvo.user_is_blocked';
    }
    dispatch(showFailure(result.payload, key));
    return result;
  };

/**
 * The success banner depends on the record in the response. For user '2', a pending request with
 * receiver '2' shows it, while one with receiver 'me' or status 'matched' does not. A response
 * that is no such record counts as sent.
 */
export const sendMatchRequestTo = (userID: string) =>
  changeRequest({
    userID,
    request: (api) => ({
      type: MatchingActionTypes.SEND_MATCH_REQUEST,
      // Each press gets a key of its own: the server keeps one request for two people, and the last may have been refused.
      promise: api
        .post(requestURL, encodeForm({ receiver_user_id: userID }), withIdempotencyKey(FORM_HEADERS))
        .then(readJSON),
      meta: { userID },
    }),
    successKey: 'pairvo.messages.request_send_success',
    // Who asks somebody that has just asked them gets that request, and has sent none.
    isChanged: (match) =>
      !isMatchRequestRecord(match) ||
      (match.receiver_user_id === userID && (match.status ?? 'pending') === 'pending'),
  });

/**
 * Only a rejection checks first that the request is pending, because it could otherwise end a
 * match. An acceptance goes out at once. A 403 counts as a missing request here, as does a 404.
 */
export const updateMatchRequestStatus = (
  matchID: number,
  newStatus: 'matched' | 'rejected',
  userID: string,
  username = '',
) => {
  // A function, so that the PUT of a rejection starts only after the check has passed.
  const answer = (api: ApiClient) =>
    api.put(matchRequestUrl(matchID), encodeForm({ id: matchID, status: newStatus }), FORM_HEADERS);
  return changeRequest({
    userID,
    request: (api, dispatch) => ({
      type: MatchingActionTypes.UPDATE_MATCH_REQUEST,
      promise: (newStatus === 'rejected'
        ? dispatch(ensurePending(userID)).then(() => answer(api))
        : answer(api)
      ).then(readJSON),
      meta: { matchID, newStatus },
      changes: [matchRequestKey(matchID)],
    }),
    successKey: `pairvo.messages.request_status_${newStatus}`,
    username,
    isGone: wasAnswered,
  });
};

/**
 * Sends the same DELETE as `unmatchRequest`, but only after the pending check and with
 * `status=pending` in the URL.
 */
export const cancelMatchRequest = (matchID: number, userID: string) =>
  changeRequest({
    userID,
    request: (api, dispatch) => ({
      type: MatchingActionTypes.CANCEL_MATCH_REQUEST,
      promise: dispatch(ensurePending(userID)).then(() =>
        removeRequest(api, `${matchRequestUrl(matchID)}?status=pending`),
      ),
      meta: { matchID },
      changes: [matchRequestKey(matchID)],
    }),
    successKey: 'pairvo.messages.request_cancel_success',
    isGone: wasAnswered,
  });

/**
 * Needs no pending check, since ending the match is the purpose. Without a `userID`, as when the
 * other account is gone, the match cannot be read again after a failure, and the success text
 * speaks of a deleted match.
 */
export const unmatchRequest = (matchID: number, userID?: string) =>
  changeRequest({
    userID,
    request: (api) => ({
      type: MatchingActionTypes.SEND_UNMATCH_REQUEST,
      promise: removeRequest(api, matchRequestUrl(matchID)),
      meta: { matchID },
      changes: [matchRequestKey(matchID)],
    }),
    successKey: userID ? 'pairvo.messages.user_unmatch_success' : 'pairvo.messages.match_deleted_success',
  });

export const blockPairvoUser =
  (userID: string, username = '', chatId: number | null = null): MatchAction =>
  (dispatch, getState) => {
    // Blocking also works without an earlier request. Then this is null, and the only key named is
    // the one for the pair, which `changeRequest` adds.
    const previousMatchId = currentMatchRequestFor(getState(), { userID })?.id ?? null;
    return dispatch(
      changeRequest({
        userID,
        request: (api) => ({
          type: MatchingActionTypes.BLOCK_PAIRVO_USER,
          promise: api
            .put(blockPairvoUserUrl, encodeForm({ receiver_user_id: userID }), FORM_HEADERS)
            .then(readJSON),
          meta: { userID, chatId, previousMatchId },
          changes: previousMatchId === null ? [] : [matchRequestKey(previousMatchId)],
        }),
        successKey: 'pairvo.messages.request_status_blocked',
        username,
      }),
    );
  };

/**
 * The server is told the user, while the meta carries `matchID`, under which
 * `isChangingMatchRequest` looks up whether an unblocking is under way.
 */
export const unblockPairvoUser = (
  matchID: number,
  userID: string,
  username = '',
  chatId: number | null = null,
) =>
  changeRequest({
    userID,
    request: (api) => ({
      type: MatchingActionTypes.UNBLOCK_PAIRVO_USER,
      promise: api
        .delete(unblockPairvoUserUrl, encodeForm({ receiver_user_id: userID }), FORM_HEADERS)
        .then(readJSON),
      meta: { matchID, chatId },
      changes: [matchRequestKey(matchID)],
    }),
    successKey: 'pairvo.messages.request_status_unblocked',
    username,
  });
