/** The values are also the server's names of the lists, and the middle part of their text keys. */
export const MATCH_SECTION = {
  myMatches: 'my_matches',
  matchRequests: 'match_requests',
  pendingRequests: 'pending_requests',
  blockedRequests: 'blocked_requests',
  publicProfile: 'public_profile',
} as const;

export type MatchSection = (typeof MATCH_SECTION)[keyof typeof MATCH_SECTION];

/** Several profiles can be open, each with a list of its own. */
export type MatchListKey = MatchSection | `${typeof MATCH_SECTION.publicProfile} ${string}`;

export const publicMatchesOf = (userID: string): MatchListKey => `${MATCH_SECTION.publicProfile} ${userID}`;

/** Only these lists have a counter of unseen entries. */
export const COUNTED_SECTIONS: readonly MatchSection[] = [
  MATCH_SECTION.myMatches,
  MATCH_SECTION.matchRequests,
];
