import { recordKey } from '@/core/store/newerInStore';
import type { MatchRequestRecord } from '@/core/user/MatchRequest';

export const matchRequestKey = (matchID: number) => recordKey('matchRequest', matchID);

export const isMatchRequestRecord = (value: unknown): value is MatchRequestRecord => {
  const { id, requester_user_id, receiver_user_id } = (value ?? {}) as Partial<MatchRequestRecord>;
  return (
    typeof id === 'number' && typeof requester_user_id === 'string' && typeof receiver_user_id === 'string'
  );
};

export const parseMatchRequests = (data: unknown) =>
  Array.isArray(data) ? data.filter(isMatchRequestRecord) : [];
