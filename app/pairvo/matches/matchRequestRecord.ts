import { isForbidden } from '@/core/http/ApiResponse';
import { isRequestNotFound } from '@/core/store/missingRecords';
import { recordKey } from '@/core/store/newerInStore';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';

export const matchRequestKey = (matchID: number) => recordKey('matchRequest', matchID);

/** An answer to a request fails with these when the request was withdrawn, blocked or answered on another device. */
export const wasAnswered = (failure: unknown) => isRequestNotFound(failure) || isForbidden(failure);

export const isMatchRequestRecord = (value: unknown): value is MatchRequestRecord => {
  const { id, requester_user_id, receiver_user_id } = (value ?? {}) as Partial<MatchRequestRecord>;
  return (
    typeof id === 'number' && typeof requester_user_id === 'string' && typeof receiver_user_id === 'string'
  );
};

export const parseMatchRequests = (data: unknown) =>
  Array.isArray(data) ? data.filter(isMatchRequestRecord) : [];
