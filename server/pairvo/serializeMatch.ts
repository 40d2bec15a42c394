/*
 * Turns a match into the answer for one viewer: its stored fields, both users as public profiles,
 * and the chat between them if the viewer is a member. A user whose account isn't found becomes
 * null.
 */
import { findAccount } from '../accounts/accounts';
import type { Context } from '../http/Context';
import { serializePublicUser } from '../profiles/serializePublicUser';
import { chatBetween } from './chats';
import type { Match } from './Match';
import { isMember } from './matches';
import { serializeChat } from './serializeChats';

export const serializeMatch = (c: Context, match: Match, viewerID: string) => {
  // Both lists are taken out here, since the spread below would send them along.
  const { blocked_by: _blockers, unseen_by: _unseen, ...fields } = match;
  const userOf = (id: string) => {
    const account = findAccount(c.var.world, id);
    return account ? serializePublicUser(c, account) : null;
  };
  const chat = chatBetween(c.var.world, match.requester_user_id, match.receiver_user_id);
  return {
    ...fields,
    requesterUser: userOf(match.requester_user_id),
    receiverUser: userOf(match.receiver_user_id),
    // The chat carries its last message, which a visitor of a public list must not read.
    chat: chat && isMember(match, viewerID) ? serializeChat(c, chat, viewerID) : undefined,
  };
};
