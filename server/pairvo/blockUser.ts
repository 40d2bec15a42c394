/*
 * Blocks a user by marking the match between the two as blocked, creating one if needed, and then
 * telling both members' apps.
 */
import type { Context } from '../http/Context';
import { announceChatOf } from './announceChat';
import { addMatch, matchBetween } from './matches';
import { withdrawRequestNotifications } from './pairvoNotifications';

/** A block ends a match, and hides the other user's posts and comments. */
export const blockUser = (c: Context, userID: string, otherID: string) => {
  const { world } = c.var;
  const match = matchBetween(world, userID, otherID) ?? addMatch(world, userID, otherID, 'blocked');
  // A matched pair keeps `matched` here. When the second member blocks too, the status is already
  // `blocked` and mustn't overwrite it.
  if (match.status !== 'blocked') match.previus_block_status = match.status;
  match.status = 'blocked';
  match.blocked_by = [...new Set([...match.blocked_by, userID])];
  withdrawRequestNotifications(world, match);
  match.updated_at = world.now().toISOString();
  announceChatOf(c, match);
  return match;
};
