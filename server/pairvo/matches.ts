/*
 * Holds the matches of a world and finds the one between two users, whoever asked first. Other
 * code changes a found match in place, while adding and removing go through the functions here.
 */
import { slice, type World } from '../world/World';
import { seedMatches } from './demo/seedMatches';
import type { Match, MatchStatus } from './Match';

export const matches = slice('matches', (world) => {
  const all = seedMatches(world);
  // A counter of its own, since matches can be removed: the length would give out an ID a second
  // time.
  return { all, lastID: all.length };
});

export const isMember = (match: Match, userID: string) =>
  match.requester_user_id === userID || match.receiver_user_id === userID;

export const otherMemberOf = (match: Match, userID: string) =>
  match.requester_user_id === userID ? match.receiver_user_id : match.requester_user_id;

/**
 * The result doesn't depend on the order of the two IDs, and is undefined if they have no match.
 */
export const matchBetween = (world: World, userID: string, otherID: string) =>
  matches(world).all.find((match) => isMember(match, userID) && otherMemberOf(match, userID) === otherID);

export const areMatched = (world: World, userID: string, otherID: string) =>
  matchBetween(world, userID, otherID)?.status === 'matched';

/**
 * Compares the object, not the ID, so it needs the stored record itself; undefined removes
 * nothing. The list is replaced, so a reference to the old one goes stale.
 */
export const removeMatch = (world: World, match: Match | undefined) => {
  matches(world).all = matches(world).all.filter((other) => other !== match);
};

/**
 * Doesn't look for an earlier match between the two; the caller has to remove that first.
 */
export const addMatch = (world: World, requesterID: string, receiverID: string, status: MatchStatus) => {
  const now = world.now().toISOString();
  const match: Match = {
    id: ++matches(world).lastID,
    requester_user_id: requesterID,
    receiver_user_id: receiverID,
    status,
    blocked_by: [],
    unseen_by: [receiverID],
    created_at: now,
    updated_at: now,
  };
  matches(world).all.push(match);
  return match;
};
