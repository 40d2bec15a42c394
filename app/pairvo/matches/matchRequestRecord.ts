import { failedWithStatus } from '@/core/store/missingRecords';
import { recordKey } from '@/core/store/newerInStore';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';

export const matchRequestKey = (matchID: number) => recordKey('matchRequest', matchID);

/** Whatever changes how the signed-in user stands with somebody names this, also when there is no request yet. */
export const matchWithKey = (userID: string) => recordKey('matchWith', userID);

/** These failures mean that a request was withdrawn, blocked or answered before it could be answered or cancelled. */
export const wasAnswered = (failure: unknown) => failedWithStatus(failure, 403, 404);

export const isMatchRequestRecord = (value: unknown): value is MatchRequestRecord => {
  const { id, requester_user_id, receiver_user_id } = (value ?? {}) as Partial<MatchRequestRecord>;
  return (
    typeof id === 'number' && typeof requester_user_id === 'string' && typeof receiver_user_id === 'string'
  );
};

export const parseMatchRequests = (data: unknown) =>
  Array.isArray(data) ? data.filter(isMatchRequestRecord) : [];
