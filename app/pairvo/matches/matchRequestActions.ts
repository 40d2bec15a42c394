import { MatchingActionTypes } from '@/core/actionTypes/MatchingActionTypes';
import type { ApiClient } from '@/core/http/ApiClient';
import type { ApiResponse } from '@/core/http/ApiResponse';
import { encodeForm, FORM_HEADERS } from '@/core/http/encodeForm';
import type { ActionResult, Thunk } from '@/core/store/actions';
import { isRequestNotFound } from '@/core/store/missingRecords';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import type { TextKey } from '@/localisation/Translate';
import { cleanCurrentMessage, showFailure, showSuccessMessage } from '@/screen/infoMessageActions';

import type { PairvoState } from '../pairvoReducer';
import { blockPairvoUserUrl, matchRequestUrl, requestURL, unblockPairvoUserUrl } from '../pairvoURLs';
import { currentMatchRequestFor } from './matchSelectors';

type MatchAction = Thunk<Promise<ActionResult>, PairvoState & CurrentUserState & LocaleState>;

type Change = {
  type: string;
  send: (api: ApiClient) => Promise<ApiResponse>;
  meta?: object;
  successKey: TextKey;
  username?: string;
};

/** Sends a change of a match request and reports its outcome in the top banner. */
const changeRequest =
  ({ type, send, meta, successKey, username }: Change): MatchAction =>
  async (dispatch, getState, api) => {
    dispatch(cleanCurrentMessage());
    const result = await dispatch({ type, promise: send(api).then(({ json }) => json), meta });
    if (result.stale) return result;
    if (result.error) {
      const key = isRequestNotFound(result.payload) ? 'request_not_found' : 'generic';
      dispatch(showFailure(result.payload, `pairvo.errors.${key}`));
    } else {
      const t = translatorFor(getCurrentLocale(getState()));
      dispatch(showSuccessMessage('', t(successKey, { username })));
    }
    return result;
  };

export const sendMatchRequestTo = (userID: string) =>
  changeRequest({
    type: MatchingActionTypes.SEND_MATCH_REQUEST,
    send: (api) => api.post(requestURL, encodeForm({ receiver_user_id: userID }), FORM_HEADERS),
    successKey: 'pairvo.messages.request_send_success',
  });

export const updateMatchRequestStatus = (matchID: number, newStatus: 'matched' | 'rejected', username = '') =>
  changeRequest({
    type: MatchingActionTypes.UPDATE_MATCH_REQUEST,
    send: (api) =>
      api.put(matchRequestUrl(matchID), encodeForm({ id: matchID, status: newStatus }), FORM_HEADERS),
    meta: { matchID, newStatus },
    successKey: `pairvo.messages.request_status_${newStatus}`,
    username,
  });

export const cancelMatchRequest = (matchID: number) =>
  changeRequest({
    type: MatchingActionTypes.CANCEL_MATCH_REQUEST,
    send: (api) => api.delete(matchRequestUrl(matchID), undefined, FORM_HEADERS),
    meta: { matchID },
    successKey: 'pairvo.messages.request_cancel_success',
  });

export const unmatchRequest = (matchID: number, isUserDeleted = false) =>
  changeRequest({
    type: MatchingActionTypes.SEND_UNMATCH_REQUEST,
    send: (api) => api.delete(matchRequestUrl(matchID), undefined, FORM_HEADERS),
    meta: { matchID },
    successKey: isUserDeleted
      ? 'pairvo.messages.match_deleted_success'
      : 'pairvo.messages.user_unmatch_success',
  });

export const blockPairvoUser =
  (userID: string, username = '', chatId: number | null = null): MatchAction =>
  (dispatch, getState) =>
    dispatch(
      changeRequest({
        type: MatchingActionTypes.BLOCK_PAIRVO_USER,
        send: (api) => api.put(blockPairvoUserUrl, encodeForm({ receiver_user_id: userID }), FORM_HEADERS),
        meta: { chatId, previousMatchId: currentMatchRequestFor(getState(), { userID })?.id ?? null },
        successKey: 'pairvo.messages.request_status_blocked',
        username,
      }),
    );

export const unblockPairvoUser = (
  matchID: number,
  userID: string,
  username = '',
  chatId: number | null = null,
) =>
  changeRequest({
    type: MatchingActionTypes.UNBLOCK_PAIRVO_USER,
    send: (api) => api.delete(unblockPairvoUserUrl, encodeForm({ receiver_user_id: userID }), FORM_HEADERS),
    meta: { matchID, chatId },
    successKey: 'pairvo.messages.request_status_unblocked',
    username,
  });
