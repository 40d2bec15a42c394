import type { Async } from '@/core/actionTypes/ActionShapes';
import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import { type ApiClient, withIdempotencyKey } from '@/core/http/ApiClient';
import { ApiResponse } from '@/core/http/ApiResponse';
import { encodeForm, FORM_HEADERS } from '@/core/http/encodeForm';
import type { ActionResult, PromiseAction, Thunk } from '@/core/store/actions';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { readAfterOutage } from '@/core/store/readAfterOutage';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import type { TextKey } from '@/localisation/Translate';
import { cleanCurrentMessage, showFailure, showSuccessMessage } from '@/screen/infoMessageActions';

import type { PairvoState } from '../pairvoReducer';
import { blockPairvoUserUrl, matchRequestUrl, requestURL, unblockPairvoUserUrl } from '../pairvoURLs';
import { fetchMatchesListPage } from './matchListActions';
import { matchRequestKey, wasAnswered } from './matchRequestRecord';
import { MATCH_SECTION } from './matchSections';
import { currentMatchRequestFor } from './matchSelectors';

declare module '@/core/actionTypes/ActionShapes' {
  interface ActionShapes {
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
  request: (api: ApiClient) => { [Type in ChangeType]: PromiseAction<Type> }[ChangeType];
  successKey: TextKey;
  username?: string;
  /** Says which failures mean that the request is no longer there to be changed. */
  isGone?: (failure: unknown) => boolean;
};

const readJSON = ({ json }: ApiResponse): unknown => json;

/** The status in the body says whether the request is gone. Only a response without JSON is judged by its HTTP status. */
const removeRequest = (api: ApiClient, matchID: number) =>
  api.delete(matchRequestUrl(matchID), undefined, FORM_HEADERS).then(readJSON, (failure: unknown) => {
    throw (failure instanceof ApiResponse && failure.json) || failure;
  });

/** Sends a change of a match request and reports its outcome in the top banner. */
const changeRequest =
  ({ request, successKey, username, isGone = isRequestNotFound }: Change): MatchAction =>
  async (dispatch, getState, api) => {
    dispatch(cleanCurrentMessage());
    const result = await dispatch(request(api));
    if (result.stale) return result;
    if (result.error) {
      const key = isGone(result.payload) ? 'request_not_found' : 'generic';
      dispatch(showFailure(result.payload, `pairvo.errors.${key}`));
    } else {
      const t = translatorFor(getCurrentLocale(getState()));
      dispatch(showSuccessMessage('', t(successKey, { username })));
    }
    return result;
  };

export const sendMatchRequestTo = (userID: string) =>
  changeRequest({
    request: (api) => ({
      type: MatchingActionTypes.SEND_MATCH_REQUEST,
      // Each press gets a key of its own: the server keeps one request for two people, and the last may have been refused.
      promise: api
        .post(requestURL, encodeForm({ receiver_user_id: userID }), withIdempotencyKey(FORM_HEADERS))
        .then(readJSON),
      meta: { userID },
    }),
    successKey: 'pairvo.messages.request_send_success',
  });

export const updateMatchRequestStatus =
  (matchID: number, newStatus: 'matched' | 'rejected', username = ''): MatchAction =>
  async (dispatch) => {
    const result = await dispatch(
      changeRequest({
        request: (api) => ({
          type: MatchingActionTypes.UPDATE_MATCH_REQUEST,
          promise: api
            .put(matchRequestUrl(matchID), encodeForm({ id: matchID, status: newStatus }), FORM_HEADERS)
            .then(readJSON),
          meta: { matchID, newStatus },
          changes: [matchRequestKey(matchID)],
        }),
        successKey: `pairvo.messages.request_status_${newStatus}`,
        username,
        isGone: wasAnswered,
      }),
    );
    // Another device may have accepted it, or this one without hearing of it.
    const readMatches = () => dispatch(fetchMatchesListPage({ type: MATCH_SECTION.myMatches }));
    if (wasAnswered(result.payload)) void readMatches();
    void readAfterOutage(result, readMatches);
    return result;
  };

export const cancelMatchRequest = (matchID: number) =>
  changeRequest({
    request: (api) => ({
      type: MatchingActionTypes.CANCEL_MATCH_REQUEST,
      promise: removeRequest(api, matchID),
      meta: { matchID },
      changes: [matchRequestKey(matchID)],
    }),
    successKey: 'pairvo.messages.request_cancel_success',
  });

export const unmatchRequest = (matchID: number, isUserDeleted = false) =>
  changeRequest({
    request: (api) => ({
      type: MatchingActionTypes.SEND_UNMATCH_REQUEST,
      promise: removeRequest(api, matchID),
      meta: { matchID },
      changes: [matchRequestKey(matchID)],
    }),
    successKey: isUserDeleted
      ? 'pairvo.messages.match_deleted_success'
      : 'pairvo.messages.user_unmatch_success',
  });

export const blockPairvoUser =
  (userID: string, username = '', chatId: number | null = null): MatchAction =>
  (dispatch, getState) => {
    const previousMatchId = currentMatchRequestFor(getState(), { userID })?.id ?? null;
    return dispatch(
      changeRequest({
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

export const unblockPairvoUser = (
  matchID: number,
  userID: string,
  username = '',
  chatId: number | null = null,
) =>
  changeRequest({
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
