import type { MatchRequest } from '@/core/user/MatchRequest';

export type MatchButtonName = 'match' | 'requested' | 'accept' | 'reject' | 'matched' | 'blocked' | 'delete';

/** Returns the main buttons that the signed-in user has for the request with somebody whose account exists. */
export const matchButtonsFor = (match: MatchRequest | null, currentUserID: string): MatchButtonName[] => {
  switch (match?.status) {
    case 'pending':
      return match.isRequester(currentUserID) ? ['requested'] : ['accept', 'reject'];
    case 'matched':
    case 'blocked':
      return [match.status];
    default:
      return ['match'];
  }
};
