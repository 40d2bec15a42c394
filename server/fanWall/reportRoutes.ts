/*
 * Accepts a user's report about a post, a comment or another user. It checks the type, the target,
 * that the target isn't the reporter's own, and then the reason, stopping at the first problem. A
 * valid report is stored in `reports`, which `isShownTo` reads to hide the entry from the
 * reporter. A report on a user goes further and blocks them.
 */
import { findAccount } from '../accounts/accounts';
import { signedInUser } from '../accounts/viewer';
import { router } from '../http/Context';
import { invalidFields } from '../http/HttpError';
import { readBody, textField } from '../http/readBody';
import { translate } from '../http/translate';
import { blockUser } from '../pairvo/blockUser';
import type { World } from '../world/World';
import { walls } from './posts';
import { type ReportKind, reports, TYPE_TAGS } from './reports';

const MAX_LENGTH = 500;

const kinds = Object.keys(TYPE_TAGS) as ReportKind[];

/** Returns the id of the user whom a report is about, or undefined when its target is gone. */
const reportedUserID = (world: World, kind: ReportKind, targetID: string) => {
  if (kind === 'user') return findAccount(world, targetID)?.id;
  const { posts } = walls(world);
  // A report names a comment without its post, so the comments of all posts are searched.
  const entries = kind === 'post' ? posts : posts.flatMap(({ comments }) => comments);
  return entries.find(({ id }) => id === targetID)?.author_id;
};

export const reportRoutes = router().post('/report', async (c) => {
  const { world } = c.var;
  const reporter = signedInUser(c);
  const body = await readBody(c);
  // This only builds the error. Callers throw it themselves, which lets TypeScript narrow `kind`
  // and `userID` afterwards.
  const refuse = (field: string, fr: string, en: string, code?: string) =>
    invalidFields({ [field]: [{ description: translate(c, fr, en), code }] });

  const kind = kinds.find((candidate) => TYPE_TAGS[candidate] === body.reportable_type);
  if (!kind)
    throw refuse('reportable_type', 'Ce contenu ne peut pas être signalé.', 'This can’t be reported.');

  // Stored ids are strings, so a number sent as 12 has to become '12' to match.
  const targetID = String(body.reportable_id);
  const userID = reportedUserID(world, kind, targetID);
  if (!userID) throw refuse('reportable_id', 'Ce contenu n’existe plus.', 'This no longer exists.', '4222');
  // For a post or comment this is its author, so one's own entries can't be reported either.
  if (userID === reporter.id) {
    throw refuse('reportable_id', 'Vous ne pouvez pas vous signaler.', 'You can’t report yourself.');
  }

  const content = textField(body, 'content');
  // A reason of exactly 500 characters passes and one of 501 is refused.
  if (content === '' || content.length > MAX_LENGTH) {
    throw refuse(
      'content',
      `Indiquez un motif, en ${MAX_LENGTH} caractères au plus.`,
      `Give a reason of at most ${MAX_LENGTH} characters.`,
    );
  }

  reports(world).push({ reporter_id: reporter.id, kind, target_id: targetID, content });
  // A report on a post or comment hides that entry alone and leaves its author unblocked.
  if (kind === 'user') blockUser(c, reporter.id, userID);
  return c.json({ data: {} }, 201);
});
