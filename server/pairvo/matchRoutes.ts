/*
 * Carries a match through its life: asked, answered, blocked, unblocked and deleted. A route first
 * finds the caller and the match, either by the other user named in the body or by the match ID in
 * the path, and then checks whether the caller may take this step from the current status. Only
 * after that does it change the store, the notifications and the chat announcements.
 */
import { findAccount } from '../accounts/accounts';
import { signedInUser } from '../accounts/viewer';
import { type Context, router } from '../http/Context';
import { HttpError, invalidFields, notFound } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { announceChatOf } from './announceChat';
import { blockUser } from './blockUser';
import { addMatch, isMember, matchBetween, matches, otherMemberOf, removeMatch } from './matches';
import { notifyOfAcceptance, notifyOfRequest, withdrawRequestNotifications } from './pairvoNotifications';
import { serializeMatch } from './serializeMatch';

const forbidden = (message: string) => new HttpError(403, { message });

/** Reads the caller, the user whom the form names, and the request between the two. */
const readPair = async (c: Context) => {
  const user = signedInUser(c);
  const other = findAccount(c.var.world, textField(await readBody(c), 'receiver_user_id'));
  if (!other) throw notFound();
  if (other.id === user.id) throw forbidden('A user can’t be their own match.');
  return { user, other, match: matchBetween(c.var.world, user.id, other.id) };
};

const ownMatch = (c: Context, id: string) => {
  const user = signedInUser(c);
  // An ID that is no number becomes NaN, which equals no match. A match between other people gives
  // the same answer as one that doesn't exist.
  const match = matches(c.var.world).all.find((known) => known.id === Number(id));
  if (!match || !isMember(match, user.id)) throw notFound();
  return { user, match };
};

/**
 * The fixed paths `block` and `unblock` stand before `:id`, a pattern that would fit them as well.
 */
export const matchRoutes = router()
  .post('/pairvo/requests', async (c) => {
    const { world } = c.var;
    const { user, other, match } = await readPair(c);
    // Holds in both directions: neither the blocked user nor the blocker can ask while the block
    // lasts.
    if (match?.status === 'blocked') throw forbidden('This user can’t be asked.');
    // A repeated request, or one that crosses the other user's, gets the one that exists.
    if (match && match.status !== 'rejected') return c.json(serializeMatch(c, match, user.id));
    // What is left is a rejected match or none. A rejected one makes room for a new record with a
    // new ID, so that the pair never has two here.
    removeMatch(world, match);
    notifyOfRequest(world, user, other.id);
    return c.json(serializeMatch(c, addMatch(world, user.id, other.id, 'pending'), user.id), 201);
  })

  .put('/pairvo/requests/block', async (c) => {
    const { user, other } = await readPair(c);
    return c.json(serializeMatch(c, blockUser(c, user.id, other.id), user.id));
  })

  .delete('/pairvo/requests/unblock', async (c) => {
    const { user, match } = await readPair(c);
    if (match?.status !== 'blocked') throw notFound();
    if (!match.blocked_by.includes(user.id)) throw forbidden('Only the user who blocked can unblock.');
    match.blocked_by = match.blocked_by.filter((id) => id !== user.id);
    // Both users may have blocked. With two entries the first unblocking leaves one, and the match
    // stays blocked; when the last goes, the match goes too, so the two have to ask again.
    if (match.blocked_by.length === 0) removeMatch(c.var.world, match);
    announceChatOf(c, match);
    return c.json({ id: match.id });
  })

  .put('/pairvo/requests/:id', async (c) => {
    const { world } = c.var;
    const status = textField(await readBody(c), 'status');
    const { user, match } = ownMatch(c, c.req.param('id'));
    if (status !== 'matched' && status !== 'rejected')
      throw invalidFields({ status: ['This is no answer.'] });
    // Only the receiver answers, and only once, as either answer ends the pending status.
    if (match.receiver_user_id !== user.id || match.status !== 'pending')
      throw forbidden('This request is not waiting for your answer.');
    match.status = status;
    withdrawRequestNotifications(world, match);
    // The answer is news for the requester only; the receiver, who gave it, is dropped from the
    // list.
    match.unseen_by = [match.requester_user_id];
    match.updated_at = world.now().toISOString();
    // A rejection sends the requester no notification and leaves the chat as it is.
    if (status === 'matched') {
      notifyOfAcceptance(world, user, match.requester_user_id);
      announceChatOf(c, match);
    }
    return c.json(serializeMatch(c, match, user.id));
  })

  .delete('/pairvo/requests/:id', (c) => {
    const { user, match } = ownMatch(c, c.req.param('id'));
    // The other user may have accepted it since the caller last looked.
    const expected = c.req.query('status');
    // The status the caller last saw is optional. With `status=pending` on a match that has since
    // been accepted, the deletion is refused and the match stays.
    if (expected && expected !== match.status) throw forbidden('This request has been answered.');
    // Deleting the request would lift a block that the caller’s screen may not know of yet. Only a deleted user can’t be
    // unblocked.
    if (match.status === 'blocked' && findAccount(c.var.world, otherMemberOf(match, user.id)))
      throw forbidden('Only unblocking ends a block.');
    // Removal only takes the record off the list; the object keeps its last status, which the
    // steps below still read.
    removeMatch(c.var.world, match);
    withdrawRequestNotifications(c.var.world, match);
    // A request that nobody has accepted changes nothing about an earlier chat.
    if (match.status !== 'pending') announceChatOf(c, match);
    return c.json(serializeMatch(c, match, user.id));
  });
